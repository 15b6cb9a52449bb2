import { AppState } from 'react-native';
import * as Coffre from '@/platform/coffre';
import { hasSupabase, SUPABASE_ANON_KEY, SUPABASE_URL } from './config';
import { dansLeDelai, fetchDansLeDelai } from './delai';
import { rangement } from './rangement';
import { appelHeberge, relireSession, sessionEnCours } from './sessions';

function creer() {
  // evaluated once the first screen is drawn
  const { createClient }: typeof import('@supabase/supabase-js') = require('@supabase/supabase-js');
  const range = rangement(Coffre);
  return createClient(
    // the client refuses to be made without an address; nothing is called then
    hasSupabase ? SUPABASE_URL : 'http://localhost',
    SUPABASE_ANON_KEY || 'none',
    {
      auth: {
        storage: { ...range, getItem: async (cle) => relireSession(await range.getItem(cle)) },
        persistSession: true,
        autoRefreshToken: true,
        detectSessionInUrl: false,
        flowType: 'pkce',
      },
      // A token's renewal that hung would hold back every later call
      global: { fetch: appelHeberge(fetchDansLeDelai) },
    },
  );
}

let client: ReturnType<typeof creer> | undefined;
function ouvert() {
  client ??= creer();
  return client;
}

/** The one client of the hosted service, made when it is first asked. */
export const supabase = {
  get auth() {
    return ouvert().auth;
  },
  from: (table: string) => ouvert().from(table),
  rpc: (procedure: string, valeurs?: object) => ouvert().rpc(procedure, valeurs),
};

AppState.addEventListener('change', (etat) => {
  if (etat === 'active') supabase.auth.startAutoRefresh();
  else supabase.auth.stopAutoRefresh();
});

/** Fails unless the hosted service answers, and not a page of the network's own. */
const joindre = () =>
  dansLeDelai(async (signal) => {
    const headers = { apikey: SUPABASE_ANON_KEY };
    const reponse = await fetch(`${SUPABASE_URL}/auth/v1/health`, { headers, cache: 'no-store', signal });
    if (!reponse.ok) throw new Error(`HTTP ${reponse.status}`);
    await reponse.json();
  });

/**
 * The access token of the session, or "" for a guest: also when it is another account's than the one named. Fails
 * while the session can't be renewed.
 */
export async function jeton(compte?: string): Promise<string> {
  const session = await sessionEnCours(supabase.auth, joindre);
  return session && (!compte || session.user.id === compte) ? session.access_token : '';
}
