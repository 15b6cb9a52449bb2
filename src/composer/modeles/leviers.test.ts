import { catalogue } from '@/i18n/catalogues';
import { resolve } from '@/i18n/messages';
import { demanderLeviers, libelle } from './leviers';

const t = (cle?: string, valeurs = {}) => resolve(catalogue('fr').m[cle ?? ''] ?? '', valeurs, 'fr');
const tc = (_?: string, secours = '') => secours;

test.each([
  ['habitude', 'syrax', 'Syrax — habitude 2 : 3 → 4', 'Fosse · Syrax · Habitudes'],
  ['niveau', 'inconnu', 'inconnu — niveau 3 → 4', 'Fosse · inconnu'],
  ['etoile', 'syrax', 'Syrax — 3★ → 4★', 'Fosse · Syrax · Étoiles'],
  [
    'amelioration',
    'tac_def2_piquier',
    'Dégâts subis piquiers — palier 2 : 3 → 4',
    'Améliorations · Tactiques de guerre',
  ],
  [
    'amelioration',
    'soin_dmg1_guerrier',
    'Dégâts Guerrier — palier 1 : 3 → 4',
    'Améliorations · Soins de dragon',
  ],
  [
    'amelioration',
    'soin_intel3',
    'Intelligence de tous tes dragons — palier 3 : 3 → 4',
    'Améliorations · Soins de dragon',
  ],
  ['amelioration', 'soin_army3', 'Armée du dragon 3 : 3 → 4', 'Améliorations · Soins de dragon'],
  ['amelioration', 'tac_assaut', 'Chasseur de monstres : 3 → 4', 'Améliorations · Tactiques de guerre'],
  ['relique', 'dragon.3.a', 'Amplificateur de la grappe 4 : 3 → 4', 'Reliques · Croissance de dragon'],
  [
    'relique',
    'dragon.0.5',
    'Relique · défenseur de tuile Guerrier : 3 → 4',
    'Reliques · Croissance de dragon',
  ],
  ['relique', 'dragon.4.9', 'Relique · Instinct Guerrier : 3 → 4', 'Reliques · Croissance de dragon'],
  [
    'relique',
    'dragon.5.1',
    'Relique · dégâts Chasseur — palier 2 : 3 → 4',
    'Reliques · Croissance de dragon',
  ],
  [
    'relique',
    'dragon.3.0',
    'Relique · dégâts subis Sentinelle — palier 1 : 3 → 4',
    'Reliques · Croissance de dragon',
  ],
  [
    'relique',
    'dragon.7.3',
    'Relique · Initiative de toutes les races : 3 → 4',
    'Reliques · Croissance de dragon',
  ],
  ['relique', 'dragon.8.2', 'Relique · toutes stats légendaires : 3 → 4', 'Reliques · Croissance de dragon'],
] as const)('an upgrade says what to raise and where: %s %s', (kind, cle, quoi, ou) => {
  expect(libelle({ kind, cle, slot: 2, de: 3, a: 4, gain: 0 }, { t, tc })).toEqual({ quoi, ou });
});

test.each([
  ['a list', [{ gains: [{ kind: 'niveau', cle: 'syrax', de: 1, a: 2, gain: 0.2 }, {}] }], 1, 0],
  ['nothing to gain', [{ gains: [] }], 0, 0],
  ['an error', [{ error: 'x' }], undefined, 0],
  ['the engine is back', [null, { indisponible: true }, { gains: [] }], 0, 2],
  ['the engine stays away', [null], undefined, 4],
])('the engine is asked what to upgrade: %s', async (_, reponses, n, attentes) => {
  const pauses: number[] = [];
  let envois = 0;
  const leviers = await demanderLeviers(
    { picks: [], data: {}, research: {}, heirloom: {}, objective: 'brasier', capitales: [] },
    async () => reponses[Math.min(envois++, reponses.length - 1)],
    async (ms) => void pauses.push(ms),
    () => true,
  );
  expect(leviers?.length).toBe(n);
  expect(pauses).toEqual(Array(attentes).fill(15_000));
});
