import { json, Refus, type Services, texte } from '../../echange';

/** A refusal in the form that the client library reads; the sign-in screen shows `msg` as it stands. */
export const refusAuth = (statut: number, error_code: string, msg: string) =>
  json({ code: statut, error_code, msg }, statut);

export const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export function lireEmail(valeur: unknown) {
  const email = texte(valeur).toLowerCase();
  if (EMAIL.test(email) && email.length <= 254) return email;
  throw new Refus(refusAuth(400, 'validation_failed', 'Unable to validate email address: invalid format'));
}

export function lireMotDePasse(valeur: unknown) {
  if (typeof valeur === 'string' && valeur.length >= 8 && valeur.length <= 256) return valeur;
  throw new Refus(refusAuth(422, 'weak_password', 'Password should be 8 to 256 characters'));
}

const LOCAUX = new Set(['localhost', '127.0.0.1', '[::1]']);

/**
 * The address that a link or a provider leads back to: the app on a phone, or anything on this machine.
 * Another one could carry a sign-in code away.
 */
export function lireRetour({ origine }: Services, demande: string | null): URL {
  const retour = URL.parse(demande || origine);
  const web = retour?.protocol === 'http:' || retour?.protocol === 'https:';
  if (retour && (retour.protocol === 'korvane:' || (web && LOCAUX.has(retour.hostname)))) return retour;
  throw new Refus(refusAuth(400, 'validation_failed', 'This redirect address is not allowed'));
}
