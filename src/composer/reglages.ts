import { ecrireJson, ecrireTexte, lireJson, lireTexte, signaler } from '@/core/store';
import type { CapitaleMoteur } from '@/data/regnes';

export const CAPITALES_KEY = 'df_capitales_v1';
const NIVEAU50 = 'df_niveau50_v1';
const MAIL = 'df_parcours_mail';

/** In the order in which they are stored and sent: results are compared with it. */
export const CAPITALE_IDS = [
  'theeyrie',
  'casterlyrock',
  'stormsend',
  'riverrun',
  'kingslanding',
  'harrenhal',
  'dragonstone',
  'winterfell',
] as const satisfies readonly CapitaleMoteur[];

/** The capitals of a list, each once, in their order. */
export const normalizeCapitales = (valeur: unknown): CapitaleMoteur[] =>
  CAPITALE_IDS.filter((id) => Array.isArray(valeur) && valeur.map(String).includes(id));

/** The capitals that the player's faction holds. */
export const readCapitales = () => normalizeCapitales(lireJson<unknown>(CAPITALES_KEY, []));

export const ecrireCapitales = (ids: readonly string[]) => ecrireJson(CAPITALES_KEY, normalizeCapitales(ids));

/** Whether armies are composed as if every dragon were level 50. */
export const lireNiveau50 = () => lireTexte(NIVEAU50) === '1';

export function ecrireNiveau50(oui: boolean) {
  ecrireTexte(NIVEAU50, oui ? '1' : '0');
  signaler();
}

/** Whether the player wants an e-mail at the end of a journey. */
export const lireMail = () => lireTexte(MAIL) !== '0';
export const ecrireMail = (oui: boolean) => ecrireTexte(MAIL, oui ? '1' : '0');
