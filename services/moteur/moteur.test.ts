import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { DRAGONS } from '@/data/dragons';
import { MESURES, METHODE } from '@/data/mesures';
import { atteler, type Formation, jouerTout, noter } from './arene/joutes';
import { CAPACITES } from './combat/capacites';
import { composer } from './composer';
import { lireJoueur } from './joueur';
import { demande, type Fiche, tirage } from './tirage.jest';
import { VERSION } from './version';

test('a better dragon, habit or bonus never makes an army worse', () => {
  const { entier, fiche, monter } = tirage(7);
  for (let i = 0; i < 300; i++) {
    const avant = fiche(3);
    const formation: Formation = {
      places: [0, 1, 2],
      troupe: (['cavalerie', 'bouclier', 'arc', 'piquier'] as const)[entier(0, 3)]!,
    };
    const note = (autre: Fiche) => noter(atteler(lireJoueur(autre)), formation).note;
    expect(note(monter(avant))).toBeGreaterThanOrEqual(note(avant));
  }
});

test('nor does it lower the best army that a player can field', () => {
  const { entier, fiche, monter } = tirage(11);
  for (let i = 0; i < 6; i++) {
    const avant = fiche(entier(4, 7));
    const meilleure = (autre: Fiche) => jouerTout(atteler(lireJoueur(autre)))[0]!.note;
    expect(meilleure(monter(avant))).toBeGreaterThanOrEqual(meilleure(avant));
  }
});

// Jest runs the engine several times slower than Node does, so this player gets a process of their own
const CHRONO = `
  import { composer } from './services/moteur/composer.ts';
  const { picks } = composer(JSON.parse(process.env.DEMANDE));
  console.log(JSON.stringify({ picks, secondes: process.cpuUsage().user / 1e6 }));
`;

test('the whole catalogue takes seconds, and equal dragons rank as the tier list has them', () => {
  const egal = { owned: true, level: METHODE.level, stars: METHODE.stars, habits: Array(5).fill(3) };
  const data = Object.fromEntries(DRAGONS.map(({ id }) => [id, egal]));
  const options = ['--import', './scripts/resolve.mjs', '--input-type=module', '--eval', CHRONO];
  const sortie = execFileSync(process.execPath, options, {
    cwd: join(__dirname, '../..'),
    env: { ...process.env, DEMANDE: JSON.stringify({ data, objective: 'arbitre', k: 5 }) },
  });
  const { picks, secondes } = JSON.parse(sortie.toString()) as {
    picks: { ids: string[] }[];
    secondes: number;
  };
  expect(secondes).toBeLessThan(5);
  const choisis = picks.flatMap(({ ids }) => ids);
  expect(choisis).toHaveLength(15);
  const premiers = MESURES.slice(0, 15).filter(({ id }) => choisis.includes(id));
  expect(premiers.length).toBeGreaterThan(10);
});

test('every dragon of the catalogue has its order, and a habit means the same for all who have it', () => {
  expect(Object.keys(CAPACITES).sort()).toEqual(DRAGONS.map(({ id }) => id).sort());
  const natures = new Map<string, string>();
  for (const { id, habits } of DRAGONS)
    for (const [i, nom] of habits.entries()) {
      const nature = CAPACITES[id]!.habits[i]!;
      expect([nom, natures.get(nom) ?? nature]).toEqual([nom, nature]);
      natures.set(nom, nature);
    }
});

test('another engine has another version', () => {
  const { armies } = composer(demande(tirage(23).fiche(7)));
  const trace = armies.map(({ dragons, troop, puissance, tenue }) =>
    [...dragons.map(({ d }) => d.id), troop, puissance, tenue].join(' '),
  );
  // When the armies change on purpose: write the new ones here and raise the version
  expect([VERSION, ...trace]).toEqual([
    '1',
    'velar malachite jagadrix bouclier 71 63',
    'feskar sheepstealer thunderstrike cavalerie 68 59',
  ]);
});
