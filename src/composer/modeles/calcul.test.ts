import { calculer, demander } from './calcul';

const demande = demander({ data: {}, research: {}, heirloom: {} }, 'brasier', {
  moteur: 'v7',
  nArmies: 3,
  capitales: [],
  niveau50: false,
});

const prete = { id: 'j1', etat: 'prete', resultat: { armies: [] } };
const calcul = { id: 'j1', etat: 'calcul', fait: 10, total: 40, etape: 2, etapes: 4 };
const occupe = { indisponible: true };

/** Plays a run against these answers, the last one again and again; tells what was sent, waited and shown. */
async function jouer(reponses: unknown[], courant = () => true) {
  const envois: unknown[] = [];
  const pauses: number[] = [];
  const avances: object[] = [];
  const issue = await calculer(demande, {
    async envoyer(corps) {
      envois.push(corps === demande ? 'tout' : corps);
      return reponses[Math.min(envois.length, reponses.length) - 1];
    },
    async pause(ms) {
      pauses.push(ms);
    },
    estCourant: courant,
    avancer: (avance) => avances.push(avance),
    maintenant: () => 7,
  });
  return { fin: issue.fin, envois, pauses, avances };
}

test('the whole request carries the settings', () => {
  expect(JSON.stringify(demande)).toBe(
    '{"data":{},"research":{},"heirloom":{},"objective":"brasier","capitales":[],"k":3,"version":"v7","niveau50":false}',
  );
});

const J1 = { id: 'j1' };

test.each([
  ['ready at once', [prete], 'prete', ['tout'], []],
  ['ready after a while', [calcul, calcul, prete], 'prete', ['tout', J1, J1], [3000, 3000]],
  ['ready without armies', [{ ...prete, resultat: {} }, prete], 'prete', ['tout', J1], [3000]],
  ['the first answer is lost', [null, prete], 'prete', ['tout', 'tout'], [2000]],
  [
    'an error in place of a job',
    [calcul, { error: 'unknown job' }, prete],
    'prete',
    ['tout', J1, 'tout'],
    [3000, 2000],
  ],
  [
    'one failure',
    [{ ...J1, etat: 'echec' }, null, calcul, prete],
    'prete',
    ['tout', 'tout', 'tout', J1],
    [2000, 4000, 3000],
  ],
  [
    'two failures',
    [{ etat: 'echec' }, calcul, { etat: 'echec' }],
    'echec',
    ['tout', 'tout', J1],
    [2000, 3000],
  ],
  [
    'a result that is an error',
    [{ ...prete, resultat: { armies: [], erreur: 'x' } }],
    'echec',
    ['tout', 'tout'],
    [2000],
  ],
])('a job ends: %s', async (_, reponses, fin, envois, pauses) => {
  expect(await jouer(reponses)).toMatchObject({ fin, envois, pauses });
});

test('a job that the service says nothing about is asked for less and less often, then submitted again', async () => {
  const { envois, pauses } = await jouer([calcul, ...Array(9).fill(occupe), calcul, occupe, prete]);
  expect(envois).toEqual(['tout', J1, J1, J1, J1, J1, { id: '' }, 'tout', 'tout', 'tout', 'tout', J1, J1]);
  expect(pauses).toEqual([3000, 2000, 4000, 6000, 8000, 10000, 12000, 14000, 15000, 15000, 3000, 2000]);
});

test('the progress tells place, step and that the job starts again', async () => {
  const file = { id: 'j1', etat: 'attente', position: 4, secondes: '300' };
  const { avances } = await jouer([file, calcul, { error: 'x' }, prete]);
  expect(avances).toMatchObject([
    { place: 4, attente: 300, step: 1, reprise: false },
    { place: 0, done: 10, total: 40, step: 2, reprise: false },
    { done: 0, total: 0, step: 1, since: 7, reprise: true },
  ]);
});

test('a run gives up after 1200 questions, and ends without a word once nobody waits for it', async () => {
  const { fin, envois } = await jouer([calcul]);
  expect([fin, envois.length]).toEqual(['abandon', 1201]);
  let fois = 0;
  expect(await jouer([calcul, prete], () => ++fois < 3)).toMatchObject({ fin: 'remplace' });
});
