import { champs, texte } from '@/core/lecture';

type Demande = { version?: unknown; capitales?: unknown; niveau50?: unknown; data?: unknown };

/**
 * What a creation was made from. Devices and the service compare it as text, so each builds it here, from the
 * request, and the order of its keys is part of it.
 */
export const signer = ({ version, capitales, niveau50, data }: Demande): string =>
  JSON.stringify({
    moteur: texte(version),
    capitales: Array.isArray(capitales) ? capitales : [],
    niveau50: niveau50 === true,
    roster: Object.keys(champs(data))
      .sort()
      .flatMap((id) => {
        const { owned, level, stars, habits, troops } = champs(champs(data)[id]);
        // Typed troops stand only where there are any, as in the creations that were kept before they did
        return owned === true ? [[id, level, stars, habits, ...(troops ? [troops] : [])]] : [];
      }),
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
