// `npm run etalonner`: fits the engine's one factor a dragon to the notes of the measured table, and to nothing
// else. Run it after any change to the fight's rules.

import { writeFileSync } from 'node:fs';
import { moyenne } from '@/core/somme';
import { MESURES } from '@/data/mesures';
import { correlation, type Facteurs, jouerLaTable, notesDe } from '../services/moteur/etalonnage/accord';

const FICHIER = 'services/moteur/etalonnage/facteurs.ts';
const TOURS = 16;
/** How far a round moves a factor's logarithm for each point of note that it is off. */
const PAS = 0.3;

let facteurs: Facteurs = {};
for (let tour = 1; tour <= TOURS; tour++) {
  const notes = notesDe(jouerLaTable(facteurs));
  const ecarts = MESURES.map(({ id, note }) => note - (notes.get(id) ?? note));
  const pire = Math.max(...ecarts.map(Math.abs));
  console.log(`${tour}: correlation ${correlation(notes).toFixed(3)}, worst note off by ${pire.toFixed(3)}`);
  const logs = MESURES.map(({ id }, i) => Math.log(facteurs[id] ?? 1) + PAS * (ecarts[i] ?? 0));
  // Only their ratios count: they stay around 1
  const milieu = moyenne(logs);
  facteurs = Object.fromEntries(
    MESURES.map(({ id }, i) => [id, Number(Math.exp((logs[i] ?? 0) - milieu).toFixed(3))]),
  );
}

const lignes = Object.entries(facteurs).map(([id, facteur]) => `  ${id}: ${facteur},\n`);
writeFileSync(
  FICHIER,
  `/** What multiplies each dragon's stats. Written by \`npm run etalonner\`, never by hand. */
export const FACTEURS: Readonly<Record<string, number>> = {
${lignes.sort().join('')}};
`,
);
console.log(`Written to ${FICHIER}. If the factors changed, raise the engine's version.`);
