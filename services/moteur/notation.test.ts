import { formations } from './arene/arene';
import { noter } from './arene/mesure';
import { lireJoueur } from './joueur';
import { areneDeNotation, noterArmees, surDix } from './notation';
import { type Fiche, tirage } from './tirage.jest';

test('the scale reads as the screen says: 4 is ordinary, 7 very good, 9 rare', () => {
  const { fiche, entier } = tirage(77);
  const scores = Array.from({ length: 400 }, (_, i) => {
    const record = fiche(3);
    // The screen sends no typed troops
    for (const dragon of Object.values(record.data)) dragon.troops = undefined;
    // Every other one is a guest's, without research or heirlooms
    const arene = areneDeNotation(lireJoueur(i % 2 ? record : { data: record.data }));
    return surDix(noter(arene, formations([0, 1, 2])[entier(0, 23)]!).note);
  });
  const part = (seuil: number) => scores.filter((score) => score >= seuil).length / scores.length;
  expect(Math.abs(part(4) - 0.5)).toBeLessThan(0.1);
  expect(Math.abs(part(7) - 0.12)).toBeLessThan(0.08);
  expect(part(9)).toBeLessThan(0.04);
  expect([0, 2].map(surDix)).toEqual([0, 10]);
});

test('raising a dragon costs no more than a tenth, however uneven the army', () => {
  const { entier, fiche } = tirage(53);
  const score = (data: Fiche['data'], armee: number) =>
    surDix(noter(areneDeNotation(lireJoueur({ data })), formations([0, 1, 2])[armee]!).note);
  for (let i = 0; i < 60; i++) {
    const { data } = fiche(3);
    const dragons = Object.values(data);
    for (const dragon of dragons) Object.assign(dragon, { level: entier(1, 55), troops: undefined });
    const armee = entier(0, 23);
    const avant = score(data, armee);
    const dragon = dragons[entier(0, 2)]!;
    if (i % 2) dragon.level += entier(1, 5);
    else dragon.stars += 1;
    expect(score(data, armee)).toBeGreaterThan(avant - 0.1);
  }
});

const FORTS = ['malachite', 'kalspire', 'vermithor'];
const FAIBLES = ['antares', 'jagadrix', 'arrax'];
const fosse = (ids: string[], level: number, stars: number) =>
  Object.fromEntries(ids.map((id) => [id, { owned: true, level, stars, habits: [3, 3, 3, 3, 3] }]));

test('a strong army beats a weak one in every part', () => {
  const [forte, faible] = noterArmees({
    data: { ...fosse(FORTS, 40, 6), ...fosse(FAIBLES, 15, 1) },
    armees: [FORTS, FAIBLES].map((ids) => ({ ids, troop: 'Shield' })),
  }).notes.filter((note) => 'note' in note);
  expect(forte!.note).toBeGreaterThan(7);
  expect(faible!.note).toBeLessThan(2);
  for (const part of ['beteDetruit', 'beteGarde', 'tuile', 'joueurs'] as const)
    expect(forte!.parts[part]).toBeGreaterThan(faible!.parts[part]);
});

test('rated alone and raised alike, the best dragons score more than the worst', () => {
  const score = (ids: string[]) =>
    noterArmees({ data: fosse(ids, 40, 6), armees: [{ ids, troop: 'Shield' }] }).notes.find(
      (note) => 'note' in note,
    )!.note;
  expect(score(FORTS) - score(FAIBLES)).toBeGreaterThan(4);
});

test('an army scores the same beside a stronger one', () => {
  const faible = { ids: FAIBLES, troop: 'Shield' };
  const data = fosse(FAIBLES, 15, 1);
  const plus = { ...data, ...fosse(FORTS, 40, 6) };
  const accompagnee = noterArmees({ data: plus, armees: [{ ids: FORTS, troop: 'Range' }, faible] });
  expect(accompagnee.notes[1]).toEqual(noterArmees({ data, armees: [faible] }).notes[0]);
});

test.each([
  [{ ids: FORTS, troop: null }, 'armee_incomplete'],
  [{ ids: FORTS, troop: 'Siege' }, 'armee_incomplete'],
  [{ ids: ['malachite', null, 'kalspire'], troop: 'Range' }, 'armee_incomplete'],
  [{ ids: ['malachite', 'malachite', 'kalspire'], troop: 'Range' }, 'armee_incomplete'],
  [null, 'armee_incomplete'],
  [{ ids: ['malachite', 'syrax', 'kalspire'], troop: 'Range' }, 'dragon_illisible'],
])('%j is not rated: %s', (armee, erreur) => {
  expect(noterArmees({ data: fosse(FORTS, 40, 6), armees: [armee] }).notes).toEqual([{ erreur }]);
});
