import { liste, objet, texte, textes } from '@/core/lecture';

/** From left to right: the engine names a seat by its place here. */
export const POSITIONS = ['Flanc gauche', 'Centre', 'Flanc droit'] as const;
export type PositionArmee = (typeof POSITIONS)[number];

/** A dragon as the engine describes it. It may know breeds and rarities that this version doesn't. */
export type DragonArmee = {
  id: string;
  nameFr: string;
  rarity: string;
  breed: string;
  green: readonly string[];
  red: readonly string[];
};

/** Why the engine chose so: a text of the app and what fills it. */
export type RaisonArmee = { key: string; params?: Record<string, unknown> };

export type ArmeeResultat = {
  dragons: { position: string; d: DragonArmee }[];
  troop: string;
  /** How many of the three dragons favour the troop. */
  troopBenefit: number;
  commander?: { k: string };
  /** Scores out of 100, shown as received. */
  puissance: number | string;
  tenue: number | string;
  reasons?: RaisonArmee[];
};

export type ResultatMoteur = {
  armies: ArmeeResultat[];
  /** Dragons that found no place. */
  benched: DragonArmee[];
  /** The engine's own list, sent back to it to ask what to upgrade. */
  picks?: unknown[];
};

function lireDragon(valeur: unknown): DragonArmee | null {
  if (!objet(valeur) || typeof valeur.id !== 'string') return null;
  const { id, nameFr, rarity, breed, green, red } = valeur;
  return {
    ...valeur,
    id,
    nameFr: texte(nameFr) || id,
    rarity: texte(rarity),
    breed: texte(breed),
    green: textes(green),
    red: textes(red),
  };
}

function lirePlace(valeur: unknown) {
  const d = objet(valeur) ? lireDragon(valeur.d) : null;
  return objet(valeur) && d ? { ...valeur, position: texte(valeur.position), d } : null;
}

function lireRaison(valeur: unknown): RaisonArmee | null {
  if (!objet(valeur) || typeof valeur.key !== 'string') return null;
  return { ...valeur, key: valeur.key, params: objet(valeur.params) ? valeur.params : undefined };
}

const score = (valeur: unknown) => (typeof valeur === 'number' ? valeur : texte(valeur));

/** Fields of other versions stay in the record. */
export function lireArmee(valeur: unknown): ArmeeResultat | null {
  if (!objet(valeur) || !Array.isArray(valeur.dragons)) return null;
  const { dragons, troop, troopBenefit, commander, puissance, tenue, reasons } = valeur;
  return {
    ...valeur,
    dragons: liste(dragons, lirePlace),
    troop: texte(troop),
    troopBenefit: typeof troopBenefit === 'number' ? troopBenefit : 0,
    commander: objet(commander) && typeof commander.k === 'string' ? { k: commander.k } : undefined,
    puissance: score(puissance),
    tenue: score(tenue),
    reasons: reasons === undefined ? undefined : liste(reasons, lireRaison),
  };
}

/** A result exists only when it holds a list of armies. */
export function lireResultat(valeur: unknown): ResultatMoteur | null {
  if (!objet(valeur) || !Array.isArray(valeur.armies)) return null;
  return {
    armies: liste(valeur.armies, lireArmee),
    benched: liste(valeur.benched, lireDragon),
    picks: Array.isArray(valeur.picks) ? valeur.picks : undefined,
  };
}
