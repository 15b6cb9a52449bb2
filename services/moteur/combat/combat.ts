import { type Armee, armeeVide } from './armee';
import { MANCHES } from './capacites';
import { RANGEE } from './combattant';

/*
 * The fight. Three dragons stand side by side, and each leads troops. In each of ten rounds at most:
 * - a dragon strikes with the troops it has left, times its strength, times its order when that falls in this
 *   round; a flank reaches the lane in front of it and the centre, the centre reaches all three;
 * - troops melt by what strikes them against what their dragon opposes to that kind of damage;
 * - whoever has the lower initiative has lost some of its troops before its turn;
 * - habits, orders, the centre's vanguard ability and the commander move all this in their rounds.
 * Chance counts by its mean, so the same record always gives the same result. And more is always better: what
 * a dragon gains helps its own side or harms the other, never the reverse. The composer relies on both.
 */

/** How a dragon's blows spread over the lanes: rows by striker, columns by target. */
const LIGNES = [0.75, 0.25, 0, 1 / 3, 1 / 3, 1 / 3, 0, 0.25, 0.75];
/** What a round costs two equal armies, as a share of their troops, before their dragons' orders. */
const USURE = 0.06;
/** An army with less than this share of its troops flees, and counts as destroyed. */
const DEROUTE = 0.01;
/** The advantage of a troop over the one that it beats. */
const AVANTAGE = 0.07;

/** The place in `TROUPES` of the troop that each one beats. Game enemies have none. */
const BATTUE = [1, 2, 3, 0];

function triangle(troupe: number, adverse: number) {
  if (BATTUE[troupe] === adverse) return 1 + AVANTAGE;
  return BATTUE[adverse] === troupe ? 1 - AVANTAGE : 1;
}

/** One side of the fight under way. */
type Camp = {
  armee: Armee;
  /** The share of its troops that each dragon still has. */
  reste: Float64Array;
  /** By striker and target: how much the target draws, and what each soldier's blow takes from it. */
  attrait: Float64Array;
  force: Float64Array;
  /** What each dragon throws in this round at every soldier whom it reaches. */
  elan: Float64Array;
  /** The share of its troops that each dragon loses in this round. */
  pertes: Float64Array;
  /** Over the whole fight, by dragon: what it took from the enemy and what came back to it, in troops. */
  pris: Float64Array;
  soigne: Float64Array;
};

const camp = (): Camp => ({
  armee: armeeVide(),
  reste: new Float64Array(3),
  attrait: new Float64Array(9),
  force: new Float64Array(9),
  elan: new Float64Array(3),
  pertes: new Float64Array(3),
  pris: new Float64Array(3),
  soigne: new Float64Array(3),
});

const NOUS = camp();
const EUX = camp();

function entrer(camp: Camp, armee: Armee, adverse: Armee) {
  const ardeur = USURE * triangle(armee.troupe, adverse.troupe);
  camp.armee = armee;
  camp.reste.fill(1);
  camp.pris.fill(0);
  camp.soigne.fill(0);
  for (let i = 0; i < 3; i++) {
    const attaque = ardeur * armee.attaque[i]! * (adverse.troupe < 0 ? armee.chasse.attaque[i]! : 1);
    for (let j = 0; j < 3; j++) {
      const k = 3 * i + j;
      const resistance = adverse.resistance[3 * j + armee.type[i]!]!;
      camp.attrait[k] = LIGNES[k]! * adverse.cible[j]!;
      camp.force[k] =
        (camp.attrait[k]! * attaque) / (resistance * (armee.troupe < 0 ? adverse.chasse.resistance[j]! : 1));
    }
  }
}

/** Every dragon gathers the troops that it has at the start of round `r`. */
function armer({ armee, reste, attrait, elan }: Camp, adverse: Camp, r: number) {
  const frein = 1 + adverse.armee.malus[RANGEE.degats + r]!;
  for (let i = 0; i < 3; i++) {
    let aPortee = 0;
    for (let j = 0; j < 3; j++)
      aPortee += attrait[3 * i + j]! * adverse.reste[j]! * adverse.armee.troupes[j]!;
    const jetes = reste[i]! * armee.troupes[i]! * armee.frappe[3 * r + i]!;
    elan[i] = aPortee > 0 ? jetes / (aPortee * frein) : 0;
  }
}

/** What the blows of the enemy cost each dragon in round `r`. */
function subir({ armee, pertes }: Camp, { armee: adverse, elan, force }: Camp, r: number) {
  const expose = 1 + adverse.malus[RANGEE.tenue + r]!;
  for (let j = 0; j < 3; j++) {
    const recus = elan[0]! * force[j]! + elan[1]! * force[3 + j]! + elan[2]! * force[6 + j]!;
    pertes[j] = Math.min(1, (recus * expose) / armee.tenue[3 * r + j]!);
  }
}

/** The slower a dragon is, the more of this round's losses it has before its turn. */
function attendre({ armee, elan, pertes }: Camp, { armee: adverse }: Camp, r: number) {
  const k = 3 * r;
  const vive = (adverse.initiative[k]! + adverse.initiative[k + 1]! + adverse.initiative[k + 2]!) / 3;
  const frein = 1 + adverse.malus[RANGEE.initiative + r]!;
  const freinAdverse = 1 + armee.malus[RANGEE.initiative + r]!;
  for (let i = 0; i < 3; i++) {
    const propre = armee.initiative[k + i]! / frein;
    const leur = vive / freinAdverse;
    elan[i]! *= 1 - (pertes[i]! * leur) / (propre + leur);
  }
}

/** Takes the losses of round `r`, less those whom the healers bring back. */
function finir(
  { armee, reste, pertes, soigne }: Camp,
  { armee: adverse, elan, force, pris }: Camp,
  r: number,
) {
  const usure = adverse.malus[RANGEE.troupes + r]!;
  let total = 0;
  for (let j = 0; j < 3; j++) {
    const perdus = Math.min(1, pertes[j]! + usure) * reste[j]!;
    const soins = armee.soin[3 * r + j]!;
    const revenus = (perdus * soins) / (1 + soins);
    reste[j]! -= perdus - revenus;
    total += reste[j]!;
    const troupes = armee.troupes[j]!;
    soigne[j]! += revenus * troupes;
    const recus = elan[0]! * force[j]! + elan[1]! * force[3 + j]! + elan[2]! * force[6 + j]!;
    if (recus > 0)
      for (let i = 0; i < 3; i++) pris[i]! += (perdus * troupes * elan[i]! * force[3 * i + j]!) / recus;
  }
  if (total < 3 * DEROUTE) reste.fill(0);
  return total < 3 * DEROUTE;
}

export type Issue = {
  /** The mean share of its troops that a dragon of the army keeps, and that one of the enemy loses. */
  garde: number;
  detruit: number;
  manches: number;
};

const moyenne = (parts: Float64Array) => (parts[0]! + parts[1]! + parts[2]!) / 3;

export function combattre(armee: Armee, adverse: Armee): Issue {
  entrer(NOUS, armee, adverse);
  entrer(EUX, adverse, armee);
  let manches = 0;
  for (let fini = false; !fini && manches < MANCHES; manches++) {
    armer(NOUS, EUX, manches);
    armer(EUX, NOUS, manches);
    subir(NOUS, EUX, manches);
    subir(EUX, NOUS, manches);
    attendre(NOUS, EUX, manches);
    attendre(EUX, NOUS, manches);
    subir(NOUS, EUX, manches);
    subir(EUX, NOUS, manches);
    const perdu = finir(NOUS, EUX, manches);
    const gagne = finir(EUX, NOUS, manches);
    fini = perdu || gagne;
  }
  return { garde: moyenne(NOUS.reste), detruit: 1 - moyenne(EUX.reste), manches };
}

/** What each dragon of the army did in the last fight, in troops. */
export const faits = () => ({
  perdus: [...NOUS.reste].map((part, i) => (1 - part) * NOUS.armee.troupes[i]!),
  pris: [...NOUS.pris],
  soigne: [...NOUS.soigne],
});
