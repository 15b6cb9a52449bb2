import type { TypeTroupe } from '@/data/dragons';
import type { CodeTroupe } from '@/data/troupes';

/** The app's troop by the engine's name of it. */
export const TR = {
  Cavalry: 'cavalerie',
  Shield: 'bouclier',
  Range: 'arc',
  Spear: 'piquier',
} as const satisfies Record<CodeTroupe, TypeTroupe>;

/** A change as a signed percentage: 0.0234 with one decimal is "+2.3 %". */
export const pc = (x: number, decimales = 0) => `${x >= 0 ? '+' : ''}${(100 * x).toFixed(decimales)} %`;

/** A share as a whole percentage, without sign or unit. */
export const pct = (x: number) => Math.round(100 * x);

/** A smaller change shows as 0.0 %. */
export const VISIBLE = 0.0005;
