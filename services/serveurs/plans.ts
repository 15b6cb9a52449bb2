import { champs } from '@/core/lecture';
import { couper } from '@/core/texte';
import { titrePropre } from '@/plans/nettoyage';
import type { Sql } from '../base';
import { tirerCode } from '../code';
import { type Famille, json, texteRogne } from '../echange';
import { alliancesDe, numerosDe } from './alliances';
import { tenirCadence } from './cadence';
import {
  adhesionDe,
  allianceDe,
  estDirigeant,
  exigerJoueur,
  exigerServeur,
  joueSur,
  refuser,
} from './droits';

/** A copy takes up to half a megabyte. A leader who plans every battle makes some ten a day. */
const CREATIONS = { fois: 100, minutes: 24 * 60 };
const LISTES = 200;

/** Whoever has a plan's code can read it: it mustn't be guessed. */
const codeDePlan = () => tirerCode(8);

/**
 * One's own plans and those made in one's alliance, then the others that name it: anybody can make such a plan, and as
 * many as they like. In each group the next battles come first, then those without a time, then the past.
 */
async function plansVisibles(sql: Sql, compte: string | undefined, n: number) {
  const { rows } = await sql.query(
    `select id, title, at, alliances, auteur is not distinct from $1 as mien,
       coalesce(site.pseudo(auteur), '?') as auteur
     from site.plans join (
       select id, siens, row_number() over (
         partition by siens
         order by case when at >= now() - interval '6 hours' then at end, at desc nulls first, updated desc
       ) as rang
       from (
         select id, at, updated, (auteur = $1 or alliance = $3) is true as siens
         from site.plans where serveur = $2 and (auteur = $1 or alliance = $3 or $3 = any(alliances))
       ) as visibles
     ) as ranges using (id)
     where rang <= ${LISTES} order by siens desc, rang`,
    [compte, n, await allianceDe(sql, compte, n)],
  );
  return rows;
}

type Contenu = {
  regne: number;
  title: string;
  body: string;
  at: Date | null;
  els: { al: number[] }[];
  equipes: { al: number }[];
};

/** A copy stays on the map that its orders were drawn on. */
async function contenuACopier(sql: Sql, n: number, code: string): Promise<Contenu> {
  const { rows } = await sql.query<Contenu>(
    'select regne, title, body, at, els, equipes from site.plans where id = $1 and serveur = $2',
    [code, n],
  );
  if (!rows[0]) throw refuser(404, 'plan');
  return rows[0];
}

function contenuNeuf(corps: Record<string, unknown>, regne: number | null): Contenu {
  if (!regne) throw refuser(409, 'regne');
  const title = titrePropre(texteRogne(corps.title));
  return { regne, title, body: couper(texteRogne(corps.body), 4000), at: null, els: [], equipes: [] };
}

/** The list of a server's plans, with the viewer's place on it, and a plan's start. */
export const plansDuServeur: Famille = {
  'GET /api/serveurs/:n/plans': (demande, { base, reglages }) =>
    base.transaction(async (sql) => {
      const { serveur: n } = await exigerServeur(sql, demande);
      const compte = demande.utilisateur?.sub;
      const membre = await joueSur(sql, compte, n);
      return json({
        membre,
        adhesion: await adhesionDe(sql, compte, n),
        dirigeant: await estDirigeant(sql, compte, n),
        botDispo: reglages.chat,
        alliances: await alliancesDe(sql, n, compte),
        plans: membre ? await plansVisibles(sql, compte, n) : [],
      });
    }, 'lecture'),

  'POST /api/serveurs/:n/plans': (demande, { base }) =>
    base.transaction(async (sql) => {
      const { serveur: n, regne, compte } = await exigerJoueur(sql, demande);
      const corps = champs(demande.corps);
      const envoi = texteRogne(corps.envoi) || null;
      const { rows } = await sql.query<{ id: string }>(
        'select id from site.plans where auteur = $1 and envoi = $2',
        [compte, envoi],
      );
      // Made before, by a request whose answer was lost
      if (rows[0]) return json(rows[0]);
      const plan =
        'copie' in corps ? await contenuACopier(sql, n, texteRogne(corps.copie)) : contenuNeuf(corps, regne);
      await tenirCadence(sql, `plans du jour ${compte}`, CREATIONS);
      const alliance = await allianceDe(sql, compte, n);
      const nommees = [alliance, ...[...plan.els, ...plan.equipes].flatMap(({ al }) => al)];
      const alliances = (await numerosDe(sql, n)).filter((id) => nommees.includes(id));
      const id = codeDePlan();
      await sql.query(
        `insert into site.plans
           (id, serveur, auteur, alliance, alliances, regne, title, body, at, els, equipes, envoi)
         values ($1, $2, $3, $4, $5, $6, $7, $8, $9, $10::text::json, $11::text::json, $12)`,
        [
          id,
          n,
          compte,
          alliance,
          alliances,
          plan.regne,
          plan.title,
          plan.body,
          plan.at,
          JSON.stringify(plan.els),
          JSON.stringify(plan.equipes),
          envoi,
        ],
      );
      return json({ id });
    }),
};
