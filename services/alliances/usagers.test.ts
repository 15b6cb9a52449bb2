import { lancer, type Services } from '../essais/lancer';
import { demander, joueurSur } from '../essais/serveurs';

let services: Services;
let chef: Awaited<ReturnType<typeof joueurSur>>;
let adresse: string;

const lire = async (selecteur = '') =>
  (await demander(services, chef, `/api/alliances/${chef.alliance}${selecteur}`)).d;
const faire = async (corps: object) =>
  (await demander(services, chef, `/api/alliances/${chef.alliance}`, corps)).d;

async function geste(champs: Record<string, string>) {
  const reponse = await fetch(adresse, { method: 'POST', body: new URLSearchParams(champs) });
  adresse = reponse.url;
  await reponse.text();
}

/** What the chat page shows of its current user. */
async function habit() {
  const page = await (await fetch(adresse)).text();
  return `${/aria-current="true">([^<]*)/.exec(page)?.[1]}: ${/Your roles: ([^<]*)/.exec(page)?.[1]}`;
}

/** A new sheet, and a chat user who is tied to it. */
async function arriver(pseudo: string): Promise<number> {
  await faire({ action: 'ajouter', pseudos: [pseudo] });
  await geste({ geste: 'arriver', nom: pseudo.toLowerCase() });
  await geste({ geste: 'commande', texte: `/name ${pseudo}` });
  return (await lire()).membres.find((m: { pseudo: string }) => m.pseudo === pseudo).id;
}

beforeAll(async () => {
  services = await lancer();
  chef = await joueurSur(services, { alliance: 'NRD' });
  await faire({ action: 'prendre' });
  const { d } = await demander(services, chef, '/api/discord/alliance', { alliance: chef.alliance });
  adresse = d.installation;
  await geste({ nom: 'Keep' });
  await geste({ geste: 'commande', texte: `/link code:${d.code}` });
  const { acces } = await lire('?salonsBot=1');
  await faire({ action: 'salonsBot', ...acces, creerRoles: { alliance: true, staff: true } });
});
afterAll(() => services.arreter());

test.each([
  ['Ana', { action: 'modifier', rang: 'member' }, 'ana: [NRD] Alliance, ⚔️ Member'],
  ['Bob', { action: 'modifier', statut: 'parti' }, 'bob: none'],
  ['Cleo', { action: 'supprimer' }, 'cleo: none'],
])("the warden %s loses the leadership's channels after %j", async (pseudo, changement, reste) => {
  const id = await arriver(pseudo);
  await faire({ action: 'modifier', id, rang: 'coleader' });
  expect(await habit()).toContain('[NRD] Leadership');
  await faire({ ...changement, id });
  expect(await habit()).toBe(reste);
});

test('the reports channel opens to a duty that may see the figures, and closes when it is taken away', async () => {
  const id = await arriver('Gus');
  const salon = new URL((await lire('?salons=1')).kpi, adresse);
  const lecteurs = async () => /Meant for: ([^<]*)/.exec(await (await fetch(salon)).text())?.[1];
  await faire({ action: 'roles', maj: [{ id, charges: ['guerre'] }], reglages: { kpiCharges: ['guerre'] } });
  expect(await lecteurs()).toBe('[NRD] Leadership, gus');
  await faire({ action: 'roles', maj: [{ id, charges: [] }] });
  expect(await lecteurs()).toBe('[NRD] Leadership');
});

test('the nicknames go when their setting does', async () => {
  await arriver('Dag');
  await faire({ action: 'roles', reglages: { pseudoEmoji: true } });
  expect(await habit()).toMatch(/^⚔️ Dag:/);
  await faire({ action: 'roles', reglages: { pseudoEmoji: false } });
  expect(await habit()).toMatch(/^dag:/);
});

test('whoever has left the chat server is out of reach, not closed to messages', async () => {
  const id = await arriver('Eli');
  await geste({ geste: 'partir' });
  expect((await lire('?mp=1')).membres).toContainEqual({ id, pseudo: 'Eli', relie: false });
  expect((await faire({ action: 'mp', modele: 'bravo', membres: [id] })).cr.nonRelies).toEqual(['Eli']);
});

test('the same name with other accents is proposed before a part of it', async () => {
  await faire({ action: 'ajouter', pseudos: ['Fre', 'Fréja'] });
  await geste({ geste: 'arriver', nom: 'freja' });
  expect((await lire('?liaison=1')).aRelier.at(-1)).toMatchObject({ pseudo: 'Fréja', sur: false });
});

test('a user gets the sheet of the very name that they give, and none where two are spelt alike', async () => {
  await faire({ action: 'ajouter', pseudos: ['Zoé', 'Zoe'] });
  for (const nom of ['zoë', 'zoe']) {
    await geste({ geste: 'arriver', nom });
    await geste({ geste: 'commande', texte: `/name ${nom}` });
  }
  const { relies } = await lire('?liaison=1');
  const lus = relies.map(({ nom, pseudo }: { nom: string; pseudo: string }) => [nom, pseudo]);
  expect(lus.filter(([nom]: string[]) => nom?.startsWith('zo'))).toEqual([['zoe', 'Zoe']]);
});
