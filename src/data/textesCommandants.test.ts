/*
 * Checks that the commander texts of every language have the same shape and numbers as English,
 * and that lookups fall back as they should. The texts are read without waiting, so each language
 * must be loaded by then, or French would come back.
 */
import { LOCALES } from '@/i18n/locale';
import { COMMANDANTS } from './commandants';
import { honneurs, talentsTextes, traitLabel } from './textesCommandants';

const IDS = COMMANDANTS.flatMap((commandant) => commandant.ids);

/** Paragraphs of each talent in the order of the roster; the star marks the rule of ranks 1, 10 and 20. */
const FORME = '.*. ...*. .....*. ..*. .*. ..*. .*. .*. .*. ...*. ..*.. ...*. ..*. ..*. ....*.'.split(' ');

/**
 * A decimal comma becomes a point, and sorting lets a language put its numbers in another order:
 * `1,5` equals `1.5`.
 */
const chiffres = (texte: string) =>
  (texte.match(/\d+([.,]\d+)?/g) ?? []).map((n) => n.replace(',', '.')).sort();

test.each(LOCALES)('$label tells the same talents as English', ({ code }) => {
  const talents = talentsTextes(code);
  const english = talentsTextes('en');
  expect(Object.keys(talents)).toEqual(IDS);
  // The first talent has the form `.*.`, so its second paragraph is the rule. The other talents
  // must repeat it word for word to get their star.
  const regle = talents[IDS[0] ?? '']?.texte[1];
  expect(IDS.map((id) => talents[id]?.texte.map((p) => (p === regle ? '*' : '.')).join(''))).toEqual(FORME);
  for (const id of IDS) {
    expect(talents[id]?.nom).toBeTruthy();
    // Compared paragraph by paragraph, so a number can't move to another one.
    expect(talents[id]?.texte.map(chiffres)).toEqual(english[id]?.texte.map(chiffres));
  }
});

test('the English names are those of the roster', () => {
  expect(IDS.map((id) => talentsTextes('en')[id]?.nom)).toEqual(COMMANDANTS.flatMap((c) => c.talents));
});

test('French and Spanish never part a number from its word, nor French a colon', () => {
  const paragraphes = (code: 'fr' | 'es' | 'es-419') =>
    Object.values(talentsTextes(code)).flatMap((talent) => talent.texte);
  // Only an ordinary space matches; a no-break space passes.
  expect(paragraphes('fr').filter((p) => / [:%]|\d (manche|charge|dragon)/.test(p))).toEqual([]);
  expect(
    [...paragraphes('es'), ...paragraphes('es-419')].filter((p) => /\d (%|ronda|carga|dragones)/.test(p)),
  ).toEqual([]);
});

test('a trait has its name in each language', () => {
  expect(traitLabel('stalwart', 'fr')).toBe('Éprouvé');
  expect(traitLabel('stalwart', 'en')).toBe('Stalwart');
});

// `constructor` exists on every plain object by inheritance, so it shows that lookups accept own
// keys only.
test.each(['pl', 'constructor'])('the unknown locale %s reads English, an unknown trait its key', (code) => {
  expect(talentsTextes(code)).toBe(talentsTextes('en'));
  expect(honneurs(code)).toBe('Commander Honors');
  expect([traitLabel('stalwart', code), traitLabel('stalwart')]).toEqual(['Stalwart', 'Stalwart']);
  expect(traitLabel(code, 'fr')).toBe(code);
});
