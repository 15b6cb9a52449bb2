import {
  createAnswer,
  createPost,
  getPost,
  listAnswers,
  listPosts,
  myVotes,
  setVote,
} from '@/tools/forum/donnees';
import { lireFil, lireQuestions } from '@/tools/forum/fil';
import { lancer, type Services } from '../../essais/lancer';

type Joueur = Awaited<ReturnType<Services['joueur']>>;

/** The client through which the app's own calls go. */
let mockClient: Joueur['supabase'];
jest.mock('@/core/supabase', () => ({
  supabase: { from: (table: string) => mockClient.from(table) },
  jeton: async () => '',
}));

let services: Services;
let ana: Joueur;
let bob: Joueur;
let invite: Joueur['supabase'];
/** Ana's, answered by Ana. */
let question: number;

const QUESTION = { title: 'Quel flanc ?', body: '', category: 'compos' } as const;
const score = async () => (await getPost(question))?.score;

beforeAll(async () => {
  services = await lancer();
  [ana, bob, invite] = [await services.joueur(), await services.joueur(), services.client()];
});
beforeEach(async () => {
  await services.controler('sql', 'truncate posts restart identity cascade');
  mockClient = ana.supabase;
  ({ id: question } = await createPost({ ...QUESTION, author: ana.id }));
  await createAnswer({ post_id: question, body: 'Gauche', author: ana.id });
});
afterAll(() => services.arreter());

test('a guest reads questions and answers in their order, with their authors', async () => {
  mockClient = bob.supabase;
  await createPost({ ...QUESTION, category: 'dragons', author: bob.id });
  await createPost({ ...QUESTION, author: bob.id });
  for (const body of ['Centre', 'Droite']) await createAnswer({ post_id: question, body, author: bob.id });
  await setVote(bob.id, { post_id: question }, 1);
  await setVote(bob.id, { answer_id: 3 }, 1);

  mockClient = invite;
  const listes = await Promise.all([listPosts('hot'), listPosts('new'), listPosts('new', 'compos')]);
  expect(listes.map((liste) => liste.map(({ id }) => id))).toEqual([
    [1, 3, 2],
    [3, 2, 1],
    [3, 1],
  ]);
  expect(await getPost(question)).toMatchObject({ ...QUESTION, score: 1, pseudo: 'Joueur 1', reponses: 3 });
  expect((await listAnswers(question)).map(({ body, pseudo }) => `${body}, ${pseudo}`)).toEqual([
    'Droite, Joueur 2',
    'Gauche, Joueur 1',
    'Centre, Joueur 2',
  ]);
  for (const inconnue of ['99', '1.5', '0', '9'.repeat(30)]) expect(await lireFil(inconnue)).toBeNull();
});

test('a message keeps its lines and tabs, and no other control character', async () => {
  const { id } = await createPost({ ...QUESTION, body: 'a\tb\r\nc\vd\u0001e\x7f', author: ana.id });
  expect((await getPost(id))?.body).toBe('a\tb\r\nc d e\x7f');
});

test('a message that comes again under its mark is published once, and the mark binds no other player', async () => {
  const envoyer = async ({ id: author, supabase }: Joueur) => {
    mockClient = supabase;
    return [
      await createPost({ ...QUESTION, author, envoi: 'a1' }),
      await createAnswer({ post_id: question, body: 'Droite', author, envoi: 'a1' }),
    ];
  };
  const [dAna, deBob] = [await envoyer(ana), await envoyer(bob)];
  expect(deBob).not.toEqual(dAna);
  expect([await envoyer(ana), await envoyer(bob)]).toEqual([dAna, deBob]);
  expect(await listPosts('new')).toHaveLength(3);
  expect(await listAnswers(question)).toHaveLength(3);
});

test('a player asks five questions a day and gives sixty answers an hour, however they come', async () => {
  const { id: author, supabase } = await services.joueur();
  for (const [table, ligne, fois, duree] of [
    ['posts', { ...QUESTION, author }, 5, '1 day'],
    ['answers', { post_id: question, body: 'Oui', author }, 60, '1 hour'],
  ] as const) {
    const ecrire = async (lignes: object[]) => (await supabase.from(table).insert(lignes)).status;
    expect(await ecrire(Array(fois + 1).fill(ligne))).toBe(429);
    expect(await ecrire(Array(fois - 1).fill(ligne))).toBe(201);
    expect([await ecrire([{ ...ligne, envoi: 'a' }]), await ecrire([ligne])]).toEqual([201, 429]);
    // One that comes again is still told to be published
    expect(await ecrire([{ ...ligne, envoi: 'a' }])).toBe(409);
    await services.controler('sql', `update ${table} set created_at = now() - interval '${duree}'`);
    expect(await ecrire([ligne])).toBe(201);
  }
  mockClient = bob.supabase;
  await createPost({ ...QUESTION, author: bob.id });
});

test('a vote is cast, turned and withdrawn, and the score is the sum of the votes', async () => {
  await setVote(ana.id, { post_id: question }, 1);
  mockClient = bob.supabase;
  for (const [sens, montre, vote] of [
    [1, undefined, 1],
    [1, 0, 1], // a screen that hadn't seen that vote doesn't withdraw it
    [-1, 1, -1],
    [-1, undefined, 0],
    [-1, -1, 0], // nor does it bring back one that was withdrawn elsewhere
  ] as const) {
    expect(await setVote(bob.id, { post_id: question }, sens, montre)).toBe(vote);
    expect(await lireQuestions('hot', undefined, bob.id)).toMatchObject([{ score: 1 + vote, mine: vote }]);
  }
});

test('an account that goes takes its votes out of the scores', async () => {
  const { id, supabase } = await services.joueur();
  mockClient = supabase;
  await setVote(id, { post_id: question }, -1);
  mockClient = invite;
  expect(await score()).toBe(-1);
  await services.controler('sql', `delete from auth.users where id = '${id}'`);
  expect(await score()).toBe(0);
});

test.each([
  ['GET', 'votes', () => setVote(ana.id, { post_id: question }, 1)],
  ['POST', 'votes', () => setVote(ana.id, { post_id: question }, 1)],
  ['GET', 'votes', () => lireQuestions('hot', undefined, ana.id)],
  ['GET', 'posts', () => lireFil('1')],
  ['GET', 'answers', () => lireFil('1')],
])('a %s of %s that fails is no success (%#)', async (methode, table, appel) => {
  await services.controler('regles', { methode, chemin: `/rest/v1/${table}`, statut: 500, corps: {} });
  await expect(appel()).rejects.toBeDefined();
  expect(await score()).toBe(0);
});

test('the database refuses what is not the caller’s to write', async () => {
  await setVote(ana.id, { post_id: question }, 1);
  await bob.supabase.from('votes').insert({ user_id: bob.id, post_id: question, value: 1 });
  const saine = {
    posts: { ...QUESTION, author: bob.id },
    answers: { post_id: question, body: 'Oui', author: bob.id },
    votes: { user_id: bob.id, answer_id: 1, value: 1 },
  };
  for (const [table, ecart, statut] of [
    ['posts', { author: ana.id }, 403],
    ['posts', { score: 999 }, 403],
    ['posts', { id: 50 }, 403],
    ['posts', { created_at: '2099-01-01' }, 403],
    ['posts', { title: ' \n ' }, 400],
    ['posts', { title: 'x'.repeat(161) }, 400],
    ['posts', { body: 'x'.repeat(8001) }, 400],
    ['posts', { category: 'autre' }, 400],
    ['answers', { author: ana.id }, 403],
    ['answers', { score: 999 }, 403],
    ['answers', { body: ' ' }, 400],
    ['answers', { body: 'x'.repeat(8001) }, 400],
    ['answers', { post_id: 99 }, 409],
    ['votes', { user_id: ana.id }, 403],
    ['votes', { value: 5 }, 400],
    ['votes', { post_id: question }, 400],
    ['votes', { answer_id: null }, 400],
    ['votes', { answer_id: null, post_id: question }, 409],
  ] as const) {
    const { status } = await bob.supabase.from(table).insert({ ...saine[table], ...ecart });
    expect({ table, ecart, status }).toEqual({ table, ecart, status: statut });
  }
  for (const [table, ligne] of Object.entries<object>(saine)) {
    expect((await invite.from(table).insert(ligne)).status).toBe(401);
    expect((await bob.supabase.from(table).insert(ligne)).status).toBe(201);
  }
  expect((await bob.supabase.from('votes').insert(saine.votes)).status).toBe(409);

  // Not even its author changes or deletes a message, and a vote changes only its value
  for (const table of ['posts', 'answers']) {
    expect((await ana.supabase.from(table).update({ score: 9 }).eq('id', 1)).status).toBe(403);
    expect((await ana.supabase.from(table).delete().eq('id', 1)).status).toBe(403);
  }
  const { data: siens } = await ana.supabase.from('votes').select('id');
  for (const { id } of siens ?? []) {
    expect((await ana.supabase.from('votes').update({ post_id: 2 }).eq('id', id)).status).toBe(403);
    await bob.supabase.from('votes').update({ value: -1 }).eq('id', id);
    await bob.supabase.from('votes').delete().eq('id', id);
  }
  expect(await score()).toBe(2);
});

test('votes, and the handles of who has published nothing, are nobody else’s to read', async () => {
  mockClient = bob.supabase;
  await setVote(bob.id, { post_id: question }, 1);
  for (const client of [ana.supabase, invite]) {
    mockClient = client;
    expect((await myVotes(bob.id, 'post', [question])).size).toBe(0);
    expect((await client.from('posts').select('votes(count)')).data).toEqual([{ votes: [{ count: 0 }] }]);
    expect((await client.from('profiles').select('id')).data).toEqual([{ id: ana.id }]);
  }
});

test.each([
  'user_state(data)',
  'users(email)',
  'constructor(count)',
  'profiles(count)',
  'profiles(email)',
  'profiles(pseudo',
  'a";--:profiles(pseudo)',
  'profiles(pseudo,posts(title))',
  Array(65).fill('answers(count)').join(),
])('a select list embeds only along a key, by known names (%#)', async (select) => {
  expect((await fetch(`${services.url}/rest/v1/posts?${new URLSearchParams({ select })}`)).status).toBe(400);
});
