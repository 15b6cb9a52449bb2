import { liste, type Objet, texte } from '@/core/lecture';
import { LIMITES } from '@/plans/modele';
import type { Sql } from '../base';
import type { Sort } from './version';

/** How many saves of one editor are remembered for each plan. */
const RETENUS = 200;

const marque = (valeur: unknown) => (/^[a-z0-9]{1,12}$/.test(texte(valeur)) ? texte(valeur) : null);

/** The mark of a save, then those of the states that it comes from. None from an app that gives none. */
export const marquesDe = ({ envoi, incertains }: Objet) =>
  marque(envoi) ? liste([envoi, ...liste(incertains, marque)], marque).slice(0, LIMITES.envois) : [];

/** What became of those of an editor's saves that are remembered, by their marks. */
export async function sortsDe(sql: Sql, plan: string, compte: string, marques: string[]) {
  if (marques.length === 0) return new Map<string, Sort>();
  const { rows } = await sql.query<{ envoi: string; updated: Sort }>(
    `select envoi, updated from site.enregistrements
     where plan = $1 and user_id = $2 and envoi = any($3::text[])`,
    [plan, compte, marques],
  );
  return new Map(rows.map(({ envoi, updated }) => [envoi, updated]));
}

/** Remembers a save by the version that it made, and that it replaced what it comes from. */
export async function retenir(sql: Sql, plan: string, compte: string, marques: string[], version: Date) {
  if (marques.length === 0) return;
  await sql.query(
    `insert into site.enregistrements (plan, user_id, envoi, updated)
     select $1, $2, envoi, case rang when 1 then $4::timestamptz end
     from unnest($3::text[]) with ordinality as u (envoi, rang)
     on conflict do nothing`,
    [plan, compte, marques, version],
  );
  await sql.query(
    `delete from site.enregistrements where plan = $1 and user_id = $2 and at < (
       select at from site.enregistrements where plan = $1 and user_id = $2
       order by at desc offset ${RETENUS - 1} limit 1
     )`,
    [plan, compte],
  );
}
