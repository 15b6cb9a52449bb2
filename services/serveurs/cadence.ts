import { refuser, type Sql } from './droits';

/** So many times within so many minutes. */
export type Cadence = { fois: number; minutes: number };

/** Counts one more time under this key, or refuses with 429 beyond the cadence. */
export async function tenirCadence(sql: Sql, cle: string, { fois, minutes }: Cadence) {
  await sql.query('delete from site.cadences where fin <= now()');
  const { rows } = await sql.query(
    `insert into site.cadences select $1, now() + make_interval(mins => $3)
     where (select count(*) from site.cadences where cle = $1) < $2 returning fin`,
    [cle, fois, minutes],
  );
  if (rows.length === 0) throw refuser(429, 'cadence');
}
