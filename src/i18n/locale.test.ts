import { localeFromTag, pickLocale } from './locale';

test.each([
  [['es-AR'], null, 'es-419'],
  [['es-US'], null, 'es'],
  [['es'], 'MX', 'es-419'],
  [['es'], undefined, 'es'],
  [['pt-PT'], null, 'pt-BR'],
  [['en-GB'], null, 'en'],
  [['zh-Hans-CN'], 'BE', 'fr'],
  [['zh-Hans-CN'], 'CN', 'en'],
  [['nl-NL', 'de-DE'], 'NL', 'de'],
  [[], 'ci', 'fr'],
])('the device languages %j in %s give %s', (tags, pays, locale) => {
  expect(pickLocale(tags, pays)).toBe(locale);
});

test('an empty or unknown tag gives nothing', () => {
  expect([localeFromTag(' '), localeFromTag('es-419'), localeFromTag('toString')]).toEqual([
    undefined,
    'es-419',
    undefined,
  ]);
});
