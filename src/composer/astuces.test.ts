import { blocs, enLigne, lireAstuces } from './astuces';

it.each([
  [
    'two lines',
    'une\r\ndeux',
    [
      { type: 'p', texte: 'une' },
      { type: 'p', texte: 'deux' },
    ],
  ],
  [
    'both kinds of list',
    '1. a\n2) b\n- c\n• d',
    [
      { type: 'ol', items: ['a', 'b'] },
      { type: 'ul', items: ['c', 'd'] },
    ],
  ],
  [
    'a list cut in two',
    '1. a\n\n2. b',
    [
      { type: 'ol', items: ['a'] },
      { type: 'ol', items: ['b'] },
    ],
  ],
  [
    'marks without a text, and unknown ones',
    '-\n4.\n# titre',
    [
      { type: 'p', texte: '-' },
      { type: 'p', texte: '4.' },
      { type: 'p', texte: '# titre' },
    ],
  ],
])('reads %s', (_, body, attendu) => expect(blocs(body)).toEqual(attendu));

it.each([
  ['vois **sa troupe** puis', ['vois ', '<sa troupe>', ' puis']],
  ['a ** b', ['a ** b']],
  ['**a*b**', ['<a*b>']],
  ['x **a*b** y', ['x **a*b** y']],
  ['**', ['**']],
])('writes %s in bold where it is marked', (ligne, attendu) =>
  expect(enLigne(ligne).map(({ gras, texte }) => (gras ? `<${texte}>` : texte))).toEqual(attendu),
);

it('tells an answer without tips from no answer', () => {
  expect(lireAstuces(null)).toBeNull();
  expect(lireAstuces({ error: 'x' })).toEqual([]);
  expect(lireAstuces({ tips: [null, { id: 1, title: 'T', body: 'B', autre: 2 }] })).toEqual([
    { id: '1', title: 'T', body: 'B' },
  ]);
});
