import { decaler, jourDeJeu } from '@/alliance/jours';
import type { PlanProche, PointageMembre } from '@/alliance/pointage/jour';
import type { Gestion } from './gestion';

export type PlanDate = PlanProche & { jour: string; teleport: boolean };

type Journee = {
  jour: string;
  choisi: boolean;
  plan: string | null;
  valide_at: Date | null;
  valide_par: string | null;
};

/** A member's recorded day; `dit` is what they answered under that day's plan. */
export type Releve = PointageMembre & { membre: number; jour: string; dit?: string };

/** The alliance's plans with a time within these game days, or with one of these codes; earliest first. */
export async function plansDe({ sql, alliance }: Gestion, debut: string, fin: string, codes: unknown[] = []) {
  const { rows } = await sql.query<{ id: string; title: string; at: Date; teleport: boolean }>(
    `select id, title, at, exists (
       select from jsonb_array_elements(els::jsonb) ordre
       where ordre ->> 'act' = 'demenagement' and (ordre -> 'al' @> to_jsonb($1::int) or ordre -> 'al' = '[]')
     ) as teleport
     from site.plans where serveur = $5 and $1 = any(alliances) and at is not null
       and ((at - interval '14 hours')::date between $2 and $3 or id = any($4::text[]))
     order by at, id`,
    [alliance.id, debut, fin, codes.filter(Boolean), alliance.serveur],
  );
  return rows.map(({ at, ...plan }): PlanDate => ({ ...plan, at: at.toISOString(), jour: jourDeJeu(+at) }));
}

/** All that is known of some game days: what was decided, planned, answered and recorded. */
export async function lireJours(gestion: Gestion, debut: string, fin: string) {
  const { sql, alliance } = gestion;
  const periode = [alliance.id, debut, fin];
  const { rows: journees } = await sql.query<Journee>(
    `select jour::text, choisi, plan, valide_at, valide_par from site.journees
     where alliance = $1 and jour between $2 and $3`,
    periode,
  );
  const plans = await plansDe(
    gestion,
    debut,
    fin,
    journees.map(({ plan }) => plan),
  );
  const { rows: disparus } = await sql.query<{ id: string; jour: string }>(
    `select plan as id, jour::text from site.publications
     where alliance = $1 and jour between $2 and $3 and plan not in (select id from site.plans) order by at`,
    periode,
  );

  // A day's plan is the one chosen, else its first, else a deleted one whose answers remain
  const planDuJour = new Map<string, string | null>();
  for (const { id, jour } of [...plans, ...disparus]) if (!planDuJour.has(jour)) planDuJour.set(jour, id);
  for (const { jour, choisi, plan } of journees) if (choisi) planDuJour.set(jour, plan);

  const { rows: presences } = await sql.query<{ plan: string; membre: number; statut: string }>(
    'select plan, membre, statut from site.presences where alliance = $1 and plan = any($2::text[]) order by at',
    [alliance.id, [...planDuJour.values()].filter(Boolean)],
  );
  const reponses = new Map(presences.map(({ plan, membre, statut }) => [`${plan} ${membre}`, statut]));
  const dit = (jour: string, membre: number) => reponses.get(`${planDuJour.get(jour)} ${membre}`);

  const { rows: pointages } = await sql.query<Releve>(
    `select membre, jour::text, teleporte, participation, absence, par
     from site.pointages join site.membres on id = membre where alliance = $1 and jour between $2 and $3`,
    periode,
  );
  const releves: Releve[] = pointages.map((p) => ({ ...p, dit: dit(p.jour, p.membre) }));
  return { journees, plans, planDuJour, dit, releves };
}

export const aujourdhui = () => jourDeJeu(Date.now());

const JOURS_PROCHES = 3;

export const plansProches = (gestion: Gestion, jour: string) =>
  plansDe(gestion, decaler(jour, -JOURS_PROCHES), decaler(jour, JOURS_PROCHES));
