import { createRemoteJWKSet, errors, type JWTVerifyGetKey, jwtVerify } from 'jose';
import type { Sql } from '../base';
import { json, Refus, type Services, texteRogne } from '../echange';

/** Says at the start why every player would be a guest. A project that can't be asked now may well have its key. */
async function verifierCles(projet: string, cles: ReturnType<typeof createRemoteJWKSet>) {
  const manque = (alg: string) =>
    cles({ alg }).then(
      () => false,
      (erreur) => erreur instanceof errors.JWKSNoMatchingKey,
    );
  if ((await manque('ES256')) && (await manque('RS256')))
    console.error(
      `${projet} publishes no key for its tokens: every player is a guest until it signs with ES256 or RS256.`,
    );
}

/**
 * In signs, the header of a token: it names a key and how that signs. It is read before the key is known, and waits for that
 * as objects of fifty times its size.
 */
const TETE_MAXIMALE = 500;
/** In milliseconds: a project that is away is reported once a minute, not for each request. */
const SILENCE = 60_000;

/** Whether an account exists. That is asked before anybody has a turn: thousands a second would fill the database's queue. */
function creerExistence(base: Sql) {
  const enCours = new Map<string, Promise<boolean>>();
  return (compte: string) => {
    const reponse =
      enCours.get(compte) ??
      base
        .query('select from auth.users where id = $1', [compte])
        .then(({ rows }) => rows.length > 0)
        .finally(() => enCours.delete(compte));
    enCours.set(compte, reponse);
    return reponse;
  };
}

/** Takes the access tokens that the hosted project gave to its players, as long as their account exists. */
export function jetonsDuProjet(projet: string, base: Sql): Services['identifier'] {
  const issuer = `${projet}/auth/v1`;
  const cles = createRemoteJWKSet(new URL(`${issuer}/.well-known/jwks.json`), {
    // A token under a new key has them read anew: until then a project that is away for a while locks nobody out
    cacheMaxAge: Number.POSITIVE_INFINITY,
  });
  verifierCles(projet, cles);
  const existe = creerExistence(base);

  let dit = 0;
  const cleDe: JWTVerifyGetKey = (entete, jeton) =>
    cles(entete, jeton).catch((erreur) => {
      if (erreur instanceof errors.JWKSNoMatchingKey || erreur instanceof errors.JWKSMultipleMatchingKeys)
        throw erreur;
      if (Date.now() > dit + SILENCE) {
        console.error(`The hosted project's keys can't be read: ${erreur.message}`);
        dit = Date.now();
      }
      // Taken for a guest, a player would be told to sign in, or shown a guest's answer as their own
      throw new Refus(json({ raison: 'comptes' }, 503));
    });

  // A function of its own: one that waits for the database would keep all that players have noted in their account
  async function lire(jeton: string) {
    const { payload } = await jwtVerify(jeton, cleDe, {
      issuer,
      audience: 'authenticated',
      algorithms: ['ES256', 'RS256'],
      requiredClaims: ['exp'],
    });
    const { sub, role, is_anonymous, email, session_id } = payload;
    if (!sub || role !== 'authenticated' || is_anonymous) return null;
    return { sub, email: texteRogne(email), session_id: texteRogne(session_id) };
  }

  return async (jeton) => {
    if (jeton.indexOf('.') > TETE_MAXIMALE) return null;
    try {
      const utilisateur = await lire(jeton);
      // A token outlives the deletion of its account
      return utilisateur && (await existe(utilisateur.sub)) ? utilisateur : null;
    } catch (erreur) {
      if (erreur instanceof errors.JOSEError) return null;
      throw erreur;
    }
  };
}
