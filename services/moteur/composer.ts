/*
 * Answers a player's request with a set of armies, each with its commander and reasons, and the
 * dragons left over. `composer` opens an arena from the request, has the candidate armies played,
 * picks some by the model, refines and measures them, then sorts them by note. That sorted `lot`
 * fixes the order for all that follows: commanders, provenances and `picks` are matched to armies
 * by index.
 */
import { POSITIONS } from '@/composer/armees';
import { MODELES } from '@/composer/modele';
import { borner } from '@/core/borner';
import { nombre } from '@/core/lecture';
import type { CleCommandant } from '@/data/commandants';
import type { DragonCatalogue } from '@/data/dragons';
import { ARMEES_MAX } from '@/data/limites';
import { idsDe, ouvrirArene, verts } from './arene/arene';
import { affiner, type Suivi } from './arene/joutes';
import { jouter } from './arene/memoire';
import { mesurer, parNote } from './arene/mesure';
import type { TroupeArmee } from './combat/combattant';
import { nommer } from './composition/commandants';
import { choisir } from './composition/modeles';
import { expliquer, provenir, type Raison } from './composition/raisons';

type DragonDecrit = Pick<DragonCatalogue, 'id' | 'nameFr' | 'rarity' | 'breed' | 'green' | 'red'>;

type ArmeeComposee = {
  dragons: { position: (typeof POSITIONS)[number]; d: DragonDecrit }[];
  troop: TroupeArmee;
  troopBenefit: number;
  commander: { k: CleCommandant };
  puissance: number;
  tenue: number;
  reasons: Raison[];
};

/** An army of a result, as the app sends it back to ask what to upgrade. */
type Choisie = { ids: string[]; troop: TroupeArmee };

/**
 * `picks` follows the order of `armies`. It holds ids because places are mere indexes into this
 * arena's dragons.
 */
export type Composition = { armies: ArmeeComposee[]; benched: DragonDecrit[]; picks: Choisie[] };

/** The player's best armies by the model asked for, with what each owes its place to. */
export function composer(demande: Record<string, unknown>, suivre: Suivi = () => {}): Composition {
  const arene = ouvrirArene(demande);
  const { joueur } = arene;
  const { armees: toutes, connues } = jouter(arene, suivre);
  // An unknown or absent objective falls back to the Arbiter.
  const modele = MODELES.find((cle) => cle === demande.objective) ?? 'arbitre';
  // An army takes three dragons, so 11 dragons make three armies at most.
  const possibles = Math.min(ARMEES_MAX, Math.floor(joueur.dragons.length / 3));
  // A `k` that truncates to 0 asks for the maximum: 0.4 does, while 2.9 asks for 2.
  const n = borner(Math.trunc(nombre(demande.k)) || ARMEES_MAX, 1, possibles);
  // The Arbiter, after the two others, has only the last two of the four steps to go through
  const choix = (fait: number, etape: 1 | 2) =>
    connues && modele === 'arbitre' ? suivre(fait, n, etape, 2) : suivre(fait, n, etape + 2);
  choix(0, 1);
  // Sorting comes last, since refining can change an army's places and so its note.
  const lot = choisir(modele, toutes, n)
    .map(({ places }) => mesurer(arene, affiner(arene, places)))
    .sort(parNote);
  const dossier = { arene, toutes, modele, lot, restants: Array.isArray(demande.pris) };
  const provenances = provenir(dossier);
  // Commanders are not shared between armies, so `conseils[i]!` below needs at least as many
  // commanders as armies.
  const conseils = nommer(arene, lot);
  const armies = lot.map((armee, i) => {
    choix(i, 2);
    return {
      dragons: armee.places.map((place, siege) => ({
        position: POSITIONS[siege]!,
        d: decrire(joueur.dragons[place]!.fiche),
      })),
      troop: armee.troupe,
      troopBenefit: verts(arene, armee),
      commander: { k: conseils[i]!.k },
      puissance: Math.round(armee.puissance),
      tenue: Math.round(armee.tenue),
      reasons: [...expliquer(dossier, armee, conseils[i]!), ...provenances[i]!],
    };
  });
  // Taken from the refined armies, so that the bench matches what is returned.
  const pris = new Set(lot.flatMap(({ places }) => places));
  return {
    armies,
    benched: joueur.dragons.filter((_, i) => !pris.has(i)).map(({ fiche }) => decrire(fiche)),
    picks: lot.map((armee) => ({ ids: idsDe(arene, armee), troop: armee.troupe })),
  };
}

/**
 * Keeps the other fields of the catalogue entry out of the answer.
 */
const decrire = ({ id, nameFr, rarity, breed, green, red }: DragonCatalogue): DragonDecrit => ({
  id,
  nameFr,
  rarity,
  breed,
  green,
  red,
});
