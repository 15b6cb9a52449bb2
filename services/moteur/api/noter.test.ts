import { lancer, type Services } from '../../essais/lancer';
import { NOTATIONS_SANS_COMPTE } from './noter';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterAll(() => services.arreter());

const ids = ['syrax', 'vhagar', 'caraxes'];
const DEMANDE = {
  data: Object.fromEntries(ids.map((id) => [id, { owned: true, level: 20, stars: 3, habits: [1] }])),
  armees: [
    { ids, troop: 'Range' },
    { ids, troop: null },
  ],
};

const noter = (corps: object, jeton = '') =>
  fetch(`${services.url}/api/noter`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(jeton && { Authorization: `Bearer ${jeton}` }) },
    body: JSON.stringify(corps),
  });

test.each([
  [{}, 400],
  [{ armees: Array(6).fill(DEMANDE.armees[0]) }, 400],
  [{ ...DEMANDE, research: 'x'.repeat(140_000) }, 413],
])('request %# is refused', async (corps, statut) => {
  expect((await noter(corps)).status).toBe(statut);
});

test('a guest is served until the hourly limit, which leaves an account its own', async () => {
  expect(await (await noter(DEMANDE)).json()).toEqual({
    notes: [{ note: expect.any(Number), parts: expect.any(Object) }, { erreur: 'armee_incomplete' }],
  });
  await services.controler(
    'sql',
    `insert into site.cadences select cle, fin from site.cadences, generate_series(3, ${NOTATIONS_SANS_COMPTE.fois})`,
  );
  expect((await noter(DEMANDE)).status).toBe(200);
  expect((await noter(DEMANDE)).status).toBe(429);
  expect((await noter(DEMANDE, (await services.joueur()).jeton)).status).toBe(200);
  await services.controler('sql', 'update site.cadences set fin = now()');
  expect((await noter(DEMANDE)).status).toBe(200);
});
