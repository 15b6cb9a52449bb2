import { tenter } from '@/core/api';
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

/** Sends a message: null, or why it didn't go out. */
export async function envoyerContact(demande: DemandeContact): Promise<Cle | null> {
  const { ok, statut, d } = await tenter('/api/contact', {
    body: demande,
    auth: false,
    patience: PATIENCE_TRAVAIL,
  });
  if (statut === 0) return 'contact.err.sendFailLater';
  if (ok) return null;
  if (statut === 429) return 'contact.err.rate';
  const erreur = String(champs(d).error ?? '').toLowerCase();
  return REFUS.find(([mot]) => erreur.includes(mot))?.[1] ?? 'contact.err.sendFail';
}
