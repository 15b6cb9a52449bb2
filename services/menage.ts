import type { PGlite } from '@electric-sql/pglite';

/** How many bytes the database writes to its journal between two rounds. */
const ENTRE_DEUX = 2e6;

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
  return async () => {
    const actuelle = await position();
    if (actuelle - dernier < ENTRE_DEUX) return;
    // Requests that come meanwhile start no round of their own
    dernier = actuelle;
    // It also looks at the tables: one that has grown unseen it would take for empty, and compare its rows with all others
    await base.exec('vacuum analyze');
    await base.exec('checkpoint');
    dernier = await position();
  };
}
