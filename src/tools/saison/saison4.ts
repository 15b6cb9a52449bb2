import type { RoleCommandant } from '@/data/commandants';
import type { Mode } from '@/ui/tokens';

/** When these facts were last revised. */
export const S4_RELEVE = '2026-11-11';

/** The troops that a commander of the highest rank adds, in per cent. */
export const CMD_CAPACITE_MAX = 20;

export const NOUVEAUTES_CARTE = [1, 2, 3, 4] as const;

/** An effect that now builds up by 5 % at each application. */
export type CumulDragon = {
  id: string;
  /** Its value when it came all at once, in per cent. */
  avant: number;
  poses: number;
  signe: '+' | '−' | '±';
  /** From six stars only. */
  six?: boolean;
  /** It also lasts a round less. */
  duree?: boolean;
};

const cumul = (id: string, signe: CumulDragon['signe'], poses: number, reste?: Partial<CumulDragon>) => ({
  id,
  avant: 5 * poses,
  poses,
  signe,
  ...reste,
});

export const CUMULS: readonly CumulDragon[] = [
  cumul('malachite', '+', 4),
  cumul('vhagar', '±', 4),
  cumul('meleys', '+', 4, { six: true }),
  cumul('syrax', '−', 4, { six: true }),
  cumul('crimson', '−', 4),
  cumul('sheepstealer', '+', 4),
  cumul('seasmoke', '±', 4),
  cumul('rhysarion', '−', 3, { duree: true }),
  cumul('shadowsong', '+', 3),
  cumul('velar', '+', 3),
  cumul('tashix', '−', 3),
  cumul('vermax', '+', 3),
  cumul('tairax', '−', 3),
  ...['shimmer', 'antares', 'arrax', 'jagadrix', 'vesper', 'shadowrend'].map((id) => cumul(id, '±', 2)),
];

/** The changes of another kind; each has its text `s4.dr.<group>.<dragon>`. */
export const AUTRES = {
  buff: ['crimson'],
  nerf: ['jagadrix', 'vhagar', 'tashix'],
  change: ['seasmoke', 'feskar'],
} as const;

export const DRAGONS_CHANGES = new Set([...CUMULS.map(({ id }) => id), ...Object.values(AUTRES).flat()]).size;

export const ROLE_COULEUR: Readonly<Record<RoleCommandant, string>> = {
  advisor: '#3B6FD4',
  strategist: '#7A4FD0',
  warden: '#2E9E5B',
  warlord: '#D4491F',
};

/** The same as small letters on a card. */
export const ROLE_ENCRE: Readonly<Record<Mode, typeof ROLE_COULEUR>> = {
  light: { advisor: '#2F5FBF', strategist: '#6D43C6', warden: '#22703F', warlord: '#B93C17' },
  dark: { advisor: '#8FB0F0', strategist: '#B79CF0', warden: '#5CC482', warlord: '#EC7A4B' },
};
