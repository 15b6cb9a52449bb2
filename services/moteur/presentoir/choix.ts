import { ARMEES_MAX } from '@/data/limites';
import { type Arene, formations, verts } from '../arene/arene';
import { sans } from '../arene/joutes';
import { type ArmeeNotee, noter, parNote } from '../arene/mesure';
import type { TroupeArmee } from '../combat/combattant';
import { meilleurLot, suivreRegle } from '../composition/modeles';

export type Lot = readonly ArmeeNotee[];

/** The troops of the first three armies by each rule, the recommended one first; null is any troop. */
const REGLES: readonly (readonly [string, readonly (TroupeArmee | null)[]])[] = [
  ['cavBouc', ['cavalerie', 'bouclier', null]],
  ['stricte', ['cavalerie', 'bouclier', 'piquier']],
  ['libre', [null, null, null]],
];
/** The first armies of a set: a rule names their troops, and they stay out of sieges. */
export const TETE = 3;
const ECHANGES = 2;
/** The farm armies are drawn from this many of the player's best. */
const FERMIERES = 80;

/** An army is fit for fights from half of the note of its set's first one. The app counts them so too. */
export const capable = (armee: ArmeeNotee, lot: Lot) => armee.note >= 0.5 * lot[0]!.note;

/** The armies in the order given, no dragon twice. */
export function distinctes(armees: Lot, n = armees.length): Lot {
  const [premiere] = armees;
  return premiere && n > 0 ? [premiere, ...distinctes(sans(armees, premiere), n - 1)] : [];
}

/**
 * Up to `possibles` armies whose first three follow the rule, unless the player lacks the dragons for it: then they
 * are `libre`, the best three of any troops.
 */
function composerLot(toutes: Lot, libre: Lot, possibles: number, [regle, troupes]: (typeof REGLES)[number]) {
  const completer = (tete: Lot): Lot => [
    ...tete.toSorted(parNote),
    ...(meilleurLot(sans(toutes, ...tete), possibles - tete.length) ?? []),
  ];
  const tete = possibles >= troupes.length && troupes.some(Boolean) ? suivreRegle(toutes, troupes) : null;
  const lot = tete && completer(tete);
  // No rule is worth putting an army that is too weak before one that can fight
  if (lot?.every((armee, i) => i === 0 || capable(lot[i - 1]!, lot) || !capable(armee, lot)))
    return { regle, lot, libres: [] };
  return { regle, lot: completer(libre), libres: troupes.filter(Boolean) };
}

/** The best armies that differ by one dragon, which the set doesn't use. A stronger one would break the set's rule. */
function echanger(toutes: Lot, armee: ArmeeNotee, lot: Lot): Lot {
  const libres = sans(toutes, ...lot.filter((autre) => autre !== armee));
  const voisine = ({ places, note }: ArmeeNotee) =>
    note <= armee.note && places.filter((place) => armee.places.includes(place)).length === 2;
  return libres.filter(voisine).slice(0, ECHANGES);
}

function choisir(arene: Arene, toutes: Lot) {
  const { dragons } = arene.joueur;
  const possibles = Math.min(ARMEES_MAX, Math.floor(dragons.length / 3));
  const libre = meilleurLot(toutes, Math.min(possibles, TETE)) ?? [];
  const lots = REGLES.map((regle) => composerLot(toutes, libre, possibles, regle)).map((choix) => ({
    ...choix,
    echanges: choix.lot.map((armee) => echanger(toutes, armee, choix.lot)),
  }));
  const conseille = lots[0]!.lot;
  const vertes = toutes.filter((armee) => verts(arene, armee) === 3);
  return {
    lots,
    /** The recommended set, then what the other dragons can field. */
    partition: [...conseille, ...distinctes(sans(toutes, ...conseille))].sort(parNote),
    /** By dragon, its best army in a troop that all three lead well. */
    vertes: dragons.map((_, place) => vertes.find(({ places }) => places.includes(place))),
    fermieres: toutes.slice(0, FERMIERES),
  };
}

/**
 * Chooses every army of the showcase. Most notes come from a guessed formation, so each army chosen plays all its
 * formations, and the choice is made again until none of them gains by it.
 */
export function choisirTout(arene: Arene, jouees: Lot) {
  /** Of an army that is known to stand at its best: the best formation of its dragons in another troop. */
  const autreTroupe = new Map<ArmeeNotee, ArmeeNotee>();
  function affiner(armee: ArmeeNotee) {
    const essais = formations(armee.places)
      .map((formation) => noter(arene, formation))
      .sort(parNote);
    const meilleure = essais[0]!.note > armee.note ? essais[0]! : armee;
    autreTroupe.set(meilleure, essais.find(({ troupe }) => troupe !== meilleure.troupe)!);
    return meilleure;
  }

  for (let toutes = jouees; ; ) {
    const choix = choisir(arene, toutes);
    const choisies = new Set([
      ...choix.lots.flatMap(({ lot, echanges }) => [...lot, ...echanges.flat()]),
      ...choix.partition,
      ...choix.vertes,
      ...choix.fermieres,
    ]);
    const affinees = toutes.map((armee) =>
      choisies.has(armee) && !autreTroupe.has(armee) ? affiner(armee) : armee,
    );
    if (affinees.every((armee, i) => armee === toutes[i])) return { ...choix, autreTroupe };
    toutes = affinees.sort(parNote);
  }
}
