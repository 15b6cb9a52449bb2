import { useCallback } from 'react';
import { COULEUR_AFFINITE } from '@/data/troupes';
import { alpha, type Jetons, useTheme } from '@/ui/theme';
import { VISIBLE } from '../../formats';

export const AFF = { green: COULEUR_AFFINITE.green, red: COULEUR_AFFINITE.red };

export const STAT_C = { force: '#C2410C', inst: '#7A4FD0', intel: '#2563EB', speed: '#B8862F' };

/** The colour of a change: neutral for one that shows as 0.0 %. */
export function useSigne() {
  const { posTexte, neg, faibleTexte } = useTheme();
  return useCallback(
    (x: number) => (x >= VISIBLE ? posTexte : x <= -VISIBLE ? neg : faibleTexte),
    [posTexte, neg, faibleTexte],
  );
}

/** A faint wash for rows. */
export const encre = ({ rgb, sombre }: Jetons) => alpha(rgb.ink, sombre ? 0.08 : 0.04);

/** A figure has the same colour wherever it shows. */
export function useCouleurs() {
  const { sombre, orTexte, posTexte } = useTheme();
  return {
    frappe: sombre ? '#F0905E' : '#C2410C',
    vitesse: orTexte,
    tenue: posTexte,
    victoires: sombre ? '#8FB0F0' : '#3B6FD4',
  };
}
