// A job runs in the process that took it in. A deployment may have others, which read of it in `site.taches`.
import type { Services } from '../echange';
import { abandonner, BAIL, finie, montrer, type Tache, trouver, type Vue } from './taches';

/** In seconds: how long the other processes find an ended job. */
const GARDE = 3600;

/** The jobs whose end isn't in the table yet. */
const publiees = new Set<Tache>();
const inscriptions = new WeakMap<Tache, Promise<Vue | null>>();

async function inscrire({ base }: Services, tache: Tache) {
  const { id, compte, empreinte } = tache;
  await base.query('delete from site.taches where user_id = $1 and fin < now()', [compte]);
  // An update that changes nothing, so that the row which is there comes back
  const { rows } = await base.query<{ vue: Vue }>(
    `insert into site.taches (id, user_id, empreinte, vue, fin)
     values ($1, $2, $3, $4, now() + make_interval(secs => $5))
     on conflict (user_id, empreinte) do update set empreinte = excluded.empreinte returning vue`,
    [id, compte, empreinte, JSON.stringify(montrer(tache)), BAIL],
  );
  const { vue } = rows[0]!;
  if (vue.id !== id) return vue;
  publiees.add(tache);
  return null;
}

/** Makes a job known. When another process has the same request under way, gives that one's job and drops this one. */
export async function publier(services: Services, tache: Tache): Promise<Vue | null> {
  if (!services.deploye) return null;
  const inscription = inscriptions.get(tache) ?? inscrire(services, tache);
  inscriptions.set(tache, inscription);
  try {
    return await inscription;
  } finally {
    if (!publiees.has(tache)) abandonner(tache);
  }
}

/** A player's job as it stands. One whose process has died is unknown: the app sends it again. */
export async function lireTache({ base, deploye }: Services, compte: string, id: string) {
  const tache = trouver(compte, id);
  if (tache) return montrer(tache);
  if (!deploye) return undefined;
  const { rows } = await base.query<{ vue: Vue }>(
    'select vue from site.taches where user_id = $1 and id = $2 and fin > now()',
    [compte, id],
  );
  return rows[0]?.vue;
}

/** Writes down how far this process's jobs are, which also says that it lives. */
export async function tenirTaches({ base }: Services) {
  for (const tache of [...publiees]) {
    const fin = finie(tache);
    await base.query(
      `update site.taches set vue = $2, fin = now() + make_interval(secs => $3),
         empreinte = case when $4 then null else empreinte end
       where id = $1`,
      [tache.id, JSON.stringify(montrer(tache)), fin ? GARDE : BAIL, fin],
    );
    if (fin) publiees.delete(tache);
  }
  await base.query('delete from site.taches where fin < now()');
}

/** Before a stop: the ended jobs stay to be read, the others are unknown at once. */
export async function rendreTaches(services: Services) {
  await tenirTaches(services);
  await services.base.query('delete from site.taches where id = any($1)', [
    [...publiees].map(({ id }) => id),
  ]);
}
