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

test('the bot reads a command however it is spaced', async () => {
  const { code } = (await demander(services, chef, '/api/discord/alliance', { alliance: chef.alliance })).d;
  expect(await commander(`/link  code: ${code}`)).toContain('is linked');
  expect(await commander('/names Ana')).toContain('knows only');
  expect(await commander('/name Bob')).toContain("isn't on the alliance's list");
  for (const texte of ['/name Ana', ' /name \n Ana'])
    expect(await commander(texte)).toContain('I know who you are now');
});

test('a channel keeps the newest messages, also when their ids grow by a digit', async () => {
  await services.controler(
    'sql',
    `insert into chat.messages (salon, texte) select id, 'Old' from chat.salons, generate_series(1, 50);
     select setval('chat.ids', 999999)`,
  );
  for (const anciens of [49, 48]) {
    await demander(services, chef, `/api/alliances/${chef.alliance}`, { action: 'proposer' });
    const messages = (await (await fetch(adresse)).text()).match(/(?<=<article><p>)[^<]{3}/g);
    expect(messages?.lastIndexOf('Old')).toBe(anciens - 1);
    expect(messages).toHaveLength(50);
  }
});
