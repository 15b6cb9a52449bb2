// `npm run formations`: plays every trio at each star level, composes armies for sample rosters, and writes the
// data of the formations page. Run it whenever the fight or its factors have changed.
import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { parentPort, Worker } from 'node:worker_threads';
import { composerExemple, jouerEtoiles, type TrioJoue } from '../services/moteur/formations/jouer';
import { ETOILES, ROSTERS, relever } from '../services/moteur/formations/relever';

const FICHIER = 'src/rating/formations/releve.ts';

/** The long ones first, so that the threads end together. */
const TRAVAUX = [
  ...ETOILES.map((etoiles) => () => jouerEtoiles(etoiles)),
  ...Array.from({ length: ROSTERS }, (_, numero) => () => composerExemple(numero)),
];

async function jouer() {
  const resultats: TrioJoue[][] = [];
  const restants = TRAVAUX.keys();
  let faits = 0;
  const travailler = async () => {
    const fil = new Worker(new URL(import.meta.url));
    for (const rang of restants) {
      fil.postMessage(rang);
      [resultats[rang]] = await once(fil, 'message');
      process.stdout.write(`\r${++faits} of ${TRAVAUX.length}`);
    }
    await fil.terminate();
  };
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 2) }, travailler));
  return resultats;
}

if (parentPort) {
  parentPort.on('message', (rang: number) => parentPort?.postMessage(TRAVAUX[rang]?.()));
} else {
  const resultats = await jouer();
  const parEtoiles = new Map(ETOILES.map((etoiles, rang) => [etoiles, resultats[rang] ?? []]));
  const releve = relever(parEtoiles, resultats.slice(ETOILES.length).flat());
  writeFileSync(
    FICHIER,
    `// Written by \`npm run formations\`, never by hand. Each row ends with where it comes from.
import type { Releve } from './formes';

export const RELEVE: Releve = ${JSON.stringify(releve)};
`,
  );
  execFileSync('node_modules/.bin/biome', ['format', '--write', FICHIER]);
  console.log(`\nWritten to ${FICHIER}.`);
}
