import { motDePasseAccepte } from '@/account/motDePasse';
import { json, Refus, type Services, texteRogne } from '../../echange';
import { estLocale } from '../../provenance';

/** A refusal in the form that the client library reads; the sign-in screen shows `msg` as it stands. */
export const refusAuth = (statut: number, error_code: string, msg: string) =>
  json({ code: statut, error_code, msg }, statut);

// The length first: on a long text the pattern takes hours
export const estEmail = (email: string) => email.length <= 254 && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);

export function lireEmail(valeur: unknown) {
  const email = texteRogne(valeur).toLowerCase();
  if (estEmail(email)) return email;
  throw new Refus(refusAuth(400, 'validation_failed', 'Unable to validate email address: invalid format'));
}

/** The rule of the app's sign-up form, wherever a password is chosen. */
export const estMotDePasse = (valeur: unknown): valeur is string =>
  typeof valeur === 'string' && motDePasseAccepte(valeur);

export function lireMotDePasse(valeur: unknown) {
  if (estMotDePasse(valeur)) return valeur;
  throw new Refus(
    refusAuth(422, 'weak_password', 'Password should be at least 8 characters, with a letter and a number'),
  );
}

/**
 * The address that a link or a provider leads back to: the app on a phone, or anything on this machine.
 * Another one could carry a sign-in code away.
 */
export function lireRetour({ origine }: Services, demande: string | null): URL {
  const retour = URL.parse(demande || origine);
  if (retour && (retour.protocol === 'korvane:' || estLocale(retour))) return retour;
  throw new Refus(refusAuth(400, 'validation_failed', 'This redirect address is not allowed'));
}
