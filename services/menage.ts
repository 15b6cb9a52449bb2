import type { PGlite } from '@electric-sql/pglite';

/** How many bytes the database writes to its journal between two rounds. */
const ENTRE_DEUX = 2e6;
/** A table's content is looked at anew once it has twice the size and so many bytes more. */
const CROISSANCE = 5e4;

/**
 * Each table with the columns that rows are found by. The database sorts what it looks at, and whoever chooses the order of
 * thousands of long lists makes that take a minute.
 */
const TABLES = `select t.oid::regclass::text as nom, pg_relation_size(t.oid)::float8 as octets,
    string_agg(quote_ident(attname), ', ') as colonnes
  from pg_class t join pg_attribute on attrelid = t.oid join pg_type type on type.oid = atttypid
  where relkind = 'r' and relnamespace::regnamespace::text !~ '^(pg_|information_schema$)'
    and attnum > 0 and typname <> 'jsonb' and typcategory <> 'A'
  group by t.oid`;

/**
 * The embedded database has no processes of its own to reuse the room of replaced rows and of its journal: without
 * this, every save would make the folder larger. Gives the function to call before a write.
 */
export function tenirMenage(base: PGlite) {
  // What the last process left is cleared at the first write
  let dernier = 0;
  const position = async () => {
    const { rows } = await base.query<{ octets: number }>(
      "select (pg_current_wal_lsn() - '0/0')::float8 as octets",
    );
    return rows[0]?.octets ?? 0;
  };
  /** The size of each table when its content was last looked at. */
  const vues = new Map<string, number>();

  // Where a table has grown since, the database takes it for empty, and may compare each of its rows with all of another's:
  // nobody is answered for half a minute
  async function regarder() {
    const { rows } = await base.query<{ nom: string; octets: number; colonnes: string }>(TABLES);
    const grandies = rows.filter(({ nom, octets }) => octets > 2 * (vues.get(nom) ?? -Infinity) + CROISSANCE);
    if (grandies.length === 0) return;
    // Three thousand rows of each, drawn at random, are enough to know how many belong together
    await base.exec(`set default_statistics_target = 10;
      analyze ${grandies.map(({ nom, colonnes }) => `${nom} (${colonnes})`).join(', ')}`);
    for (const { nom, octets } of grandies) vues.set(nom, octets);
  }

  return async () => {
    const actuelle = await position();
    if (actuelle - dernier < ENTRE_DEUX) return;
    // Requests that come meanwhile start no round of their own
    dernier = actuelle;
    await base.exec('vacuum');
    await regarder();
    await base.exec('checkpoint');
    dernier = await position();
  };
}
