import { enPhrase } from './typographie';

test.each([
  ['fr', 'Flanc gauche', 'flanc gauche'],
  ['de', 'Linke Flanke', 'Linke Flanke'],
  ['tr', 'İşaret Işığı', 'işaret ışığı'],
  ['it', 'Itinerario', 'itinerario'],
])('a label inside a sentence, in %s', (locale, libelle, attendu) => {
  expect(enPhrase(libelle, locale)).toBe(attendu);
});
