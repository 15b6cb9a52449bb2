import { ecrireTexte, lireTexte, signaler } from '@/core/store';
import type { ClassementTrios } from './formes';

const CLE = 'df_formations_etoiles_v1';

export const niveauxDe = ({ etoiles }: ClassementTrios) =>
  Object.keys(etoiles)
    .map(Number)
    .sort((a, b) => a - b);

/** The star level last chosen on this device, if the data has it. */
export function etoilesRetenues(mesurees: ClassementTrios) {
  const niveau = Number(lireTexte(CLE));
  return niveauxDe(mesurees).includes(niveau) ? niveau : mesurees.defaut;
}

export function retenirEtoiles(niveau: number) {
  ecrireTexte(CLE, `${niveau}`);
  signaler();
}
