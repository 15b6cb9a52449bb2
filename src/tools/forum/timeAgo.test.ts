/*
 * Checks `timeAgo` at the edges of its units, both as formatted by Intl and in the French
 * fallback.
 */
import { timeAgo } from './timeAgo';

const JOUR = 86_400;
const INSTANT = '2026-01-01T00:00:00+00:00';
/**
 * Passes a fixed present so the clock plays no part, and evens out the special spaces that Intl
 * may put in.
 */
const apres = (secondes: number, locale: string) =>
  timeAgo(INSTANT, locale, Date.parse(INSTANT) + secondes * 1000).replace(/\s/g, ' ');

// 359 days hold 11 whole months of 30; one more day makes a year.
test.each([
  [-500, 'now', "à l'instant"],
  [59, 'now', "à l'instant"],
  [60, '1 min. ago', 'il y a 1 min'],
  [JOUR - 1, '23 hr. ago', 'il y a 23 h'],
  [29 * JOUR, '29 days ago', 'il y a 29 j'],
  [30 * JOUR, 'last mo.', 'il y a 1 mois'],
  [359 * JOUR, '11 mo. ago', 'il y a 11 mois'],
  [360 * JOUR, 'last yr.', 'il y a 1 an(s)'],
])('an age of %i s reads "%s", and "%s" when it can not be formatted', (secondes, anglais, secours) => {
  expect(apres(secondes, 'en')).toBe(anglais);
  expect(apres(secondes, 'no such locale')).toBe(secours);
});
