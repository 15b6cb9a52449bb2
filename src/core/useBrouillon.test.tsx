import { act, cleanup, renderHook } from '@testing-library/react';
import { creerMarque } from './marque';
import { signaler } from './store';
import { useBrouillon } from './useBrouillon';

let mockUser: { id: string } | null = null;
let mockFinie = false;
jest.mock('./auth', () => ({ useAuth: () => ({ user: mockUser, finie: mockFinie }) }));

const ouvrir = (nom: string, id?: string) => {
  mockUser = id ? { id } : null;
  return renderHook(() => useBrouillon(nom, ''));
};
type Ecran = ReturnType<typeof ouvrir>;
const lu = ({ result }: Ecran) => result.current[0];
const ecrire = ({ result }: Ecran, texte: string) => act(() => result.current[1](texte));

test('what was written is there at the next start, which may know its player late, and for no other account', () => {
  ecrire(ouvrir('a', 'ana'), 'Trois Vhagar');
  localStorage.setItem('df_brouillon_b', localStorage.getItem('df_brouillon_a') ?? '');
  const demarrage = ouvrir('b');
  expect(lu(demarrage)).toBe('');
  mockUser = { id: 'ana' };
  demarrage.rerender();
  expect([lu(demarrage), lu(ouvrir('b', 'bob'))]).toEqual(['Trois Vhagar', '']);
});

test("a guest's text goes along into their account, and no other finds it", () => {
  ecrire(ouvrir('c'), 'Bonjour');
  expect(lu(ouvrir('c', 'ana'))).toBe('Bonjour');
  expect([lu(ouvrir('c')), lu(ouvrir('c', 'bob')), lu(ouvrir('c', 'ana'))]).toEqual(['', '', 'Bonjour']);
});

test('what a guest has just written comes before an older text of their account, which is there after it', () => {
  ecrire(ouvrir('j', 'ana'), 'Un');
  for (const texte of ['Deux', 'Trois']) {
    cleanup();
    ecrire(ouvrir('j'), texte);
    cleanup();
    expect(lu(ouvrir('j', 'ana'))).toBe(texte);
  }
  for (const texte of ['Trois', 'Deux', 'Un']) {
    cleanup();
    const ecran = ouvrir('j', 'ana');
    expect(lu(ecran)).toBe(texte);
    ecrire(ecran, '');
    expect(lu(ecran)).toBe('');
  }
  expect(localStorage.getItem('df_brouillon_j')).toBeNull();
});

test("a guest's choice hides none of their account's words", () => {
  const VIDE = { regne: 0, message: '' };
  const formulaire = (id?: string) => {
    cleanup();
    mockUser = id ? { id } : null;
    return renderHook(() => useBrouillon('k', VIDE));
  };
  const remplir = (ecran: ReturnType<typeof formulaire>, saisie: typeof VIDE) =>
    act(() => ecran.result.current[1](saisie));
  remplir(formulaire('ana'), { regne: 1, message: 'Ma longue candidature' });
  remplir(formulaire(), { regne: 2, message: '' });
  expect(formulaire('ana').result.current[0]).toEqual({ regne: 2, message: 'Ma longue candidature' });
});

test('what others write and send on the same phone leaves an account its own', () => {
  ecrire(ouvrir('e', 'ana'), 'Trois Vhagar');
  for (const autre of [undefined, 'bob']) {
    ecrire(ouvrir('e', autre), 'B');
    ecrire(ouvrir('e', autre), '');
  }
  expect(lu(ouvrir('e', 'ana'))).toBe('Trois Vhagar');
});

test('a text that was kept when a device held one for all is still there', () => {
  localStorage.setItem('df_brouillon_f', JSON.stringify({ contenu: 'Trois Vhagar', compte: 'ana' }));
  localStorage.setItem('df_brouillon_g', JSON.stringify({ contenu: 'Bonjour' }));
  expect([lu(ouvrir('f')), lu(ouvrir('g')), lu(ouvrir('f', 'ana'))]).toEqual(['', 'Bonjour', 'Trois Vhagar']);
});

test('what was sent is gone from every screen and from the device, but for what was typed since', () => {
  const [premier, second] = [ouvrir('d', 'ana'), ouvrir('d', 'ana')];
  ecrire(premier, 'Trois Vhagar');
  const envoye = premier.result.current[1];
  premier.unmount();
  const arriver = () => act(() => envoye((saisi) => (saisi === 'Trois Vhagar' ? '' : saisi)));
  arriver();
  expect([lu(second), localStorage.getItem('df_brouillon_d')]).toEqual(['', null]);
  ecrire(second, 'Quatre');
  arriver();
  expect(lu(second)).toBe('Quatre');
});

test('a text stays in sight when its session ends, and goes with a sign-out', () => {
  const ecran = ouvrir('i', 'ana');
  ecrire(ecran, 'Trois');
  for (const [finie, suite] of [
    [true, 'Trois Vhagar'],
    [false, ''],
  ] as const) {
    [mockUser, mockFinie] = [null, finie];
    ecran.rerender();
    if (finie) ecrire(ecran, 'Trois Vhagar');
    expect(lu(ecran)).toBe(suite);
  }
  expect(lu(ouvrir('i', 'ana'))).toBe('Trois Vhagar');
});

test('what another window has sent is gone here too', () => {
  const ici = ouvrir('h', 'ana');
  ecrire(ici, 'Trois Vhagar');
  localStorage.removeItem('df_brouillon_h');
  act(() => signaler());
  expect(lu(ici)).toBe('');
});

test('a mark with a name outlives the app, like what it stands for', () => {
  const envoi = creerMarque('reponse_7').pour('merci');
  expect(creerMarque('reponse_7').pour('merci')).toBe(envoi);
  creerMarque('reponse_7').oublier();
  expect(creerMarque('reponse_7').pour('merci')).not.toBe(envoi);
});
