import { type Arene, type Formation, formations, ouvrirArene, verts } from './arene/arene';
import { type ArmeeMesuree, eprouver } from './arene/epreuves';
import { type Suivi, sans } from './arene/joutes';
import { jouter } from './arene/memoire';
import { type ArmeeNotee, noter, parNote } from './arene/mesure';
import type { TroupeArmee } from './combat/combattant';
import { meilleurLot, suivreRegle } from './composition/modeles';

type Lot = readonly ArmeeNotee[];
type Variante = { kind: 'troupe' | 'dragon'; armee: ArmeeMesuree; entre?: string; sort?: string };

/** The troops of the first three armies by each rule, the recommended one first; null is any troop. */
const REGLES: readonly (readonly [string, readonly (TroupeArmee | null)[]])[] = [
  ['cavBouc', ['cavalerie', 'bouclier', null]],
  ['stricte', ['cavalerie', 'bouclier', 'piquier']],
  ['libre', [null, null, null]],
];
const ARMEES_MAX = 5;
const TETE = 3;
/** An army is fit for fights from this share of the first one's strike. */
const CAPABLE = 0.5;
const ECHANGES = 2;
/** Farm lists are short, and drawn from the player's best armies. */
const PAR_LISTE = 3;
const FERMIERES = 150;
const TUILES_MONTREES = 5;

/** The player's armies, each measured once against the same opponents. */
type Salle = {
  ids: readonly string[];
  arene: Arene;
  toutes: Lot;
  mesurer: (formation: Formation) => ArmeeMesuree;
};

function ouvrir(demande: Record<string, unknown>, suivre: Suivi): Salle | null {
  const arene = ouvrirArene(demande);
  const { armees: toutes } = jouter(arene, suivre);
  if (!toutes[0]) return null;
  const mesurees = new Map<Formation, ArmeeMesuree>();
  return {
    ids: arene.joueur.dragons.map(({ fiche }) => fiche.id),
    arene,
    toutes,
    mesurer(formation) {
      const mesuree = mesurees.get(formation) ?? eprouver(arene, formation);
      mesurees.set(formation, mesuree);
      return mesuree;
    },
  };
}

/** The same dragons with their next best troop, then the best exchanges with a dragon that the set doesn't use. */
function varier({ ids, arene, toutes, mesurer }: Salle, armee: ArmeeNotee, lot: Lot): Variante[] {
  const [troupe] = formations(armee.places)
    .filter((formation) => formation.troupe !== armee.troupe)
    .map((formation) => noter(arene, formation))
    .sort(parNote);
  const pris = new Set(lot.flatMap(({ places }) => places));
  const echanges = toutes
    .map((autre) => ({ autre, entrent: autre.places.filter((place) => !armee.places.includes(place)) }))
    .filter(({ entrent }) => entrent.length === 1 && !pris.has(entrent[0]!))
    .slice(0, ECHANGES)
    .map(({ autre, entrent }): Variante => {
      const sort = armee.places.find((place) => !autre.places.includes(place))!;
      return { kind: 'dragon', armee: mesurer(autre), entre: ids[entrent[0]!], sort: ids[sort] };
    });
  return [{ kind: 'troupe', armee: mesurer(troupe!) }, ...echanges];
}

/** Up to five armies whose first three follow the rule, or none when the player lacks the dragons for it. */
function composerLot({ ids, toutes }: Salle, [regle, troupes]: (typeof REGLES)[number]) {
  const possibles = Math.min(ARMEES_MAX, Math.floor(ids.length / 3));
  const selon = possibles >= troupes.length ? suivreRegle(toutes, troupes) : null;
  const tete = selon ?? meilleurLot(toutes, Math.min(possibles, troupes.length)) ?? [];
  const suite = meilleurLot(sans(toutes, ...tete), possibles - tete.length) ?? [];
  return { regle, lot: [...tete.toSorted(parNote), ...suite], libres: selon ? [] : troupes.filter(Boolean) };
}

/** The armies in the order given, no dragon twice. */
function distinctes(armees: Lot, n = armees.length): Lot {
  const [premiere] = armees;
  return premiere && n > 0 ? [premiere, ...distinctes(sans(armees, premiere), n - 1)] : [];
}

const surTuile = ({ tuiles }: ArmeeMesuree, niveau: number) =>
  tuiles[niveau - 1]!.rasee + tuiles[niveau - 1]!.garde;

/** The armies that hunt the beast best, and those that keep the most troops on the highest tiles they clear. */
function fermer({ toutes, mesurer }: Salle) {
  const candidates = toutes.slice(0, FERMIERES);
  const meilleures = (valeur: (armee: ArmeeMesuree) => number) =>
    distinctes(
      candidates.toSorted((a, b) => valeur(mesurer(b)) - valeur(mesurer(a))),
      PAR_LISTE,
    );
  const rasees = mesurer(toutes[0]!).tuiles.filter(({ rasee }) => rasee === 1);
  return {
    chasse: meilleures(({ bete }) => bete.detruit + bete.garde),
    tuiles: rasees.slice(-TUILES_MONTREES).map(({ niveau }) => ({
      niveau,
      armees: meilleures((armee) => surTuile(armee, niveau))
        .map(mesurer)
        .map(({ ids, troop, tuiles }) => ({ ids, troop, tuiles: [tuiles[niveau - 1]!] })),
    })),
  };
}

/** Where each dragon serves best, with whom, and what its best army with a well-led troop does. */
function placer({ ids, arene, toutes, mesurer }: Salle, combat: Lot, chasse: Lot, partition: Lot) {
  const forte = (armee: ArmeeNotee) => mesurer(armee).frappe >= CAPABLE * mesurer(combat[0]!).frappe;
  const role = (sienne: (armee: ArmeeNotee) => boolean) => {
    if (combat.filter(forte).some(sienne)) return 'combat';
    if (chasse.some(sienne)) return 'farm';
    const armee = partition.find(sienne);
    if (!armee) return 'repos';
    return forte(armee) ? 'armee' : 'tuiles';
  };
  return ids.map((id, place) => {
    const siennes = toutes.filter(({ places }) => places.includes(place));
    const verte = siennes.find((armee) => verts(arene, armee) === 3);
    const { troop, duels, nDuels, garde } = mesurer(verte ?? siennes[0]!);
    return {
      id,
      role: role(({ places }) => places.includes(place)),
      partenaires: (verte ?? siennes[0]!).places
        .filter((autre) => autre !== place)
        .map((autre) => ids[autre]),
      ...(verte && { meilleure: { troop, duels, nDuels, garde } }),
    };
  });
}

/** Everything that the player's dragons can do, in one report. The app keeps its last ones: it stays small. */
export function presenter(demande: Record<string, unknown>, suivre: Suivi = () => {}) {
  const salle = ouvrir(demande, suivre);
  if (!salle) return { erreur: 'moins de 3 dragons' };
  const montrer = (lot: Lot) => ({ armees: lot.map(salle.mesurer) });
  const montrerVariantes = (lot: Lot) => ({
    armees: lot.map((armee) => ({ ...salle.mesurer(armee), variantes: varier(salle, armee, lot) })),
  });
  const lots = REGLES.map((regle) => composerLot(salle, regle));
  const conseille = lots[0]!.lot;
  const { chasse, tuiles } = fermer(salle);
  const partition = distinctes(salle.toutes);
  return {
    version: 2,
    dragons: salle.ids.length,
    trios: salle.toutes.length,
    adversaires: { mode: 'fictifs' },
    cinq: { meilleur: montrerVariantes(conseille) },
    combat: { meilleur: montrer(conseille.slice(0, TETE)) },
    lots: lots.map(({ regle, lot, libres }) => {
      const identique = lot.every((armee) => conseille.includes(armee));
      return { regle, lot: identique ? montrer(lot) : montrerVariantes(lot), identique, libres };
    }),
    farm: { chasse: montrer(chasse).armees, tuiles },
    partition: montrer(partition).armees,
    roster: placer(salle, conseille, chasse, partition),
  };
}
