import { type Armee, CENTRE } from './armee';
import type { Combattant } from './combattant';
import { CANAUX, CHEZ, GENRES, type Pas, VISEES } from './programme';
import { MANCHES } from './volets';

/*
 * The fight. Three dragons face three, each with its troops. In each of ten rounds at most:
 * - the modifiers and states of this round stand, from every dragon that is still in the field;
 * - the six act in order of Initiative as it now is: a basic attack, then the blows and Recoveries of the round;
 * - a blow weighs the striker's troops, and its stat for that kind of damage against the one that resists it;
 * - a flank strikes its own lane, then the centre; the centre strikes any lane;
 * - a dragon without troops retreats, and nothing brings it back.
 * Chance counts by its mean, so the same record always gives the same result.
 *
 * The fight under way lives in this module, so that it takes no new memory. Dragons are numbered 0 to 2 from the
 * army's left flank, then 3 to 5 from the enemy's; a set of dragons is a bit for each.
 */

/** The troops that one soldier's basic attack takes at equal stats; a Recovery brings back as many. Our figure. */
const USURE = 0.1;
/** The advantage of a troop over the one that it beats. */
const AVANTAGE = 0.07;
/** No stat and no damage is brought under this share of itself. */
const PLANCHER = 0.2;

// In Jest every look-up of a global is slow, and a test plays thousands of fights
const { clz32, max, min } = Math;

const N = CANAUX.length;
const canal = (nom: string) => CANAUX.indexOf(nom);
const INIT = canal('init');
const INFLIGE = canal('inflige');
const SUBI = canal('subi');
const SOINS = canal('soins');
const RENVOI = canal('renvoi');
const CONTROLE = canal('control');
const EN_PREMIER = canal('firststrike');
const CHAMPION = canal('champion');
const PROVOQUE = canal('taunt');

const PURGE = GENRES.indexOf('purge');
const ATTAQUE = GENRES.indexOf('attaque');
const RONGE = GENRES.indexOf('usure');
const SOIN = GENRES.indexOf('soin');
const RELEVE = GENRES.indexOf('releve');

const SOI = VISEES.indexOf('soi');
const ALLIES = VISEES.indexOf('allies');
const ALLIE_FAIBLE = VISEES.indexOf('allie.faible');
const LIGNE = VISEES.indexOf('ligne');
const VOISIN = VISEES.indexOf('voisin');
const ENNEMIS = VISEES.indexOf('ennemis');
const ENNEMI_FORT = VISEES.indexOf('ennemi.fort');
const ENNEMI_FAIBLE = VISEES.indexOf('ennemi.faible');
const ENNEMI_RAPIDE = VISEES.indexOf('ennemi.rapide');
const PREMIER_GROUPE = VISEES.indexOf('allie.gauche');
const GROUPE_FORT = VISEES.indexOf('allie.fort') - PREMIER_GROUPE;

const CHEZ_SOI = CHEZ.indexOf('soi');
const CHEZ_ENNEMIS = CHEZ.indexOf('ennemis');

const NOUS = 0b000111;
const EUX = 0b111000;
/** By number of targets, then by set: the chance of each dragon of the set to be among them. */
const PARTS = Float64Array.from({ length: 4 * 64 }, (_, k) => {
  const nombre = (k % 64).toString(2).replaceAll('0', '').length;
  return min(1, Math.floor(k / 64) / nombre) || 0;
});

const armees: Armee[] = [];
const dragons: Combattant[] = [];
let debout = 0;
const troupes = new Float64Array(6);
const depart = new Float64Array(6);
/** The fewest troops that each dragon has had. */
const creux = new Float64Array(6);
const stats = new Float64Array(6 * 4);
/** What multiplies the blows that each dragon deals, and those that it takes, in this fight. */
const frappe = new Float64Array(6);
const expose = new Float64Array(6);
/** `CANAUX` for each dragon: from what is permanent, and in this round. */
const socle = new Float64Array(6 * N);
const etats = new Float64Array(6 * N);
const initiative = new Float64Array(6);
const tour = Uint8Array.of(0, 1, 2, 3, 4, 5);
/** The troops that each dragon has taken from the enemy, and brought back to its own side. */
const pris = new Float64Array(6);
const rendus = new Float64Array(6);

/** The first dragon of a set. */
const premier = (ensemble: number) => 31 - clz32(ensemble & -ensemble);

/** The dragon of a set that has the smallest share of its troops left. */
function plusFaible(ensemble: number) {
  let choisi = premier(ensemble);
  for (let reste = ensemble & (ensemble - 1); reste; reste &= reste - 1) {
    const j = premier(reste);
    if (troupes[j]! * depart[choisi]! < troupes[choisi]! * depart[j]!) choisi = j;
  }
  return 1 << choisi;
}

/** By its own Initiative: what slows a dragon doesn't move on to the next. */
function plusRapide(ensemble: number) {
  let choisi = premier(ensemble);
  for (let reste = ensemble & (ensemble - 1); reste; reste &= reste - 1) {
    const j = premier(reste);
    if (stats[4 * j + INIT]! > stats[4 * choisi + INIT]!) choisi = j;
  }
  return 1 << choisi;
}

/** The enemies that dragon `i` reaches from its seat, when it wants so many. */
function aPortee(i: number, cibles: number) {
  const enFace = i < 3 ? 3 : 0;
  const siege = i % 3;
  if (siege === CENTRE || cibles === 3) return debout & (NOUS << enFace);
  const ligne = debout & (1 << (enFace + siege));
  const centre = debout & (1 << (enFace + CENTRE));
  return cibles === 2 ? ligne | centre : ligne || centre;
}

/** The dragons among which a step of dragon `i` finds its targets. */
function viser(i: number, { visee, cibles }: Pas) {
  if (visee === LIGNE) return aPortee(i, cibles);
  if (visee === SOI) return 1 << i;
  const camp = i < 3 ? 0 : 1;
  const allies = debout & (NOUS << (3 * camp));
  if (visee === ALLIES) return allies;
  if (visee >= PREMIER_GROUPE) return allies & (armees[camp]!.groupes[visee - PREMIER_GROUPE]! << (3 * camp));
  if (visee === ALLIE_FAIBLE) return allies && plusFaible(allies);
  const ennemis = debout & ~allies;
  if (visee === ENNEMIS || !ennemis) return ennemis;
  if (visee === ENNEMI_FAIBLE) return plusFaible(ennemis);
  if (visee === ENNEMI_RAPIDE) return plusRapide(ennemis);
  if (visee === ENNEMI_FORT)
    return ennemis & (armees[1 - camp]!.groupes[GROUPE_FORT]! << (3 - 3 * camp)) || ennemis;
  const portee = visee === VOISIN ? aPortee(i, 2) : 0;
  // A lone enemy within reach has taken the first blow: there is no second one to strike
  return portee & (portee - 1) ? portee & ~(1 << ((i + 3) % 6)) : 0;
}

/** What a step's condition multiplies it by, from dragon `i` on dragon `j`. */
function condition({ si, chez, avec, sans }: Pas, i: number, j: number) {
  let tenu = 0;
  if (chez === CHEZ_ENNEMIS)
    for (let reste = debout & (i < 3 ? EUX : NOUS); reste; reste &= reste - 1)
      tenu += etats[N * premier(reste) + si]!;
  else tenu = etats[N * (chez === CHEZ_SOI ? i : j) + si]!;
  return sans + (avec - sans) * min(1, tenu);
}

const attend = ({ sous, visee }: Pas, i: number) =>
  sous > 0 && (visee === SOI ? creux : troupes)[i]! >= sous * depart[i]!;

/** Takes from a dragon what this round has added to its stats, its blows and its guard. */
function purger(j: number, part: number) {
  for (let k = N * j; k < N * j + SOINS; k++) {
    const ajout = etats[k]! - socle[k]!;
    if (k < N * j + SUBI ? ajout > 0 : ajout < 0) etats[k]! -= part * ajout;
  }
}

/** Puts the modifiers and states of dragon `i` on their targets. */
function poser(sur: Float64Array, liste: readonly Pas[], i: number) {
  for (let k = 0; k < liste.length; k++) {
    const pas = liste[k]!;
    if (attend(pas, i)) continue;
    const vises = viser(i, pas);
    const valeur = pas.valeur * PARTS[64 * pas.cibles + vises]!;
    const ou = pas.canal === PROVOQUE ? PROVOQUE + (i % 3) : pas.canal;
    for (let reste = vises; reste; reste &= reste - 1) {
      const j = premier(reste);
      if (pas.genre === PURGE) purger(j, valeur);
      else sur[N * j + ou]! += pas.si < 0 ? valeur : valeur * condition(pas, i, j);
    }
  }
}

/** Works out what the dragons in the field give and do for good. */
function asseoir() {
  socle.fill(0);
  for (let reste = debout; reste; reste &= reste - 1) {
    const i = premier(reste);
    const { race, programme, avantGarde } = dragons[i]!;
    if (race === 'Champion') socle[N * i + CHAMPION] = 1;
    poser(socle, programme.permanents, i);
    if (i % 3 === CENTRE) poser(socle, avantGarde, i);
  }
}

const facteur = (ecart: number) => (ecart > PLANCHER - 1 ? 1 + ecart : PLANCHER);

/** Dragon `j` loses troops to dragon `i`. */
function perdre(i: number, j: number, degats: number) {
  const restent = troupes[j]! - degats;
  pris[i]! += restent < 1 ? troupes[j]! : degats;
  troupes[j] = restent < 1 ? 0 : restent;
  if (restent < creux[j]!) creux[j] = restent;
  if (restent < 1) debout &= ~(1 << j);
}

/** What a blow of force 1 and of a kind from dragon `i` weighs, before it meets its target. */
const elan = (i: number, type: number) =>
  troupes[i]! *
  frappe[i]! *
  stats[4 * i + type]! *
  facteur(etats[N * i + type]!) *
  facteur(etats[N * i + INFLIGE]! + etats[N * i + INFLIGE + 1 + type]!);

function frapper(i: number, j: number, type: number, poids: number) {
  const k = N * j;
  const resistance = stats[4 * j + type + 1]! * facteur(etats[k + type + 1]!);
  const degats = (poids * expose[j]! * facteur(etats[k + SUBI]! + etats[k + SUBI + 1 + type]!)) / resistance;
  if (etats[k + RENVOI]! > 0) perdre(j, i, min(degats, troupes[j]!) * etats[k + RENVOI]!);
  perdre(i, j, degats);
}

/** A basic attack goes to whoever taunts the dragon, and else to an enemy within its reach. */
function attaquer(i: number, type: number, force: number) {
  const poids = force * elan(i, type);
  const enFace = i < 3 ? 3 : 0;
  let libre = 1;
  for (let siege = 0; siege < 3; siege++) {
    const part = etats[N * i + PROVOQUE + siege]!;
    if (part === 0 || !(debout & (1 << (enFace + siege)))) continue;
    frapper(i, enFace + siege, type, poids * min(part, libre));
    libre -= min(part, libre);
  }
  const vises = aPortee(i, 1);
  const part = poids * libre * PARTS[64 + vises]!;
  for (let reste = vises; reste; reste &= reste - 1) frapper(i, premier(reste), type, part);
}

function soigner(i: number, j: number, genre: number, force: number) {
  const perdues = depart[j]! - troupes[j]!;
  const offertes = force * (genre === RELEVE ? perdues : USURE * troupes[i]!) * (1 + etats[N * j + SOINS]!);
  const revenues = min(perdues, max(0, offertes));
  troupes[j]! += revenues;
  rendus[i]! += revenues;
}

/** A dragon's turn. Control takes it away, but not the damage over time that the dragon has already put. */
function agir(i: number, manche: number) {
  const libre = 1 - min(1, etats[N * i + CONTROLE]!);
  const liste = dragons[i]!.programme.actions[manche]!;
  for (let k = 0; k < liste.length && debout & (1 << i); k++) {
    const pas = liste[k]!;
    if (attend(pas, i)) continue;
    const { genre, canal: type } = pas;
    const force = genre === RONGE ? pas.valeur : pas.valeur * libre;
    if (genre === ATTAQUE) {
      attaquer(i, type, force);
      continue;
    }
    const vises = viser(i, pas);
    const soigne = genre === SOIN || genre === RELEVE;
    const poids = force * PARTS[64 * pas.cibles + vises]! * (soigne ? 1 : elan(i, type));
    for (let reste = vises; reste; reste &= reste - 1) {
      const j = premier(reste);
      const recu = pas.si < 0 ? poids : poids * condition(pas, i, j);
      if (soigne) soigner(i, j, genre, recu);
      else frapper(i, j, type, recu);
    }
  }
}

/** Sorts the six by Initiative. A sure First Strike comes before all; a likely one counts by its chance. */
function ordonner() {
  for (let i = 0; i < 6; i++) {
    const retard = max(1e-3, 1 - etats[N * i + EN_PREMIER]!);
    const valeur = (stats[4 * i + INIT]! * facteur(etats[N * i + INIT]!)) / retard;
    initiative[i] = valeur;
    let rang = i;
    for (; rang > 0 && initiative[tour[rang - 1]!]! < valeur; rang--) tour[rang] = tour[rang - 1]!;
    tour[rang] = i;
  }
}

/** Each troop beats the next of `TROUPES`. */
function triangle(troupe: number, adverse: number) {
  if (troupe < 0 || adverse < 0) return 1;
  if ((troupe + 1) % 4 === adverse) return 1 + AVANTAGE;
  return (adverse + 1) % 4 === troupe ? 1 - AVANTAGE : 1;
}

function entrer(camp: number, armee: Armee, adverse: Armee) {
  armees[camp] = armee;
  const ardeur = USURE * triangle(armee.troupe, adverse.troupe);
  for (let siege = 0; siege < 3; siege++) {
    const i = 3 * camp + siege;
    const dragon = armee.equipe[siege]!;
    dragons[i] = dragon;
    troupes[i] = dragon.troupes;
    depart[i] = dragon.troupes;
    creux[i] = dragon.troupes;
    pris[i] = 0;
    rendus[i] = 0;
    for (let stat = 0; stat < 4; stat++) stats[4 * i + stat] = dragon.stats[stat]!;
    frappe[i] = ardeur * dragon.frappe * (adverse.sauvage ? dragon.chasse.frappe : 1);
    expose[i] = 1 / (dragon.defense * (adverse.sauvage ? dragon.chasse.defense : 1));
  }
}

export type Issue = {
  /** The share of its troops that the army keeps, and the share that the enemy loses: 1 is a victory. */
  garde: number;
  detruit: number;
  manches: number;
};

const part = (i: number) =>
  (troupes[i]! + troupes[i + 1]! + troupes[i + 2]!) / (depart[i]! + depart[i + 1]! + depart[i + 2]!);

/** Fights to the end, or for so many rounds. */
export function combattre(armee: Armee, adverse: Armee, limite = MANCHES): Issue {
  entrer(0, armee, adverse);
  entrer(1, adverse, armee);
  debout = NOUS | EUX;
  let assis = 0;
  let manche = 0;
  for (; manche < limite && debout & NOUS && debout & EUX; manche++) {
    if (assis !== debout) asseoir();
    assis = debout;
    etats.set(socle);
    for (let i = 0; i < 6; i++) if (debout & (1 << i)) poser(etats, dragons[i]!.programme.effets[manche]!, i);
    for (let i = 0; i < 6; i++) if (debout & (1 << i)) poser(etats, dragons[i]!.programme.suites[manche]!, i);
    ordonner();
    for (let rang = 0; rang < 6; rang++) agir(tour[rang]!, manche);
  }
  return { garde: part(0), detruit: 1 - part(3), manches: manche };
}

/** What each dragon of the army did in the last fight, in troops, from the left flank to the right. */
export const faits = () => ({
  perdus: [0, 1, 2].map((i) => depart[i]! - troupes[i]!),
  pris: [pris[0]!, pris[1]!, pris[2]!],
  rendus: [rendus[0]!, rendus[1]!, rendus[2]!],
});
