import { lancer, type Services } from '../essais/lancer';
import { demander, joueurSur } from '../essais/serveurs';

let services: Services;
let chef: Awaited<ReturnType<typeof joueurSur>>;
let adresse: string;

/** What the page says after a form. */
async function geste(champs: Record<string, string>) {
  const reponse = await fetch(adresse, { method: 'POST', body: new URLSearchParams(champs) });
  adresse = reponse.url;
  return /role="status">🤖 ([^<]*)/.exec(await reponse.text())?.[1];
}
const commander = (texte: string) => geste({ geste: 'commande', texte });

beforeAll(async () => {
  services = await lancer();
  chef = await joueurSur(services, { alliance: 'NRD' });
  const alliance = `/api/alliances/${chef.alliance}`;
  await demander(services, chef, alliance, { action: 'prendre' });
  await demander(services, chef, alliance, { action: 'ajouter', pseudos: ['Ana'] });
  adresse = `${services.url}/chat`;
  await geste({ nom: 'Keep' });
});
afterAll(() => services.arreter());

test('the bot reads a command however it is spaced, and no more of it than the page lets anybody type', async () => {
  const { code } = (await demander(services, chef, '/api/discord/alliance', { alliance: chef.alliance })).d;
  expect(await commander(`/link  code: ${code}`)).toContain('is linked');
  expect(await commander('/names Ana')).toContain('knows only');
  expect(await commander('/name Bob')).toContain("isn't on the alliance's list");
  for (const texte of ['/name Ana', ' /name \n Ana', `/name Ana${' '.repeat(2000)}x\ny`])
    expect(await commander(texte)).toContain('I know who you are now');
});

test('a user keeps the newest messages, also when their ids grow by a digit', async () => {
  await geste({ geste: 'arriver', nom: 'Bob' });
  await services.controler(
    'sql',
    `insert into chat.messages (destinataire, texte) select id, 'Old' from chat.usagers, generate_series(1, 50) where nom = 'Bob';
     select setval('chat.ids', 999999)`,
  );
  for (const anciens of [49, 48]) {
    await demander(services, chef, `/api/alliances/${chef.alliance}`, { action: 'demanderPseudos' });
    const messages = (await (await fetch(adresse)).text()).match(/(?<=<article><p>)[^<]{3}/g);
    expect(messages?.lastIndexOf('Old')).toBe(anciens - 1);
    expect(messages).toHaveLength(50);
  }
});

test('a chat server takes a thousand users', async () => {
  await services.controler(
    'sql',
    `insert into chat.usagers (serveur, nom)
     select id, 'x' from chat.serveurs, generate_series((select count(*) from chat.usagers) + 1, 999)`,
  );
  expect(await geste({ geste: 'arriver', nom: 'Ana' })).toBeUndefined();
  expect(await geste({ geste: 'arriver', nom: 'Bob' })).toContain('no more users');
});

test('the page lists the linked chat servers and the newest others, which make room for each other', async () => {
  await services.controler(
    'sql',
    `insert into chat.serveurs (nom) select 'Old ' || i from generate_series(1, 1050) i`,
  );
  adresse = `${services.url}/chat`;
  await geste({ nom: 'New' });
  const restes = await services.controler('sql', 'select nom from chat.serveurs order by id::bigint limit 2');
  expect(restes).toEqual([{ nom: 'Keep' }, { nom: 'Old 51' }]);
  const montres = (await (await fetch(`${services.url}/chat`)).text()).match(
    /(?<=href="\/chat\/\d+">)[^<]+/g,
  );
  expect([montres?.length, montres?.[0], montres?.at(-1)]).toEqual([100, 'Keep', 'New']);
});
