import { SITE_PUBLIC } from '@/core/config';
import { supabase } from '@/core/supabase';
import type { Cle } from '@/i18n/catalogues';
import { motDePasseAccepte } from './motDePasse';

export type Mode = 'signup' | 'login';

/** What the player types and chooses in the sign-in screen. */
export type Saisie = {
  pseudo: string;
  email: string;
  password: string;
  confirmation: string;
  /** Where the player heard of the app: a value of `PROVENANCES`. */
  heard_from: string;
  accepte: boolean;
};

export const SAISIE_VIDE: Saisie = {
  pseudo: '',
  email: '',
  password: '',
  confirmation: '',
  heard_from: '',
  accepte: false,
};

/** The answers as they are stored, whatever the language, and their labels. */
export const PROVENANCES: readonly { valeur: string; cle: Cle }[] = [
  { valeur: 'TikTok', cle: 'connexion.heard.tiktok' },
  { valeur: 'YouTube', cle: 'connexion.heard.youtube' },
  { valeur: 'Reddit', cle: 'connexion.heard.reddit' },
  { valeur: 'Discord (serveur / alliance)', cle: 'connexion.heard.discord' },
  { valeur: 'Recherche Google', cle: 'connexion.heard.google' },
  { valeur: 'Un ami / mon alliance', cle: 'connexion.heard.friend' },
  { valeur: 'Instagram / Facebook', cle: 'connexion.heard.social' },
  { valeur: 'Dans le jeu / un autre joueur', cle: 'connexion.heard.ingame' },
  { valeur: 'Autre', cle: 'connexion.heard.other' },
];

/** How the screen opens. Whoever comes from a mail's link has an account, and is told that the link has worked. */
export function lireArrivee({ mode, verified, reset, error }: Partial<Record<string, string>>): {
  mode: Mode;
  reussite?: Cle;
} {
  if (verified !== '1' && reset !== '1') return { mode: mode === 'login' ? mode : 'signup' };
  // the hosted service leads back from a spent link too
  if (error) return { mode: 'login' };
  return {
    mode: 'login',
    reussite: reset === '1' ? 'app.connexion.motDePasseChange' : 'app.connexion.confirme',
  };
}

/** The first thing that keeps the form from being sent. */
export function obstacle(mode: Mode, saisie: Saisie): Cle | null {
  if (mode === 'signup') {
    if (saisie.pseudo.trim().length < 2) return 'connexion.err.pseudo';
    if (!motDePasseAccepte(saisie.password)) return 'connexion.err.password';
    if (saisie.password !== saisie.confirmation) return 'connexion.err.mismatch';
    if (!saisie.heard_from) return 'connexion.err.heard';
    if (!saisie.accepte) return 'connexion.accept.error';
  }
  return saisie.email.trim() ? null : 'connexion.reset.needEmail';
}

/** The words of a failure that a player can read: a bare answer of the service is not among them. */
export function lisible(erreur: unknown): string {
  const message = erreur instanceof Error ? erreur.message.trim() : '';
  return /^[{[]/.test(message) ? '' : message;
}

/** How a call has ended: `statut` is 0 without an answer, and `raison` what a player can read of a refusal. */
export type Issue = { ok: boolean; statut: number; raison: string };

/** Never fails. */
async function aboutir(appel: Promise<{ error: Error | null }>): Promise<Issue> {
  const { error } = await appel.catch((error: Error) => ({ error }));
  if (!error) return { ok: true, statut: 200, raison: '' };
  // What the client itself refuses has no status
  const statut = 'status' in error && typeof error.status === 'number' ? error.status : 400;
  return { ok: false, statut, raison: lisible(error) };
}

// Without a site key there is no anti-robot token, and none is sent
const garde = (jeton: string) => jeton || undefined;

export const inscrire = ({ pseudo, email, password, heard_from }: Saisie, jeton: string) =>
  aboutir(
    supabase.auth.signUp({
      email: email.trim(),
      password,
      options: {
        data: { pseudo: pseudo.trim(), heard_from },
        emailRedirectTo: `${SITE_PUBLIC}/connexion?verified=1`,
        captchaToken: garde(jeton),
      },
    }),
  );

export const entrer = ({ email, password }: Saisie, jeton: string) =>
  aboutir(
    supabase.auth.signInWithPassword({
      email: email.trim(),
      password,
      options: { captchaToken: garde(jeton) },
    }),
  );

export const envoyerLien = ({ email }: Saisie, jeton: string) =>
  aboutir(
    supabase.auth.resetPasswordForEmail(email.trim(), {
      redirectTo: `${SITE_PUBLIC}/connexion`,
      captchaToken: garde(jeton),
    }),
  );
