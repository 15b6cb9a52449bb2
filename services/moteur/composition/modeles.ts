import type { Modele } from '@/composer/modele';
import { sans } from '../arene/joutes';
import { type ArmeeNotee, parNote } from '../arene/mesure';
import { TROUPES, type TroupeArmee } from '../combat/combattant';

type Lot = readonly ArmeeNotee[];

const total = (armees: Lot) => armees.reduce((somme, { note }) => somme + note, 0);

/**
 * The `n` armies with the best total, no dragon twice, out of armies given best first; null when none passes
 * `plancher`.
 */
export function meilleurLot(armees: Lot, n: number, plancher = 0): Lot | null {
  let lot: Lot | null = null;
  let record = plancher;
  for (const [i, armee] of armees.entries()) {
    // What follows is no stronger than this army
    if (n * armee.note <= record) break;
    const autres = n > 1 ? sans(armees.slice(i + 1), armee) : [];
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
  const egales = n > 1 ? armees.filter(({ note }) => note >= PRESQUE * premiere.note) : [premiere];
  const promesse = (armee: ArmeeNotee) => armee.note + (sans(armees, armee)[0]?.note ?? 0);
  const choisie = egales.reduce((a, b) => (promesse(b) > promesse(a) ? b : a));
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
  const completer = (libres: Lot, [troupe, ...suite]: typeof regle, plancher: number): Lot | null => {
    let lot: Lot | null = null;
    let record = plancher;
    for (const armee of troupe ? libres.filter((autre) => autre.troupe === troupe) : libres) {
      const autres = suite.length > 0 ? sans(libres, armee) : [];
      if (armee.note + suite.length * (autres[0]?.note ?? 0) <= record) continue;
      const reste = suite.length > 0 ? completer(autres, suite, record - armee.note) : [];
      if (!reste) continue;
      lot = [armee, ...reste];
      record = total(lot);
    }
    return lot;
  };
  return completer(candidates, regle, 0);
}
