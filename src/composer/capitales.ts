import { liste, objet, texte } from '@/core/lecture';
import { CAPITALES_REGNE, type CapitaleMoteur } from '@/data/regnes';

/** A capital whose bonus works in combat. */
export type CapitaleTenue = { lieu: string; moteur: CapitaleMoteur };

const lettres = (nom: string) => nom.toLowerCase().replace(/[^a-z]/g, '');

/**
 * The capitals that a faction holds on the map of its server, in the order of the reign's map. Null when the
 * map tells nothing: another reign's, nobody's yet, or missing.
 */
export function capitalesTenues(
  regne: number,
  faction: string,
  serveur: unknown,
  royaume: unknown,
): CapitaleTenue[] | null {
  if (!objet(serveur) || serveur.regne !== regne || !objet(serveur.carte) || !objet(royaume)) return null;
  const { carte } = serveur;
  if (Object.keys(carte).length === 0) return null;
  return liste(royaume.territoires, (territoire) => {
    if (!objet(territoire) || !territoire.cap) return null;
    const etat = carte[String(territoire.i)];
    if (!objet(etat) || etat.f !== faction) return null;
    const siege = lettres(texte(territoire.siege));
    const capitale = CAPITALES_REGNE[regne]?.find(({ lieu }) => lettres(lieu) === siege);
    return capitale?.moteur ? { lieu: capitale.lieu, moteur: capitale.moteur } : null;
  });
}
