import { act, renderHook } from '@testing-library/react';
import { creerMarque } from './marque';
import { useBrouillon } from './useBrouillon';

let mockUser: { id: string } | null = null;
jest.mock('./auth', () => ({ useAuth: () => ({ user: mockUser }) }));

const ouvrir = (id?: string) => {
  mockUser = id ? { id } : null;
  return renderHook(() => useBrouillon('reponse_7'));
};
const lu = ({ result }: ReturnType<typeof ouvrir>) => result.current[0];
const ecrire = ({ result }: ReturnType<typeof ouvrir>, texte: string) => act(() => result.current[1](texte));
beforeEach(() => localStorage.clear());

test('what was written is there again, also when the start knows its player late, and for no other account', () => {
  ecrire(ouvrir('ana'), 'Trois Vhagar');
  expect([lu(ouvrir('ana')), lu(ouvrir('bob'))]).toEqual(['Trois Vhagar', '']);
  const demarrage = ouvrir();
  expect(lu(demarrage)).toBe('');
  mockUser = { id: 'ana' };
  demarrage.rerender();
  expect(lu(demarrage)).toBe('Trois Vhagar');
});

test("a guest's text goes along into their account", () => {
  ecrire(ouvrir(), 'Bonjour');
  expect(lu(ouvrir('ana'))).toBe('Bonjour');
});

test('what was sent is forgotten, also after its screen has gone, and what was typed since is not', () => {
  const envoyer = (typeDepuis?: string) => {
    const ecran = ouvrir('ana');
    ecrire(ecran, 'Trois Vhagar');
    const [, poser] = ecran.result.current;
    ecran.unmount();
    if (typeDepuis) ecrire(ouvrir('ana'), typeDepuis);
    poser((saisi) => (saisi === 'Trois Vhagar' ? '' : saisi));
    return lu(ouvrir('ana'));
  };
  expect([envoyer(), envoyer('Quatre')]).toEqual(['', 'Quatre']);
});

test('a mark with a name outlives the app, like what it stands for', () => {
  const envoi = creerMarque('reponse_7').pour('merci');
  expect(creerMarque('reponse_7').pour('merci')).toBe(envoi);
  creerMarque('reponse_7').oublier();
  expect(creerMarque('reponse_7').pour('merci')).not.toBe(envoi);
});
