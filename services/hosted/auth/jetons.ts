import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

/** The signed-in player, as the access token names them. */
export type Utilisateur = { sub: string; email: string; session_id: string };

/** How long an access token holds, in seconds. */
export const DUREE_ACCES = 3600;

const base64url = (valeur: unknown) => Buffer.from(JSON.stringify(valeur)).toString('base64url');

export const signer = (secret: Buffer, texte: string) =>
  createHmac('sha256', secret).update(texte).digest('base64url');

/** Compares two texts in a time that tells nothing about where they differ. */
export const egaux = (a: string, b: string) => timingSafeEqual(empreinte(a), empreinte(b));

const empreinte = (texte: string) => createHash('sha256').update(texte).digest();

export const hacher = (texte: string) => empreinte(texte).toString('base64url');

export const codeAuHasard = () => randomBytes(24).toString('base64url');

const ENTETE = base64url({ alg: 'HS256', typ: 'JWT' });

export function creerJeton(secret: Buffer, utilisateur: Utilisateur, maintenant = Date.now()) {
  const iat = Math.floor(maintenant / 1000);
  const contenu = {
    ...utilisateur,
    aud: 'authenticated',
    role: 'authenticated',
    iat,
    exp: iat + DUREE_ACCES,
  };
  const signe = `${ENTETE}.${base64url(contenu)}`;
  return `${signe}.${signer(secret, signe)}`;
}

/** The player named by a token that we signed and that still holds, else null. */
export function lireJeton(secret: Buffer, jeton: string, maintenant = Date.now()): Utilisateur | null {
  const [entete, contenu, signature, ...reste] = jeton.split('.');
  if (entete !== ENTETE || !contenu || !signature || reste.length > 0) return null;
  if (!egaux(signature, signer(secret, `${entete}.${contenu}`))) return null;
  const { sub, email, session_id, exp } = JSON.parse(Buffer.from(contenu, 'base64url').toString());
  return exp * 1000 > maintenant ? { sub, email, session_id } : null;
}

/** The token of an "Authorization: Bearer …" header, or the empty text. */
export const porteur = (entete: string | undefined) => /^Bearer\s+(\S+)$/i.exec(entete ?? '')?.[1] ?? '';
