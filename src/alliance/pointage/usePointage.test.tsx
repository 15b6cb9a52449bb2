import { act, fireEvent, screen, within } from '@testing-library/react';
import { ToastHost } from '@/ui';
import { monter } from '@/ui/essai';
import { deplier, gestionDe, retenirRequetes } from '../essai';
import { useKpi } from '../kpi/useKpi';
import { usePointage } from './usePointage';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/api', () => ({ ...jest.requireActual('@/core/api'), tenter: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: () => ({ user: { id: 'ana' } }), proprietaire: () => 'ana' }));
const mockDessins: string[] = [];
jest.mock('../parts/Nom', () => ({
  Nom({ pseudo }: { pseudo: string }) {
    mockDessins.push(pseudo);
    return null;
  },
}));

const gestion = gestionDe();
const journee = (jour = '2024-03-31', suite = {}) => ({
  jour,
  lignes: ['Ana', 'Bob', 'Gil'].map((pseudo, id) => ({ id, pseudo })),
  suggestions: { ana: 'ok', bob: 'non', gil: 'ok' },
  ...suite,
});
const Onglet = ({ tour = 0 }) =>
  deplier(usePointage({ gestion, actif: true, tour, jourInitial: '2024-03-31', peutEcrire: true }));
function DeuxOnglets({ chiffres }: { chiffres: boolean }) {
  const entrees = { gestion, tour: 0, peutEcrire: true };
  const pointage = usePointage({ ...entrees, actif: !chiffres, jourInitial: '2024-03-31' });
  const kpi = useKpi({ ...entrees, actif: chiffres, pointage });
  return deplier(chiffres ? kpi : pointage);
}

async function ouvrir(suite = {}) {
  const reseau = retenirRequetes();
  const { rerender } = monter(<Onglet />);
  await reseau.repondre(0, journee(undefined, suite));
  return { ...reseau, rerender };
}
const puce = (qui: string, name: string) => within(screen.getByLabelText(qui)).getByRole('button', { name });
const presser = (cible: HTMLElement) => act(async () => void fireEvent.click(cible));
const choisies = (qui: string) =>
  Array.from(screen.getByLabelText(qui).querySelectorAll('[aria-pressed=true]'), (p) => p.textContent);

test('a tap redraws its row alone, from the press to the answer', async () => {
  const { repondre } = await ouvrir();
  mockDessins.length = 0;
  await presser(puce('Bob', '50%'));
  await repondre(1);
  expect(mockDessins).toEqual(['✔️ Bob']);
});

test('taps on a member leave in order, and a lost one puts back what the service holds', async () => {
  const { requetes, repondre, perdre } = await ouvrir({ plan: { id: 'A', teleport: true } });
  await presser(puce('Bob', '50%'));
  await presser(puce('Bob', 'Not relocated'));
  expect(requetes).toHaveLength(2);
  expect(choisies('Bob')).toEqual(['🏠 ❌', '50%']);
  await repondre(1);
  await perdre(2);
  expect(requetes.slice(1).map(({ corps }) => corps)).toMatchObject([
    { valeur: 't1-50' },
    { valeur: 't0-50' },
  ]);
  expect(choisies('Bob')).toEqual(['🏠 ✅', '50%']);
});

test('a tap says what it is on and what it knows, and its row shows what the service then holds', async () => {
  const { requetes, repondre, perdre } = await ouvrir({ plan: { id: 'A', teleport: true } });
  const stocke = (participation: number) => ({
    pointage: { teleporte: true, participation, absence: null, par: 'Gil' },
  });
  await presser(puce('Bob', 'Relocated'));
  await presser(puce('Bob', 'Not relocated'));
  await presser(puce('Bob', '75%'));
  await repondre(1, stocke(50));
  await perdre(2);
  expect(choisies('Bob')).toEqual(['🏠 ❌', '75%']);
  await repondre(3, stocke(75));
  expect(choisies('Bob')).toEqual(['🏠 ✅', '75%']);
  expect(screen.getByText(/Gil$/, { selector: '[aria-label=Bob] *' })).toBeTruthy();
  expect(requetes.slice(1).map(({ corps }) => corps)).toMatchObject([
    { valeur: 't1-100', avant: '', touche: 'teleporte' },
    { valeur: 't0-100', avant: 't1-50', touche: 'teleporte' },
    { valeur: 't0-75', avant: 't1-50', touche: 'participation' },
  ]);
});

test('a read that left before a tap does not undo it', async () => {
  const { repondre, rerender } = await ouvrir();
  rerender(<Onglet tour={1} />);
  await presser(puce('Bob', '50%'));
  await repondre(2);
  await repondre(1, journee());
  expect(choisies('Bob')).toEqual(['50%']);
});

test('an arrow reads its day again after a failure, and taps belong to the day that is shown', async () => {
  const { requetes, repondre, perdre } = await ouvrir();
  await presser(screen.getByLabelText('▶'));
  await perdre(1);
  await presser(screen.getByLabelText('▶'));
  await presser(puce('Bob', 'Absent'));
  expect(requetes.slice(2)).toMatchObject([
    { chemin: '/api/alliances/7?pointage=2024-04-01' },
    { corps: { jour: '2024-03-31', valeur: 'abs' } },
  ]);
  await repondre(
    2,
    journee('2024-04-01', { lignes: [{ id: 1, pseudo: 'Bob', pointage: { participation: 25 } }] }),
  );
  await perdre(3);
  expect(choisies('Bob')).toEqual(['25%']);
});

test('the pre-fill goes on after a failure, keeps its day, and skips who was recorded meanwhile', async () => {
  const { requetes, repondre, perdre } = await ouvrir();
  await presser(screen.getByText(/^💡.* 3 /));
  await presser(puce('Bob', '75%'));
  await presser(screen.getByLabelText('◀'));
  await repondre(3, journee('2024-03-30'));
  await perdre(1);
  expect(requetes.slice(4)).toMatchObject([{ corps: { jour: '2024-03-31', membre: 2, valeur: 'p-100' } }]);
});

test('the pre-fill asks for what is still empty, and Validate waits for it and for the taps meanwhile', async () => {
  const { requetes, repondre } = await ouvrir();
  await presser(screen.getByText(/^💡.* 3 /));
  await presser(screen.getByText(/Validate/));
  await presser(puce('Bob', '75%'));
  await repondre(1);
  expect(requetes.slice(1).map(({ corps }) => corps)).toMatchObject([
    { membre: 0, valeur: 'p-100', siVide: true },
    { membre: 1, valeur: 'p-75' },
    { membre: 2, valeur: 'p-100', siVide: true },
  ]);
  await repondre(3);
  expect(requetes.map(({ corps }) => corps)).not.toContainEqual(
    expect.objectContaining({ action: 'valider' }),
  );
  await repondre(2);
  expect(requetes.at(-1)).toMatchObject({ corps: { action: 'valider', jour: '2024-03-31' } });
});

test.each(['pre-fill', 'tap'])(
  'Validate stops when a %s that it waited for is lost, and says so',
  async (quoi) => {
    const { requetes, perdre, repondre } = await ouvrir({ suggestions: { ana: 'ok' } });
    await presser(quoi === 'tap' ? puce('Ana', '75%') : screen.getByText(/^💡.* 1 /));
    await presser(screen.getByText(/Validate/));
    await perdre(1);
    expect(screen.getByText(/an entry wasn't saved/)).toBeTruthy();
    expect(requetes.map(({ corps }) => corps)).not.toContainEqual(
      expect.objectContaining({ action: 'valider' }),
    );
    // The leader has seen it: the next press goes on
    await presser(screen.getByText(/Validate/));
    expect(requetes.at(-1)).toMatchObject({ corps: { action: 'valider' } });
    await repondre(requetes.length - 1);
  },
);

test.each([
  [
    'validation',
    [/Validate/],
    { formulaire: { valide_par: 'Ana', valide_at: '2024-03-31T20:00:00Z' } },
    () => screen.getByText(/by Ana/),
  ],
  [
    'choice of a plan',
    [/^Automatic/, /^No plan/],
    { planChoisi: '-' },
    () => screen.getByLabelText(/No plan that day$/),
  ],
])('a %s whose answer is lost shows as the service has it', async (_, gestes, apres, montre) => {
  const { perdre, repondre } = await ouvrir({ suggestions: {} });
  for (const geste of gestes) await presser(screen.getByText(geste));
  await perdre(1);
  expect(screen.getByText(/^No answer/)).toBeTruthy();
  await repondre(2, journee(undefined, apres));
  expect(montre()).toBeTruthy();
});

test('Validate stops when the pre-fill has lost an entry before it was pressed', async () => {
  const { requetes, perdre, repondre } = await ouvrir();
  await presser(screen.getByText(/^💡.* 3 /));
  await perdre(1);
  await presser(screen.getByText(/Validate/));
  await repondre(2);
  await repondre(3);
  expect(screen.getByText(/an entry wasn't saved/)).toBeTruthy();
  expect(requetes.map(({ corps }) => corps)).not.toContainEqual(
    expect.objectContaining({ action: 'valider' }),
  );
});

test('a leader who has gone on to another day hears of the last one with its date', async () => {
  const { repondre, perdre } = await ouvrir();
  monter(<ToastHost />);
  await presser(screen.getByText(/Validate/));
  await presser(screen.getByLabelText('◀'));
  await perdre(1);
  await repondre(2, journee('2024-03-30'));
  expect(screen.getByText(/^March 31 · No answer/)).toBeTruthy();
  expect(screen.queryByText(/^No answer/)).toBeNull();
});

test('figures that are opened during the pre-fill are read again once it has ended', async () => {
  const { requetes, repondre } = retenirRequetes();
  const { rerender } = monter(<DeuxOnglets chiffres={false} />);
  await repondre(0, journee(undefined, { suggestions: { ana: 'ok' } }));
  await presser(screen.getByText(/^💡.* 1 /));
  rerender(<DeuxOnglets chiffres />);
  const bilan = (presents: number) => ({
    kpi: { debut: '2024-03-25', fin: '2024-03-31', presents, total: 3 },
  });
  await repondre(2, bilan(0));
  expect(screen.getByText(/^0\/3 ·/)).toBeTruthy();
  await repondre(1);
  await repondre(3, bilan(1));
  expect(screen.getByText(/^1\/3 ·/)).toBeTruthy();
  expect(requetes).toHaveLength(4);
});
