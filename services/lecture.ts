import type { IncomingMessage } from 'node:http';
import { type Demande, Refus, refus, type Services } from './echange';
import { lireJeton, porteur } from './hosted/auth/jetons';

const TAILLE_MAXIMALE = 16 * 1024 * 1024;

/** Reads a request whole, and who makes it. */
export async function lireDemande(requete: IncomingMessage, { origine, secret }: Services): Promise<Demande> {
  const brut = await lireCorps(requete);
  return {
    // Node leaves the body out of the answer to a HEAD request by itself
    methode: requete.method === 'HEAD' ? 'GET' : (requete.method ?? 'GET'),
    url: new URL(origine + requete.url),
    params: {},
    entetes: requete.headers,
    brut,
    corps: lireJson(brut),
    utilisateur: lireJeton(secret, porteur(requete.headers.authorization)),
  };
}

async function lireCorps(requete: IncomingMessage) {
  const morceaux: Buffer[] = [];
  let taille = 0;
  // A body that is too large is read to its end all the same, or its sender never sees the refusal
  for await (const morceau of requete) {
    taille += morceau.length;
    if (taille <= TAILLE_MAXIMALE) morceaux.push(morceau);
  }
  if (taille > TAILLE_MAXIMALE) throw new Refus(refus(413, 'The request is too large'));
  return Buffer.concat(morceaux);
}

function lireJson(brut: Buffer): unknown {
  try {
    return JSON.parse(brut.toString());
  } catch {
    return undefined;
  }
}
