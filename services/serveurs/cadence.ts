import { createHmac } from 'node:crypto';
import type { Sql } from '../base';
import type { Demande } from '../echange';
import { refuser } from './droits';

/** So many times within so many minutes. */
type Cadence = { fois: number; minutes: number };

/** What stands for an address in a key: it is counted, not kept. */
export const empreinte = (adresse: string, secret: Buffer) =>
  createHmac('sha256', secret).update(`adresse ${adresse}`).digest('hex');

/** Who asks, for a key. */
export const demandeur = ({ utilisateur, adresse }: Demande, secret: Buffer) =>
  utilisateur?.sub ?? empreinte(adresse, secret);

export const oublierCadences = (sql: Sql) => sql.query('delete from site.cadences where fin <= now()');

/** Counts one more time under this key, or refuses with 429 beyond the cadence. It needs a transaction. */
export async function tenirCadence(sql: Sql, cle: string, { fois, minutes }: Cadence) {
  // Not those of others: two of these would cross
  await sql.query('delete from site.cadences where cle = $1 and fin <= now()', [cle]);
  const { rows } = await sql.query(
    `insert into site.cadences select $1, now() + make_interval(mins => $3)
     where (select count(*) from site.cadences where cle = $1) < $2 returning fin`,
    [cle, fois, minutes],
  );
  if (rows.length === 0) throw refuser(429, 'cadence');
}

/** Takes back the last time that was counted under this key: what it stood for has failed. */
export const rendreCadence = (sql: Sql, cle: string) =>
  sql.query(
    `delete from site.cadences where ctid =
       (select ctid from site.cadences where cle = $1 order by fin desc limit 1)`,
    [cle],
  );

/** How many times count under this key, and the seconds until the oldest no longer does. */
export async function compter(sql: Sql, cle: string) {
  const { rows } = await sql.query<{ fois: number; attente: number }>(
    `select count(*)::int as fois, coalesce(ceil(extract(epoch from min(fin) - now())), 0)::int as attente
     from site.cadences where cle = $1 and fin > now()`,
    [cle],
  );
  return rows[0] ?? { fois: 0, attente: 0 };
}
