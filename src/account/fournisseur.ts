import type { Provider } from '@supabase/supabase-js';
import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';
import { supabase } from '@/core/supabase';

/** The providers whose mark the app can draw. */
export type Fournisseur = Extract<Provider, 'google' | 'discord' | 'apple'>;

/** A first sign-in by a provider makes the account, and so counts as a sign-up. */
export const vientDeNaitre = (creation: string, maintenant: number) =>
  maintenant - Date.parse(creation) < 3 * 60_000;

/** The code that the service adds to the address it sends the player back to. */
export function codeDeRetour(adresse: string): string {
  const [code, ...autres] = new URL(adresse).searchParams.getAll('code');
  if (!code || autres.length) throw new Error('no code in the answer');
  return code;
}

/** Signs in at an outside provider, in a browser window. Null: the player closed it. */
export async function entrerPar(provider: Fournisseur) {
  const redirectTo = createURL('connexion');
  const depart = await supabase.auth.signInWithOAuth({
    provider,
    options: {
      redirectTo,
      skipBrowserRedirect: true,
      // else Google takes the account it knows, without a choice
      queryParams: provider === 'google' ? { prompt: 'select_account' } : undefined,
    },
  });
  if (depart.error) throw depart.error;
  const retour = await openAuthSessionAsync(depart.data.url, redirectTo);
  if (retour.type !== 'success' || !retour.url) return null;
  const { data, error } = await supabase.auth.exchangeCodeForSession(codeDeRetour(retour.url));
  if (error) throw error;
  return data.user;
}
