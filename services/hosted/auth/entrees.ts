import { motDePasseAccepte } from '@/account/motDePasse';
import { champs } from '@/core/lecture';
import { type Demande, json, Refus, type Services, texteRogne } from '../../echange';
import { estLocale, lireUrl } from '../../provenance';
import { empreinte, tenirCadence } from '../../serveurs/cadence';
import { MOT_DE_PASSE_MAXIMAL } from './motDePasse';

/** A refusal in the form that the client library reads; the sign-in screen shows `msg` as it stands. */
export const refusAuth = (statut: number, error_code: string, msg: string) =>
  json({ code: statut, error_code, msg }, statut);

/** A whole alliance may start on the same evening, behind one address. */
const DEMANDES = { fois: 300, minutes: 60 };

/** Comes before what makes an account or a mail: anybody may ask for it, and each account has room for its records. */
export const compterDemande = ({ adresse }: Demande, { base, secret }: Services) =>
  base
    .transaction((sql) => tenirCadence(sql, `comptes ${empreinte(adresse, secret)}`, DEMANDES))
    .catch((erreur) => {
      if (!(erreur instanceof Refus)) throw erreur;
      throw new Refus(refusAuth(429, 'over_request_rate_limit', 'Request rate limit reached'));
    });

// The length first: on a long text the pattern takes hours
export const estEmail = (email: string) => email.length <= 254 && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);

export function lireEmail(valeur: unknown) {
  const email = texteRogne(valeur).toLowerCase();
  if (estEmail(email)) return email;
  throw new Refus(refusAuth(400, 'validation_failed', 'Unable to validate email address: invalid format'));
}

const REGLE_MOT_DE_PASSE = `Password should be 8 to ${MOT_DE_PASSE_MAXIMAL} characters, with a letter and a number`;

/** The rule of the app's sign-up form, wherever a password is chosen. */
export const estMotDePasse = (valeur: unknown): valeur is string =>
  typeof valeur === 'string' && valeur.length <= MOT_DE_PASSE_MAXIMAL && motDePasseAccepte(valeur);

export function lireMotDePasse(valeur: unknown) {
  if (estMotDePasse(valeur)) return valeur;
  throw new Refus(refusAuth(422, 'weak_password', REGLE_MOT_DE_PASSE));
}

/** What a player keeps with their account: their handle, little else. */
export function lireMetadonnees(valeur: unknown) {
  const donnees = champs(valeur);
  if (JSON.stringify(donnees).length <= 4096) return donnees;
  throw new Refus(refusAuth(400, 'validation_failed', "The account's data are too large"));
}

/**
 * The address that a link or a provider leads back to: the app on a phone, or anything on this machine.
 * Another one could carry a sign-in code away.
 */
export function lireRetour({ origine }: Services, demande: string | null): URL {
  const retour = lireUrl(demande || origine);
  if (retour && (retour.protocol === 'korvane:' || estLocale(retour))) return retour;
  throw new Refus(refusAuth(400, 'validation_failed', 'This redirect address is not allowed'));
}
