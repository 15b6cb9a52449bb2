import { fireEvent, screen } from '@testing-library/react';
import { track } from '@/core/api';
import { useAuth } from '@/core/auth';
import { Button } from '@/ui';
import { monter } from '@/ui/essai';
import { useServeur } from './useServeur';

jest.mock('@/core/api', () => ({ track: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));

const lance = jest.fn();
const remis = jest.fn();

function Ecran() {
  const { demander, element } = useServeur();
  return (
    <>
      <Button label="Launch" onPress={() => demander(lance)} />
      <Button label="Reset" onPress={() => demander(remis, true)} />
      {element}
    </>
  );
}

const toucher = (nom: string) => fireEvent.click(screen.getByText(nom));
const choisir = (nom: string) => fireEvent.click(screen.getByRole('radio', { name: nom }));
const saisir = (texte: string) =>
  fireEvent.change(screen.getByLabelText('Your server number'), { target: { value: texte } });

function ouvrir(user: object | null) {
  const compte = { user, saveNow: jest.fn() };
  jest.mocked(useAuth).mockReturnValue(compte as unknown as ReturnType<typeof useAuth>);
  monter(<Ecran />);
}

beforeEach(() => {
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
  jest.clearAllMocks();
});

test('a guest is asked nothing', () => {
  ouvrir(null);
  toucher('Reset');
  expect(remis).toHaveBeenCalled();
});

test('the place is asked for once, checked, and kept before the action runs', () => {
  ouvrir({ id: 'u' });
  toucher('Launch');
  saisir('0');
  toucher('Save');
  expect(screen.getByText('A number between 1 and 9999.')).toBeTruthy();
  saisir('n° 0132');
  choisir('Reign 1');
  choisir('Northern Westeros');
  // the factions of reign 3 are others
  choisir('Reign 3');
  toucher('Save');
  expect(screen.getByText('Pick your faction.')).toBeTruthy();
  choisir('Reign 2');
  expect(lance).not.toHaveBeenCalled();
  toucher('Save');

  expect(lance).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith('serveur_renseigne', { serveur: 132, regne: 2, faction: 'north' });
  expect(JSON.parse(localStorage.getItem('df_serveur_v1') ?? '')).toMatchObject({
    serveur: 132,
    regne: 2,
    faction: 'north',
  });
  toucher('Reset');
  expect(remis).toHaveBeenCalledTimes(1);
});

test('put off, the question comes back only for what can not do without the answer', () => {
  ouvrir({ id: 'u' });
  toucher('Launch');
  toucher('Later');
  toucher('Launch');
  expect(lance).toHaveBeenCalledTimes(2);
  toucher('Reset');
  expect(screen.queryByText('Later')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(remis).not.toHaveBeenCalled();
});

test('a place that a full store refuses is not taken for kept', () => {
  ouvrir({ id: 'u' });
  toucher('Reset');
  saisir('132');
  choisir('Reign 1');
  choisir('Northern Westeros');
  const plein = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  toucher('Save');
  plein.mockRestore();
  expect(screen.getByText(/storage is full/)).toBeTruthy();
  expect(remis).not.toHaveBeenCalled();
  toucher('Save');
  expect(remis).toHaveBeenCalledTimes(1);
});
