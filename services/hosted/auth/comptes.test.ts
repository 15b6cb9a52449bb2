import { lancer, type Services } from '../../essais/lancer';

const MOT_DE_PASSE = 'Vhagar-1';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterAll(() => services.arreter());

/** The link of the last mail to an address. */
async function lienPour(email: string): Promise<string> {
  const messages: { a: string; lien: string }[] = await services.controler('courrier');
  return messages.findLast(({ a }) => a === email)?.lien ?? '';
}

const formulaire = (adresse: string, champs: Record<string, string>) =>
  fetch(adresse, { method: 'POST', body: new URLSearchParams(champs), redirect: 'manual' });

test('a player signs up, confirms the address, and is in', async () => {
  const supabase = services.client();
  const entree = { email: 'ana@example.org', password: MOT_DE_PASSE };
  const { data, error } = await supabase.auth.signUp({
    ...entree,
    options: { data: { pseudo: ' Ana ' }, emailRedirectTo: `${services.url}/connexion?verified=1` },
  });
  expect({ error, session: data.session, email: data.user?.email }).toEqual({
    error: null,
    session: null,
    email: entree.email,
  });
  expect((await supabase.auth.signInWithPassword(entree)).error?.message).toBe('Email not confirmed');

  const lien = await lienPour(entree.email);
  const confirmation = await fetch(lien, { redirect: 'manual' });
  expect(confirmation.headers.get('location')).toBe(`${services.url}/connexion?verified=1`);
  expect((await fetch(lien)).status).toBe(410);

  const { data: entre } = await supabase.auth.signInWithPassword(entree);
  const profils = await supabase.from('profiles').select('id, pseudo').eq('id', entre.user?.id);
  expect(profils.data).toEqual([{ id: entre.user?.id, pseudo: 'Ana' }]);
});

test('a sign-up by somebody else neither spoils the link of the first nor gets into the account', async () => {
  const email = 'eva@example.org';
  const signUp = (password: string, pseudo: string) =>
    services.client().auth.signUp({ email, password, options: { data: { pseudo } } });
  const entrer = async (password: string) =>
    (await services.client().auth.signInWithPassword({ email, password })).error?.message;
  await signUp(MOT_DE_PASSE, 'Eva');
  const lien = await lienPour(email);
  await signUp('Another-1', 'Eve');
  const autre = await lienPour(email);
  expect(await entrer('Another-1')).toBe('Email not confirmed');
  expect((await fetch(lien, { redirect: 'manual' })).status).toBe(303);
  expect((await fetch(autre)).status).toBe(410);
  expect([await entrer(MOT_DE_PASSE), await entrer('Another-1')]).toEqual([
    undefined,
    'Invalid login credentials',
  ]);
  expect(await services.controler('lignes/profiles')).toContainEqual({
    id: expect.any(String),
    pseudo: 'Eva',
  });
});

test('a sign-up never touches an account that exists, nor tells that it does', async () => {
  const { email } = await services.joueur();
  const supabase = services.client();
  const { data, error } = await supabase.auth.signUp({ email, password: 'Another-1' });
  expect({ error, email: data.user?.email }).toEqual({ error: null, email });
  expect(await lienPour(email)).toBe('');
  const { error: refus } = await supabase.auth.signInWithPassword({ email, password: 'Another-1' });
  expect(refus?.message).toBe('Invalid login credentials');
});

test('a refresh token gives way to the next; an old copy of it ends the session', async () => {
  const { supabase } = await services.joueur();
  const premier = (await supabase.auth.getSession()).data.session?.refresh_token ?? '';
  const suivre = async (refresh_token: string) =>
    (await services.client().auth.refreshSession({ refresh_token })).data.session?.refresh_token;

  const second = (await suivre(premier)) ?? '';
  expect(second).not.toBe(premier);
  // The answer was lost on the way: the player asks again with what they have
  expect(await suivre(premier)).toBe(second);
  const troisieme = (await suivre(second)) ?? '';
  expect(await suivre(premier)).toBeUndefined();
  expect(await suivre(troisieme)).toBeUndefined();
});

test('a provider leads back with a code that only the asking device can use, once', async () => {
  const supabase = services.client();
  const demander = () =>
    supabase.auth.signInWithOAuth({
      provider: 'discord',
      options: { redirectTo: 'korvane://connexion', skipBrowserRedirect: true },
    });
  const revenir = async () => {
    const { data } = await demander();
    const reponse = await formulaire(data.url ?? '', { email: 'rhaena@example.org' });
    const retour = new URL(reponse.headers.get('location') ?? '');
    expect(retour.href).toMatch(/^korvane:\/\/connexion\?code=/);
    return retour.searchParams.get('code') ?? '';
  };
  const vole = await revenir();
  const intrus = services.client();
  await intrus.auth.signInWithOAuth({ provider: 'discord', options: { skipBrowserRedirect: true } });
  expect((await intrus.auth.exchangeCodeForSession(vole)).data.session).toBeNull();

  const code = await revenir();
  const { data } = await supabase.auth.exchangeCodeForSession(code);
  expect(data.user?.email).toBe('rhaena@example.org');
  expect((await supabase.from('profiles').select('pseudo')).data).toEqual([{ pseudo: 'rhaena' }]);
  await demander();
  expect((await supabase.auth.exchangeCodeForSession(code)).data.session).toBeNull();
});

test('nobody enters an account with a password through the provider that we play', async () => {
  const { email } = await services.joueur();
  const { data } = await services.client().auth.signInWithOAuth({
    provider: 'google',
    options: { redirectTo: `${services.url}/connexion`, skipBrowserRedirect: true },
  });
  expect((await formulaire(data.url ?? '', { email })).status).toBe(403);
});

test.each([
  ['https://elsewhere.example/connexion', 400],
  ['http://localhost@elsewhere.example/', 400],
  ['javascript:alert(1)', 400],
  ['http://127.0.0.1:8081/connexion', 200],
])('sign-in codes go back to the app alone: %s', async (redirectTo, statut) => {
  const { data } = await services.client().auth.signInWithOAuth({
    provider: 'google',
    options: { redirectTo, skipBrowserRedirect: true },
  });
  expect((await fetch(data.url ?? '')).status).toBe(statut);
});

test('a new password ends the sessions that the old one opened', async () => {
  const { email, supabase } = await services.joueur();
  await services.client().auth.resetPasswordForEmail(email, { redirectTo: `${services.url}/connexion` });
  const lien = await lienPour(email);
  // Anybody may ask for another, which takes nothing from the first
  await services.client().auth.resetPasswordForEmail(email);
  const autre = await lienPour(email);
  for (const password of ['short-1', 'letters only', '12345678']) {
    const refus = await formulaire(lien, { password });
    expect([refus.status, await refus.text()]).toEqual([422, expect.stringContaining('<form')]);
  }
  expect((await formulaire(lien, { password: 'Better-22' })).headers.get('location')).toBe(
    `${services.url}/connexion?reset=1`,
  );
  expect((await formulaire(autre, { password: 'Other-333' })).status).toBe(410);
  expect((await supabase.auth.refreshSession()).data.session).toBeNull();
  const { error } = await supabase.auth.signInWithPassword({ email, password: 'Better-22' });
  expect(error).toBeNull();
});

test('a player changes their password where they are signed in, and leaves', async () => {
  const { email, supabase } = await services.joueur();
  expect(
    (await supabase.auth.updateUser({ password: 'Better-22', data: { heard_from: 'Autre' } })).error,
  ).toBeNull();
  expect((await supabase.auth.getUser()).data.user?.user_metadata).toMatchObject({ heard_from: 'Autre' });
  const { data } = await supabase.auth.getSession();
  expect((await supabase.auth.signOut({ scope: 'local' })).error).toBeNull();
  expect((await services.client().auth.getUser(data.session?.access_token)).data.user).toBeNull();
  expect((await supabase.auth.signInWithPassword({ email, password: MOT_DE_PASSE })).error).not.toBeNull();
});
