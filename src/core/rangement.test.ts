import { poserMagasin } from './magasin.jest';
import { rangement } from './rangement';

function coffre() {
  const valeurs = new Map<string, string>();
  const c = {
    valeurs,
    panne: false,
    async getItemAsync(cle: string) {
      if (c.panne) throw new Error('panne');
      return valeurs.get(cle) ?? null;
    },
    async setItemAsync(cle: string, valeur: string) {
      if (c.panne) throw new Error('panne');
      valeurs.set(cle, valeur);
    },
    async deleteItemAsync(cle: string) {
      if (c.panne) throw new Error('panne');
      valeurs.delete(cle);
    },
  };
  return c;
}

test('a session moves from the local store into the secure one', async () => {
  const { textes } = poserMagasin();
  const c = coffre();
  textes.set('s', 'session');
  expect(await rangement(c).getItem('s')).toBe('session');
  expect([textes.get('s'), c.valeurs.get('s')]).toEqual([undefined, 'session']);
  expect(await rangement(c).getItem('s')).toBe('session');
});

test('after a write that the secure store refused, the newer local session is the one that counts', async () => {
  const { textes } = poserMagasin();
  const c = coffre();
  const r = rangement(c);
  await r.setItem('s', 'ancienne');
  c.panne = true;
  await r.setItem('s', 'nouvelle');
  expect(textes.get('s')).toBe('nouvelle');
  expect(await r.getItem('s')).toBe('nouvelle');
  c.panne = false;
  expect(await r.getItem('s')).toBe('nouvelle');
  expect(c.valeurs.get('s')).toBe('nouvelle');
  await r.removeItem('s');
  expect(await r.getItem('s')).toBeNull();
});

test('operations on a key wait for each other, also after a failure; other keys do not', async () => {
  poserMagasin();
  const c = coffre();
  let ouvrir = () => {};
  const porte = new Promise<void>((fini) => {
    ouvrir = fini;
  });
  const lire = c.getItemAsync;
  c.getItemAsync = async (cle) => (cle === 'lente' ? porte.then(() => lire(cle)) : lire(cle));
  const r = rangement(c);
  const premiere = r.getItem('lente');
  const ecriture = r.setItem('lente', 'x');
  await r.setItem('autre', 'y');
  expect([...c.valeurs.keys()]).toEqual(['autre']);
  ouvrir();
  expect(await premiere).toBeNull();
  await ecriture;
  expect(c.valeurs.get('lente')).toBe('x');
});
