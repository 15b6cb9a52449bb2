import { lancer, type Services } from '../essais/lancer';
import { demander, joueurSur } from '../essais/serveurs';

let services: Services;
beforeAll(async () => {
  services = await lancer({
    env: {
      KORVANE_FACTION_CODE_MEMBRE: '4821',
      KORVANE_FACTION_CODE_ALLIE: '0007',
      KORVANE_FACTION_INVITATION: 'https://example.org/invitation',
    },
  });
});
afterEach(() => services.controler('remise', {}));
afterAll(() => services.arreter());

type Qui = { jeton: string } | null;
const lire = async (chemin: string, qui: Qui = null) =>
  (await demander(services, qui, `/api/serveurs${chemin}`)).d;
const poster = async (qui: Qui, chemin: string, corps: object) =>
  (await demander(services, qui, `/api/serveurs${chemin}`, corps)).statut;

describe('a server', () => {
  test('exists once it is named, in the reign of most of its players, or of its ambassador', async () => {
    expect(await lire('')).toEqual({ serveurs: [] });
    expect((await demander(services, null, '/api/serveurs/12')).statut).toBe(404);
    for (const regne of [1, 1, 2, null]) await joueurSur(services, { regne });
    expect((await lire('')).serveurs).toEqual([
      { serveur: 12, regne: 1, aAmbassadeur: false, territoires: 0, alliances: [] },
    ]);

    const ana = await joueurSur(services, { regne: 3, ambassadeur: true });
    await poster(ana, '/12/territoire', { is: [1], faction: 'vale' });
    expect(await lire('/12')).toMatchObject({ regne: 3, carte: { 1: { f: 'vale' } }, peutModifier: false });
    await joueurSur(services, { compte: ana, regne: 4 });
    for (const [action, corps] of [
      ['territoire', { is: [1], faction: 'vale' }],
      ['carte-ok', {}],
    ] as const)
      expect(await poster(ana, `/12/${action}`, { ...corps, regne: 3 })).toBe(409);
    expect(await lire('/12', ana)).toEqual({
      regne: 4,
      aAmbassadeur: true,
      maj: null,
      carte: {},
      peutModifier: true,
      candidatureEnAttente: false,
    });
  });

  test('follows its players into a new reign, whoever its ambassador is and wherever they play', async () => {
    const ancien = await joueurSur(services, { regne: 1, ambassadeur: true });
    await poster(ancien, '/12/territoire', { is: [1], faction: 'vale' });
    const ana = await joueurSur(services, { regne: 1 });
    await poster(ana, '/candidature', { serveur: 12, regne: 1 });
    const [{ lien }] = await services.controler('courrier');
    for (const compte of [ana, undefined, undefined]) await joueurSur(services, { compte, regne: 2 });
    const regne = async () => (await lire('/12')).regne;
    expect(await regne()).toBe(1);

    await joueurSur(services, { compte: ancien, serveur: 13, regne: 1 });
    expect(await lire('/12')).toMatchObject({ regne: 2, aAmbassadeur: true, maj: null });
    await fetch(lien, { method: 'POST' });
    expect(await regne()).toBe(2);
    await joueurSur(services, { compte: ana, regne: 3 });
    expect(await regne()).toBe(3);
    await joueurSur(services, { compte: ana, regne: null });
    expect(await regne()).toBe(2);
  });

  test("is named by no record that can't be read, and the save succeeds all the same", async () => {
    const { id, supabase } = await joueurSur(services);
    for (const df_serveur_v1 of [
      // Before the others: the database must outlive it
      '['.repeat(20_000),
      '{"serveur":',
      '[]',
      '{"serveur":12.5}',
      '{"serveur":10000}',
      '{"serveur":12,"x":"\\u0000"}',
      '{"serveur":12,"x":1e131071}',
    ]) {
      await supabase.from('user_state').upsert({ user_id: id, data: { df_serveur_v1 } }).throwOnError();
      expect(await lire('')).toEqual({ serveurs: [] });
    }
  });

  test('remembers each change of hands for 30 days, and gives its map as a spreadsheet', async () => {
    const ana = await joueurSur(services, { ambassadeur: true });
    const donner = (is: unknown, faction: unknown) => poster(ana, '/12/territoire', { is, faction });
    await donner([3], 'dorne');
    await services.controler('sql', "update site.changements set at = now() - interval '30 days 1 hour'");
    await donner([1, 1], 'vale');
    await donner([1, 2], 'vale');
    await donner([2], null);
    for (const [is, faction] of [
      [[1], 'north'],
      [[1], undefined],
      [[1, 255], 'dorne'],
      [['1'], 'dorne'],
      [[], 'dorne'],
    ])
      expect(await donner(is, faction)).toBe(400);

    expect(await lire('/12/historique')).toMatchObject({
      regne: 3,
      changements: [
        { i: 2, f: null, avant: 'vale' },
        { i: 2, f: 'vale', avant: null },
        { i: 1, f: 'vale', avant: null },
      ],
    });
    expect((await lire('')).serveurs[0].territoires).toBe(2);
    const fichier = await fetch(`${services.url}/api/serveurs/12/export`, {
      headers: { 'accept-language': 'fr-FR,fr;q=0.9' },
    });
    const csv = await fichier.text();
    expect(csv).toMatch(/^Territoire;Siège;/);
    expect(csv).toMatch(/^1;Winterfell;5;✓;\d+;\d+;Le Val;\d{4}-\d\d-\d\d \d\d:\d\d$/m);
  });
});

test('an application is accepted by the button behind its signed link, once, and the applicant is told', async () => {
  const ana = await joueurSur(services, { regne: 4 });
  for (const regne of [1, 3])
    await poster(ana, '/candidature', { serveur: 12, regne, message: 'Moi. http://a.example', locale: 'en' });
  const [ancienne, { a, lien, citation }] = await services.controler('courrier');
  // No other link in the mail could be taken for the one that accepts
  expect(citation).toBe('Moi. http:// a. example');
  expect(a).toBe('contact@korvane.app');
  const accepter = async (adresse: string) => (await fetch(adresse, { method: 'POST' })).status;
  expect((await fetch(lien)).status).toBe(200);
  expect(await accepter(`${lien}x`)).toBe(403);
  expect(await accepter(ancienne.lien)).toBe(410);
  expect(await lire('/12', ana)).toMatchObject({ peutModifier: false, candidatureEnAttente: true });

  expect([await accepter(lien), await accepter(lien)]).toEqual([200, 410]);
  expect(await lire('/12', ana)).toMatchObject({ regne: 4, peutModifier: true, candidatureEnAttente: false });
  expect((await services.controler('courrier')).at(-1)).toMatchObject({ a: ana.email, sujet: 'Server 12' });
});

test('a comment disappears at the third account that reports it, and nobody writes without end', async () => {
  const ana = await joueurSur(services);
  const ecrire = (body: string) => poster(ana, '/12/commentaires', { body });
  expect([await ecrire(' a '), await ecrire('a'.repeat(501)), await ecrire(' ok ')]).toEqual([400, 400, 204]);
  expect(await lire('/12/commentaires', ana)).toMatchObject({
    commentaires: [{ body: 'ok', mien: true }],
    peutEcrire: true,
  });
  for (let temoins = 0; temoins < 3; temoins++) {
    expect(await lire('/12/commentaires')).toMatchObject({
      commentaires: [{ mien: false }],
      peutEcrire: false,
    });
    const temoin = await services.joueur();
    for (const _ of [1, 2]) await poster(temoin, '/12/commentaires', { action: 'signaler', id: 1 });
  }
  expect((await lire('/12/commentaires')).commentaires).toEqual([]);
  for (let i = 1; i < 60; i++) expect(await ecrire('encore')).toBe(204);
  expect(await ecrire('encore')).toBe(429);
});

test('a player makes a hundred plans a day, copies among them', async () => {
  const ana = await joueurSur(services);
  const creer = async (corps: object) => await demander(services, ana, '/api/serveurs/12/plans', corps);
  const { id: copie } = (await creer({})).d;
  for (let i = 1; i < 100; i++) expect((await creer({ copie })).statut).toBe(200);
  expect((await creer({ copie })).statut).toBe(429);
});

test('a comment that is gone can be deleted again, and reported', async () => {
  const [ana, bob] = [await joueurSur(services), await joueurSur(services)];
  await poster(ana, '/12/commentaires', { body: 'Bonsoir' });
  const agir = (qui: Qui, action: string) => poster(qui, '/12/commentaires', { action, id: 1 });
  expect(await agir(bob, 'supprimer')).toBe(403);
  expect([await agir(ana, 'supprimer'), await agir(ana, 'supprimer')]).toEqual([204, 204]);
  expect(await agir(bob, 'signaler')).toBe(204);
});

test('a comment or a new plan that comes again, because its answer was lost, is stored once for each player', async () => {
  const [ana, bob] = [await joueurSur(services), await joueurSur(services)];
  for (const body of ['Bonsoir', 'Bonsoir', 'Salut'])
    for (const qui of [ana, bob])
      expect(await poster(qui, '/12/commentaires', { body, envoi: body })).toBe(204);
  const { commentaires } = await lire('/12/commentaires');
  expect(commentaires.map(({ body }: { body: string }) => body)).toEqual([
    'Salut',
    'Salut',
    'Bonsoir',
    'Bonsoir',
  ]);

  const creer = async (qui: Qui, corps: object) =>
    (await demander(services, qui, '/api/serveurs/12/plans', corps)).d.id;
  const plan = await creer(ana, { envoi: 'x' });
  expect(await creer(ana, { envoi: 'x' })).toBe(plan);
  const autres = [await creer(bob, { envoi: 'x' }), await creer(ana, {}), await creer(ana, {})];
  expect(new Set([plan, ...autres]).size).toBe(4);
  const copie = await creer(ana, { copie: plan, envoi: 'y' });
  expect(await creer(ana, { copie: plan, envoi: 'y' })).toBe(copie);
});

describe("the faction's door", () => {
  const ouvrir = async (code: string) => (await demander(services, null, '/api/faction/unlock', { code })).d;
  const entrer = (code: string, pseudo = 'Ana') =>
    demander(services, null, '/api/faction/join', { code, pseudo, days: ['ven', 'lun'] });

  test('each code gives its tier and the invitation, and no mail holds it', async () => {
    expect([await ouvrir('4821'), await ouvrir('0007')]).toEqual([
      { ok: true, tier: 'member' },
      { ok: true, tier: 'ally' },
    ]);
    expect((await entrer('4821', ' ')).statut).toBe(400);
    expect((await entrer('4821')).d).toEqual({ link: 'https://example.org/invitation' });
    const courrier = JSON.stringify(await services.controler('courrier'));
    expect(courrier).toContain('days: ven lun');
    expect(courrier).not.toContain('4821');
  });

  test('an ally who applies without end keeps nobody out, and writes five mails', async () => {
    const avant = (await services.controler('courrier')).length;
    for (let i = 0; i < 7; i++) expect((await entrer('0007')).statut).toBe(200);
    expect((await services.controler('courrier')).length - avant).toBe(5);
    expect((await entrer('4821')).statut).toBe(200);
  });

  test("what a member wrote arrives, for thirty behind one address, or they hear that it doesn't", async () => {
    const avant = (await services.controler('courrier')).length;
    for (let i = 0; i < 30; i++) expect((await entrer('4821')).statut).toBe(200);
    expect((await entrer('4821')).statut).toBe(429);
    expect((await services.controler('courrier')).length - avant).toBe(30);
  });

  test('wrong codes count across both requests, and then even the right one waits', async () => {
    expect(await ouvrir('')).toEqual({ ok: false, remaining: 4 });
    expect((await entrer('1111')).statut).toBe(403);
    await ouvrir('0007');
    expect(await ouvrir('2222')).toEqual({ ok: false, remaining: 2 });
    await Promise.all(['3333', '4444', '5555'].map((code) => entrer(code)));
    expect(await ouvrir('4821')).toEqual({ ok: false, locked: true, wait: expect.any(Number) });
    expect((await entrer('4821')).statut).toBe(429);
    await services.controler('sql', 'update site.cadences set fin = now()');
    expect((await ouvrir('4821')).ok).toBe(true);
  });

  test('an account brings no tries of its own', async () => {
    await ouvrir('1111');
    const { d } = await demander(services, await services.joueur(), '/api/faction/unlock', { code: '2222' });
    expect(d).toEqual({ ok: false, remaining: 3 });
  });

  test('a hundred wrong codes, from wherever, lock it for all', async () => {
    await services.controler(
      'sql',
      "insert into site.cadences select 'code de faction', now() + interval '1 minute' from generate_series(1, 98)",
    );
    expect(await ouvrir('1111')).toEqual({ ok: false, remaining: 1 });
    expect((await ouvrir('4821')).ok).toBe(true);
    await ouvrir('2222');
    const { locked, wait } = await ouvrir('4821');
    expect(locked).toBe(true);
    expect(wait).toBeLessThanOrEqual(60);
  });
});
