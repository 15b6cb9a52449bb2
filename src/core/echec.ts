import type { Cle } from '@/i18n/catalogues';

/**
 * What a write that has failed reads, by its status: without an answer it may have arrived all the same, and what was
 * done too often fails again at once.
 */
export const echecDe = (statut: number, refus: Cle = 'plans.erreur'): Cle =>
  statut === 0 ? 'app.sansReponse' : statut === 429 ? 'app.tropSouvent' : refus;
