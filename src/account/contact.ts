import { type ReponseApi, tenter } from '@/core/api';
import { PATIENCE_TRAVAIL } from '@/core/delai';
import { champs } from '@/core/lecture';
import type { Cle } from '@/i18n/catalogues';

export const TYPES_CONTACT = [
  { id: 'suggestion', cle: 'contact.kind.suggestion' },
  { id: 'contact', cle: 'contact.kind.contact' },
  { id: 'bug', cle: 'contact.kind.bug' },
] as const;

export type TypeContact = (typeof TYPES_CONTACT)[number]['id'];

export type DemandeContact = {
  kind: TypeContact;
  name: string | null;
  email: string | null;
  message: string;
  /** Nobody sees this field of the site's form: only a machine fills it in. */
  company: '';
  /** The anti-robot token. */
  turnstile: string;
  user_id: string | null;
};

/** The words by which the web service's refusals are told apart. */
const REFUS: readonly [mot: string, cle: Cle][] = [
  ['anti-robot', 'contact.err.captchaFail'],
  ['e-mail', 'contact.err.email'],
  ['court', 'contact.err.short'],
];

export const envoyerContact = (demande: DemandeContact) =>
  tenter('/api/contact', { body: demande, auth: false, patience: PATIENCE_TRAVAIL });

/** Why the web service has refused a message. */
export function refusDe({ statut, d }: ReponseApi): Cle {
  if (statut === 429) return 'contact.err.rate';
  const erreur = String(champs(d).error ?? '').toLowerCase();
  return REFUS.find(([mot]) => erreur.includes(mot))?.[1] ?? 'contact.err.sendFail';
}
