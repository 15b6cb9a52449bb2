import { act, cleanup, renderHook } from '@testing-library/react';
import { tenter } from '@/core/api';
import { useAuth } from '@/core/auth';
import { champs } from '@/core/lecture';
import { signaler } from '@/core/store';
import { DRAGONS } from '@/data/dragons';
import { Cadre } from '@/ui/essai';
import { type Assistant, useAssistant } from './useAssistant';

jest.mock('@/core/api', () => ({ track: jest.fn(), tenter: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));
let mockVisible = true;
jest.mock('@/core/visibilite', () => ({ useVisible: () => ({ visible: mockVisible }) }));

const IDS = DRAGONS.slice(0, 6).map(({ id }) => id);
const [a, b, c, d, e, f] = IDS as [string, string, string, string, string, string];
const evaluation = (note: number) => ({ ajustement: { mesure: { note } } });

/** The requests so far, each with the means to answer it. */
let demandes: { action: unknown; repondre: (corps: unknown) => void }[];
const dernieres = (action: string) => demandes.filter((demande) => demande.action === action);
const repondre = (action: string, corps: unknown, rang = -1) =>
  act(async () => dernieres(action).at(rang)?.repondre(corps));

/** The assistant, with a complete lineup that has the note 1. */
async function ouvrir() {
  const { result } = renderHook(useAssistant, { wrapper: Cadre });
  const faire = (geste: (assistant: Assistant) => unknown) => act(() => void geste(result.current));
  faire((assistant) => assistant.poserPlusieurs({ left: a, vanguard: b, right: c }));
  await repondre('ajuster', evaluation(1));
  return { result, faire };
}

function connecter(id: string | null, etat = {}) {
  const compte = { user: id && { id }, saveNow: jest.fn(), ...etat };
  jest.mocked(useAuth).mockReturnValue(compte as unknown as ReturnType<typeof useAuth>);
}

beforeEach(() => {
  demandes = [];
  localStorage.clear();
  const fosse = Object.fromEntries(IDS.map((id) => [id, { owned: true, level: 20, stars: 4 }]));
  localStorage.setItem('df_player_v1', JSON.stringify(fosse));
  connecter('ana');
  jest.mocked(tenter).mockImplementation(
    (_, options) =>
      new Promise((finir) => {
        const { action } = champs(options?.body);
        demandes.push({ action, repondre: (corps) => finir({ ok: true, statut: 200, d: corps }) });
      }),
  );
});

test('what was asked about a lineup never lands on the next', async () => {
  const { result, faire } = await ouvrir();
  faire((assistant) => assistant.calculerAmelio('Range'));
  faire((assistant) => assistant.habitudes());
  faire((assistant) => assistant.changer('left'));
  faire((assistant) => assistant.changerTroupe('Spear', 'barre'));
  faire((assistant) => assistant.poser('left', d));
  await repondre('ajuster', evaluation(3));
  await repondre('ajuster', evaluation(2), -2);
  await repondre('ameliorerTroupe', { amelioration: { lignes: [] } });
  await repondre('habitudes', { habitudes: [] });
  await repondre('assister', { assistant: {} });
  const { amelio, habs, aideChoix, lineups } = result.current;
  expect([amelio, habs, aideChoix, lineups[0]?.note]).toEqual([{}, null, null, 3]);
});

test("the former lineup's evaluation is not saved, neither while the next runs nor after it has failed", async () => {
  const { result, faire } = await ouvrir();
  faire((assistant) => assistant.poser('left', d));
  faire((assistant) => assistant.sauver());
  await repondre('ajuster', null);
  faire((assistant) => assistant.sauver());
  expect(result.current).toMatchObject({
    erreur: true,
    aj: null,
    sauvegardes: [],
    lineups: [{ note: null }],
  });
});

test('a composition is saved once, and reopened beside the lineup without a request', async () => {
  const { result, faire } = await ouvrir();
  faire((assistant) => assistant.sauver());
  faire((assistant) => assistant.habitudes());
  await repondre('habitudes', { habitudes: [] });
  expect(result.current.dejaSauvee).toBe(false);
  faire((assistant) => assistant.sauver());
  expect(result.current).toMatchObject({ dejaSauvee: true, sauvegardes: [{ habs: [] }] });

  faire((assistant) => assistant.poser('left', null));
  faire(({ rouvrir, sauvegardes }) => sauvegardes.map(rouvrir));
  act(() => signaler());
  expect(result.current).toMatchObject({ n: 1, ids: [a, b, c], habs: [], revu: expect.any(String) });
  expect(result.current.lineups[1]?.note).toBe(1);
  expect(dernieres('ajuster')).toHaveLength(1);
  faire((assistant) => assistant.recalculer());
  expect(result.current).toMatchObject({ revu: null, calcul: 'ajuster' });
});

test('a composition counts as saved once the account has it', async () => {
  const { result, faire } = await ouvrir();
  const vues = [{ saving: true }, { dirty: true }, {}].map((etat) => {
    connecter('ana', etat);
    faire((assistant) => assistant.sauver());
    return result.current.dejaSauvee;
  });
  expect(vues).toEqual([false, false, true]);
});

test("a lineup's note shows to the account that earned it, and to no other", async () => {
  const { faire } = await ouvrir();
  faire((assistant) => assistant.ajouterArmee());
  faire((assistant) => assistant.poserPlusieurs({ left: d, vanguard: e, right: f }));
  await repondre('ajuster', evaluation(2));
  const notes = ['bob', null, 'ana'].map((id) => {
    cleanup();
    connecter(id);
    return renderHook(useAssistant, { wrapper: Cadre }).result.current.lineups.map(({ note }) => note);
  });
  expect(notes).toEqual([
    [null, null],
    [null, null],
    [1, 2],
  ]);
});

test('notes earned at level 50 and at the levels of the roster never stand side by side', async () => {
  const { result, faire } = await ouvrir();
  faire((assistant) => assistant.ajouterArmee());
  faire((assistant) => assistant.poserPlusieurs({ left: d, vanguard: e, right: f }));
  await repondre('ajuster', evaluation(2));
  const notes = () => result.current.lineups.map(({ note }) => note);
  expect(notes()).toEqual([1, 2]);
  faire((assistant) => assistant.setNiveau50(true));
  await repondre('ajuster', evaluation(3));
  expect(notes()).toEqual([null, 3]);
  faire((assistant) => assistant.setNiveau50(false));
  await repondre('ajuster', evaluation(2));
  expect(notes()).toEqual([1, 2]);
});

test('notes earned before the record changed go until they are earned anew', async () => {
  const { result, faire } = await ouvrir();
  faire((assistant) => assistant.ajouterArmee());
  faire((assistant) => assistant.poserPlusieurs({ left: d, vanguard: e, right: f }));
  await repondre('ajuster', evaluation(2));
  localStorage.setItem('df_research_v1', '{"nodes":{"soin_army1":1}}');
  act(() => signaler());
  await repondre('ajuster', evaluation(4));
  const notes = () => result.current.lineups.map(({ note }) => note);
  expect(notes()).toEqual([null, 4]);
  faire((assistant) => assistant.setN(0));
  await repondre('ajuster', evaluation(3));
  expect(notes()).toEqual([3, 4]);
});

test('a window that comes back takes up what another has built, and writes nothing over it', async () => {
  const ancienne = renderHook(useAssistant, { wrapper: Cadre });
  mockVisible = false;
  ancienne.rerender();
  mockVisible = true;
  await ouvrir();
  ancienne.rerender();
  expect(ancienne.result.current.armee).toEqual({ left: a, vanguard: b, right: c });
});

test('a window that stays in sight takes up what another has built, but not its notes', async () => {
  const { result } = await ouvrir();
  const deLAutre = (changes: object) => {
    const [ligne] = JSON.parse(localStorage.getItem('df_assistant_armees_v1') ?? '[]');
    localStorage.setItem('df_assistant_armees_v1', JSON.stringify([{ ...ligne, ...changes }]));
    act(() => signaler());
  };
  deLAutre({ note: 7, niveau50: true });
  expect(result.current.lineups[0]?.note).toBe(1);
  deLAutre({ armee: { left: d, vanguard: e, right: f } });
  expect(result.current.ids).toEqual([d, e, f]);
});

test('a lineup follows one or two of its dragons', async () => {
  const { result, faire } = await ouvrir();
  const suivis = [a, b, c, c].map((id) => {
    faire((assistant) => assistant.toucher(id));
    return result.current.suivis;
  });
  expect(suivis).toEqual([[a], [a, b], [b, c], [b]]);
  faire((assistant) => assistant.poser('vanguard', null));
  expect(result.current.suivis).toEqual([a]);
});

test('a stored lineup may follow a dragon as `suivi`, and hold one that the catalogue lacks', () => {
  const stockee = { armee: { left: a, vanguard: 'inconnu', right: b }, troupe: 'Range', suivi: b };
  localStorage.setItem('df_assistant_armees_v1', JSON.stringify([stockee]));
  const { result } = renderHook(useAssistant, { wrapper: Cadre });
  expect(result.current).toMatchObject({ ids: [a, b], suivis: [b], troupe: 'Range', maxArmees: 2 });
});
