/** Highest first. A member without a grade counts as "membre". */
export const GRADES = ['elite', 'veteran', 'membre'] as const;
export type Grade = (typeof GRADES)[number];

export const CHARGES = ['guerre', 'meneur', 'diplomate', 'heraut', 'intendant', 'pointeur', 'moral'] as const;
export type Charge = (typeof CHARGES)[number];

export const SPECIALITES = ['garnison', 'nettoyeur', 'eclaireur', 'siege'] as const;
export type Specialite = (typeof SPECIALITES)[number];

/** What a chat user may subscribe to; no screen shows them. */
export const ALERTES = ['attaque', 'evenements', 'rappels'] as const;

/** At first only the leadership sees the figures. */
export const KPI_CHARGES_DEFAUT: readonly Charge[] = [];

/** Two percentages, and the share of the season's days on which a member must have been checked in. */
export const SEUILS = { elite: 85, veteran: 60, presenceMin: 0.5 } as const;

export const EMOJI_ROLE = {
  chef: '👑',
  gouverneur: '🏰',
  conseiller: '📜',
  elite: '🐉',
  veteran: '🛡️',
  membre: '⚔️',
  guerre: '⚔️',
  meneur: '🚩',
  diplomate: '🕊️',
  heraut: '📯',
  intendant: '🗝️',
  pointeur: '🪶',
  moral: '🔥',
  garnison: '🏰',
  nettoyeur: '🧹',
  eclaireur: '🔭',
  siege: '🪨',
  attaque: '🔔',
  evenements: '📅',
  rappels: '⏰',
  mecene: '💎',
} as const;

export type CleRole = keyof typeof EMOJI_ROLE;

type Saison = { jours: number; participation?: number | null; fiabilite?: number | null };

function gradeMerite({ jours, participation, fiabilite }: Saison, joursPointes: number): Grade {
  if (joursPointes <= 0 || jours < Math.ceil(joursPointes * SEUILS.presenceMin) || participation == null)
    return 'membre';
  if (participation >= SEUILS.elite && (fiabilite ?? 100) >= SEUILS.elite) return 'elite';
  return participation >= SEUILS.veteran ? 'veteran' : 'membre';
}

/** How far a change of grade goes down; upwards it is negative. */
export const chute = (avant: Grade | null = null, apres: Grade | null = null) =>
  GRADES.indexOf(apres ?? 'membre') - GRADES.indexOf(avant ?? 'membre');

/** The grade that a season earns. Nobody falls by more than one in it: `tombe` tells who already has. */
export function gradePropose(
  saison: Saison,
  joursPointes: number,
  actuel?: string | null,
  tombe = false,
): Grade {
  const merite = gradeMerite(saison, joursPointes);
  const tenu = GRADES.find((grade) => grade === actuel);
  if (tombe && tenu && chute(tenu, merite) > 0) return tenu;
  return actuel === 'elite' && merite === 'membre' ? 'veteran' : merite;
}
