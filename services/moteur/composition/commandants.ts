/*
 * Shares out the commanders by trying every assignment. `nommer` first notes each army under each
 * commander, then a recursive search over that table keeps the best total.
 */
import { type CleCommandant, COMMANDANTS } from '@/data/commandants';
import type { Arene } from '../arene/arene';
import { type ArmeeNotee, hausse, noter } from '../arene/mesure';

export type Conseil = { k: CleCommandant; gain: number };

const somme = (conseils: readonly Conseil[]) => conseils.reduce((total, { gain }) => total + gain, 0);

/** Gives each army another commander, so that together they gain the most. */
export function nommer(arene: Arene, armees: readonly ArmeeNotee[]): Conseil[] {
  // Worked out once, so that the search below only adds numbers.
  const gains = armees.map((armee) =>
    COMMANDANTS.map(({ k }) => ({
      k,
      gain: hausse(noter(arene, armee, { commandant: k }).note, armee.note),
    })),
  );
  // Past the last army `gains[rang]` is undefined, which ends the recursion with an empty list.
  const meilleurs = (rang: number, pris: readonly CleCommandant[]): Conseil[] => {
    const libres = gains[rang]?.filter(({ k }) => !pris.includes(k)) ?? [];
    const suites = libres.map((conseil) => [conseil, ...meilleurs(rang + 1, [...pris, conseil.k])]);
    // The total decides, not each army's own best: with gains of 5 and 4 for one army, 5 and 1 for
    // the other, the first takes its second choice, for 9 instead of 6. On a tie, the earlier in
    // `COMMANDANTS` stays ahead.
    return suites.sort((a, b) => somme(b) - somme(a))[0] ?? [];
  };
  return meilleurs(0, []);
}
