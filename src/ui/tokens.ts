export type Triplet = readonly [number, number, number];
export type Mode = 'light' | 'dark';

const LIGHT = {
  bg: [244, 241, 234] as Triplet,
  bg2: [250, 247, 240] as Triplet,
  surface: [255, 255, 255] as Triplet,
  gold: [184, 134, 47] as Triplet,
  goldSoft: [201, 154, 62] as Triplet,
  ember: [212, 73, 31] as Triplet,
  ink: [26, 23, 18] as Triplet,
  inkDim: [84, 76, 59] as Triplet,
  inkFaint: [130, 121, 99] as Triplet,
  pos: [46, 158, 91] as Triplet,
  shadow: [26, 23, 18] as Triplet,
  glass: [250, 247, 240] as Triplet,
  eyebrow: [102, 92, 73] as Triplet,
  pillInk: [90, 82, 64] as Triplet,
  // glass surfaces: fill, border, reflection, shadow
  vFond: [255, 255, 255] as Triplet,
  vFondA: 0.72,
  vBord: [255, 255, 255] as Triplet,
  vBordA: 0.7,
  vRefletA: 0.85,
  vOmbreA: 0.08,
  vModalA: 0.92,
};

type Palette = typeof LIGHT;

const DARK: Palette = {
  ...LIGHT,
  bg: [21, 19, 15],
  bg2: [26, 23, 19],
  surface: [30, 27, 22],
  ink: [237, 230, 214],
  inkDim: [196, 186, 164],
  inkFaint: [150, 141, 120],
  pos: [92, 196, 130],
  shadow: [0, 0, 0],
  glass: [26, 23, 19],
  eyebrow: [176, 165, 140],
  pillInk: [205, 195, 172],
  vFond: [40, 36, 30],
  vFondA: 0.6,
  vBordA: 0.13,
  vRefletA: 0.15,
  vOmbreA: 0.32,
  vModalA: 0.9,
};

/** Text on gold, which is too light for white letters. */
export const SUR_OR = '#1A1712';

/** Dark counterparts of the colours that screens name by their code. */
const HX_DARK = new Map(
  Object.entries({
    F1D9A8: '#3C301B',
    '1A1712': '#EDE6D6',
    '2E7D4F': '#87CBA3',
    '2F6B3E': '#95CAA2',
    '3A2E00': '#F9EAB3',
    '3A352C': '#CBC6BE',
    '3E6B1E': '#B0D994',
    '4A4537': '#C2BEB1',
    '4E7A52': '#8CB08F',
    '5A4A2A': '#CEC0A3',
    '5C6396': '#8A8FB2',
    '5E574B': '#B2ACA1',
    '6A675F': '#A3A09A',
    '6B6557': '#A8A397',
    '6E5520': '#D7C191',
    '7A5A1C': '#DBBE88',
    '7C7566': '#A6A196',
    '7E6488': '#A492AB',
    '8A3322': '#D58A7C',
    '8A6418': '#DEBD7B',
    '8A7A55': '#B2A68B',
    '8A8374': '#A5A197',
    '8A8475': '#5A5853',
    '8B8371': '#A7A196',
    '9A7B00': '#F3D86C',
    '9A917C': '#56534D',
    F3ECDD: '#332919',
    F6F1E7: '#2D2518',
    FBEFD6: '#322919',
    FBF4E6: '#2B2418',
    FBF7EE: '#282218',
    FBF8F1: '#262117',
    FCF3DE: '#2E2619',
  }),
);

export function alpha([r, g, b]: Triplet, opacite = 1): string {
  return opacite === 1 ? `rgb(${r},${g},${b})` : `rgba(${r},${g},${b},${Number(opacite.toFixed(6))})`;
}

export function construire(mode: Mode) {
  const sombre = mode === 'dark';
  const rgb = sombre ? DARK : LIGHT;
  return {
    mode,
    sombre,
    rgb,
    bg: alpha(rgb.bg),
    bg2: alpha(rgb.bg2),
    surface: alpha(rgb.surface),
    gold: alpha(rgb.gold),
    goldSoft: alpha(rgb.goldSoft),
    ember: alpha(rgb.ember),
    ink: alpha(rgb.ink),
    inkDim: alpha(rgb.inkDim),
    inkFaint: alpha(rgb.inkFaint),
    pos: alpha(rgb.pos),
    eyebrow: alpha(rgb.eyebrow),
    pillInk: alpha(rgb.pillInk),
    neg: sombre ? '#E58A6F' : '#B4452E',
    vert: '#38814B',
    // Text in these colours: their own values are too weak for small letters.
    orTexte: sombre ? alpha(rgb.goldSoft) : '#7F5B15',
    faibleTexte: sombre ? '#ADA38D' : '#686050',
    braiseTexte: sombre ? '#EC7A4B' : '#B93C17',
    posTexte: sombre ? alpha(rgb.pos) : '#22703F',
    surOr: SUR_OR,
    rare: '#3B6FD4',
    epic: '#7A4FD0',
    legend: '#B8862F',
    verre: alpha(rgb.vFond, rgb.vFondA),
    verrePlus: alpha(rgb.vFond, Math.min(1, rgb.vFondA + 0.12)),
    verreModal: alpha(rgb.vFond, rgb.vModalA),
    verreBarre: alpha(rgb.vFond, 0.9),
    bord: alpha(rgb.vBord, rgb.vBordA),
    bordFin: alpha(rgb.vBord, rgb.vBordA * 0.6),
    reflet: alpha([255, 255, 255], rgb.vRefletA),
    trait: alpha(rgb.ink, sombre ? 0.14 : 0.1),
    voile: alpha(rgb.ink, sombre ? 0.06 : 0.04),
    ombre: alpha(rgb.shadow),
    ombreA: rgb.vOmbreA,
    orVoile: sombre ? 'rgba(184,134,47,.22)' : 'rgba(184,134,47,.10)',
    orBord: 'rgba(184,134,47,.32)',
    /** The colour to use for a code of six upper-case digits. */
    hx: (code: string) => (sombre && HX_DARK.get(code)) || `#${code}`,
  };
}

export type Jetons = ReturnType<typeof construire>;

export const THEMES: Record<Mode, Jetons> = { light: construire('light'), dark: construire('dark') };

/** Corner radii. */
export const R = { card: 20, row: 14, pill: 999, tuile: 12 };
/** Spacing steps. */
export const S = { x1: 4, x2: 8, x3: 12, x4: 16, x5: 20, x6: 24, x8: 32, x10: 40, x12: 48 };
/** The side margin of a screen's content, and its greatest width. */
export const MARGE = 16;
export const LARGEUR_MAX = 720;

export const F = {
  r: 'Inter_400Regular',
  m: 'Inter_500Medium',
  sb: 'Inter_600SemiBold',
  b: 'Inter_700Bold',
  xb: 'Inter_800ExtraBold',
  serif: 'Cinzel_700Bold',
  serifSb: 'Cinzel_600SemiBold',
  serifM: 'Cinzel_500Medium',
};

export const RESSORT = {
  vif: { damping: 22, stiffness: 320, mass: 0.7 },
  doux: { damping: 26, stiffness: 210, mass: 0.9 },
  rebond: { damping: 14, stiffness: 260, mass: 0.8 },
};
export const DUREE = { rapide: 140, normal: 220, lent: 360 };
