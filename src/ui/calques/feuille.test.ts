import { hauteurCorps, laisserTomber } from './feuille';

test.each([
  ['without a keyboard', { clavier: 0, titre: true }, 740],
  ['what the keyboard leaves', { clavier: 300, titre: true }, 490],
  ['more of it without a title', { clavier: 300, titre: false }, 530],
  ['never more than without a keyboard', { clavier: 20, titre: false }, 740],
  ['always enough to read in', { clavier: 800, titre: true }, 140],
])('the height of a sheet: %s', (_, place, hauteur) => {
  expect(hauteurCorps({ fenetre: 1000, bords: 60, ...place })).toBe(hauteur);
});

test.each([
  [100, 0.2, false],
  [111, 0, true],
  [30, 1.2, true],
])('dragged by %d and let go at %d', (dy, vitesse, ferme) => {
  expect(laisserTomber(dy, vitesse)).toBe(ferme);
});
