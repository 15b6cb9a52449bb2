import { createClient } from '@supabase/supabase-js';
import { AppState } from 'react-native';
import * as Coffre from '@/platform/coffre';
import { hasSupabase, SUPABASE_ANON_KEY, SUPABASE_URL } from './config';
import { rangement } from './rangement';

export const supabase = createClient(
  // the client refuses to be made without an address; nothing is called then
  hasSupabase ? SUPABASE_URL : 'http://localhost',
  SUPABASE_ANON_KEY || 'none',
  {
    auth: {
      storage: rangement(Coffre),
      persistSession: true,
      autoRefreshToken: true,
      detectSessionInUrl: false,
      flowType: 'pkce',
    },
  },
);

AppState.addEventListener('change', (etat) => {
  if (etat === 'active') supabase.auth.startAutoRefresh();
  else supabase.auth.stopAutoRefresh();
});

/** The access token of the session, or "". */
export async function jeton(): Promise<string> {
  try {
    const { data } = await supabase.auth.getSession();
    return data.session?.access_token ?? '';
  } catch {
    return '';
  }
}
