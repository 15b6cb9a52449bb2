import { setTimeout } from 'node:timers/promises';
import { types } from '@electric-sql/pglite';
import pg from 'pg';
import { champs } from '@/core/lecture';
import type { Base, Sql } from '../base';

const CONNEXIONS = 10;
/** In milliseconds, for a free connection and for an answer. */
const PATIENCE = 20_000;

/** The codes of a transaction that has crossed another one, and would pass by itself. */
const CROISEE = /^(40001|40P01)$/;
const ESSAIS = 20;

// The endpoints check and then write, as if they were alone: on the embedded database they are
const DEBUT = `begin isolation level serializable; set local idle_in_transaction_session_timeout = ${PATIENCE}`;

// Only the message: the error carries its connection along, password included
const signaler = ({ message }: Error) => console.error(`A connection to the database ended: ${message}`);

/** The embedded database's own readers, so that an endpoint gets the same values from both. */
async function lecteursDe(sql: pg.Pool): Promise<pg.CustomTypesConfig> {
  const { rows } = await sql.query('select typarray, oid from pg_type where typarray <> 0');
  const elements = new Map<number, number>(rows.map(({ typarray, oid }) => [typarray, oid]));
  const lecteur = (type: number) => types.parsers[type] ?? String;
  return {
    getTypeParser(type: number) {
      const element = elements.get(type);
      return element ? (texte: string) => types.arrayParser(texte, lecteur(element), type) : lecteur(type);
    },
  };
}

/** `pg` would write a date in this machine's zone, where it may be another day. */
const enParametre = (valeur: unknown): unknown =>
  valeur instanceof Date ? valeur.toISOString() : Array.isArray(valeur) ? valeur.map(enParametre) : valeur;

/** A Postgres server, which other processes may use at the same time. */
export async function ouvrirPostgres(adresse: string): Promise<Base> {
  const reserve = new pg.Pool({
    connectionString: adresse,
    max: CONNEXIONS,
    keepAlive: true,
    connectionTimeoutMillis: PATIENCE,
    query_timeout: PATIENCE,
    // Compiling our short queries takes a server that does so far longer than running them
    onConnect: (connexion) => connexion.on('error', signaler).query("set time zone 'UTC'; set jit = off"),
  });
  // Each connection reports for itself, idle or not; an error that nobody hears ends the process
  reserve.on('error', () => {});
  const lecteurs = await lecteursDe(reserve).catch(async ({ message, code }) => {
    await reserve.end();
    throw new Error(`The database of KORVANE_BASE can't be opened: ${message || code}`);
  });

  const sur = (connexion: pg.Pool | pg.PoolClient): Sql => ({
    query: async (text, valeurs = []) => ({
      rows: (await connexion.query({ text, values: valeurs.map(enParametre), types: lecteurs })).rows,
    }),
  });

  async function tenter<T>(travail: (sql: Sql) => Promise<T>) {
    const connexion = await reserve.connect();
    let douteuse = false;
    try {
      await connexion.query(DEBUT);
      const resultat = await travail(sur(connexion));
      await connexion.query('commit');
      return resultat;
    } catch (erreur) {
      await connexion.query('rollback').catch(() => {
        douteuse = true;
      });
      throw erreur;
    } finally {
      // One that may still be in its transaction never serves another request
      connexion.release(douteuse);
    }
  }

  return {
    ...sur(reserve),

    async transaction(travail) {
      for (let essai = 1; ; essai++) {
        try {
          return await tenter(travail);
        } catch (erreur) {
          if (essai === ESSAIS || !CROISEE.test(String(champs(erreur).code))) throw erreur;
          await setTimeout(Math.random() * Math.min(10 * 2 ** essai, 1000));
        }
      }
    },

    close: () => reserve.end(),
  };
}
