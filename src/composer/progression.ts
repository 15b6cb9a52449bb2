import type { AvancementCalcul } from './taches';

/** Too short a time tells nothing about the rest. */
const ELAN = 8;

/** Seconds that the current step still takes, once its first fights allow to tell. */
export function resteEstime(
  { done, total }: Pick<AvancementCalcul, 'done' | 'total'>,
  debut: number,
  maintenant: number,
): number | null {
  const ecoule = (maintenant - debut) / 1000;
  return done > 0 && total > 0 && ecoule >= ELAN ? (ecoule / done) * (total - done) : null;
}

/** All tips, in an order of chance. */
export function melanger(n: number, hasard: () => number = Math.random): number[] {
  const ordre = Array.from({ length: n }, (_, i) => i + 1);
  for (let i = n - 1; i > 0; i--) {
    const j = Math.floor(hasard() * (i + 1));
    [ordre[i], ordre[j]] = [ordre[j] as number, ordre[i] as number];
  }
  return ordre;
}
