import type { Objet } from '@/core/lecture';
import type { Sql } from './base';

/** Sets some columns of one row in the schema `site`; their names come from the code, never from a request. */
export async function poserColonnes(sql: Sql, table: string, cle: string, id: number, colonnes: Objet) {
  const noms = Object.keys(colonnes).map((nom, i) => `${nom} = $${i + 2}`);
  if (noms.length > 0)
    await sql.query(`update site.${table} set ${noms} where ${cle} = $1`, [id, ...Object.values(colonnes)]);
}
