/*
 * Describes every dragon as plain data: its colours, the scene behind it, and how its build
 * departs from the ordinary one. The small helpers below shorten the repeated parts of an entry,
 * and they run while the table is being set up, so they must stay above it. The build of an entry
 * is partial and holds just what differs from PLAIN in build.ts; its spikes have the form that
 * dragon() in body.ts takes. The table is keyed by plain strings, so the compiler accepts a
 * misspelt name and the lookup gives undefined.
 */
import type { Build } from './build';
import { type HornStyle, horns } from './horns';
import type { Spikes } from './neck';

/** How a dragon looks. Colours are written as in a style sheet. */
export type Look = {
  /**
   * The main colour, and the one that back is measured against: back is needed only where the
   * upper side differs. The type takes any string, so a slip in the digits is not caught when
   * compiling. The entries write a hash and six digits; keep to that form, since it is the one the
   * table relies on throughout.
   */
  hide: string;
  /** what faces the sky, where it differs */
  back?: string;
  /**
   * The underside, required even where it is close to the hide. It need not be the lighter of the
   * two: belmorghul has a dark belly under a pale hide, while most others go the other way. In
   * body.ts the material of this name is laid under the spine from point 4 to point 61 of 72, so
   * it does not reach the tip of the tail.
   */
  belly: string;
  /** root and tip */
  horn: readonly [string, string];
  /**
   * In body.ts the material of this name is the skin between the fingers of the wing and from the
   * elbow to the flank. Set it where that skin should stand apart from the body, as for sunfyre,
   * with pink on a golden hide. It may be left out, so code that reads it has to cope with
   * undefined.
   */
  web?: string;
  /**
   * In body.ts the material of this name is the row of thorns along the back. It is independent of
   * web: nyrena sets a plate and no web, syrax a web and no plate, and vaeldra gives both the same
   * pink. Where two parts are meant to match, as there, change both values together, because
   * nothing links them.
   */
  plate?: string;
  /**
   * A colour, not to be confused with the eye inside build, which is a number with 1 as its
   * ordinary value. Starshower uses both: white here, and 1.1 in its build. The compiler tells
   * them apart, as one is a string and the other a number. MATTER has an index for either eye, but
   * an entry names a single colour.
   */
  eye: string;
  /** the light in its throat */
  breath: string;
  /** the light behind it: its heart, its middle, its edge */
  ground: readonly [string, string, string];
  /**
   * What the scene shows besides the three colours of ground. It is optional, and an entry without
   * one, such as syrax, still has a full ground. It is also separate from the marks on the dragon:
   * starshower sets the motif 'stars' and, on its own line of data, the number stars.
   */
  motif?: Motif;
  /**
   * A colour, unlike the optional fields after it, which hold numbers. The entries that use it
   * have a dark or dull hide and pick either a deep tone near it, like the violet of daemoros, or
   * a glaring one, like the orange of dreadfire on almost black. Leave it out for a hide without
   * seams.
   */
  seams?: string;
  /**
   * A share between 0 and 1 in the entries that use it: moondancer has 0.15, moonsheen 0.3, and
   * shimmer, far above the rest, 0.75. Leaving it out is the usual case.
   */
  pearl?: number;
  /**
   * A small number and not a count: starshower, the one entry with it, has 0.07. Despite the name
   * it has no tie to the motifs 'star' and 'stars', so an entry may set either without the other.
   */
  stars?: number;
  /**
   * The order matters, and the compiler cannot catch a swap, since both are plain numbers. The
   * first is a whole number, from 7 to 13 in the table; the second is a fraction, from 0.2 to
   * 0.75. Venator, with [11, 0.75], has the highest fraction, vhagar and tashix, with [9, 0.2],
   * the lowest.
   */
  bands?: readonly [number, number];
  /**
   * The entries that set it run from 1.4 for meleys to 2.6 for silverwing. So it is not a share
   * like pearl, and a value below 1 would be new to the table. The two can stand together, as in
   * shimmer and moonsheen.
   */
  gloss?: number;
  /**
   * Written with crest() or sail() below, so that all the numbers come along. dragon() takes its
   * spikes as a value of their own beside the build, which is why they stand here and not within
   * build. An ordinary set is kept as SPIKES in build.ts: 12, 0.22 and 0.5.
   */
  spikes?: Spikes;
  build: Partial<Build>;
  /**
   * Optional as a whole and in its parts, so an entry may give a yaw alone. Code that reads it
   * must allow for a missing pose as well as for a missing number within it.
   */
  pose?: { yaw?: number; pitch?: number; zoom?: number };
};

/**
 * A closed list, so a misspelt motif in the table does not compile, unlike a misspelt dragon. Mind
 * the pair 'star' and 'stars': they differ by one letter, both are valid, and the compiler cannot
 * tell which one was meant. Antares and vesper use the first, starshower the second. A new name
 * here also has to be known to the code that reads the motif.
 */
export type Motif =
  | 'sun'
  | 'moon'
  | 'stars'
  | 'star'
  | 'storm'
  | 'eclipse'
  | 'mist'
  | 'embers'
  | 'dawn'
  | 'forest'
  | 'waves'
  | 'aurora';

/**
 * On a whole body dragon() sets three thorns for each one counted here and scales their height
 * along the back. For shadowrend, crest(9, 0.4, 0.6) gives 27 thorns, the tallest of about 0.4 *
 * 0.5 * 1.25 = 0.25 plus a fixed 0.02, some two fifths of the way from nape to tail. The lean is
 * added along the spine to a step of 1 straight up, so 0.5 tilts a thorn about 27 degrees towards
 * the tail and 1 tilts it 45. Left out, it equals the lean in SPIKES.
 */
const crest = (count: number, height: number, lean = 0.5) => ({ count, height, lean });
/**
 * Takes the same numbers as crest() and adds the mark that sets a sail apart. A crest leaves the
 * mark out altogether, so test it for being true and do not compare it with false. dragon() reads
 * only count, height and lean, so along the body a sail raises the same thorns as a crest with
 * equal numbers. The default lean is written out in both helpers; change one and the other keeps
 * its old value.
 */
const sail = (count: number, height: number, lean = 0.5) => ({ count, height, lean, sail: true });
/**
 * Partial<Build> makes cheek as a whole optional but not its parts, so an override has to bring
 * both numbers, and this helper sees to that. PLAIN has 3 spines of length 0.3. A dragon with bare
 * cheeks must therefore say cheek(0, 0), as vesper and feskar do, since leaving the field out
 * means the ordinary three. The same goes for other numbers whose ordinary value is not 0: a
 * closed mouth needs gape: 0, because PLAIN has 0.2.
 */
const cheek = (count: number, length: number) => ({ count, length });
/**
 * Makes the list of horns for a build from a named style, with 1 as the ordinary size and
 * thickness, so worn('ram', 1, 1) could be written worn('ram'). The two factors are separate:
 * dewdrop has the smallest horns, at 0.4, yet a thickness of 0.75, while thrandar pairs a size of
 * 1.15 with the greatest thickness, 1.5. PLAIN has no horns at all, so an entry that leaves the
 * field out describes a bare head. The style is checked by the compiler, the numbers are not.
 */
const worn = (style: HornStyle, size = 1, thick = 1) => horns(style, size, thick);

// biome-ignore format: a dragon reads as a few lines, not as a column
export const DRAGONS: Record<string, Look> = {
  // Legendary
  sheepstealer: {
    hide: '#7a5a3c', back: '#4b3626', belly: '#b99a6b', horn: ['#3a2d22', '#a08a66'], eye: '#ffb62e',
    breath: '#ff8a2a',
    ground: ['#c3c59a', '#5f6e4d', '#1f2a22'], motif: 'mist', bands: [7, 0.25], spikes: crest(9, 0.2, 0.8),
    build: {
      nod: -0.05, tusk: 1, arch: 0.5, snout: 0.72, depth: 1.12, width: 1.1, hook: 0.2, jaw: 1.35,
      gape: 0.06, brow: 1.25, horns: worn('stump', 1.1, 1), cheek: cheek(4, 0.3), beard: 0.5,
    },
  },
  syrax: {
    hide: '#e0a92e', back: '#b9731c', belly: '#f6dc94', horn: ['#6f4a1f', '#f4e2b0'], web: '#e8842c',
    eye: '#ff5a2a', breath: '#ffb13a',
    ground: ['#9fd0d6', '#2f6f86', '#10283c'], spikes: crest(16, 0.17),
    build: {
      whisker: 0.7, nod: 0.05, arch: -0.3, snout: 0.92, depth: 0.88, width: 0.9, hook: 0.35, brow: 0.9,
      gape: 0, horns: worn('lyre', 1), cheek: cheek(2, 0.35), frill: 0,
    },
  },
  vhagar: {
    hide: '#5d6a4c', back: '#39463c', belly: '#a99a6d', horn: ['#2b2723', '#8d8168'], eye: '#ffd35a',
    breath: '#ff7a2a',
    ground: ['#e0b37c', '#6a5148', '#1e1c22'], motif: 'embers', bands: [9, 0.2],
    spikes: crest(9, 0.27, 0.9),
    build: {
      nod: -0.08, keel: 1, arch: 1.2, snout: 0.95, depth: 1.25, width: 1.22, hook: 0.9, jaw: 1.5, gape: 0.3,
      brow: 1.5, eye: 0.85, horns: worn('hooks', 0.95, 1.35), cheek: cheek(5, 0.34), beard: 1.5,
      noseHorn: 0.12,
    },
  },
  caraxes: {
    hide: '#a3161b', back: '#5a0d14', belly: '#d9794a', horn: ['#160c0e', '#5b3a34'], web: '#c2341f',
    eye: '#ffd84a', breath: '#ff5a1e',
    ground: ['#ff9a4a', '#7d2016', '#1a0a0e'], motif: 'embers', spikes: crest(20, 0.22, 0.7),
    build: {
      keel: 0.7, nod: 0.06, arch: -0.7, snout: 1.12, depth: 0.85, width: 0.86, hook: 0.7, gape: 0.4,
      brow: 1.15, horns: worn('needle', 1.05, 1.1), cheek: cheek(4, 0.42), beard: 0.6,
    },
  },
  seasmoke: {
    hide: '#8fa6ae', back: '#5c7684', belly: '#dfe6e2', horn: ['#5a6670', '#dfe4e2'], web: '#8fb3c4',
    eye: '#4fd0e8', breath: '#9fe6ff',
    ground: ['#d7ecef', '#4f8da6', '#163349'], motif: 'waves', spikes: sail(13, 0.2, 0.9),
    build: {
      arch: 0.2, nod: 0.04, snout: 0.85, depth: 0.95, width: 0.95, hook: 0.3, gape: 0,
      horns: worn('swept', 0.95, 0.85), cheek: cheek(3, 0.3), frill: 0.72,
    },
  },
  crimson: {
    hide: '#7c1236', back: '#4a0a28', belly: '#d38a8e', horn: ['#d8c2b4', '#fff3e6'], eye: '#ff4a5e',
    breath: '#ff4a6a',
    ground: ['#f2c6b8', '#a04a5c', '#2c0f22'], gloss: 1.8, spikes: crest(11, 0.24),
    build: {
      keel: 1.1, arch: 0.3, snout: 0.86, depth: 1.05, width: 1.05, hook: 0.5, gape: 0.2, brow: 1.3,
      horns: worn('bull', 1.05, 1.1), cheek: cheek(3, 0.32), beard: 0.4,
    },
  },
  kalspire: {
    hide: '#2f4a6e', back: '#1b2c49', belly: '#c98a52', horn: ['#7a4322', '#f0b268'], eye: '#ff9a2e',
    breath: '#ff9030',
    ground: ['#f0c183', '#9a5a45', '#231a2c'], spikes: crest(10, 0.3, 0.1),
    build: {
      nod: -0.07, arch: 0.2, snout: 0.9, depth: 1.0, width: 1.0, hook: 0.4, gape: 0.12, brow: 1.2,
      horns: worn('spires', 1.1, 1.15), cheek: cheek(3, 0.3), noseHorn: 0.2,
    },
  },
  malachite: {
    hide: '#15805c', back: '#0b4f40', belly: '#9fd8a4', horn: ['#2a2a20', '#c9b77a'], eye: '#f6e04a',
    breath: '#a4ff6a',
    ground: ['#e9e6a0', '#6f9a4a', '#16301f'], motif: 'forest', bands: [13, 0.45], gloss: 1.6,
    spikes: crest(12, 0.2, 0.6),
    build: {
      arch: 0.9, snout: 0.84, depth: 1.02, width: 1.02, hook: 0.4, gape: 0, horns: worn('ram', 1, 1),
      cheek: cheek(2, 0.26),
    },
  },
  venator: {
    hide: '#b0702e', back: '#3a2318', belly: '#e7c48a', horn: ['#1d1613', '#6b5644'], eye: '#b6ff4a',
    breath: '#ffa040',
    ground: ['#f0dfa8', '#a38a4c', '#2c2a1a'], bands: [11, 0.75], spikes: crest(12, 0.26),
    build: {
      arch: -0.3, snout: 0.9, depth: 1.08, width: 1.05, hook: 0.7, gape: 0.42, brow: 1.35,
      horns: worn('scythe', 0.95, 1), cheek: cheek(4, 0.34), noseHorn: 0,
    },
  },
  vermithor: {
    hide: '#a5713a', back: '#6c4526', belly: '#dcb87c', horn: ['#3b2a1e', '#c99a5c'], web: '#7a4a2a',
    eye: '#ffcf3a', breath: '#ffb040',
    ground: ['#a9cbb8', '#3f6f68', '#12272c'], gloss: 2, spikes: crest(11, 0.28),
    build: {
      tusk: 0.7, arch: 0.9, snout: 0.95, depth: 1.18, width: 1.15, hook: 0.6, jaw: 1.25, gape: 0.22,
      brow: 1.4, horns: worn('crown', 1.15, 1.2), cheek: cheek(4, 0.34), beard: 0.8,
    },
  },
  moondancer: {
    hide: '#6cb596', back: '#338078', belly: '#e6efd0', horn: ['#a9b3a8', '#fbf8ea'], web: '#a4e0c4',
    eye: '#ffe9a0', breath: '#d8ffe6',
    ground: ['#cfe0ee', '#40588c', '#121a3a'], motif: 'moon', pearl: 0.15, spikes: crest(16, 0.16, 0.9),
    build: {
      nod: 0.06, whisker: 1, arch: -0.4, snout: 0.85, depth: 0.86, width: 0.88, hook: 0.25, gape: 0,
      brow: 0.85, eye: 1.1, horns: worn('lyre', 1.1, 0.85), cheek: cheek(2, 0.34), frill: 0.55,
    },
  },
  sunfyre: {
    hide: '#f2b93a', back: '#e08a2a', belly: '#ffe9b0', horn: ['#b5651d', '#ffe2a0'], web: '#ff8fa0',
    eye: '#ff7a1e', breath: '#ffd060',
    ground: ['#fff0b0', '#f08a3c', '#7c1f2e'], motif: 'sun', gloss: 2.2, spikes: sail(14, 0.22),
    build: {
      snout: 0.86, depth: 0.96, width: 0.95, hook: 0.4, gape: 0.3, horns: worn('swept', 1, 0.95),
      cheek: cheek(3, 0.32), frill: 0.95,
    },
  },
  meleys: {
    hide: '#d92a26', back: '#a01326', belly: '#f7a96a', horn: ['#a85a2a', '#ffd08a'], web: '#ff9a8a',
    plate: '#f0a05a', eye: '#ffe060', breath: '#ff8a3a',
    ground: ['#fff0d0', '#e0b070', '#6a3426'], gloss: 1.4, spikes: crest(16, 0.26, 0.7),
    build: {
      nod: 0.06, snout: 0.92, depth: 0.92, width: 0.92, hook: 0.45, gape: 0.08, brow: 1.05,
      horns: worn('crown', 1.2, 0.95), cheek: cheek(3, 0.36), frill: 0.7,
    },
  },
  // Epic
  vermax: {
    hide: '#7d8a34', back: '#4e5a26', belly: '#f0a040', horn: ['#4a3420', '#e2a860'], web: '#f08a3a',
    eye: '#ff8a1e', breath: '#ff9a2a',
    ground: ['#ffd890', '#b5663a', '#2e1a1e'], spikes: crest(12, 0.2),
    build: {
      arch: 0.4, snout: 0.66, depth: 1, width: 1, hook: 0.3, gape: 0.3, eye: 1.1,
      horns: worn('swept', 0.75, 0.9), cheek: cheek(3, 0.28), frill: 0.55,
    },
  },
  daemoros: {
    hide: '#3a2350', back: '#1c1230', belly: '#6a3f78', horn: ['#0f0b16', '#54406a'], eye: '#ff4ae0',
    breath: '#e04aff',
    ground: ['#e09af0', '#63308a', '#160c2a'], seams: '#5a1a78', spikes: crest(12, 0.3),
    build: {
      nod: -0.08, arch: -0.3, snout: 0.95, depth: 1.0, width: 0.98, hook: 0.75, gape: 0.4, brow: 1.35,
      horns: worn('scythe', 1.05, 1.05), cheek: cheek(4, 0.4),
    },
  },
  feskar: {
    hide: '#a9c42c', back: '#4f8a24', belly: '#f2efae', horn: ['#2e4a1e', '#c4da6a'], web: '#ffb02e',
    eye: '#ff3a2a', breath: '#7dff5a',
    ground: ['#bff0c0', '#2f8a6e', '#0d2c30'], spikes: sail(16, 0.16),
    build: {
      arch: -0.8, snout: 0.95, depth: 0.82, width: 0.95, hook: 0.4, gape: 0.26, brow: 1,
      horns: worn('needle', 0.7, 0.9), cheek: cheek(0, 0), frill: 1.1,
    },
  },
  rhysarion: {
    hide: '#e58a78', back: '#b04f6a', belly: '#ffe0c0', horn: ['#6a4a6a', '#f4d8d0'], web: '#ffc08a',
    eye: '#6ae0ff', breath: '#ffd0a0',
    ground: ['#ffe8c8', '#8aa0d0', '#2c3468'], motif: 'dawn', spikes: crest(11, 0.22),
    build: {
      nod: 0.22, snout: 0.82, depth: 1.06, width: 1.05, hook: 0.3, gape: 0.5, horns: worn('ram', 0.9, 0.9),
      cheek: cheek(3, 0.3), frill: 0.6,
    },
  },
  shadowsong: {
    hide: '#20365a', back: '#101c38', belly: '#4a8a9a', horn: ['#0c1424', '#3f7f92'], web: '#2ad0c0',
    eye: '#4affe0', breath: '#3affd8',
    ground: ['#8ae8d8', '#1f6a7a', '#0b1530'], motif: 'aurora', spikes: crest(18, 0.18, 0.9),
    build: {
      whisker: 0.8, nod: 0.16, snout: 1.0, depth: 0.86, width: 0.88, hook: 0.4, gape: 0.38,
      horns: worn('hooks', 1.05, 0.85), cheek: cheek(3, 0.36),
    },
  },
  tashix: {
    hide: '#d8a86a', back: '#3fa39a', belly: '#f6e2b8', horn: ['#8a5a34', '#f0d09a'], eye: '#2ae0d0',
    breath: '#8affec',
    ground: ['#fff0c4', '#e0a058', '#6a3a30'], pearl: 0.2, bands: [9, 0.2], spikes: crest(18, 0.15),
    build: {
      arch: 0.8, snout: 0.58, depth: 0.95, width: 1.1, hook: 0.2, gape: 0, brow: 1.3, eye: 1.2,
      horns: worn('crown', 0.75, 1), cheek: cheek(5, 0.4),
    },
  },
  vaeldra: {
    hide: '#1f9a9a', back: '#14607c', belly: '#c0f0dc', horn: ['#1a4a5a', '#9ae8e0'], web: '#ff7aa0',
    plate: '#ff7aa0', eye: '#ffe04a', breath: '#7affe8',
    ground: ['#7ad8e0', '#1a5a8a', '#081c40'], motif: 'waves', spikes: sail(9, 0.36, 0.9),
    build: {
      whisker: 0.8, snout: 0.95, depth: 0.84, width: 0.9, hook: 0.2, gape: 0.12,
      horns: worn('needle', 0.85, 0.8), cheek: cheek(0, 0), frill: 0.95, beard: 0.5,
    },
  },
  velar: {
    hide: '#7ab4e6', back: '#3a72bc', belly: '#f6fbff', horn: ['#4a5f86', '#e8f2ff'], web: '#d0e8ff',
    eye: '#ffd23a', breath: '#d8f4ff',
    ground: ['#f4f8ff', '#8aa6cc', '#34486e'], motif: 'storm', spikes: crest(13, 0.28, 1.3),
    build: {
      nod: 0.04, snout: 0.84, depth: 0.92, width: 0.92, hook: 0.5, gape: 0.2,
      horns: worn('swept', 1.1, 0.8), cheek: cheek(5, 0.42),
    },
  },
  zivern: {
    hide: '#56646a', back: '#2a363e', belly: '#9aa8a2', horn: ['#14191c', '#7a8a8a'], eye: '#c8ff4a',
    breath: '#b8ff8a',
    ground: ['#e4dcf0', '#8a7aa6', '#2c2640'], motif: 'mist', spikes: crest(14, 0.24, 1.1),
    build: {
      nod: -0.1, arch: 1.2, snout: 1.0, depth: 0.9, width: 0.95, hook: 0.9, gape: 0, brow: 1.5, eye: 0.9,
      horns: worn('hooks', 0.7, 1.2), cheek: cheek(4, 0.5),
    },
  },
  starshower: {
    hide: '#26337a', back: '#151c50', belly: '#8a9ae0', horn: ['#8f9ac8', '#f4f6ff'], eye: '#ffffff',
    breath: '#cfe0ff',
    ground: ['#9a7ae0', '#34307e', '#0d0f30'], motif: 'stars', stars: 0.07, spikes: crest(14, 0.18),
    build: {
      nod: 0.05, snout: 0.84, depth: 0.95, width: 0.95, hook: 0.3, gape: 0, eye: 1.1,
      horns: worn('antlers', 0.95, 0.9), cheek: cheek(2, 0.3),
    },
  },
  tairax: {
    hide: '#6f6a66', back: '#3d3a3a', belly: '#a89a8c', horn: ['#1c1a1a', '#6a5f58'], eye: '#ff6a1e',
    breath: '#ff7a2a',
    ground: ['#ffb070', '#a8482c', '#2a1414'], motif: 'embers', seams: '#7a2408',
    spikes: crest(8, 0.3, 0.4),
    build: {
      keel: 0.8, tusk: 1.2, snout: 0.82, depth: 1.2, width: 1.2, hook: 0.5, jaw: 1.4, gape: 0.05, brow: 1.5,
      eye: 0.9, horns: worn('bull', 1.1, 1.4), cheek: cheek(3, 0.3), noseHorn: 0.22,
    },
  },
  tessarion: {
    hide: '#1f52c0', back: '#12307e', belly: '#d8945a', horn: ['#8a4a24', '#f6b878'], web: '#e88a4a',
    plate: '#e0863f', eye: '#ffb04a', breath: '#4a9aff',
    ground: ['#ffd8b0', '#c87848', '#4a2430'], gloss: 1.6, spikes: sail(17, 0.24, 0.7),
    build: {
      snout: 0.9, depth: 0.92, width: 0.92, hook: 0.4, gape: 0.18, horns: worn('lyre', 1.05, 1),
      cheek: cheek(3, 0.34), frill: 0.75,
    },
  },
  smoketail: {
    hide: '#b08a80', back: '#6e5560', belly: '#e8cabc', horn: ['#3c3038', '#b89a98'], web: '#e88a6a',
    eye: '#ff8a3a', breath: '#ffb08a',
    ground: ['#f0d8d0', '#9a6a78', '#2f2030'], motif: 'mist', spikes: crest(15, 0.2, 1.2),
    build: {
      whisker: 1.1, snout: 0.95, depth: 0.9, width: 0.9, hook: 0.5, gape: 0.14,
      horns: worn('hooks', 1.1, 0.75), cheek: cheek(3, 0.4), beard: 0.9,
    },
  },
  // Rare
  solstryker: {
    hide: '#f08a1e', back: '#2c1a1a', belly: '#ffe08a', horn: ['#2c1a1a', '#ffb84a'], eye: '#fff04a',
    breath: '#ffe04a',
    ground: ['#fff6c0', '#f0b830', '#8a4a14'], motif: 'sun', bands: [12, 0.5], spikes: crest(13, 0.24, 0.2),
    build: {
      snout: 0.85, depth: 1, width: 1, hook: 0.5, gape: 0.28, brow: 1.2, horns: worn('spires', 0.85, 1),
      cheek: cheek(3, 0.3), noseHorn: 0.5,
    },
  },
  antares: {
    hide: '#c44a22', back: '#5a1e2c', belly: '#f0b088', horn: ['#1a1a30', '#6a7ac0'], eye: '#4ad8ff',
    breath: '#ff6a4a',
    ground: ['#ff8a7a', '#4a3a80', '#10102c'], motif: 'star', spikes: crest(14, 0.2),
    build: {
      arch: 0.6, snout: 0.88, depth: 0.9, width: 1, hook: 1.3, gape: 0.22, brow: 1.2,
      horns: worn('scythe', 0.85, 0.85), cheek: cheek(5, 0.36),
    },
  },
  shimmer: {
    hide: '#e4dcec', back: '#c4b4e0', belly: '#fff6f4', horn: ['#b0a0d0', '#fffaff'], web: '#ffc8e0',
    eye: '#5a7aff', breath: '#ffe0ff',
    ground: ['#c0f0f0', '#8a8ad8', '#3a2c6a'], motif: 'aurora', pearl: 0.75, gloss: 2.4,
    spikes: crest(14, 0.16),
    build: {
      snout: 0.6, depth: 0.95, width: 0.95, hook: 0.2, gape: 0, brow: 0.8, eye: 1.3,
      horns: worn('swept', 0.8, 0.8), cheek: cheek(2, 0.26), frill: 0.5,
    },
  },
  jagadrix: {
    hide: '#6a4a52', back: '#3a2a38', belly: '#c8a890', horn: ['#2a1c20', '#e8d8a0'], eye: '#e8ff3a',
    breath: '#d0ff4a',
    ground: ['#e8f08a', '#8a9a3a', '#28301a'], spikes: crest(16, 0.34, 0.1),
    build: {
      keel: 1.6, snout: 0.98, depth: 0.95, width: 0.98, hook: 1, gape: 0.42, brow: 1.3,
      horns: worn('crown', 0.9, 0.9), cheek: cheek(6, 0.5), beard: 1.2, noseHorn: 0.2,
    },
  },
  bevlorin: {
    hide: '#5f7a3c', back: '#6a4a2c', belly: '#d8d8a0', horn: ['#4a321e', '#b08a58'], web: '#e0a040',
    eye: '#ffb83a', breath: '#d8ff8a',
    ground: ['#fff0b8', '#c89a48', '#4a3a20'], motif: 'forest', spikes: crest(10, 0.2, 0.8),
    build: {
      arch: 0.4, snout: 0.82, depth: 1, width: 1, hook: 0.2, gape: 0, eye: 1.1,
      horns: worn('antlers', 1.05, 1.15), cheek: cheek(2, 0.28), beard: 0.8,
    },
  },
  shadowrend: {
    hide: '#2a2a36', back: '#14141c', belly: '#5a5468', horn: ['#0c0c12', '#8a80b0'], eye: '#b88aff',
    breath: '#a06aff',
    ground: ['#ffe8c8', '#5a4a78', '#100e1e'], motif: 'eclipse', spikes: crest(9, 0.4, 0.6),
    build: {
      keel: 0.9, snout: 0.92, depth: 1.05, width: 1.02, hook: 0.9, gape: 0.24, brow: 1.45, eye: 0.95,
      horns: worn('scythe', 1.1, 1.25), cheek: cheek(3, 0.44),
    },
  },
  thunderstrike: {
    hide: '#4a5a78', back: '#2a3450', belly: '#e8d060', horn: ['#b89018', '#fff08a'], plate: '#f0d040',
    eye: '#fff04a', breath: '#fff08a',
    ground: ['#d8e4f8', '#5a6a9a', '#181e38'], motif: 'storm', bands: [8, 0.3],
    spikes: crest(13, 0.32, 0.1),
    build: {
      keel: 1.2, snout: 0.86, depth: 1.04, width: 1.05, hook: 0.5, gape: 0.34, brow: 1.3,
      horns: worn('bull', 1, 0.95), cheek: cheek(3, 0.34),
    },
  },
  vesper: {
    hide: '#8a5a90', back: '#4a305e', belly: '#f0b8b0', horn: ['#2e1e3a', '#d0a0b8'], web: '#ff9a7a',
    eye: '#ffd890', breath: '#ffb0a0',
    ground: ['#ffc090', '#a0507a', '#241a44'], motif: 'star', spikes: crest(13, 0.18),
    build: {
      arch: -0.4, snout: 0.6, depth: 0.9, width: 0.95, hook: 0.3, gape: 0, eye: 1.25,
      horns: worn('needle', 0.75, 0.85), cheek: cheek(0, 0), frill: 1.15,
    },
  },
  arulix: {
    hide: '#1f7a86', back: '#14485e', belly: '#a8e0c8', horn: ['#b0741c', '#ffe08a'], eye: '#ffcf4a',
    breath: '#ffe8a0',
    ground: ['#f4e8d0', '#c0a078', '#4a3a3c'], spikes: crest(13, 0.18),
    build: {
      arch: 0.6, snout: 0.8, depth: 1, width: 1, hook: 0.3, gape: 0, horns: worn('ram', 1.25, 1.15),
      cheek: cheek(2, 0.24),
    },
  },
  nyrena: {
    hide: '#8a8478', back: '#5e5a58', belly: '#c07a48', horn: ['#5a3a28', '#d08a50'], plate: '#b06a3c',
    eye: '#ffb04a', breath: '#ffa04a',
    ground: ['#ffc878', '#8a5a38', '#241a1a'], bands: [10, 0.25], spikes: crest(8, 0.3, 0.3),
    build: {
      tusk: 1, snout: 0.66, depth: 1.15, width: 1.2, hook: 0.8, jaw: 1.35, gape: 0.04, brow: 1.4,
      horns: worn('stump', 1.2, 1.3), cheek: cheek(4, 0.28), noseHorn: 0.36,
    },
  },
  dawnseeker: {
    hide: '#f2e2c8', back: '#e8a88a', belly: '#fffaf0', horn: ['#c07a50', '#fff0d0'], web: '#ffb08a',
    eye: '#ff7a4a', breath: '#ffe8b0',
    ground: ['#fff0c0', '#f0906a', '#5a4a8a'], motif: 'dawn', spikes: crest(16, 0.2, 1),
    build: {
      whisker: 0.6, nod: 0.12, snout: 0.88, depth: 0.85, width: 0.86, hook: 0.3, gape: 0, brow: 0.9,
      eye: 1.1, horns: worn('swept', 1.1, 0.7), cheek: cheek(3, 0.38),
    },
  },
  arrax: {
    hide: '#e6d8b4', back: '#b8924e', belly: '#fff6e0', horn: ['#8a7a58', '#f8ecc8'], web: '#f0c860',
    eye: '#e0a01e', breath: '#ffe06a',
    ground: ['#a8d8f8', '#3a7ac0', '#14285c'], spikes: crest(11, 0.2),
    build: {
      arch: 0.8, snout: 0.72, depth: 1.08, width: 1.05, hook: 0.2, gape: 0.24, brow: 1.15, eye: 1.05,
      horns: worn('ram', 0.7, 0.95), cheek: cheek(3, 0.26),
    },
  },
  // seen in the game, not yet in the catalogue
  belmorghul: {
    hide: '#d8d0bc', back: '#8a8474', belly: '#4a443c', horn: ['#1a1816', '#5a5448'], eye: '#4aff8a',
    breath: '#5aff9a',
    ground: ['#a8e8b8', '#2f6a54', '#0c1c1c'], motif: 'mist', spikes: crest(10, 0.32, 0.5),
    build: {
      arch: -0.9, snout: 0.95, depth: 0.98, width: 0.92, hook: 1, gape: 0.4, brow: 1.5, eye: 0.9,
      horns: worn('hooks', 1.1, 1.15), cheek: cheek(5, 0.44), beard: 0.8,
    },
  },
  dewdrop: {
    hide: '#8ae0c8', back: '#4ab8b0', belly: '#f4fff0', horn: ['#e8c8a0', '#fff4d8'], web: '#c8fff0',
    eye: '#3a8aff', breath: '#d8ffff',
    ground: ['#f8ffe0', '#a0d880', '#3a6a4a'], spikes: crest(12, 0.12),
    build: {
      snout: 0.42, depth: 1.05, width: 1.05, hook: 0.1, gape: 0, brow: 0.6, eye: 1.5,
      horns: worn('swept', 0.4, 0.75), cheek: cheek(2, 0.18), frill: 0.45,
    },
  },
  dreadfire: {
    hide: '#2a1c1c', back: '#140e10', belly: '#5a2418', horn: ['#0c0808', '#c0401a'], eye: '#ffe04a',
    breath: '#ff5a10',
    ground: ['#ffa04a', '#a02a10', '#1c0808'], motif: 'embers', seams: '#ff4a0a',
    spikes: crest(11, 0.32, 0.4),
    build: {
      tusk: 0.8, snout: 0.92, depth: 1.1, width: 1.1, hook: 0.8, jaw: 1.2, gape: 0.42, brow: 1.45,
      horns: worn('bull', 1.2, 1.2), cheek: cheek(4, 0.4), beard: 0.7,
    },
  },
  moonsheen: {
    hide: '#98a8e0', back: '#5560b8', belly: '#f4f6ff', horn: ['#d0d4e8', '#ffffff'], web: '#d8d0ff',
    eye: '#c8a0ff', breath: '#e8e8ff',
    ground: ['#e8ecff', '#5a5aa0', '#16143c'], motif: 'moon', pearl: 0.3, gloss: 2,
    spikes: crest(15, 0.16, 0.9),
    build: {
      nod: 0.05, snout: 0.78, depth: 0.92, width: 0.92, hook: 0.2, gape: 0, brow: 0.85, eye: 1.15,
      horns: worn('ram', 0.85, 0.75), cheek: cheek(2, 0.3),
    },
  },
  silversong: {
    hide: '#c4c4d4', back: '#8a84a8', belly: '#fff4fa', horn: ['#6a5a80', '#e8d8f4'], web: '#c89af0',
    eye: '#b06aff', breath: '#f0d0ff',
    ground: ['#f0d0f0', '#a070b0', '#3a2450'], spikes: crest(15, 0.18),
    build: {
      nod: 0.24, snout: 0.84, depth: 0.88, width: 0.9, hook: 0.25, gape: 0.46, eye: 1.1,
      horns: worn('lyre', 1.15, 0.8), cheek: cheek(0, 0), frill: 0.9,
    },
  },
  silverwing: {
    hide: '#b4c2cc', back: '#5f7a90', belly: '#eef4f8', horn: ['#2e3c4a', '#e8eef0'], web: '#a8c8e0',
    eye: '#4ab0ff', breath: '#e0f4ff',
    ground: ['#ffe0c0', '#b07a7a', '#3a2c44'], gloss: 2.6, spikes: sail(15, 0.24, 0.8),
    build: {
      nod: 0.04, snout: 0.95, depth: 1.02, width: 0.98, hook: 0.5, gape: 0, brow: 1.15,
      horns: worn('crown', 1.25, 1), cheek: cheek(4, 0.4),
    },
  },
  sylveren: {
    hide: '#4a9a6a', back: '#c0a84a', belly: '#e8f4d0', horn: ['#c8c4b0', '#fffce8'], web: '#e0d060',
    eye: '#fff08a', breath: '#e0ffb0',
    ground: ['#d0f0d8', '#4a8a80', '#14302c'], motif: 'forest', spikes: crest(14, 0.22, 1.1),
    build: {
      arch: -0.2, snout: 0.9, depth: 0.86, width: 0.88, hook: 0.25, gape: 0,
      horns: worn('antlers', 1.15, 0.85), cheek: cheek(3, 0.36),
    },
  },
  thrandar: {
    hide: '#4a4e58', back: '#2e3038', belly: '#a06a40', horn: ['#7a7e88', '#e0e4e8'], plate: '#8a8e98',
    eye: '#ff5a2a', breath: '#ff8a4a',
    ground: ['#d8d0c0', '#7a7068', '#24222a'], gloss: 2.2, spikes: crest(9, 0.3, 0.3),
    build: {
      keel: 0.6, tusk: 1.4, snout: 0.78, depth: 1.2, width: 1.2, hook: 0.6, jaw: 1.6, gape: 0.05, brow: 1.6,
      eye: 0.85, horns: worn('bull', 1.15, 1.5), cheek: cheek(3, 0.32), beard: 1,
    },
  },
};
