import { parmi } from '@/core/lecture';
import { lireRegne } from '@/core/serveur';
import { ecrireTexte, lireTexte, signaler } from '@/core/store';
import { REIGNS, type Reign } from './chances';

const CLE = 'df_reign';

/** The reign of the player's server; without one, the last that was picked on the page. */
export const regneDeDepart = (): Reign =>
  parmi(REIGNS, lireRegne()) ?? parmi(REIGNS, Number(lireTexte(CLE))) ?? 3;

export function retenirRegne(regne: Reign) {
  if (ecrireTexte(CLE, String(regne))) signaler();
}
