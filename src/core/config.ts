import { ORIGINE } from '@/platform/origine';

// The bundler writes these values into the build, so each one is named in full.
export const SITE_URL = (process.env.EXPO_PUBLIC_SITE_URL || ORIGINE).replace(/\/$/, '');
/** The site as links that leave the app name it. */
export const SITE_PUBLIC = SITE_URL;
/** The chat service, for links to its channels. */
export const CHAT_URL = process.env.EXPO_PUBLIC_CHAT_URL || `${SITE_URL}/chat`;
/** The game publisher's page on which a promo code is redeemed. */
export const REDEEM_URL = process.env.EXPO_PUBLIC_REDEEM_URL || `${SITE_URL}/redeem-promocode`;
export const SUPABASE_URL = process.env.EXPO_PUBLIC_SUPABASE_URL ?? ORIGINE;
export const SUPABASE_ANON_KEY = process.env.EXPO_PUBLIC_SUPABASE_ANON_KEY ?? 'local';
/** Empty: the forms show no anti-robot widget. */
export const TURNSTILE_SITE_KEY = process.env.EXPO_PUBLIC_TURNSTILE_SITE_KEY ?? '';
export const AUTH_FOURNISSEURS = (process.env.EXPO_PUBLIC_AUTH_FOURNISSEURS ?? 'google,discord')
  .split(',')
  .flatMap((nom) => nom.trim() || []);
/** Empty: the phone registers for no push message. */
export const PROJET_PUSH = process.env.EXPO_PUBLIC_PUSH_PROJECT_ID ?? '';
export const SCHEME = 'korvane';
export const CONTACT_EMAIL = process.env.EXPO_PUBLIC_CONTACT_EMAIL ?? 'contact@korvane.app';
/** Who publishes the app and who hosts its site, as the legal texts name them. */
export const EXPLOITANT = {
  editeur: process.env.EXPO_PUBLIC_LEGAL_PUBLISHER ?? '',
  directeur: process.env.EXPO_PUBLIC_LEGAL_DIRECTOR ?? '',
  lieu: process.env.EXPO_PUBLIC_LEGAL_PLACE ?? '',
  siret: process.env.EXPO_PUBLIC_LEGAL_SIRET ?? '',
  hebergeur: process.env.EXPO_PUBLIC_LEGAL_HOST ?? '',
  adresse: process.env.EXPO_PUBLIC_LEGAL_HOST_ADDRESS ?? '',
  lien: process.env.EXPO_PUBLIC_LEGAL_HOST_URL ?? '',
  site: SITE_URL,
};

export const hasSupabase = Boolean(SUPABASE_URL && SUPABASE_ANON_KEY);

/** The address of a picture or data file that the site serves. */
export const imageSite = (chemin: string) => `${SITE_URL}/${chemin.replace(/^\//, '')}`;
