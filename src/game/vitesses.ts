import type { VitesseDragon } from '@/data/dragons';
import type { Cle } from '@/i18n/catalogues';

export const TEXTE_VITESSE = {
  'Très lente': 'speed.tresLente',
  Lente: 'speed.lente',
  Moyenne: 'speed.moyenne',
  Rapide: 'speed.rapide',
  'Très rapide': 'speed.tresRapide',
} as const satisfies Record<VitesseDragon, Cle>;
