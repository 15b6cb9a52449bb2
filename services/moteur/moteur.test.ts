import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { DRAGONS } from '@/data/dragons';
import { MESURES, METHODE } from '@/data/mesures';
import { allNodes } from '@/data/recherche';
import { HTREES, nodeId } from '@/data/reliques';
import { general as en } from '@/i18n/catalogues/en/general';
import { general as fr } from '@/i18n/catalogues/fr/general';
import { CAPACITES } from './capacites';
import { classer } from './classer';
import { composer } from './composer';
import { lireJoueur } from './joueur';
import { atteler, type Formation, jouerTout, noter } from './joutes';
import { mesurerLeviers } from './leviers';
import { presenter } from './presentoir';
import { VERSION } from './version';

type Dragon = { owned: boolean; level: number; stars: number; habits: number[]; troops?: number };
type Fiche = {
  data: Record<string, Dragon>;
  research: Record<string, number>;
  heirloom: { houseLevel: number; nodes: Record<string, number> };
};

/** Records drawn from a seed: a test that fails once fails always. */
function tirage(graine: number) {
  let etat = graine;
  const entier = (min: number, max: number) => {
    etat = (etat * 48271) % 2147483647;
    return min + (etat % (max - min + 1));
  };
  const fiche = (dragons: number): Fiche => {
    const ids = DRAGONS.map(({ id }) => ({ id, rang: entier(0, 1e6) })).sort((a, b) => a.rang - b.rang);
    const niveau = entier(1, 50);
    const dragon = () => ({
      owned: true,
      level: niveau + entier(0, 10),
      stars: entier(1, 10),
      habits: Array.from({ length: 5 }, () => entier(0, 5)),
      ...(entier(0, 4) === 0 && { troops: entier(1000, 20000) }),
    });
    const noeuds = HTREES[0]!.clusters.flatMap(({ nodes }, i) => nodes.map((_, k) => nodeId('dragon', i, k)));
    return {
      data: Object.fromEntries(ids.slice(0, dragons).map(({ id }) => [id, dragon()])),
      research: Object.fromEntries(allNodes().map(({ id, max }) => [id, entier(0, max)])),
      heirloom: {
        houseLevel: entier(0, 100),
        nodes: Object.fromEntries(noeuds.map((cle) => [cle, entier(0, 15)])),
      },
    };
  };
  /** The same record with one thing raised a step. */
  const monter = (fiche: Fiche): Fiche => {
    const mieux = structuredClone(fiche);
    const ids = Object.keys(mieux.data);
    const dragon = mieux.data[ids[entier(0, ids.length - 1)]!]!;
    const habitude = entier(0, 4);
    const noeud = allNodes()[entier(0, 70)]!;
    const pas = [
      () => dragon.level++,
      () => dragon.stars++,
      () => dragon.habits[habitude]!++,
      () => mieux.research[noeud.id]!++,
      () => mieux.heirloom.houseLevel++,
    ];
    pas[entier(0, 4)]!();
    return mieux;
  };
  return { entier, fiche, monter };
}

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

const demande = (fiche: Fiche, plus: object = {}) => ({
  ...fiche,
  objective: 'arbitre',
  capitales: [],
  k: 5,
  niveau50: false,
  ...plus,
});

test('a player gets as many armies as asked for and possible, and no dragon twice', () => {
  const { fiche } = tirage(3);
  for (const [dragons, k, armees] of [
    [0, 5, 0],
    [2, 5, 0],
    [3, 5, 1],
    [8, 5, 2],
    [8, 1, 1],
  ] as const) {
    const possedes = fiche(dragons);
    const { armies, benched, picks } = composer(demande(possedes, { k }));
    const places = armies.flatMap((armee) => armee.dragons.map(({ d }) => d.id));
    expect([armies.length, picks.length]).toEqual([armees, armees]);
    expect([...places, ...benched.map(({ id }) => id)].sort()).toEqual(Object.keys(possedes.data).sort());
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

test('every reason names a text that it fills, in both languages', () => {
  const { entier, fiche } = tirage(13);
  const cles = new Set<string>();
  for (const objective of ['brasier', 'cascade', 'arbitre'])
    for (const niveau50 of [false, true]) {
      const { armies } = composer(demande(fiche(entier(6, 8)), { objective, niveau50 }));
      for (const { key, params } of armies.flatMap(({ reasons }) => reasons)) {
        cles.add(key);
        for (const catalogue of [fr, en] as Record<string, string>[]) {
          const trous = [...catalogue[key]!.matchAll(/\{(\w+)\}/g)].map(([, trou]) => trou!);
          expect(Object.keys(params)).toEqual(expect.arrayContaining(trous));
        }
      }
    }
  expect(cles.size).toBeGreaterThan(8);
});

test('the reasons tell what the fights gave', () => {
  const { fiche } = tirage(17);
  const notes = (autre: Fiche) => jouerTout(atteler(lireJoueur(autre))).map(({ note }) => note);
  for (let i = 0; i < 4; i++) {
    const quatre = fiche(4);
    const { armies, benched } = composer(demande(quatre, { objective: 'brasier' }));
    const choix = armies[0]!.reasons.find(({ key }) => key.startsWith('reco.why.pick'))!;
    expect(choix.params.alt).toBe(benched[0]!.id);
    const { [choix.params.dragon!]: _, ...autres } = quatre.data;
    const moins = Math.round(100 * (1 - notes({ ...quatre, data: autres })[0]! / notes(quatre)[0]!));
    const cle = moins < 4 ? 'pickClose' : moins > 25 ? 'pickFar' : 'pick';
    expect(choix.key).toBe(`reco.why.${cle}`);
    if (cle === 'pick') expect(choix.params.pct).toBe(moins);
  }
});

test('the levers name steps of every kind, each one a gain, best first', () => {
  const { fiche } = tirage(19);
  const moyen = fiche(3);
  for (const dragon of Object.values(moyen.data))
    Object.assign(dragon, { level: 30, stars: 6, habits: [2, 2, 2, 0, 0], troops: 9000 });
  moyen.research = {};
  moyen.heirloom = { houseLevel: 80, nodes: {} };
  const { picks } = composer(demande(moyen));
  const { gains } = mesurerLeviers(demande(moyen, { picks }));
  expect(new Set(gains.map(({ kind }) => kind))).toEqual(
    new Set(['niveau', 'etoile', 'habitude', 'amelioration', 'relique']),
  );
  expect(gains.map(({ gain }) => gain)).toEqual(gains.map(({ gain }) => gain).sort((a, b) => b - a));
  expect(gains.at(-1)!.gain).toBeGreaterThan(0);
  expect(gains[0]).toMatchObject({ cle: 'soin_army3', de: 0, a: 1 });
  expect(mesurerLeviers(demande(moyen, { picks: [{ ids: ['vhagar', 3, null], troop: 'x' }] }))).toEqual({
    gains: [],
  });
});

test('the personal tier list compares all dragons at the level of the highest one', () => {
  const niveaux = (...levels: number[]) => ({
    data: Object.fromEntries(levels.map((level, i) => [DRAGONS[i]!.id, { owned: true, level, stars: 3 }])),
  });
  const classement = classer(niveaux(10, 40, 25, 3));
  expect(classement).toEqual(classer(niveaux(40, 1, 1, 1)));
  expect(classement).toMatchObject({ level: 40, results: Array(4).fill({ score: expect.any(Number) }) });
  expect(classer(niveaux(10, 40, 25))).toEqual({ erreur: 'moins de 4 dragons' });
});

test('the showcase gives every dragon its place, and every list its armies', () => {
  const rapport = presenter(tirage(31).fiche(8)) as Exclude<ReturnType<typeof presenter>, { erreur: string }>;
  expect(rapport).toMatchObject({ version: 2, dragons: 8, trios: 56 });
  for (const { lot } of rapport.lots) expect(new Set(lot.armees.flatMap(({ ids }) => ids)).size).toBe(6);
  expect(rapport.roster.map(({ role }) => role).filter((role) => role === 'repos')).toHaveLength(2);
  const [premiere] = rapport.cinq.meilleur.armees;
  expect(premiere!.frappe).toBeCloseTo(
    premiere!.kills.reduce((total, pris) => total + pris, 0),
    -1,
  );
  for (const { kind, entre, sort, armee } of premiere!.variantes) {
    const attendus = premiere!.ids.map((id) => (kind === 'dragon' && id === sort ? entre : id));
    expect(armee.ids.toSorted()).toEqual(attendus.toSorted());
  }
  expect(presenter({ data: {} })).toEqual({ erreur: expect.any(String) });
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
