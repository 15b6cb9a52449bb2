import type { FicheAssistant } from '@/composer/manuel/protocole';
import { puissances } from '../api/estimations';
import { statsDe } from '../combat/combattant';
import type { Stat } from '../combat/volets';
import { lireJoueur } from '../joueur';
import { apports, besoins } from './etats';

/** Every owned dragon as the engine sees it. */
export function fiches(demande: Record<string, unknown>): Record<string, FicheAssistant> {
  const joueur = lireJoueur(demande);
  const puissance = puissances(joueur, demande.data);
  return Object.fromEntries(
    joueur.dragons.map((dragon) => {
      const avec = statsDe(joueur, dragon);
      const sans = statsDe(joueur, { ...dragon, stars: 1 });
      const stat = (cle: Stat) => {
        const total = Math.round(avec[cle]);
        const base = Math.round(sans[cle]);
        return { total, base, etoiles: total - base };
      };
      const stats = { force: stat('force'), inst: stat('inst'), intel: stat('intel'), speed: stat('init') };
      const etats = { apports: apports(dragon), besoins: besoins(dragon) };
      return [
        dragon.fiche.id,
        { puissance: puissance[dragon.fiche.id]!, troupes: dragon.troupes, stats, etats },
      ];
    }),
  );
}
