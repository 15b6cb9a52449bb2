/*
 * Checks the scroll that brings a focused field out from under the keyboard: first the arithmetic
 * of `defilementVers` on bare numbers, then `useChampVisible` with hand-made views, a captured
 * keyboard listener and fake timers.
 */
import { renderHook } from '@testing-library/react';
import { Keyboard, type ScrollViewInstance, TextInput } from 'react-native';
import { defilementVers, useChampVisible } from './clavier';

const etendue = (haut: number, hauteur: number) => ({ haut, bas: haut + hauteur });

// The measures are the field, the visible frame, the content and the keyboard's top. In the first
// row the field ends at 646, so 646 - 540 + 56 = 162. In the second, 562 - 540 + 56 = 78 is added
// to the 84 already scrolled: the result is a position, not a distance. Over a footer, the frame's
// end at 468 counts instead of the keyboard.
test.each<[string, Parameters<typeof defilementVers>, number | null]>([
  ['in a sheet that begins under the top', [etendue(606, 40), etendue(78, 462), etendue(78, 900), 540], 162],
  ['in the same sheet, scrolled by 84', [etendue(522, 40), etendue(78, 462), etendue(-6, 900), 540], 162],
  ['over a footer', [etendue(430, 40), etendue(78, 390), etendue(78, 900), 540], 58],
  [
    'in a page that the keyboard still covers',
    [etendue(560, 40), etendue(0, 860), etendue(0, 1500), 540],
    116,
  ],
  ['clear of the keyboard', [etendue(492, 40), etendue(78, 462), etendue(78, 900), 540], null],
])('the scroll to a field %s', (_, mesures, defilement) => {
  expect(defilementVers(...mesures)).toBe(defilement);
});

const scrollTo = jest.fn();
let montrer: (evenement: unknown) => void;

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockClear();
  // Keeps the listener, so that a test can raise the keyboard itself.
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_, ecouteur) => {
    montrer = ecouteur as typeof montrer;
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Answers at once with its place in the window, where a native view would answer later.
 */
const vue = (y: number, hauteur: number, suite = {}) => ({
  measureInWindow: (dire: (...mesures: number[]) => void) => dire(0, y, 300, hauteur),
  ...suite,
});
const contenu = vue(0, 1500);
const page = {
  current: vue(0, 600, { scrollTo, getInnerViewRef: () => contenu }) as unknown as ScrollViewInstance,
};
/**
 * Its parent is the page's content, so only the modal host on the way up tells that the field
 * belongs to a sheet.
 */
const fenetre = { nodeName: 'RN:ModalHostView', parentElement: contenu };

test.each<[string, { y: number; actif?: boolean; parti?: boolean; dans?: object }, number | null]>([
  ['covered by the keyboard', { y: 570 }, 66],
  ['clear of it', { y: 552 }, null],
  ['on a hidden page', { y: 570, actif: false }, null],
  ['on a page that is left meanwhile', { y: 570, parti: true }, null],
  ['in a sheet over the page', { y: 570, dans: fenetre }, null],
])('a field %s', async (_, { y, actif = true, parti = false, dans = contenu }, defilement) => {
  const champ = vue(y, 40, { parentElement: { nodeName: 'RN:View', parentElement: dans } });
  Object.assign(TextInput.State, { currentlyFocusedInput: () => champ });
  const { unmount } = renderHook(() => useChampVisible(page, actif));
  // The keyboard's top is at 600. A field at 570 ends at 610, hence 610 - 600 + 56 = 66; one at
  // 552 ends at 592 and stays put.
  montrer({ endCoordinates: { screenY: 600 } });
  // Leaves after the keyboard event but before the timers run, so the pending scroll must be
  // dropped.
  if (parti) unmount();
  await jest.advanceTimersByTimeAsync(90);
  expect(scrollTo.mock.calls).toEqual(defilement === null ? [] : [[{ y: defilement }]]);
});
