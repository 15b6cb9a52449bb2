import { propres, VIDE } from './armees';
import { chercher } from './recherche';

test.each([
  ['no list', { ids: ['syrax'] }, []],
  ['seven armies', Array(7).fill(3), Array(5).fill(VIDE())],
  ['unknown ids', [{ ids: ['Syrax', 'constructor', 4], troop: 'cavalry', x: 1 }], [VIDE()]],
  [
    'a repeat and a fourth dragon',
    [{ ids: ['syrax', 'syrax', null, 'vhagar'], troop: 'Range' }],
    [{ ids: ['syrax', 'syrax', null], troop: 'Range' }],
  ],
  ['siege', [{ ids: ['syrax'], troop: 'Siege' }], [{ ids: ['syrax', null, null], troop: null }]],
])('cleaning %s', (_, liste, attendu) => expect(propres(liste)).toEqual(attendu));

test.each([' ışıltı ', 'IŞILTI', 'isilti', 'shimmer'])('"%s" finds Işıltı', (recherche) => {
  const groupes = chercher(
    recherche,
    (id) => (id === 'shimmer' ? 'Işıltı' : id),
    () => false,
    'tr',
  );
  expect(groupes).toEqual([{ titre: 'noter.others', dragons: [expect.objectContaining({ id: 'shimmer' })] }]);
});

test("the player's dragons come first, the rarest in front", () => {
  const [siens, autres] = chercher('', String, (id) => ['arrax', 'vhagar', 'syrax'].includes(id), 'fr');
  expect(siens?.dragons.map(({ id }) => id)).toEqual(['syrax', 'vhagar', 'arrax']);
  expect(autres?.dragons.map(({ id }) => id)).not.toContain('syrax');
});
