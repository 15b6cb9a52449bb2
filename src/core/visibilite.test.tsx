import { act, render } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';
import { useEcranActif, useVisible } from './visibilite';

let mockDevant = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockDevant }));

const suivis: ((etat: AppStateStatus) => void)[] = [];
const passer = (etat: AppStateStatus) => act(async () => suivis.forEach((suivre) => void suivre(etat)));

let ecran: ReturnType<typeof useVisible> & ReturnType<typeof useEcranActif>;
function Ecran() {
  ecran = { ...useVisible(), ...useEcranActif() };
  return null;
}

beforeEach(() => {
  jest.useFakeTimers();
  mockDevant = true;
  suivis.length = 0;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, suivre) => {
    suivis.push(suivre as (etat: AppStateStatus) => void);
    return { remove() {} } as never;
  });
});
afterEach(() => jest.useRealTimers());

test('loops sleep while their screen is hidden, and wake in order when it shows or closes', async () => {
  const { rerender, unmount } = render(<Ecran />);
  const reveils: string[] = [];
  const dormir = (nom: string) => void ecran.pause(3000).then(() => reveils.push(nom));

  dormir('a');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(reveils).toEqual(['a']);

  await passer('background');
  dormir('b');
  dormir('c');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(reveils).toEqual(['a']);
  await passer('active');
  expect(reveils).toEqual(['a', 'b', 'c']);

  mockDevant = false;
  rerender(<Ecran />);
  dormir('d');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(reveils).toHaveLength(3);
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(reveils).toEqual(['a', 'b', 'c', 'd']);
});

test('a dialog of the system hides a screen from its loops only; each return is counted', async () => {
  render(<Ecran />);
  await passer('inactive');
  expect(ecran).toMatchObject({ visible: false, actif: true, reveil: 0 });
  await passer('active');
  await passer('background');
  expect(ecran).toMatchObject({ visible: false, actif: false, reveil: 1 });
});
