import { type Objet, objet } from '@/core/lecture';
import { reporter } from '@/core/reporter';

/**
 * A record after a request that changes it: what another leader has changed since its sender read `avant` stays.
 * Without `avant` the request gives the whole record.
 */
export const apresDemande = <T>(
  tenu: T,
  demande: Objet,
  lire: (valeur: Objet) => T,
  faire: (tenu: T, avant: T, apres: T) => T = reporter,
): T => faire(tenu, objet(demande.avant) ? lire(demande.avant) : tenu, lire(demande));
