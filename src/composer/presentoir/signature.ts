import { champs, texte } from '@/core/lecture';
import { type Fiches, forces } from '../forces';

type Demande = Fiches & { version?: unknown; capitales?: unknown; niveau50?: unknown };

/**
 * What a creation was made from. Devices and the service compare it as text, so each builds it here, from the
 * request, and the order of its keys is part of it.
 */
export const signer = ({ version, capitales, niveau50, ...joueur }: Demande): string =>
  JSON.stringify({
    moteur: texte(version),
    capitales: Array.isArray(capitales) ? capitales : [],
    niveau50: niveau50 === true,
    ...forces(joueur),
  });

function lire(sig: string) {
  try {
    return champs(JSON.parse(sig));
  } catch {
    return { sig };
  }
}

const sansMoteur = (sig: string) => JSON.stringify({ ...lire(sig), moteur: undefined });

/** The engine's version counts only once the service has told it. */
export const memeSig = (a: string, b: string, sur: boolean) =>
  sur ? a === b : sansMoteur(a) === sansMoteur(b);

export const auNiveau50 = (sig: string) => champs(lire(sig)).niveau50 === true;
