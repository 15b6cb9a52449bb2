import type { AvancementCalcul } from './taches';

/** Too short a time tells nothing about the rest. */
const ELAN = 8;

/** Since when the figures of a step are followed, and how many fights were over by then. */
export type Repere = { since?: number; step?: number; debut: number; fait: number };

/** The service tells when the first step began. The later ones count from when they are seen. */
export function reperer(
  avant: Repere | null,
  { done, total, step, since }: Pick<AvancementCalcul, 'done' | 'total' | 'step' | 'since'>,
  maintenant: number,
): Repere | null {
  if (avant && avant.since === since && avant.step === step) return avant;
  if (total === 0) return null;
  const duDebut = since !== undefined && (step ?? 1) === 1;
  return { since, step, debut: duDebut ? since : maintenant, fait: duDebut ? 0 : done };
}

/** Seconds that the current step still takes, once its first fights allow to tell. */
export function resteEstime(
  { done, total }: Pick<AvancementCalcul, 'done' | 'total'>,
  { debut, fait }: Pick<Repere, 'debut' | 'fait'>,
  maintenant: number,
): number | null {
  const ecoule = (maintenant - debut) / 1000;
  return done > fait && ecoule >= ELAN ? (ecoule / (done - fait)) * (total - done) : null;
}
