import { act } from 'react';
import { StyleSheet } from 'react-native';
import { createRoot, type Root, type TestInstance } from 'test-renderer';
import { IntlProvider } from '@/i18n/intl';
import { Glissable } from '@/ui/Glissable';
import { ThemeProvider } from '@/ui/theme';
import type { Assistant } from '../useAssistant';
import { Grille } from './Grille';

jest.mock('@/ui/Glissable', () => {
  const { View } = jest.requireActual('react-native');
  return { Glissable: jest.fn(() => <View testID="portrait" />) };
});

const assistant = {
  armee: { vanguard: 'syrax', left: 'vhagar', right: 'caraxes' },
  suivis: [],
  troupe: null,
  nom: (id: string) => id,
  niv: () => 1,
  etat: () => ({ stars: 1 }),
} as unknown as Assistant;

let racine: Root;
afterEach(() => act(async () => racine.unmount()));

/** What stands above each portrait, and so above its gesture. */
function audessus() {
  const vues: TestInstance[] = [];
  for (const { parent } of racine.container.queryAll(({ props }) => props.testID === 'portrait'))
    for (let vue = parent; vue; vue = vue.parent) vues.push(vue);
  return vues.map(({ props }) => ({ collapsable: props.collapsable, ...StyleSheet.flatten(props.style) }));
}

// a view that gains or loses its place among the native ones takes those in it along, which ends their gestures
test('lifting a portrait moves no view above it, and the other columns sink where they are', async () => {
  racine = createRoot();
  await act(async () =>
    racine.render(
      <IntlProvider>
        <ThemeProvider>
          <Grille assistant={assistant} onChanger={() => {}} />
        </ThemeProvider>
      </IntlProvider>,
    ),
  );
  const avant = audessus();
  await act(async () => jest.mocked(Glissable).mock.calls[1]?.[0].onDebut());
  const changees = audessus().filter((vue, i) => JSON.stringify(vue) !== JSON.stringify(avant[i]));
  const enfoncee = { collapsable: false, zIndex: undefined, elevation: -1 };
  expect(changees.map(({ collapsable, zIndex, elevation }) => ({ collapsable, zIndex, elevation }))).toEqual([
    enfoncee,
    enfoncee,
  ]);
});
