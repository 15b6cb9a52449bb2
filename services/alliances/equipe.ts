import { type AllianceGeree, dirige, type Role } from '@/alliance/alliance';
import { lireMembre } from '@/alliance/membres';
import { oublierCodes } from '../serveurs/adhesions';
import { refuser } from '../serveurs/droits';
import { fichesDe } from './fiches';
import type { Corps, Gestion } from './gestion';

type Adherent = { user: string; pseudo: string; role: Role | null };

/**
 * The accepted accounts who are there, those of the team in the order in which they took their place, and the leader.
 * Only the leader also finds the others of the team who are away: nobody else may touch their place.
 */
async function adherentsDe({ sql, alliance, titulaire }: Gestion) {
  const { rows } = await sql.query<Adherent>(
    `select user_id as "user", site.pseudo(user_id) as pseudo, titre as role
     from site.places a left join site.dirigeants d using (alliance, user_id)
     where alliance = $1 and ok and (present or titre = 'leader' or titre is not null and $2) order by d.at, a.at`,
    [alliance.id, titulaire],
  );
  return rows;
}

/** When a member may take charge from a team that is away as a whole. */
async function repriseDe({ sql, alliance }: Gestion) {
  const { rows } = await sql.query<{ reprise: Date }>(
    'select max(fin) as reprise from site.dirigeants where alliance = $1 having bool_and(role is null)',
    [alliance.id],
  );
  return rows[0]?.reprise.toISOString() ?? null;
}

/** The battles that the bot has announced in the last 30 days, and how each member answered for them. */
async function activiteDe({ sql, alliance }: Gestion) {
  const { rows: batailles } = await sql.query<{ id: number }>(
    "select id from site.publications where alliance = $1 and at > now() - interval '30 days'",
    [alliance.id],
  );
  const plans = batailles.length;
  const { rows } = await sql.query<{ membre: number; reponses: number; presents: number }>(
    // A sheet that was tied to a second user has two answers for a battle: telling them apart takes seconds
    `select membre, least(count(*), $2)::int as reponses,
       least(count(*) filter (where statut = 'ok'), $2)::int as presents
     from site.presences where publication = any($1) group by membre`,
    [batailles.map(({ id }) => id), plans],
  );
  return { plans, parMembre: new Map(rows.map((ligne) => [ligne.membre, ligne])) };
}

export const peutPrendre = ({ accepte, aUnChef }: Gestion) => accepte && !aUnChef;

/** Sheets hold private notes: without a role one learns only what the server's page shows. */
export async function allianceGeree(gestion: Gestion): Promise<Partial<AllianceGeree>> {
  const { alliance, role, compte, accepte, absent, aUnChef } = gestion;
  const { id, tag, name, color, serveur } = alliance;
  const facade = {
    alliance: { id, tag, name, color, serveur, discord: gestion.lien !== null },
    role,
    connecte: compte !== undefined,
    aUnChef,
    peutPrendre: peutPrendre(gestion),
    absent,
    // A rival needn't know when nobody watches
    reprise: accepte && !role ? await repriseDe(gestion) : null,
    botDispo: gestion.bot !== null,
  };
  if (!role) return facade;
  const { plans, parMembre } = await activiteDe(gestion);
  const adherents = await adherentsDe(gestion);
  return {
    ...facade,
    plansSuivis: plans,
    membres: (await fichesDe(gestion)).map((fiche) =>
      lireMembre({
        ...fiche,
        arrive_le: new Date(fiche.arrive_le).toISOString(),
        discord: fiche.usager,
        activite: { ...parMembre.get(fiche.id), plans },
      }),
    ),
    equipe: adherents.flatMap((a) => (a.role ? { ...a, role: a.role, moi: a.user === compte } : [])),
    comptes: adherents.filter((a) => !a.role).map(({ user, pseudo }) => ({ user, pseudo })),
  };
}

async function placer({ sql, alliance }: Gestion, user: string | undefined, role: Role | null) {
  // A leader whose team was away for too long finds the place taken
  if (role === 'leader')
    await sql.query(
      `update site.equipes set role = 'coleader' where role = 'leader'
       and (user_id, serveur) in (select user_id, serveur from site.adhesions where alliance = $1)`,
      [alliance.id],
    );
  if (role)
    await sql.query(
      // Behind those who have this place already, be they away
      `insert into site.equipes as e (user_id, serveur, role) values ($1, $2, $3)
       on conflict (user_id, serveur) do update set role = excluded.role,
         at = case when e.role = excluded.role then e.at else now() end`,
      [user, alliance.serveur, role],
    );
  else
    await sql.query('delete from site.equipes where user_id = $1 and serveur = $2', [user, alliance.serveur]);
}

async function exigerAutre(gestion: Gestion, user: unknown) {
  const autre = (await adherentsDe(gestion)).find((a) => a.user === user);
  if (!autre) throw refuser(404, 'compte');
  if (autre.user === gestion.compte || autre.role === 'leader') throw refuser(403, 'role');
  return autre;
}

export const prendre = (gestion: Gestion) => placer(gestion, gestion.compte, 'leader');

export async function nommer(gestion: Gestion, { user, role }: Corps) {
  if (role !== 'coleader' && role !== 'council' && role !== null) throw refuser(400, 'role');
  const autre = await exigerAutre(gestion, user);
  // One who leads since the leader has left mustn't be outranked by their own appointment
  if (gestion.titulaire) await prendre(gestion);
  else if (gestion.role !== 'leader' && (role === 'coleader' || autre.role === 'coleader'))
    throw refuser(403, 'role');
  if (dirige(autre.role) && !dirige(role)) await oublierCodes(gestion.sql, gestion.alliance.id);
  await placer(gestion, autre.user, role);
}

export async function transmettre(gestion: Gestion, { user }: Corps) {
  await placer(gestion, (await exigerAutre(gestion, user)).user, 'leader');
  await placer(gestion, gestion.compte, 'coleader');
}
