import { useTheme } from '@/ui/theme';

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
