import type { Sql } from '../base';
import { adhesionDe, refuser } from './droits';

/** Asks to join an alliance of the server, or with null leaves one's own. */
export async function rejoindre(sql: Sql, compte: string, n: number, alliance: number | null) {
  const avant = await adhesionDe(sql, compte, n);
  // A tap on one's own alliance mustn't cost the approval
  if (avant?.ok && avant.id === alliance) return;
  if (avant && avant.id !== alliance) await quitter(sql, compte, avant.id);
  if (alliance === null) return;
  // An alliance that nobody answers for any more goes to the first who comes
  await sql.query(
    'update site.alliances set fondateur = $1 where id = $2 and not exists (select from site.chefs where alliance = $2)',
    [compte, alliance],
  );
  await sql.query(
    `insert into site.adhesions (user_id, serveur, alliance, ok)
     select $1, serveur, id, fondateur is not distinct from $1 from site.alliances where id = $2
     on conflict (user_id, serveur) do update set ok = excluded.ok`,
    [compte, alliance],
  );
}

/** A founder who leaves members behind leaves them the alliance, and would have to ask to come back. */
async function quitter(sql: Sql, compte: string, alliance: number) {
  await sql.query('delete from site.adhesions where user_id = $1 and alliance = $2', [compte, alliance]);
  await sql.query(
    `update site.alliances set fondateur = coalesce(
       (select user_id from site.adherents where alliance = $2 and ok order by at limit 1), fondateur
     ) where id = $2 and fondateur = $1`,
    [compte, alliance],
  );
}

/** The requests on a server that this account may answer, oldest first. */
export async function demandesPour(sql: Sql, compte: string | undefined, n: number) {
  const { rows } = await sql.query<{ user: string; pseudo: string; alliance: number }>(
    `select user_id as "user", site.pseudo(user_id) as pseudo, alliance from site.adherents
     where serveur = $2 and not ok and alliance in (select alliance from site.chefs where user_id = $1)
     order by at`,
    [compte, n],
  );
  return rows;
}

export async function repondre(sql: Sql, compte: string, n: number, demandeur: string, accepte: boolean) {
  if (!(await demandesPour(sql, compte, n)).some(({ user }) => user === demandeur))
    throw refuser(403, 'chef');
  await sql.query(
    `${accepte ? 'update site.adhesions set ok = true, at = now()' : 'delete from site.adhesions'}
     where user_id = $1 and serveur = $2`,
    [demandeur, n],
  );
}
