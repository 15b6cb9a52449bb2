import { DRAGONS } from '@/data/dragons';
import { MESURES } from '@/data/mesures';
import { traduction } from '@/i18n/intl';
import { cleTroupe, dragonsForts, equipes, paliers, triosParTroupe, triosRecurrents } from './classement';
import { MESUREES, REELLES } from './donnees';
import { faqFormations, moisDonnees } from './questions';
import { RELEVE } from './releve';

jest.mock('@/platform/langues', () => ({ languesAppareil: () => ({ tags: [] }) }));

const bloc = (stars: number) => MESUREES.etoiles[stars] ?? MESUREES;
const decroissant = (valeurs: number[]) => expect(valeurs).toEqual(valeurs.toSorted((a, b) => b - a));

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9])('the block of %i stars is whole and in order', (stars) => {
  const { params, top, parTroupe, parDragon } = bloc(stars);
  expect(params).toEqual({ stars, habits: 3, level: 40, objective: 'brasier', debloquees: true });
  const listes = [top, ...Object.values(parTroupe), Object.values(parDragon)];
  expect(listes.map(({ length }) => length)).toEqual([12, 3, 3, 3, 3, DRAGONS.length]);
  for (const liste of listes) decroissant(liste.map(({ score }) => score));
  for (const { score, rel } of listes.flat())
    expect(Math.abs(rel - (100 * score) / (top[0]?.score ?? 0))).toBeLessThanOrEqual(0.05);
  for (const { id } of DRAGONS) expect(parDragon[id]?.ids).toContain(id);
  expect(new Set(top.map(({ ids }) => ids.toSorted().join())).size).toBe(12);
});

test('the default level agrees with the measured table, whose rows alone bear its mark', () => {
  expect(MESUREES).toMatchObject(bloc(6));
  for (const { id, bestTrio, bestTroop, best } of MESURES)
    expect(MESUREES.parDragon[id]).toMatchObject({ ids: bestTrio, troupe: bestTroop, score: best });
  expect(MESUREES.top.slice(0, 2)).toEqual([
    { ids: ['malachite', 'kalspire', 'vermithor'], troupe: 'Shield', score: 14.4494, rel: 100, joueurs: 0 },
    expect.objectContaining({ ids: ['malachite', 'kalspire', 'moondancer'], score: 14.3127, rel: 99.1 }),
  ]);
  expect(MESUREES.top).toContainEqual(expect.objectContaining({ score: 14.2346, rel: 98.5, joueurs: 5 }));
  const donnees = Object.values(RELEVE.etoiles).map((lignes) =>
    lignes.filter((ligne) => ligne[4] === 'table'),
  );
  expect(donnees.map(({ length }) => length)).toEqual([0, 0, 0, 0, 0, 36, 0, 0, 0]);
});

test("the composed armies open with the table's rows", () => {
  const { top, parTroupe, centre, min } = REELLES;
  expect(top[0]).toEqual({
    ids: ['syrax', 'zivern', 'daemoros'],
    troupe: 'Range',
    joueurs: 19,
    part: 0.1067,
    etoiles: [2, 4, 4],
  });
  expect(centre[0]).toEqual({ id: 'vhagar', armees: 103 });
  expect([top, ...Object.values(parTroupe), centre].map(({ length }) => length)).toEqual([12, 3, 3, 3, 3, 8]);
  decroissant([...top.map(({ joueurs }) => joueurs), min]);
  decroissant(centre.map(({ armees }) => armees));
});

test('lists drawn from the measured table', () => {
  expect(['Cavalry', 'SPEAR', 'Siege', 'bouclier', 'Constructor'].map(cleTroupe).join()).toBe(
    'cavalerie,piquier,siege,bouclier,constructor',
  );
  expect(paliers('10\u00a0★, puis 6★+ et 6 ★')).toEqual([6, 10]);
  const forts = dragonsForts();
  expect(forts.at(-1)).toMatchObject({ rang: 26, tier: 'B' });
  expect(forts[0]).toMatchObject({ id: 'kalspire', tier: 'S', paliers: [6], meilleureTroupe: 'shield' });
  expect(triosRecurrents(2)).toEqual([
    { ids: ['malachite', 'kalspire', 'vermithor'], troupe: 'shield', n: 3 },
    { ids: ['malachite', 'vhagar', 'venator'], troupe: 'shield', n: 2 },
  ]);
  expect(triosRecurrents(100)).toHaveLength(35);
  expect(triosParTroupe().map(({ troupe, trios }) => `${troupe} ${trios.length}`)).toEqual([
    'cavalerie 3',
    'arc 3',
    'bouclier 3',
  ]);
  const rangees = equipes(MESUREES);
  expect(rangees.slice(0, 26).map(({ id }) => id)).toEqual(forts.map(({ id }) => id));
  decroissant(rangees.slice(26).map(({ trio }) => trio.score));
});

describe('the questions', () => {
  const faq = (plus = {}) =>
    faqFormations({ MESUREES: { ...MESUREES, ...plus }, REELLES }, traduction('fr').t, (id) => id, 'fr').map(
      ({ q, a }) => `${q} ${a}`.replace(/\s/g, ' '),
    );

  test('take their figures from the data', () => {
    const [meilleure, troupes, centre, ...autres] = faq();
    expect(meilleure).toContain(
      "8 436 trios joués par l'IA : malachite · kalspire · vermithor, en Boucliers",
    );
    expect(troupes).toContain('Cavalerie 31 %, Boucliers 27 %, Archers 24 %, Piquiers 19 %');
    expect(centre).toContain(': vhagar, ');
    expect(autres).toHaveLength(6);
    expect(moisDonnees(MESUREES, 'es-419')).toBe('octubre de 2026');
  });

  test('leave out what the data lacks', () => {
    expect(faq({ top: [] })).toEqual([]);
    expect(faq({ parTroupe: { Spear: MESUREES.parTroupe.Spear, Range: [] } })).toHaveLength(6);
  });
});
