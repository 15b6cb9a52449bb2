import { gradePropose } from './vocabulaire';

test.each([
  [{ jours: 20, participation: 85 }, 20, undefined, 'elite'],
  [{ jours: 20, participation: 85, fiabilite: 84 }, 20, undefined, 'veteran'],
  [{ jours: 10, participation: 60 }, 19, undefined, 'veteran'],
  [{ jours: 20, participation: 59.9 }, 20, 'veteran', 'membre'],
  [{ jours: 20 }, 20, undefined, 'membre'],
  [{ jours: 9, participation: 100 }, 19, undefined, 'membre'],
  [{ jours: 0, participation: 100 }, 0, 'elite', 'veteran'],
  [{ jours: 1, participation: 100, fiabilite: 85 }, 1, 'membre', 'elite'],
])('%j over %i days, from %s, earns %s', (saison, jours, actuel, grade) => {
  expect(gradePropose(saison, jours, actuel)).toBe(grade);
});
