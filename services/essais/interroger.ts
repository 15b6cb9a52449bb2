// For tests, which can't load the embedded database: `interroger.ts FOLDER [MIGRATIONS…]` opens a database's folder
// as it is, applies only the migrations named, runs the statements of its input and prints the rows of each.
import { existsSync } from 'node:fs';
import { text } from 'node:stream/consumers';
import { PGlite } from '@electric-sql/pglite';
import { baseVide } from '../base';
import { migrer } from '../migrations';

const [dossier = '', ...migrations] = process.argv.slice(2);
const base = await PGlite.create(dossier, existsSync(dossier) ? {} : { loadDataDir: await baseVide() });
try {
  if (migrations.length > 0) await base.transaction((transaction) => migrer(transaction, migrations));
  console.log(JSON.stringify((await base.exec(await text(process.stdin))).map(({ rows }) => rows)));
} finally {
  await base.close();
}
