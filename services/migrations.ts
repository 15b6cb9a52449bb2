import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Transaction } from '@electric-sql/pglite';

/** What the hosted service brings by itself comes first, then what a deployment applies to it. */
const DOSSIERS = ['hosted/socle', 'supabase/migrations'].map((dossier) => join(import.meta.dirname, dossier));

const REGISTRE = `
create schema if not exists local;
create table if not exists local.migrations (fichier text primary key, applied_at timestamptz not null default now())`;

/**
 * Applies the files that this database hasn't had yet, in the order of their names, however old their stamps are:
 * a branch may be merged after a younger one. When one fails, the transaction takes all of them back.
 */
export async function migrer(transaction: Transaction, dossiers = DOSSIERS) {
  await transaction.exec(REGISTRE);
  const { rows } = await transaction.query<{ fichier: string }>('select fichier from local.migrations');
  const faites = new Set(rows.map(({ fichier }) => fichier));
  for (const dossier of dossiers)
    for (const fichier of readdirSync(dossier).sort()) {
      if (!fichier.endsWith('.sql') || faites.has(fichier)) continue;
      await transaction.exec(readFileSync(join(dossier, fichier), 'utf8')).catch((erreur) => {
        throw new Error(`The migration ${fichier} failed: ${erreur.message}`);
      });
      await transaction.query('insert into local.migrations values ($1)', [fichier]);
    }
}
