/*
 * Checks the official faction texts of every language against the variants and against English,
 * then the lookups that must find nothing.
 */
import { LOCALES } from '@/i18n/locale';
import { VARIANTES } from './saisons';
import { jeuFactions, texteFaction } from './textesOfficiels';

/**
 * Keeps the order of the numbers. Thousands separators don't matter, as `1.000` and `1,000` both
 * give 1 and 000.
 */
const chiffres = (textes: readonly string[]) => textes.flatMap((texte) => texte.match(/\d+/g) ?? []);

test.each(LOCALES)('$label presents every faction of every variant', ({ code }) => {
  const jeu = jeuFactions(code);
  for (const v of VARIANTES) {
    // The order counts too: texts must list factions as the variant does.
    expect(Object.keys(jeu[v.id])).toEqual(v.factions.map((f) => f.id));
    for (const f of v.factions) {
      const texte = texteFaction(jeu, v.id, f.id);
      const english = texteFaction(jeuFactions('en'), v.id, f.id);
      expect([texte?.nom, texte?.texte, ...(texte?.objectifs ?? [])]).not.toContain('');
      // Season 1 has no leaders, so `chef` is null there.
      expect(Boolean(texte?.chef)).toBe(v.saison > 1);
      expect(texte?.objectifs).toHaveLength(v.saison < 3 ? 4 : 6);
      expect(chiffres(texte?.objectifs ?? [])).toEqual(chiffres(english?.objectifs ?? []));
    }
  }
  expect([jeu.mercenaire.nom, jeu.charliex]).not.toContain('');
});

test('a faction that a variant lacks has no text', () => {
  // Variant `s2b` has the north and the south only.
  expect(texteFaction(jeuFactions('fr'), 's2b', 'central')).toBeUndefined();
  expect(texteFaction(jeuFactions('fr'), 's1', 'constructor')).toBeUndefined();
});

test('an unknown locale reads English, and an unknown variant has no text', () => {
  expect(jeuFactions('pl')).toBe(jeuFactions('en'));
  // The cast lets an id outside the type through, to reach the `Object.hasOwn` check.
  expect(texteFaction(jeuFactions('fr'), 's9' as never, 'north')).toBeUndefined();
});
