/*
 * Writes what each commander adds to an army in the same parts as the dragons' orders.
 * `voletsCommandant` builds a trait test over the army's dragons and hands it to the commander's
 * entry, which picks its figures by that test and leaves `false` where a trait is lacking; those
 * are then dropped. Seats count from 0 at the left, so the order of the ids changes the result.
 */
import type { CleCommandant } from '@/data/commandants';
import { INFOS, type TraitCommandant } from '@/data/infosCommandants';
import { coup, etat, modif, soin, TOUTES, type Volet } from './volets';

/** Whether a dragon of the army has a trait; with a seat, whether the dragon there has it. */
type Porte = (trait: TraitCommandant, siege?: number) => boolean;

/**
 * `programmer` takes one target where `cibles` is left out, so the whole army has to ask for 3.
 */
const ARMEE = { sur: 'allies', cibles: 3 } as const;
const CENTRE = { sur: 'allie.centre' } as const;
/**
 * One round only: with the default of 2, what falls in rounds 1, 3 and 5 would stand without a
 * break from 1 to 6.
 */
const FLANCS = { sur: 'allie.flancs', cibles: 2, duree: 1 } as const;
const DROIT = { sur: 'allie.droit' } as const;
const PLUS_FORT = { sur: 'ennemi.fort' } as const;

/**
 * The talents at their highest rank. Not played: Alicent's immunity and second control, Daemon's bonus on the
 * attack. Criston's stacks, which follow the enemy's losses, come one a round from the third.
 */
const TALENTS: Readonly<Record<CleCommandant, (porte: Porte) => (Volet | false)[]>> = {
  youngrhaenyra(porte) {
    // Drawn anew each round. A longer `duree` would compound the chance: 0.5 over two rounds
    // already makes 0.75.
    const conseil = { sur: 'allie.faible', chance: porte('nimble') ? 0.75 : 0.5, duree: 1 } as const;
    // With 3 rounds, what falls in rounds 3 and 6 stands from 3 to 8; with 2, it stands in 3, 4, 6
    // and 7.
    const jugement = { ...PLUS_FORT, duree: porte('stalwart') ? 3 : 2 };
    return [
      modif(TOUTES, 'subi', -0.08, ARMEE),
      modif(TOUTES, 'init', 0.08, ARMEE),
      porte('nimble') && modif(TOUTES, 'subi.feu', -0.04, ARMEE),
      etat(TOUTES, 'resistance', conseil),
      modif(TOUTES, 'init', 0.1, conseil),
      etat([3, 6], 'weakened', jugement),
      etat([3, 6], 'slow', jugement),
      modif([3, 6], 'subi', 0.05, jugement),
    ];
  },
  // The cut in damage tied to `vulnerable` carries a condition, so `programmer` files it under
  // `suites`, apart from the state that it reads.
  corlys(porte) {
    const serpent = { cibles: 3, chance: porte('cunning') ? 0.75 : 0.5, duree: 3 } as const;
    return [
      etat([1], 'vulnerable', serpent),
      modif(TOUTES, 'inflige', -0.05, { cibles: 3, si: { etat: 'vulnerable', avec: 1, sans: 0 } }),
      modif(TOUTES, 'inflige', -0.03, { ...PLUS_FORT, charges: 5 }),
      porte('relentless') && modif(TOUTES, 'init', -0.02, { ...PLUS_FORT, charges: 5 }),
      modif([2, 4, 6], 'soins', porte('cunning') ? -0.4 : -0.3, { cibles: 3, duree: 2 }),
      modif([2, 4, 6], 'subi', -0.05, { ...ARMEE, duree: 2 }),
    ];
  },
  daemon: (porte) => [
    coup([2], 'feu', 1.2, { cibles: 3 }),
    porte('volatile') && etat([2], 'burn', { cibles: 3, duree: 3 }),
    modif(TOUTES, 'inflige.feu', 0.2, DROIT),
    porte('ruthless', 2) && modif(TOUTES, 'inflige.physique', 0.1, DROIT),
    porte('ruthless', 2) && modif(TOUTES, 'inflige.tactique', 0.1, DROIT),
    modif(TOUTES, 'subi', 0.02, { cibles: 3, charges: 5 }),
  ],
  // With `dominant` in the centre, three stacks stand from the start and three more can come:
  // 0.12, then 0.16 in round 3 and the full 0.24 in round 5. Without it, the same 0.24 is reached
  // in round 8.
  criston: (porte) => [
    modif(TOUTES, 'renvoi', porte('stalwart', 1) ? 0.225 : 0.15, CENTRE),
    modif(TOUTES, 'subi', -0.05, CENTRE),
    modif(TOUTES.slice(2), 'inflige', 0.04, { ...CENTRE, charges: porte('dominant', 1) ? 3 : 6 }),
    porte('dominant', 1) && modif(TOUTES, 'inflige', 3 * 0.04, CENTRE),
    porte('stalwart', 1) && modif(TOUTES.slice(2), 'subi', -0.01, { ...CENTRE, charges: 6 }),
    etat([1, 3, 5], 'advantage', FLANCS),
    modif([1, 3, 5], 'subi', -0.15, FLANCS),
    porte('dominant') && modif([1, 3, 5], 'init', 0.06, FLANCS),
  ],
  // `pertes` makes the heal a share of lost troops: 0.08 gives back 8% of them.
  youngalicent: (porte) => [
    etat([1], 'resistance', { ...ARMEE, chance: 0.6, duree: porte('willful') ? 5 : 2 }),
    soin([2, 5, 8], { sur: 'allie.faible', force: porte('cunning') ? 0.11 : 0.08, pertes: true }),
    etat([1], 'firststrike', { ...ARMEE, chance: 0.6 }),
  ],
};

/** What a commander does at the head of these dragons, given from left to right. */
export function voletsCommandant(commandant: CleCommandant, dragons: readonly string[]): Volet[] {
  // Without a seat, `siege ?? i` equals `i` for each dragon, so any of them will do; with one,
  // only the dragon at that index counts.
  const porte: Porte = (trait, siege) =>
    dragons.some((id, i) => (siege ?? i) === i && INFOS.traits[trait].includes(id));
  return TALENTS[commandant](porte).filter((volet) => volet !== false);
}
