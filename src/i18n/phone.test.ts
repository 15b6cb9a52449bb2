import { LOCALES } from './locale';
import { intlLocale, resolve } from './messages';

const TIRS = '{n, plural, one {# tir} few {# few} many {# many} other {# tirs}}';

test('without its own Intl, the phone counts, dates and lists as each language does', () => {
  const { ListFormat, PluralRules, RelativeTimeFormat } = Intl;
  for (const absent of [
    'Locale',
    'PluralRules',
    'RelativeTimeFormat',
    'ListFormat',
    'DisplayNames',
    'Segmenter',
  ])
    Reflect.deleteProperty(Intl, absent);
  require('@/platform/intl.android');
  expect(Intl.PluralRules).not.toBe(PluralRules);

  expect([0, 1, 2].map((n) => resolve(TIRS, { n }, 'fr'))).toEqual(['0 tir', '1 tir', '2 tirs']);
  expect([1, 3, 5].map((n) => resolve(TIRS, { n }, 'ru'))).toEqual(['1 tir', '3 few', '5 many']);
  for (const { code } of LOCALES) {
    const locale = intlLocale(code);
    for (const n of [0, 1, 2, 5, 11, 21, 1.5, 1_000_000])
      expect([code, n, new Intl.PluralRules(locale).select(n)]).toEqual([
        code,
        n,
        new PluralRules(locale).select(n),
      ]);
    expect(new Intl.RelativeTimeFormat(locale).format(-3, 'day')).toBe(
      new RelativeTimeFormat(locale).format(-3, 'day'),
    );
    expect(new Intl.ListFormat(locale).format(['a', 'b', 'c'])).toBe(
      new ListFormat(locale).format(['a', 'b', 'c']),
    );
  }
});
