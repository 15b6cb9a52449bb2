import { fireEvent, screen, waitFor } from '@testing-library/react';
import { appel, lire } from '@/core/api';
import { monter } from '@/ui/essai';
import { ArmeesSiege } from './ArmeesSiege';

jest.mock('@/core/api', () => ({ appel: jest.fn(), lire: jest.fn() }));

const fichiers: Record<string, unknown> = {
  '/serveurs/pv_lieux.json': { bastion: [600000], regnes: { 3: { castle: { 2: 180000 } } } },
  '/serveurs/regne3.json': {
    territoires: [
      { i: 1, siege: 'pyke', niv: 4, pv: 360000 },
      { i: 2, siege: 'sunspear', cap: true, niv: 5, pv: 900000 },
    ],
  },
  '/carte/names.json': { sunspear: { fr: 'Lancehélion', en: 'Sunspear' } },
};

const dragon = (troops?: number) => ({ owned: true, level: 1, stars: 1, habits: [], troops });
const joueur = {
  data: { vhagar: dragon(), syrax: dragon(10000), arrax: dragon(10000), vermax: dragon(20000) },
  research: {},
  heirloom: {},
};
const principales = [{ dragons: [{ d: { id: 'vermax' } }] }];

test('a player sees how many hits each target takes', async () => {
  localStorage.setItem('kr-locale', 'en');
  jest.mocked(appel).mockResolvedValue({ troupes: { vhagar: 10000 } });
  jest.mocked(lire).mockImplementation(async (chemin) => fichiers[chemin] ?? null);
  monter(<ArmeesSiege {...joueur} principales={principales} regne={3} />);

  expect(await screen.findByText('Vhagar · Syrax · Arrax')).toBeTruthy();
  expect(screen.getByText('4 hits for 600,000 HP')).toBeTruthy();
  expect(screen.getByText('(10 in another troop)')).toBeTruthy();

  fireEvent.click(screen.getAllByText('2')[0] as HTMLElement);
  expect(screen.getByText('1 hit for 180,000 HP')).toBeTruthy();
  fireEvent.click(screen.getAllByText('3')[0] as HTMLElement);
  expect(screen.queryByText(/hits? for/)).toBeNull();

  fireEvent.click(screen.getByText('Seat of power…'));
  expect(screen.getAllByText(/pyke|Sunspear/).map((nom) => nom.textContent)).toEqual(['pyke', 'Sunspear']);
  fireEvent.click(screen.getByText('Sunspear'));
  await waitFor(() => expect(screen.queryByText('pyke')).toBeNull());
  expect(screen.getByText(/^Sunspear · /)).toBeTruthy();
  fireEvent.click(screen.getByText('+60%'));
  expect(screen.getByText('4 hits for 900,000 HP')).toBeTruthy();

  fireEvent.click(screen.getByText('With all my dragons'));
  expect(screen.getByText('Vermax · Vhagar · Syrax')).toBeTruthy();
});

test('without the service, the player is not told that they lack dragons, and can ask again', async () => {
  localStorage.setItem('kr-locale', 'en');
  jest.mocked(appel).mockResolvedValue(null);
  jest.mocked(lire).mockResolvedValue(null);
  monter(<ArmeesSiege {...joueur} principales={principales} regne={3} />);
  await screen.findByRole('alert');
  expect(screen.queryByText(/Not enough dragons/)).toBeNull();
  fireEvent.click(screen.getByText('Seat of power…'));
  expect(screen.getAllByText('Try again')).toHaveLength(2);

  jest.mocked(appel).mockResolvedValue({ troupes: { vhagar: 10000 } });
  jest.mocked(lire).mockImplementation(async (chemin) => fichiers[chemin] ?? null);
  fireEvent.click(screen.getAllByText('Try again')[1] as HTMLElement);
  expect(await screen.findByText('Sunspear')).toBeTruthy();
  expect(screen.getByText('Vhagar · Syrax · Arrax')).toBeTruthy();
});
