import { lireJoueur } from '../joueur';
import { aligner } from './armee';
import { combattre, faits } from './combat';
import { ATTAQUE_DE_BASE, type Combattant, capacitesDe, statsDe, type TroupeArmee } from './combattant';
import { programmer, programmeVide } from './programme';
import { etat, modif, soin, TOUTES, TYPES, type TypeDegats, type Volet } from './volets';

type Traits = { troupes?: number; init?: number; type?: TypeDegats; volets?: Volet[] };

/** A dragon that does what it is given and nothing else. At equal stats its basic attack takes 100 troops. */
const dragon = ({ troupes = 1000, init = 10, type = 'physique', volets = [] }: Traits = {}): Combattant => ({
  race: null,
  troupes,
  stats: [10, 10, 10, init],
  type: TYPES.indexOf(type),
  frappe: 1,
  defense: 1,
  chasse: { frappe: 1, defense: 1 },
  programme: programmer(programmeVide(), volets, { habits: [], type, meilleur: type }),
  avantGarde: [],
});
const frappeur = ({ volets = [], ...traits }: Traits = {}) =>
  dragon({ ...traits, volets: [ATTAQUE_DE_BASE, ...volets] });

type Rang = Partial<Record<0 | 1 | 2, Combattant>>;
const armee = (rang: Rang, troupe: TroupeArmee | null = null) =>
  aligner([rang[0] ?? dragon(), rang[1] ?? dragon(), rang[2] ?? dragon()], troupe);

/** What our three dragons did and lost in so many rounds. Empty seats hold dragons that do nothing. */
function jouer(nous: Rang, eux: Rang, manches = 1) {
  combattre(armee(nous), armee(eux), manches);
  const { pris, perdus, rendus } = faits();
  return { pris: pris.map(Math.round), perdus: perdus.map(Math.round), rendus: rendus.map(Math.round) };
}

test('the faster dragon strikes first, and the other answers with the troops that it has left', () => {
  expect(jouer({ 0: frappeur({ init: 11 }) }, { 0: frappeur() })).toMatchObject({
    pris: [100, 0, 0],
    perdus: [90, 0, 0],
  });
  expect(jouer({ 0: frappeur({ init: 9 }) }, { 0: frappeur() })).toMatchObject({
    pris: [90, 0, 0],
    perdus: [100, 0, 0],
  });
});

test.each([
  ['slowing the enemy', etat([2], 'slow')],
  ['First Strike', etat([2], 'firststrike', { sur: 'soi' })],
])('the order is worked out again each round: %s turns it', (_, volet) => {
  // 900 troops strike 90, then first 90 again; the enemy answers with 820
  expect(jouer({ 0: frappeur({ init: 9, volets: [volet] }) }, { 0: frappeur() }, 2).perdus[0]).toBe(100 + 82);
});

test('a flank strikes its lane, then the centre, never the other flank; the centre strikes any lane', () => {
  expect(jouer({}, { 1: frappeur() }).perdus).toEqual([33, 33, 33]);
  expect(
    jouer({ 0: dragon({ troupes: 100 }), 1: dragon({ troupes: 150 }) }, { 0: frappeur() }, 10).perdus,
  ).toEqual([100, 150, 0]);
});

test('a dragon without troops retreats, with what it gave the others, and no Recovery brings it back', () => {
  const porteur = dragon({
    troupes: 100,
    volets: [modif(TOUTES, 'inflige', 1, { sur: 'allies', cibles: 3 })],
  });
  const nous = { 0: porteur, 2: frappeur({ init: 9, volets: [soin(TOUTES, { cibles: 3 })] }) };
  expect(jouer(nous, { 0: frappeur() }, 2)).toMatchObject({ pris: [0, 0, 200 + 100], perdus: [100, 0, 0] });
});

test.each([
  ['inst', [125, 100, 100]],
  ['intel', [100, 125, 100]],
  ['init', [100, 100, 125]],
] as const)("lowering the enemy's %s raises one kind of damage alone", (stat, pris) => {
  const volets = [modif(TOUTES, stat, -0.2, { cibles: 3 })];
  const nous = { 0: frappeur({ volets }), 1: frappeur({ type: 'tactique' }), 2: frappeur({ type: 'feu' }) };
  expect(jouer(nous, {}).pris).toEqual(pris);
});

test.each([
  ['bleed', 'physique'],
  ['panic', 'tactique'],
  ['burn', 'feu'],
] as const)('%s wears its target down for two rounds, with damage of its kind', (tag, sien) => {
  for (const type of TYPES) {
    const cible = dragon({ volets: [modif(TOUTES, `subi.${type}`, -0.5, { sur: 'soi' })] });
    expect(jouer({ 0: dragon({ volets: [etat([1], tag)] }) }, { 0: cible }, 5).pris[0]).toBe(
      type === sien ? 20 : 40,
    );
  }
});

test('Recovery brings back troops lost in earlier rounds, and no more than were lost', () => {
  const eux = { 0: dragon({ volets: [{ ...ATTAQUE_DE_BASE, manches: [1] }] }) };
  const soigneur = (troupes: number) => ({
    2: dragon({ troupes, volets: [soin([3], { sur: 'allie.faible' })] }),
  });
  expect(jouer(soigneur(600), eux, 3)).toMatchObject({ perdus: [40, 0, 0], rendus: [0, 0, 60] });
  expect(jouer(soigneur(5000), eux, 3)).toMatchObject({ perdus: [0, 0, 0], rendus: [0, 0, 100] });
});

test.each([
  ['a taunt draws basic attacks', etat([1], 'taunt', { cibles: 3, chance: 0.25 }), [75, 0, 25]],
  ['control takes turns away', etat([1], 'control', { cibles: 3, chance: 0.4 }), [60, 0, 0]],
  ['a purge takes a buff away', { genre: 'purge', manches: [1], cibles: 3 } as const, [100, 0, 0]],
])('%s, by its mean', (_, volet, perdus) => {
  const volets = volet.genre === 'purge' ? [etat([1], 'advantage', { sur: 'soi' })] : [];
  expect(jouer({ 2: dragon({ volets: [volet] }) }, { 0: frappeur({ volets }) }).perdus).toEqual(perdus);
});

test('what a dragon gains under a share of its troops stays when it is healed', () => {
  const blesse = frappeur({ volets: [modif(TOUTES, 'inflige', 1, { sur: 'soi', sous: 0.95 })], init: 11 });
  const soigneur = dragon({ init: 9, volets: [soin([1], { sur: 'allie.faible' })] });
  const eux = { 0: dragon({ volets: [{ ...ATTAQUE_DE_BASE, manches: [1] }] }) };
  expect(jouer({ 0: blesse, 2: soigneur }, eux, 2)).toMatchObject({
    pris: [100 + 200, 0, 0],
    perdus: [0, 0, 0],
  });
});

test('a blow for a second enemy is lost once a single one is within reach', () => {
  const second: Volet = { genre: 'coup', manches: [1, 2], type: 'physique', force: 0.5, sur: 'voisin' };
  const nous = { 0: frappeur({ volets: [second] }) };
  expect(jouer(nous, { 0: dragon({ troupes: 200 }) }, 2).pris[0]).toBe(100 + 50 + 100);
});

test("one dragon's state multiplies another's blow", () => {
  const coup: Volet = {
    genre: 'coup',
    manches: [1],
    type: 'feu',
    force: 1,
    si: { etat: 'vulnerable', avec: 2 },
  };
  const pose = etat([1], 'vulnerable', { cibles: 3, chance: 0.5, valeur: 0 });
  expect(jouer({ 0: dragon({ volets: [coup] }), 2: dragon({ volets: [pose] }) }, {}).pris[0]).toBe(150);
});

test.each([
  ['bouclier', 107],
  ['arc', 100],
  ['piquier', 93],
] as const)('cavalry against %s', (troupe, pris) => {
  combattre(armee({ 0: frappeur() }, 'cavalerie'), armee({}, troupe), 1);
  expect(faits().pris[0]).toBeCloseTo(pris);
});

test('a star adds a fifth of the base stats, and opens the parts of an order that bear its mark', () => {
  const kalspire = (stars: number) => {
    const joueur = lireJoueur({ data: { kalspire: { owned: true, level: 20, stars } } });
    return {
      force: statsDe(joueur, joueur.dragons[0]!).force,
      parts: capacitesDe(joueur.dragons[0]!).ordre.length,
    };
  };
  expect(kalspire(6).force / kalspire(1).force).toBeCloseTo(2);
  expect([kalspire(5).parts, kalspire(6).parts]).toEqual([2, 3]);
});
