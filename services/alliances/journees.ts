import { decaler, jourDeJeu } from '@/alliance/jours';
import type { PlanProche, PointageMembre } from '@/alliance/pointage/jour';
import type { Sql } from '../base';
import type { Gestion } from './gestion';

type Journee = {
  jour: string;
  choisi: boolean;
  plan: string | null;
  valide_at: Date | null;
  valide_par: string | null;
  /** By plan and member, the answers that the day was validated with. */
  reponses: Record<string, Record<number, string>>;
};

/** A member's recorded day; `dit` is what they answered under that day's plan. */
export type Releve = PointageMembre & { membre: number; jour: string; dit?: string };

/** What the attendance shows of a day's plan, while that exists and has a time. */
export async function lirePlan({ sql, alliance }: Gestion, code: string | null = null) {
  const { rows } = await sql.query<PlanProche & { teleport: boolean }>(
    `select id, title, at, exists (
       select from jsonb_array_elements(els::jsonb) ordre
       where ordre ->> 'act' = 'demenagement' and (ordre -> 'al' @> to_jsonb($1::int) or ordre -> 'al' = '[]')
     ) as teleport
     from site.plans where id = $2 and at is not null`,
    [alliance.id, code],
  );
  return rows[0] ?? null;
}

/** All that is known of some game days: what was decided, planned, answered and recorded. */
export async function lireJours(gestion: Gestion, debut: string, fin: string) {
  const { sql, alliance } = gestion;
  const periode = [alliance.id, debut, fin];
  const { rows: journees } = await sql.query<Journee>(
    `select jour::text, choisi, plan, valide_at, valide_par, reponses from site.journees
     where alliance = $1 and jour between $2 and $3`,
    periode,
  );
  // A day's plan is the one chosen, else the first that the bot published, else the first made in the alliance: nobody
  // from outside can change that. A deleted one keeps the day if it was answered, until another is published
  const { rows: siens } = await sql.query<{ id: string; jour: string }>(
    `select id, jour::text from (
       select plan as id, jour, at as publie, null as cree_at, null as debut
       from site.publications p where alliance = $1 and (
         supprime_at is null
         or exists (select from site.presences where alliance = $1 and plan = p.plan)
         and not exists (select from site.publications where alliance = $1 and jour = p.jour and at > p.supprime_at)
       )
       union all
       select id, (at - interval '14 hours')::date, null, cree_at, at from site.plans
       where alliance = $1 and id not in (select plan from site.annonces where alliance = $1)
     ) as plans where jour between $2 and $3 order by publie, cree_at, debut, id`,
    periode,
  );
  const planDuJour = new Map<string, string | null>();
  for (const { id, jour } of siens) if (!planDuJour.has(jour)) planDuJour.set(jour, id);
  for (const { jour, choisi, plan } of journees) if (choisi) planDuJour.set(jour, plan);
  const plans = new Set([...siens.map(({ id }) => id), ...planDuJour.values()].filter(Boolean));

  const { rows: presences } = await sql.query<{ plan: string; membre: number; statut: string }>(
    `select plan, membre, statut from site.presences join site.annonces using (alliance, plan)
     where alliance = $1 and plan = any($2::text[]) order by at`,
    [alliance.id, [...plans]],
  );
  const reponses = new Map(presences.map(({ plan, membre, statut }) => [`${plan} ${membre}`, statut]));
  const arretees = new Map(journees.map((journee) => [journee.jour, journee.reponses]));
  function dit(jour: string, membre: number) {
    const plan = planDuJour.get(jour) ?? '';
    const duJour = arretees.get(jour)?.[plan];
    return duJour ? duJour[membre] : reponses.get(`${plan} ${membre}`);
  }

  const { rows: pointages } = await sql.query<Releve>(
    `select membre, jour::text, teleporte, participation, absence, par
     from site.pointages join site.membres on id = membre where alliance = $1 and jour between $2 and $3`,
    periode,
  );
  const releves: Releve[] = pointages.map((p) => ({ ...p, dit: dit(p.jour, p.membre) }));
  return { journees, plans, planDuJour, dit, releves };
}

/** A validated day takes in the answers that this plan has now, unless it has taken them before. */
export const arreterReponses = (sql: Sql, alliance: number, jour: string, plan: string | null | undefined) =>
  sql.query(
    `update site.journees set reponses = reponses || jsonb_build_object($3::text, coalesce((
       select reponses from site.batailles where alliance = $1 and plan = $3 and not quittee
         and (jour = $2 or plan in (select plan from site.annonces where alliance = $1))
     ), '{}')) where alliance = $1 and jour = $2 and valide_at is not null and not reponses ? $3`,
    [alliance, jour, plan],
  );

/**
 * Answers follow a battle that their alliance has put off, behind the plans that are there; an ally who moves it moves
 * none. They stay with a day that is validated.
 */
export const deplacerPublication = (sql: Sql, plan: string, alliance: number, jour: string | null) =>
  sql.query(
    `update site.publications u set jour = $3, at = now()
     where plan = $1 and alliance = $2 and jour is distinct from $3 and not exists (
       select from site.journees where alliance = $2 and jour = u.jour and valide_at is not null
     )`,
    [plan, alliance, jour],
  );

/** Readies a plan for publication on this day. Tells whether it leaves a battle that is over, with its answers. */
export async function quitterBataille(sql: Sql, plan: string, alliance: number, jour: string | null) {
  await deplacerPublication(sql, plan, alliance, jour);
  const { rows } = await sql.query<{ quitte: string }>(
    `select jour::text as quitte from site.publications
     where plan = $1 and alliance = $2 and jour is distinct from $3`,
    [plan, alliance, jour],
  );
  if (!rows[0]) return false;
  await arreterReponses(sql, alliance, rows[0].quitte, plan);
  await sql.query('delete from site.publications where plan = $1 and alliance = $2', [plan, alliance]);
  return true;
}

export const aujourdhui = () => jourDeJeu(Date.now());

const JOURS_PROCHES = 3;
const PLANS_PROCHES = 200;

/** The plans that a day may be linked to. Anybody can make one that names the alliance: its own come first. */
export async function plansProches({ sql, alliance }: Gestion, jour: string) {
  const { rows } = await sql.query<PlanProche>(
    `select id, title, at from site.plans where serveur = $2 and $1 = any(alliances)
       and (at - interval '14 hours')::date between $3 and $4
     order by alliance is distinct from $1, at, id limit ${PLANS_PROCHES}`,
    [alliance.id, alliance.serveur, decaler(jour, -JOURS_PROCHES), decaler(jour, JOURS_PROCHES)],
  );
  return rows;
}
