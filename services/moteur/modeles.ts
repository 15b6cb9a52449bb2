import type { ArmeeNotee } from './joutes';

export const MODELES = ['brasier', 'cascade', 'arbitre'] as const;
export type Modele = (typeof MODELES)[number];

type Lot = readonly ArmeeNotee[];

/** The armies that share no dragon with these. */
const sans = (armees: Lot, ...prises: Lot) => {
  const pris = new Set(prises.flatMap(({ places }) => places));
  return armees.filter(({ places: [a, b, c] }) => !pris.has(a) && !pris.has(b) && !pris.has(c));
};

/**
 * The `n` armies with the best total, no dragon twice, out of armies given best first; null when none passes
 * `plancher`.
 */
function meilleurLot(armees: Lot, n: number, plancher = 0): Lot | null {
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
    record = lot.reduce((total, { note }) => total + note, 0);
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
  return (
    meilleurLot(
      proposees.sort((a, b) => b.note - a.note),
      n,
    ) ?? []
  );
}

const REGLES = { brasier, cascade, arbitre };

/** The player's armies by a model's rule, out of all that they can field, given best first. */
export const choisir = (modele: Modele, armees: Lot, n: number) => REGLES[modele](armees, n);
