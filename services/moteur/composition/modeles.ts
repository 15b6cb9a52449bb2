import type { Modele } from '@/composer/modele';
import { sans } from '../arene/joutes';
import { type ArmeeNotee, parNote } from '../arene/mesure';
import { TROUPES, type TroupeArmee } from '../combat/combattant';

type Lot = readonly ArmeeNotee[];

const total = (armees: Lot) => armees.reduce((somme, { note }) => somme + note, 0);

/** The best army that fields none of these dragons, out of armies given best first. */
const premiereSans = (armees: Lot, pris: readonly number[]) =>
  armees.find(({ places: [a, b, c] }) => !pris.includes(a) && !pris.includes(b) && !pris.includes(c));

/**
 * The armies that can stand in the best set of `n`, in which each is the best one without the dragons of the others.
 * So we take the first army, then the first one without one of its three dragons, and so on, until as many dragons
 * are left out as the others field. For a set of three that makes 1 + 3 + ... + 3 ** 6 = 1093 armies at most, whatever
 * their notes, and some eighty as a rule.
 */
function utiles(armees: Lot, n: number): Lot {
  const choix = new Set<ArmeeNotee>();
  const essais = new Set<string>();
  const chercher = (pris: readonly number[]) => {
    const essai = pris.toSorted((a, b) => a - b).join();
    if (essais.has(essai)) return;
    essais.add(essai);
    const premiere = premiereSans(armees, pris);
    if (!premiere) return;
    choix.add(premiere);
    if (pris.length < 3 * (n - 1)) for (const place of premiere.places) chercher([...pris, place]);
  };
  chercher([]);
  return armees.filter((armee) => choix.has(armee));
}

/**
 * The `n` armies with the best total, no dragon twice, out of armies given best first; null when none passes
 * `plancher`.
 */
export function meilleurLot(armees: Lot, n: number, plancher = 0): Lot | null {
  let lot: Lot | null = null;
  let record = plancher;
  // More than three are only ever chosen from a few armies
  const candidates = n > 3 ? armees : utiles(armees, n);
  for (const [i, armee] of candidates.entries()) {
    // What follows is no stronger than this army
    if (n * armee.note <= record) break;
    const autres = n > 1 ? sans(candidates.slice(i + 1), armee) : [];
    if (n > 1 && armee.note + (n - 1) * (autres[0]?.note ?? 0) <= record) continue;
    const suite = n > 1 ? meilleurLot(autres, n - 1, record - armee.note) : [];
    if (!suite) continue;
    lot = [armee, ...suite];
    record = total(lot);
  }
  return lot;
}

/** Twin Blaze: the two armies that are strongest together, then the best that the other dragons can do. */
function brasier(armees: Lot, n: number): Lot {
  const tete = meilleurLot(armees, Math.min(n, 2)) ?? [];
  return n > 2 ? [...tete, ...(meilleurLot(sans(armees, ...tete), n - 2) ?? [])] : tete;
}

/** Armies this close to the best one count as its equals. */
const PRESQUE = 0.98;

/** Cascade: at each step, among nearly equal armies, the one that leaves the best next army. */
function cascade(armees: Lot, n: number): Lot {
  const [premiere] = armees;
  if (!premiere || n === 0) return [];
  const egales = armees.filter(({ note }) => note >= PRESQUE * premiere.note);
  const promesse = (armee: ArmeeNotee) => armee.note + (premiereSans(armees, armee.places)?.note ?? 0);
  const choisie = utiles(egales, Math.min(n, 2)).reduce((a, b) => (promesse(b) > promesse(a) ? b : a));
  return [choisie, ...cascade(sans(armees, choisie), n - 1)];
}

/** The Arbiter: the best armies of the two others that go together. */
function arbitre(armees: Lot, n: number): Lot {
  const proposees = [...new Set([...brasier(armees, n), ...cascade(armees, n)])];
  return meilleurLot(proposees.sort(parNote), n) ?? [];
}

const REGLES = { brasier, cascade, arbitre };

/** The player's armies by a model's rule, out of all that they can field, given best first. */
export const choisir = (modele: Modele, armees: Lot, n: number) => REGLES[modele](armees, n);

/** How many armies of each troop a rule chooses from. */
const CANDIDATES = 120;

/** The best armies together whose troops follow a rule; null stands for any troop. */
export function suivreRegle(armees: Lot, regle: readonly (TroupeArmee | null)[]): Lot | null {
  const candidates = TROUPES.flatMap((cle) =>
    armees.filter(({ troupe }) => troupe === cle).slice(0, CANDIDATES),
  ).sort(parNote);
  const listes = regle.map((cle) =>
    utiles(
      candidates.filter(({ troupe }) => !cle || troupe === cle),
      regle.length,
    ),
  );
  const completer = (pris: readonly number[], [liste, ...suite]: Lot[], plancher: number): Lot | null => {
    if (!liste) return [];
    let lot: Lot | null = null;
    let record = plancher;
    for (const armee of liste) {
      const { places, note } = armee;
      if (places.some((place) => pris.includes(place))) continue;
      const prises = [...pris, ...places];
      const espoir = suite.reduce((somme, autre) => somme + (premiereSans(autre, prises)?.note ?? 0), note);
      if (espoir <= record) continue;
      const reste = completer(prises, suite, record - note);
      if (!reste) continue;
      lot = [armee, ...reste];
      record = total(lot);
    }
    return lot;
  };
  return completer([], listes, 0);
}
