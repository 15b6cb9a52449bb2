/*
 * Checks the pure parts of the sign-in screen: which check stops the form first, which failure
 * texts a player gets to read, and how a link's parameters choose the opening mode. Each form row
 * lays a few changes over one complete entry, so it shows only what matters to it.
 */
import { lireArrivee, lisible, type Mode, obstacle, type Saisie } from './connexion';

// the hosted service's client is made when its module is loaded
jest.mock('@/core/supabase', () => ({ supabase: {} }));

const COMPLETE: Saisie = {
  pseudo: 'Ana',
  email: 'ana@example.org',
  password: 'Abcdefg1',
  confirmation: 'Abcdefg1',
  heard_from: 'TikTok',
  accepte: true,
};

// Rows with two faults pin the order of the checks: a wrong confirmation is named before the
// missing heard_from. The end space in 'Abcdefg1 ' counts, since passwords are compared untrimmed,
// while ' a ' trims to one character.
test.each<[Mode, Partial<Saisie>, string | null]>([
  ['signup', {}, null],
  ['signup', { pseudo: 'ab' }, null],
  ['signup', { pseudo: ' a ', password: '', confirmation: '', heard_from: '' }, 'connexion.err.pseudo'],
  ['signup', { password: 'abcdefgh', confirmation: 'abcdefgh' }, 'connexion.err.password'],
  ['signup', { confirmation: 'Abcdefg1 ', heard_from: '' }, 'connexion.err.mismatch'],
  ['signup', { heard_from: '', accepte: false }, 'connexion.err.heard'],
  ['signup', { accepte: false, email: '' }, 'connexion.accept.error'],
  ['signup', { email: '  ' }, 'connexion.reset.needEmail'],
  ['login', { pseudo: '', password: '', confirmation: 'x', heard_from: '', accepte: false }, null],
  ['login', { email: ' ' }, 'connexion.reset.needEmail'],
])('%s with %j stops at %s', (mode, changements, cle) => {
  expect(obstacle(mode, { ...COMPLETE, ...changements })).toBe(cle);
});

test.each([
  [new Error(' Invalid login credentials '), 'Invalid login credentials'],
  [new Error('{}'), ''],
  [new Error('["oops"]'), ''],
  [new Error(''), ''],
  [undefined, ''],
])('of the failure %s the player reads "%s"', (erreur, texte) => {
  expect(lisible(erreur)).toBe(texte);
});

// An error outranks verified, so a spent link opens the login without announcing a success.
test.each([
  [{}, { mode: 'signup' }],
  [{ mode: 'login' }, { mode: 'login' }],
  [{ verified: '1' }, { mode: 'login', reussite: 'app.connexion.confirme' }],
  [{ reset: '1' }, { mode: 'login', reussite: 'app.connexion.motDePasseChange' }],
  [{ verified: '1', error: 'access_denied' }, { mode: 'login' }],
])('a link with %j opens the screen as %j', (parametres, arrivee) => {
  expect(lireArrivee(parametres)).toEqual(arrivee);
});
