import type { Sql } from '../base';
import { tenirCadence } from './cadence';
import { refuser } from './droits';

/** Counts an alliance that this account adds to a server. */
export const tenirCreations = (sql: Sql, compte: string) =>
  tenirCadence(sql, `alliance ${compte}`, { fois: 40, minutes: 24 * 60 });

/** Asks to join an alliance of the server, or with null leaves one's own. */
export async function rejoindre(sql: Sql, compte: string, n: number, alliance: number | null) {
  const { rows } = await sql.query<{ alliance: number; ok: boolean }>(
    'select alliance, ok from site.adhesions where user_id = $1 and serveur = $2',
    [compte, n],
  );
  // A tap on one's own alliance mustn't cost the approval
  if (rows[0]?.ok && rows[0].alliance === alliance) return;
  if (rows[0] && rows[0].alliance !== alliance) await quitter(sql, compte, n);
  if (alliance === null) return;

  const { sienne, tenue, gardee } = await etatPour(sql, compte, alliance);
  if (tenue && !sienne)
    await sql.query(
      `insert into site.adhesions (user_id, serveur, alliance) values ($1, $2, $3)
       on conflict (user_id, serveur) do nothing`,
      [compte, n, alliance],
    );
  else await accueillir(sql, compte, n, sienne || !gardee ? alliance : await succeder(sql, compte, alliance));
}

/**
 * Whether an alliance waits for this account, belongs to anybody (see `site.tenants`), has ever had people, and keeps
 * what isn't for whoever comes: theirs, or the plans of others who named it for an ally.
 */
async function etatPour(sql: Sql, compte: string, alliance: number) {
  const { rows } = await sql.query<{ sienne: boolean; tenue: boolean; peuplee: boolean; gardee: boolean }>(
    `select fondateur is not distinct from $1 as sienne, peuplee,
       exists (select from site.tenants where alliance = a.id) as tenue,
       peuplee or exists (
         select from site.plans where serveur = a.serveur and a.id = any(alliances) and auteur is distinct from $1
       ) as gardee
     from site.alliances a where id = $2`,
    [compte, alliance],
  );
  if (!rows[0]) throw refuser(404, 'alliance');
  return rows[0];
}

/** Whoever leaves has to ask to come back, but for the last one: what is kept there waits for them. */
async function quitter(sql: Sql, compte: string, n: number) {
  const { rows } = await sql.query<{ alliance: number; ok: boolean }>(
    'delete from site.adhesions where user_id = $1 and serveur = $2 returning alliance, ok',
    [compte, n],
  );
  if (!rows[0]?.ok) return;
  await oublierCodes(sql, rows[0].alliance);
  await sql.query(
    `update site.alliances set fondateur = $1
     where id = $2 and not exists (select from site.adhesions where alliance = $2 and ok)`,
    [compte, rows[0].alliance],
  );
}

/** The bot's link codes end with the place of whoever may have made them. */
export const oublierCodes = (sql: Sql, alliance: number) =>
  sql.query('delete from site.codes_bot where alliance = $1', [alliance]);

async function accueillir(sql: Sql, compte: string, n: number, alliance: number) {
  const { sienne, peuplee } = await etatPour(sql, compte, alliance);
  // Whoever registered it has no say any more: neither do the channels that were linked before it had people
  if (!peuplee && !sienne) {
    await sql.query('update site.alliances set webhook = null where id = $1', [alliance]);
    await sql.query('delete from site.bots where alliance = $1', [alliance]);
    await oublierCodes(sql, alliance);
  }
  await sql.query(
    `update site.alliances set peuplee = true, fondateur = null
     where id = $1 and (not peuplee or fondateur is not null)`,
    [alliance],
  );
  await sql.query(
    `insert into site.adhesions (user_id, serveur, alliance, ok) values ($1, $2, $3, true)
     on conflict (user_id, serveur) do update set alliance = excluded.alliance, ok = true, at = now()`,
    [compte, n, alliance],
  );
}

/**
 * The tag of people who have all left, or been away for too long, goes to a newcomer under a new id: what the old
 * one keeps stays theirs, should they come back. One that never had people is nobody's from then on: whoever named it
 * in a plan chooses there whether the newcomers are those whom they meant.
 */
async function succeder(sql: Sql, compte: string, ancienne: number) {
  await tenirCreations(sql, compte);
  await sql.query(
    'update site.alliances set cedee = true, fondateur = case when peuplee then fondateur end where id = $1',
    [ancienne],
  );
  const { rows } = await sql.query<{ id: number }>(
    `insert into site.alliances (serveur, tag, name, color, faction, faction_regne)
     select serveur, tag, name, color, faction, faction_regne from site.alliances where id = $1 returning id`,
    [ancienne],
  );
  return rows[0]?.id ?? 0;
}

/** The requests on a server that this account may answer, oldest first. */
export async function demandesPour(sql: Sql, compte: string | undefined, n: number) {
  const { rows } = await sql.query<{ user: string; pseudo: string; alliance: number }>(
    `select a.user_id as "user", site.pseudo(a.user_id) as pseudo, alliance
     from site.tenants t join site.chefs using (alliance, user_id) join site.adherents a using (alliance)
     where t.user_id = $1 and a.serveur = $2 and not ok order by a.at`,
    [compte, n],
  );
  return rows;
}

type Reponse = { user: string; accepte: boolean; alliance?: unknown };

/** With `alliance` it answers a request for that one only: a player may have turned to another since it was shown. */
export async function repondre(sql: Sql, compte: string, n: number, { user, accepte, alliance }: Reponse) {
  const demande = (await demandesPour(sql, compte, n)).find((d) => d.user === user);
  if (!demande || (alliance ?? demande.alliance) !== demande.alliance) throw refuser(403, 'chef');
  if (accepte) await accueillir(sql, user, n, demande.alliance);
  else await sql.query('delete from site.adhesions where user_id = $1 and serveur = $2', [user, n]);
}
