import type { ArmeeResultat } from '../armees';
import { demander } from './calcul';
import { composerRestants, reste } from './restants';

const dragon = { owned: true, level: 1, stars: 1, habits: [] };

const armee = (...ids: string[]) =>
  ({ dragons: ids.map((id) => ({ position: 'Centre', d: { id } })) }) as unknown as ArmeeResultat;

const fosse = (n: number) => Object.fromEntries(Array.from({ length: n }, (_, i) => [`d${i}`, dragon]));

test.each([
  [5, 2, 0],
  [6, 3, 1],
  [8, 5, 1],
  [30, 27, 5],
])('%i dragons leave %i after an army, enough for %i more', (possedes, n, k) => {
  expect(reste(fosse(possedes), [armee('d2', 'd0', 'd1')])).toMatchObject({ n, k });
});

test('the main armies keep their dragons, in whatever order they stand', () => {
  const { base, libres } = reste({ ...fosse(12), d3: { ...dragon, owned: false } }, [
    armee('d10', 'd9', 'd1'),
  ]);
  expect(base).toBe('d1,d10,d9');
  expect(Object.keys(libres).filter((id) => libres[id]?.owned)).toEqual([
    'd0',
    'd2',
    'd4',
    'd5',
    'd6',
    'd7',
    'd8',
    'd11',
  ]);
  expect(libres.d9).toEqual({ ...dragon, owned: false });
});

const calcul = { id: 'j', etat: 'calcul', fait: 1, total: 2 };
const prete = { id: 'j', etat: 'prete', resultat: { armies: [armee()] } };
const absent = { indisponible: true };
const oubli = { error: 'unknown job' };
const J = { id: 'j' };

test.each([
  ['ready at once', [prete], 1, ['tout']],
  ['ready without armies', [{ ...prete, resultat: {} }, prete], 1, ['tout', J]],
  ['a failure', [calcul, { etat: 'echec' }], undefined, ['tout', J]],
  ['a result that is an error', [{ ...prete, resultat: { erreur: 'x' } }], undefined, ['tout']],
  ['away 20 times', [...Array(20).fill(absent), prete], 1, Array(21).fill('tout')],
  ['away 21 times', [...Array(21).fill(absent), prete], undefined, Array(21).fill('tout')],
  ['an error on the way', [calcul, oubli, prete], 1, ['tout', J, J]],
  ['a job that the engine forgot', [calcul, oubli, oubli, oubli, prete], 1, ['tout', J, J, J, 'tout']],
  ['never ready', [calcul], undefined, ['tout', ...Array(1499).fill(J)]],
])('the remaining armies: %s', async (_, reponses, armees, attendus) => {
  const demande = demander({ data: {}, research: {}, heirloom: {} }, 'arbitre', {
    moteur: '',
    nArmies: 1,
    capitales: [],
    niveau50: false,
  });
  const envois: unknown[] = [];
  const resultat = await composerRestants(demande, {
    async envoyer(corps) {
      envois.push(corps === demande ? 'tout' : corps);
      return reponses[Math.min(envois.length, reponses.length) - 1];
    },
    pause: async () => {},
    estCourant: () => true,
    avancer: () => {},
  });
  expect(resultat?.length).toBe(armees);
  expect(envois).toEqual(attendus);
});
