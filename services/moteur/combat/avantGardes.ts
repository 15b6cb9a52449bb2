import { VANGUARD_LEVEL, vanguardOf } from '@/data/avantGardes';
import { modif, type Quoi, TOUTES, type Volet } from './volets';

type Bonus = readonly [Quoi, number];

/** What each vanguard ability gives the centre, and the flank that it favours. */
export const AVANT_GARDES: Readonly<Record<string, readonly [centre: Bonus, flanc: Bonus]>> = {
  warriorsResilience: [
    ['subi', -0.1],
    ['subi', -0.05],
  ],
  warriorsZeal: [
    ['inflige.physique', 0.1],
    ['inflige.physique', 0.05],
  ],
  championsBrilliance: [
    ['inflige', 0.1],
    ['inflige', 0.05],
  ],
  championsVigor: [
    ['soins', 0.1],
    ['subi', -0.05],
  ],
  huntersWrath: [
    ['inflige.feu', 0.1],
    ['inflige.feu', 0.05],
  ],
  huntersCunning: [
    ['intel', 0.1],
    ['intel', 0.05],
  ],
  sentinelsPresence: [
    ['inst', 0.1],
    ['subi', -0.05],
  ],
  sentinelsWit: [
    ['inflige.tactique', 0.1],
    ['inflige.tactique', 0.05],
  ],
};

/** What a dragon of this level does when it holds the centre. */
export function voletsAvantGarde(dragon: string, level: number): Volet[] {
  const capacite = vanguardOf(dragon);
  if (!capacite || level < VANGUARD_LEVEL) return [];
  const [centre, flanc] = AVANT_GARDES[capacite.key]!;
  return [
    modif(TOUTES, ...centre, { sur: 'soi' }),
    modif(TOUTES, ...flanc, { sur: `allie.${capacite.flank}` }),
  ];
}
