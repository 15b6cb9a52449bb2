/*
 * Holds each dragon's order as plain data: a list of parts, each with its rounds, its target and
 * its figures. The builders `coup`, `etat`, `modif` and `soin` shape the parts, except the purge
 * and the extra attack, which are written out as objects. `programmer` takes lists of this kind
 * and turns them into numeric steps, round by round; a part that names no target strikes one enemy
 * of `ligne`, while `soin` sets `allies` by itself. Rounds count from 1 to 10. Steps are added in
 * the order of the list, so moving a part can change what a dragon does first in its turn.
 */
import { coup, etat, IMPAIRES, modif, PAIRES, soin, TOUTES, type Volet } from './volets';

/**
 * Spread into three parts of the order, so that they share one target and one chance. `tracer`
 * raises that chance in a straight line from 0.5 at rank 1 of the first habit to 1 at
 * `HABITUDE_MAX`; rank 0 counts as rank 1. At 0.5, the part with `charges: 3` holds 0.5 stacks in
 * round 1 and 2.5 by round 9, hence -0.175 of `init`; at 1 it reaches its cap of 3 in round 5. The
 * two bleed conditions complete each other: at a 0.3 likelihood of bleed, `vulnerable` counts for
 * 0.3 and `subi.physique` for 0.7.
 */
const MELEYS = { sur: 'ennemi.rapide', etoiles: 2, chance: 0.5, selon: { habitude: 0, max: 1 } } as const;

/**
 * Every dragon's order, as its page tells it; `ordres.test.ts` holds the two together. A part strikes one enemy
 * within reach unless it says otherwise. Protect, which no text explains, is played as Resistance, and Evade by
 * the share of the hits that it avoids.
 */
export const ORDRES: Readonly<Record<string, readonly Volet[]>> = {
  antares: [etat(TOUTES, 'vulnerable', { valeur: 0.1 }), coup(TOUTES, 'feu', 0.2, { etoiles: 6 })],
  arrax: [
    coup([2, 5, 8], 'physique', 0.8, { si: { etat: 'bleed', avec: 2 } }),
    etat([2, 5, 8], 'weakened', { chance: 0.25 }),
  ],
  arulix: [
    coup(PAIRES, 'physique', 0.15, { montee: { force: 0.4, manche: 8 } }),
    etat(PAIRES, 'weakened', { chance: 0.25, etoiles: 6 }),
  ],
  bevlorin: [soin([2, 6], { cibles: 2 }), modif(TOUTES, 'inflige.feu', -0.1)],
  caraxes: [coup([3, 6, 9], 'feu', 1, { cibles: 3, si: { etat: 'firststrike', chez: 'soi', avec: 1.5 } })],
  crimson: [
    coup(IMPAIRES, 'feu', 0.8),
    modif(IMPAIRES, 'inst', -0.1, { cibles: 2 }),
    modif(IMPAIRES, 'init', -0.1, { cibles: 2 }),
    etat(IMPAIRES, 'control', { chance: 0.4, etoiles: 10 }),
  ],
  daemoros: [coup(IMPAIRES, 'physique', 1.25), etat(IMPAIRES, 'burn', { chance: 0.2 })],
  dawnseeker: [
    etat(TOUTES, 'resistance', { sur: 'allies', chance: 0.2 }),
    coup([3, 6, 9], 'feu', 0.6, { cibles: 2, si: { etat: 'panic', avec: 1.5 } }),
  ],
  feskar: [
    modif(TOUTES, 'inflige.physique', -0.12, { sur: 'ennemi.fort' }),
    coup([2, 5, 8], 'tactique', 1, { sur: 'ennemi.faible' }),
  ],
  jagadrix: [modif(IMPAIRES, 'inst', -0.1, { cibles: 3 }), modif(IMPAIRES, 'init', -0.1, { cibles: 3 })],
  kalspire: [
    coup(TOUTES, 'tactique', 0.5),
    etat(TOUTES, 'bleed', { chance: 0.3 }),
    etat(TOUTES, 'panic', { chance: 0.15, etoiles: 6 }),
  ],
  malachite: [
    soin([2, 5, 8], { cibles: 3 }),
    modif([2, 5, 8], 'inflige.tactique', 0.2, { sur: 'allie.fort' }),
  ],
  meleys: [
    coup(IMPAIRES, 'physique', 1.35, { sur: 'ennemi.rapide' }),
    modif(IMPAIRES, 'init', -0.07, { sur: 'ennemi.rapide', charges: 8 }),
    etat(IMPAIRES, 'vulnerable', { ...MELEYS, duree: 2, si: { etat: 'bleed', avec: 1, sans: 0 } }),
    modif(IMPAIRES, 'subi.physique', 0.125, { ...MELEYS, duree: 2, si: { etat: 'bleed', avec: 0 } }),
    // Of the eight stacks, the blow itself puts five
    modif(IMPAIRES, 'init', -0.07, { ...MELEYS, charges: 3 }),
  ],
  moondancer: [
    coup(PAIRES, 'physique', 0.95),
    modif(TOUTES, 'inflige', 0.05, { sur: 'allie.sentinelle', chance: 0.3, charges: 10 }),
    // It takes eight stacks, one every other round: no fight lasts that long
    coup([], 'physique', 1.5, { etoiles: 6 }),
  ],
  nyrena: [modif([1, 3], 'inflige.physique', -0.1, { cibles: 3 }), coup(PAIRES, 'physique', 0.75)],
  rhysarion: [
    coup([2, 6], 'tactique', 0.9, { cibles: 2, si: { etat: 'control', avec: 1.5 } }),
    modif(TOUTES, 'inflige.feu', -0.15, { chance: 0.2 }),
  ],
  seasmoke: [
    coup([2, 4, 7, 9], 'tactique', 0.9),
    { genre: 'purge', manches: [2, 4, 7, 9] },
    modif([2, 4, 7, 9], 'soins', -1, { etoiles: 6 }),
  ],
  shadowrend: [
    coup([3, 6], 'physique', 0.95),
    modif([3, 6], 'init', -0.1),
    coup([9], 'physique', 1.8, { etoiles: 10 }),
  ],
  shadowsong: [
    coup([2, 4, 7, 9], 'feu', 0.65, { cibles: 2, si: { etat: 'panic', avec: 2 } }),
    modif(TOUTES, 'inflige.feu', 0.15, { sur: 'soi', chance: 0.2 }),
  ],
  sheepstealer: [
    coup([2, 5, 8], 'feu', 0.85, { cibles: 2 }),
    modif([2, 5, 8], 'subi', 0.2, { chance: 0.4, duree: 2 }),
    // There is a prey to attack as often as one was marked
    soin([2, 5, 8], { sur: 'soi', chance: 0.4 }),
    coup([3, 6, 9], 'feu', 0.6, { chance: 0.4, etoiles: 10, si: { etat: 'control', avec: 2 } }),
  ],
  shimmer: [
    modif(TOUTES, 'force', 0.18, { sur: 'allie.fort', chance: 0.25 }),
    modif(TOUTES, 'init', 0.09, { sur: 'allie.fort', chance: 0.25 }),
  ],
  smoketail: [
    coup([2, 5, 8], 'feu', 0.75, { cibles: 2 }),
    modif([2, 5, 8], 'subi', -0.1, { sur: 'soi', si: { etat: 'champion', chez: 'ennemis', avec: 2 } }),
    coup([3, 6, 9], 'feu', 0.3, {
      cibles: 3,
      etoiles: 10,
      selon: { habitude: 4, max: 0.75 },
      si: { etat: 'champion', avec: 3 },
    }),
  ],
  solstryker: [
    modif(TOUTES, 'inst', -0.08, { cibles: 2 }),
    coup([2, 5, 8], 'tactique', 0.7, { si: { etat: 'vulnerable', avec: 1.125 } }),
  ],
  starshower: [
    coup([1, 4, 7], 'tactique', 0.8, { cibles: 3 }),
    etat([1, 4, 7], 'control', { cibles: 3, chance: 0.25, duree: 1 }),
    modif([1, 4, 7], 'inflige.tactique', 0.1, { sur: 'soi', duree: 2 }),
    soin([1, 4, 7], {
      sur: 'allie.faible',
      etoiles: 6,
      si: { etat: 'control', chez: 'ennemis', avec: 1, sans: 0 },
    }),
  ],
  sunfyre: [
    coup(IMPAIRES, 'tactique', 1.1),
    coup(IMPAIRES, 'tactique', 0.45, { sur: 'voisin' }),
    coup(IMPAIRES, 'feu', 0.7, { cibles: 3, sous: 0.75 }),
    etat(IMPAIRES, 'burn', { cibles: 3, chance: 0.3, sous: 0.75 }),
    modif(TOUTES, 'inflige', 1, { sur: 'soi', sous: 0.5 }),
    etat(TOUTES, 'resistance', { sur: 'soi', sous: 0.5 }),
  ],
  syrax: [
    modif(TOUTES, 'inflige.feu', 0.1, { sur: 'allie.feu', chance: 0.2 }),
    etat(TOUTES, 'firststrike', { sur: 'allie.feu', chance: 0.2 }),
    coup([1, 4, 6, 9], 'tactique', 1.1),
    soin([1, 4, 6, 9], { sur: 'allie.faible', etoiles: 6 }),
    etat([1, 4, 6, 9], 'resistance', { sur: 'allie.faible', etoiles: 6 }),
  ],
  tairax: [
    etat([1], 'resistance', { sur: 'soi', duree: 2 }),
    coup([2, 5, 8], 'feu', 0.9, { cibles: 2 }),
    etat([2, 5, 8], 'burn', { cibles: 2, chance: 0.5 }),
    modif([2, 5, 8], 'inflige', -0.15, {
      cibles: 3,
      etoiles: 6,
      duree: 2,
      si: { etat: 'burn', avec: 1, sans: 0 },
    }),
  ],
  tashix: [
    modif(TOUTES, 'inflige.feu', 0.025, { sur: 'soi', charges: 10 }),
    coup([3, 6, 9], 'feu', 0.8, { cibles: 2 }),
  ],
  tessarion: [
    modif([1], 'intel', 0.1, { sur: 'allies', cibles: 3, duree: 2 }),
    coup([3, 6, 9], 'feu', 1.05, { cibles: 3 }),
    etat([3, 6, 9], 'vulnerable', { cibles: 3, chance: 0.25, si: { etat: 'burn', avec: 2 } }),
    etat([3, 6, 9], 'resistance', { sur: 'allie.faible' }),
  ],
  thunderstrike: [
    coup(IMPAIRES, 'physique', 0.85),
    etat(IMPAIRES, 'control', { chance: 0.25 }),
    coup(PAIRES, 'physique', 0.5, { etoiles: 6 }),
  ],
  vaeldra: [etat(TOUTES, 'taunt', { cibles: 2, chance: 0.25 }), coup(PAIRES, 'physique', 0.9)],
  velar: [
    etat(TOUTES, 'advantage', { sur: 'allies', cibles: 2, chance: 0.25 }),
    coup([1, 4, 6, 9], 'tactique', 0.75),
  ],
  venator: [{ genre: 'attaque', manches: TOUTES, chance: 0.4 }, coup([3, 7], 'physique', 0.2, { fois: 2 })],
  vermax: [
    coup(TOUTES, 'physique', 0.5),
    modif(TOUTES, 'inflige.tactique', 0.025, { sur: 'allie.tactique', chance: 0.2, charges: 10 }),
  ],
  vermithor: [
    etat([1], 'resistance', { sur: 'soi', duree: 2 }),
    coup(IMPAIRES, 'meilleur', 0.75, { sur: 'ennemis', cibles: 2 }),
    // It takes one hit a round on average, in the two rounds of its Protect
    modif([2], 'inflige', 0.375, { sur: 'soi', etoiles: 6, duree: 2 }),
  ],
  vesper: [etat(TOUTES, 'slow', { chance: 0.2 }), coup([1, 3, 6, 8], 'tactique', 0.7)],
  vhagar: [
    etat(TOUTES, 'taunt', { cibles: 3, chance: 0.25, si: { etat: 'burn', avec: 2 } }),
    coup(PAIRES, 'physique', 1.2),
  ],
  zivern: [coup([1, 4, 7], 'tactique', 0.85), modif([1, 4, 7], 'subi.tactique', 0.15)],
};
