import { CODE_PLAN, type PlanBataille } from '@/plans/modele';
import type { Sql } from '../base';
import { allianceDe, estAmbassadeur, joueSur, refuser } from '../serveurs/droits';

/** `compte` is the author's account, null once it is gone; `dernier` names the last editor. */
type PlanStocke = { plan: PlanBataille; compte: string | null; dernier: string };

type Ligne = Omit<PlanBataille, 'at' | 'updated' | 'parQui'> & {
  at: Date | null;
  updated: Date;
  compte: string | null;
  editeur: string | null;
  dernier: string;
};

/** `verrouiller` holds the row until the transaction ends. */
export async function exigerPlan(sql: Sql, code = '', verrouiller = false): Promise<PlanStocke> {
  if (!CODE_PLAN.test(code)) throw refuser(404, 'plan');
  const { rows } = await sql.query<Ligne>(
    `select title, body, at, els, equipes, alliances, serveur, regne, updated,
       coalesce(site.pseudo(auteur), '?') as auteur, auteur as compte, par_qui as editeur,
       coalesce(site.pseudo(par_qui), '') as dernier
     from site.plans where id = $1 ${verrouiller ? 'for update' : ''}`,
    [code],
  );
  if (!rows[0]) throw refuser(404, 'plan');
  const { at, updated, compte, editeur, dernier, ...reste } = rows[0];
  const plan = { ...reste, at: at?.toISOString() ?? null, updated: updated.toISOString() };
  return { plan: editeur && editeur !== compte ? { ...plan, parQui: dernier } : plan, compte, dernier };
}

/** Whoever has the code reads a plan. Its author edits it, and the accepted members of its alliances. */
export async function droitsSur(sql: Sql, compte: string | undefined, { plan, compte: auteur }: PlanStocke) {
  const monAlliance = await allianceDe(sql, compte, plan.serveur);
  const mien = compte !== undefined && compte === auteur;
  return {
    peutModifier: mien || (monAlliance !== null && plan.alliances.includes(monAlliance)),
    mien,
    connecte: compte !== undefined,
    monAlliance,
    ambassadeur: await estAmbassadeur(sql, compte, plan.serveur),
    membre: await joueSur(sql, compte, plan.serveur),
  };
}
