import { champs, texte } from '@/core/lecture';
import { roster } from '../forces';
import type { CreationPresentoir } from './historique';

type Demande = { version?: unknown; capitales?: unknown; niveau50?: unknown; data?: unknown };

/**
 * What a creation was made from. Devices and the service compare it as text: so each builds it here, from the request,
 * and the order of its keys is part of it.
 */
export const signer = ({ version, capitales, niveau50, data }: Demande): string =>
  JSON.stringify({
    moteur: texte(version),
    capitales: Array.isArray(capitales) ? capitales : [],
    niveau50: niveau50 === true,
    roster: roster(data),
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

/** Whether a creation was made from what the player has now. One without `forces` is known by its signature alone. */
export const estFraiche = (
  { sig, presentoir }: Pick<CreationPresentoir, 'sig' | 'presentoir'>,
  present: { sig: string; forces: string; sur: boolean },
) => memeSig(sig, present.sig, present.sur) && (!presentoir.forces || presentoir.forces === present.forces);

export const auNiveau50 = (sig: string) => champs(lire(sig)).niveau50 === true;
