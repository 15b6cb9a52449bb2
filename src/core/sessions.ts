import type { SupabaseClient } from '@supabase/supabase-js';
import { analyser, champs, nombre, objet } from './lecture';
import { signaler } from './store';

/** With these the service says that a session is over. Another refusal, such as "too many requests", passes. */
const FINIE = [400, 403];

/** Says that the service has just refused to renew the session: the client is about to end it. */
export const SESSION_REFUSEE = 'df-session-refusee';

/** For the client, which tries again for a while, and then leaves the service alone for a minute. */
const PLUS_TARD = 503;

/** In seconds: clocks that differ by less do no harm. */
const MARGE = 60;

/**
 * Calls the hosted service for its client. Left to itself, the client would end the session whenever a renewal is
 * refused, and hold the service's clock for the device's: with that one an hour ahead, every new session would be
 * over at once.
 */
export const appelHeberge =
  (appeler: typeof fetch): typeof fetch =>
  async (adresse, options) => {
    const reponse = await appeler(adresse, options);
    const chemin = `${adresse}`;
    if (!chemin.includes('/auth/v1/token?')) return reponse;
    const texte = await reponse.text();
    const corps = analyser(texte);
    const entendue = objet(corps) && (reponse.ok || FINIE.includes(reponse.status));
    const suite = chemin.includes('grant_type=refresh_token');
    if (suite && !entendue) {
      if (objet(corps)) return new Response(null, { status: PLUS_TARD });
      // a page of the network's own, or of a gateway
      throw new Error('the service does not answer');
    }
    if (suite && !reponse.ok) signaler(SESSION_REFUSEE);
    // without the hour of its end, the client counts the session's length from now
    return new Response(objet(corps) ? JSON.stringify({ ...corps, expires_at: undefined }) : texte, reponse);
  };

/** A stored session for the client: over, if it claims more time than it was given, which another clock told. */
export function relireSession(texte: string | null, maintenant = Date.now()): string | null {
  const session = champs(analyser(texte ?? ''));
  const reste = nombre(session.expires_at) - maintenant / 1000;
  const impossible = 'expires_in' in session && reste > nombre(session.expires_in) + MARGE;
  return impossible ? JSON.stringify({ ...session, expires_at: 1 }) : texte;
}

/**
 * The session, or null for a guest. Fails while one is stored that can't be renewed: without its token the services
 * would answer a guest. `joindre` fails unless the hosted service is within reach.
 */
export async function sessionEnCours(
  auth: Pick<SupabaseClient['auth'], 'getSession'>,
  joindre: () => Promise<unknown>,
) {
  let { data, error } = await auth.getSession();
  if (error?.status === 0) {
    // For a minute the client repeats a failure, though the network may be back
    await joindre();
    Object.assign(auth, { lastRefreshFailure: null });
    ({ data, error } = await auth.getSession());
  }
  if (error?.status === 0 || error?.status === PLUS_TARD) throw error;
  return data.session;
}
