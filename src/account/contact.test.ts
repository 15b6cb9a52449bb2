/*
 * Sends messages through a spied fetch and follows the answer into refusDe, so the real request
 * options are tested as well.
 */
import { type DemandeContact, envoyerContact, refusDe } from './contact';

jest.mock('@/core/supabase', () => ({ jeton: async () => 'secret' }));

const DEMANDE: DemandeContact = {
  kind: 'bug',
  name: null,
  email: null,
  message: 'Syrax',
  company: '',
  turnstile: '',
  user_id: 'ana',
};

const appel = jest.spyOn(globalThis, 'fetch');

// Case is ignored and the first listed word wins: the 403 text holds both ANTI-ROBOT and e-mail,
// and gives the captcha key. A 429 is settled by its status before the text counts.
test.each([
  [204, undefined, null],
  [429, { error: 'Anti-robot' }, 'contact.err.rate'],
  [403, { error: 'Vérification ANTI-ROBOT échouée, e-mail' }, 'contact.err.captchaFail'],
  [400, { error: 'Adresse E-MAIL invalide.' }, 'contact.err.email'],
  [400, { error: 'Message trop court.' }, 'contact.err.short'],
  [400, { error: null }, 'contact.err.sendFail'],
  [502, undefined, 'contact.err.sendFail'],
])('an answer %d %j gives %s', async (status, corps, cle) => {
  // Response refuses a body with status 204, so an undefined one is passed on as it is.
  appel.mockResolvedValueOnce(new Response(corps && JSON.stringify(corps), { status }));
  const reponse = await envoyerContact(DEMANDE);
  expect(reponse.ok ? null : refusDe(reponse)).toBe(cle);
});

test("a message goes out without the player's access token", async () => {
  appel.mockResolvedValueOnce(new Response(null, { status: 204 }));
  await envoyerContact(DEMANDE);
  const { headers, body } = appel.mock.lastCall?.[1] ?? {};
  expect(new Headers(headers).has('authorization')).toBe(false);
  expect(body).toBe(JSON.stringify(DEMANDE));
});
