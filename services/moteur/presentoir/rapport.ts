import { type Arene, idsDe, ouvrirArene } from '../arene/arene';
import { type ArmeeMesuree, eprouver } from '../arene/epreuves';
import type { Suivi } from '../arene/joutes';
import { jouter } from '../arene/memoire';
import type { ArmeeNotee } from '../arene/mesure';
import { capable, choisirTout, distinctes, type Lot, TETE } from './choix';

const PAR_LISTE = 3;
const TUILES_MONTREES = 5;

type Epreuve = (armee: ArmeeNotee) => ArmeeMesuree;

// Shares are given as they are shown, so that a difference is that of the two figures beside it
const centiemes = (part: number) => Math.round(100 * part) / 100;
/** What still stands never reads as wholly destroyed. */
const entame = (part: number) => (part < 1 ? Math.min(0.99, centiemes(part)) : 1);

const tuile = ({ niveau, rasee, garde }: ArmeeMesuree['tuiles'][number]) => ({
  niveau,
  rasee: entame(rasee),
  garde: centiemes(garde),
});

/** What an army's card shows, and no more: the app keeps eleven reports. */
function carte(armee: ArmeeNotee, { joueurs, tuiles, bete, ...mesure }: ArmeeMesuree) {
  const parts = { detruit: centiemes(armee.detruit), garde: centiemes(armee.garde) };
  return {
    ...mesure,
    ...parts,
    // The app compares armies and sets by this figure: it is the one that ranks them here
    frappe: Math.round(10_000 * armee.note),
    // At the player's level the shares are the army's own, as every composer shows them
    joueurs: joueurs.map((duels, i) => (i === 1 ? { ...duels, ...parts } : duels)),
    tuiles: tuiles
      .filter(({ rasee }) => rasee === 1)
      .slice(-1)
      .map(tuile),
    bete: { detruit: entame(bete.detruit), garde: centiemes(bete.garde) },
  };
}

/** The armies that hunt the beast best, and those that keep the most troops on the highest tiles that any clears. */
function fermer(candidates: Lot, epreuve: Epreuve) {
  const meilleures = (valeur: (mesure: ArmeeMesuree) => number) =>
    distinctes(
      candidates.toSorted((a, b) => valeur(epreuve(b)) - valeur(epreuve(a))),
      PAR_LISTE,
    );
  // Who destroys all comes before who doesn't
  const bilan = (detruit: number, garde: number) => (detruit === 1 ? 2 : detruit) + garde;
  const rases = candidates.flatMap((armee) => epreuve(armee).tuiles.filter(({ rasee }) => rasee === 1));
  const niveaux = [...new Set(rases.map(({ niveau }) => niveau))].sort((a, b) => a - b);
  return {
    chasse: meilleures(({ bete }) => bilan(bete.detruit, bete.garde)),
    tuiles: niveaux.slice(-TUILES_MONTREES).map((niveau) => ({
      niveau,
      armees: meilleures(({ tuiles }) => bilan(tuiles[niveau - 1]!.rasee, tuiles[niveau - 1]!.garde))
        .map(epreuve)
        .map(({ ids, troop, tuiles }) => ({ ids, troop, tuiles: [tuile(tuiles[niveau - 1]!)] })),
    })),
  };
}

function roleDe(place: number, combat: Lot, chasse: Lot, partition: Lot) {
  const sienne = ({ places }: ArmeeNotee) => places.includes(place);
  if (combat.some((armee) => sienne(armee) && capable(armee, combat))) return 'combat';
  if (chasse.some(sienne)) return 'farm';
  const armee = partition.find(sienne);
  if (!armee) return 'repos';
  return capable(armee, combat) ? 'armee' : 'tuiles';
}

/** Each army meets players, tiles and the beast once, however often it is shown. */
function epreuves(arene: Arene): Epreuve {
  const mesures = new Map<ArmeeNotee, ArmeeMesuree>();
  return (armee) => {
    const mesure = mesures.get(armee) ?? eprouver(arene, armee);
    mesures.set(armee, mesure);
    return mesure;
  };
}

/** Everything that the player's dragons can do, in one report. */
export function presenter(demande: Record<string, unknown>, suivre: Suivi = () => {}) {
  const arene = ouvrirArene(demande);
  // Armies are gone through twice, and the player sees one count
  const { armees: toutes } = jouter(arene, (fait, total, etape) =>
    suivre(Math.floor((fait + (etape - 1) * total) / 2), total, 1, 2),
  );
  if (!toutes[0]) return { erreur: 'moins de 3 dragons' };
  suivre(toutes.length, toutes.length, 2, 2);

  const ids = arene.joueur.dragons.map(({ fiche }) => fiche.id);
  const epreuve = epreuves(arene);
  const montrees = new Set<ArmeeNotee>();
  function montrer(armee: ArmeeNotee) {
    montrees.add(armee);
    return carte(armee, epreuve(armee));
  }
  const { lots, partition, vertes, fermieres, autreTroupe } = choisirTout(arene, toutes);
  const enPlus = (armee: ArmeeNotee, autre: ArmeeNotee) =>
    ids[armee.places.find((place) => !autre.places.includes(place))!];
  const avecVariantes = ({ lot, echanges }: (typeof lots)[number]) => ({
    armees: lot.map((armee, i) => ({
      ...montrer(armee),
      variantes: [
        { kind: 'troupe', armee: montrer(autreTroupe.get(armee)!), entre: undefined, sort: undefined },
        ...echanges[i]!.map((autre) => ({
          kind: 'dragon',
          armee: montrer(autre),
          entre: enPlus(autre, armee),
          sort: enPlus(armee, autre),
        })),
      ],
    })),
  });

  const conseille = lots[0]!.lot;
  const combat = {
    cinq: { meilleur: avecVariantes(lots[0]!) },
    combat: { meilleur: { armees: conseille.slice(0, TETE).map(montrer) } },
    lots: lots.map((choix, i) => {
      const { regle, lot, libres } = choix;
      const identique = lots
        .slice(0, i || 1)
        .some((avant) => lot.every((armee) => avant.lot.includes(armee)));
      return {
        regle,
        lot: identique ? { armees: lot.map(montrer) } : avecVariantes(choix),
        identique,
        libres,
      };
    }),
    partition: partition.map(montrer),
  };
  // No card of the other tabs may do better at farming than the farm's first
  const { chasse, tuiles } = fermer([...new Set([...fermieres, ...montrees])], epreuve);
  return {
    version: 2,
    dragons: ids.length,
    trios: toutes.length,
    adversaires: { mode: 'fictifs', n: arene.adversaires.joueurs.length },
    ...combat,
    farm: { chasse: chasse.map(montrer), tuiles },
    roster: ids.map((id, place) => {
      const role = roleDe(place, conseille, chasse, partition);
      const verte = vertes[place];
      if (!verte) return { id, role, partenaires: [], meilleure: undefined };
      const { troop, duels, nDuels, garde } = montrer(verte);
      const partenaires = idsDe(arene, verte).filter((autre) => autre !== id);
      return { id, role, partenaires, meilleure: { troop, duels, nDuels, garde } };
    }),
  };
}

export type Rapport = Exclude<ReturnType<typeof presenter>, { erreur: string }>;
