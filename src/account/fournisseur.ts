import type { Provider } from '@supabase/supabase-js';
import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';
import { ecrireTexte, lireTexte } from '@/core/store';
import { supabase } from '@/core/supabase';

/** The providers whose mark the app can draw. */
const FOURNISSEURS = ['google', 'discord', 'apple'] as const satisfies Provider[];
export type Fournisseur = (typeof FOURNISSEURS)[number];

/** The provider at which the player is signing in. Stored, since Android may end the app meanwhile. */
const EN_COURS = 'kr-fournisseur';

/** A first sign-in by a provider makes the account, and so counts as a sign-up. */
export const vientDeNaitre = (creation: string, maintenant: number) =>
  maintenant - Date.parse(creation) < 3 * 60_000;

/** The code that the service adds to the address it sends the player back to. */
export function codeDeRetour(adresse: string): string {
  const [code, ...autres] = new URL(adresse).searchParams.getAll('code');
  if (!code || autres.length) throw new Error('no code in the answer');
  return code;
}

/** The provider of a sign-in that was begun on this device and never ended, once. */
export function prendreInterrompu(): Fournisseur | undefined {
  const nom = lireTexte(EN_COURS);
  ecrireTexte(EN_COURS, null);
  return FOURNISSEURS.find((fournisseur) => fournisseur === nom);
}

/** Ends a sign-in with the code of the provider's answer; a refusal has none. */
export async function entrerAvecCode(code: string | undefined) {
  if (!code) throw new Error('no code in the answer');
  const { data, error } = await supabase.auth.exchangeCodeForSession(code);
  if (error) throw error;
  return data.user;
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
  ecrireTexte(EN_COURS, provider);
  const retour = await openAuthSessionAsync(depart.data.url, redirectTo).finally(() =>
    ecrireTexte(EN_COURS, null),
  );
  if (retour.type !== 'success' || !retour.url) return null;
  return entrerAvecCode(codeDeRetour(retour.url));
}
