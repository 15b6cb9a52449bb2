import { renderHook } from '@testing-library/react';
import { Keyboard, type ScrollViewInstance, TextInput } from 'react-native';
import { useChampVisible } from './clavier';

const defiler = jest.fn();
const page = {
  current: { scrollResponderScrollNativeHandleToKeyboard: defiler } as unknown as ScrollViewInstance,
};
let montrer: (evenement: unknown) => void;

beforeEach(() => {
  jest.useFakeTimers();
  defiler.mockClear();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_, ecouteur) => {
    montrer = ecouteur as typeof montrer;
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });
});
afterEach(() => jest.useRealTimers());

test.each<[string, { y: number; actif?: boolean; parti?: boolean }, number]>([
  ['covered by the keyboard', { y: 570 }, 1],
  ['clear of it', { y: 552 }, 0],
  ['on a hidden page', { y: 570, actif: false }, 0],
  ['on a page that is left meanwhile', { y: 570, parti: true }, 0],
])('a field %s', async (_, { y, actif = true, parti = false }, fois) => {
  const champ = { measureInWindow: (dire: (...mesures: number[]) => void) => dire(0, y, 300, 40) };
  Object.assign(TextInput.State, { currentlyFocusedInput: () => champ });
  const { unmount } = renderHook(() => useChampVisible(page, actif));
  montrer({ endCoordinates: { screenY: 600 } });
  if (parti) unmount();
  await jest.advanceTimersByTimeAsync(90);
  expect(defiler.mock.calls).toEqual(fois ? [[champ, 56, true]] : []);
});
