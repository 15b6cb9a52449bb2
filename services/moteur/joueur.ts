import { borner } from '@/core/borner';
import { champs, textes } from '@/core/lecture';
import { somme } from '@/core/somme';
import { DRAGONS, type DragonCatalogue } from '@/data/dragons';
import { ETOILES_MAX, HABITUDE_MAX, NIVEAU_MAX } from '@/data/limites';
import { allNodes } from '@/data/recherche';
import { HTREES, nodeId } from '@/data/reliques';
import { FACTEURS } from './etalonnage/facteurs';

export type DragonPossede = {
  fiche: DragonCatalogue;
  /** The level it fights at. */
  level: number;
  /** Its level in the game: another one when the player asks for level 50. */
  actuel: number;
  stars: number;
  /** Levels of its five habits; 0 for those that its stars don't unlock yet. */
  habits: readonly number[];
  /** The troops that it leads: those that the player typed, grown since, or else our estimate. */
  troupes: number;
  /** What a level adds to them. */
  parNiveau: number;
  /** What multiplies its stats, from the calibration. */
  facteur: number;
};

/** What counts in a fight of a player's record. */
export type Joueur = {
  dragons: readonly DragonPossede[];
  research: ReadonlyMap<string, number>;
  /** Ranks in the clusters that the house level opens. */
  heirloom: ReadonlyMap<string, number>;
  capitales: ReadonlySet<unknown>;
};

const NIVEAU_VISE = 50;

/** A dragon unlocks its habits one by one, every two stars. */
export const etoilesPour = (habitude: number) => 2 * (habitude + 1);

/** A whole number within bounds; the lowest one for anything else. */
function entier(valeur: unknown, min: number, max: number) {
  const nombre = typeof valeur === 'number' ? Math.trunc(valeur) : min;
  return borner(nombre || 0, min, max);
}

/** Troops that each level of these nodes adds to every dragon. */
export const ARMEES_DE_DRAGON: Readonly<Record<string, number>> = {
  soin_army1: 250,
  soin_army2: 500,
  soin_army3: 1000,
  soin_army4: 250,
};

/** Our estimate of the troops that a dragon carries: 1000, so many for each level, and what research adds. */
const PAR_NIVEAU = 150;
const estimer = (level: number, recherche: number) => 1000 + PAR_NIVEAU * level + recherche;

const troupesDeRecherche = (research: Joueur['research']) =>
  somme(Object.entries(ARMEES_DE_DRAGON).map(([noeud, troupes]) => troupes * (research.get(noeud) ?? 0)));

/**
 * Typed troops fight as they are on that day. A dragon that carried more than the estimate also gains more with
 * each level; research adds the same to all. Without their moment, or beside that of another number, they count as
 * typed today.
 */
function compterTroupes(troops: unknown, troopsAt: unknown, level: number, research: Joueur['research']) {
  const recherche = troupesDeRecherche(research);
  const typees = entier(troops, 0, Number.MAX_SAFE_INTEGER);
  if (typees === 0) return { troupes: estimer(level, recherche), parNiveau: PAR_NIVEAU };
  const releve = champs(troopsAt);
  const date = releve.troops === troops;
  const niveauAlors = date ? entier(releve.level, 1, NIVEAU_MAX) : level;
  const rechercheAlors = date ? troupesDeRecherche(lireRecherche(releve.army)) : recherche;
  const parNiveau = (PAR_NIVEAU * typees) / estimer(niveauAlors, rechercheAlors);
  const depuis = parNiveau * (level - niveauAlors) + recherche - rechercheAlors;
  return { troupes: Math.max(1, Math.round(typees + depuis)), parNiveau };
}

/** A dragon as it would be at another level. */
export const auNiveau = (dragon: DragonPossede, level: number): DragonPossede => ({
  ...dragon,
  level,
  troupes: Math.max(1, Math.round(dragon.troupes + dragon.parNiveau * (level - dragon.level))),
});

function lireDragon(
  fiche: DragonCatalogue,
  valeur: unknown,
  research: Joueur['research'],
): DragonPossede | null {
  const { owned, level, stars, habits, troops, troopsAt } = champs(valeur);
  if (owned !== true) return null;
  const actuel = entier(level, 1, NIVEAU_MAX);
  const etoiles = entier(stars, 1, ETOILES_MAX);
  const rangs = Array.isArray(habits) ? habits : [];
  return {
    fiche,
    level: actuel,
    actuel,
    stars: etoiles,
    habits: fiche.habits.map((_, i) => (etoiles >= etoilesPour(i) ? entier(rangs[i], 0, HABITUDE_MAX) : 0)),
    ...compterTroupes(troops, troopsAt, actuel, research),
    facteur: FACTEURS[fiche.id] ?? 1,
  };
}

function lireRecherche(valeur: unknown) {
  const niveaux = champs(valeur);
  return new Map(allNodes().map(({ id, max }) => [id, entier(niveaux[id], 0, max)]));
}

function lireReliques(valeur: unknown) {
  const { houseLevel, nodes } = champs(valeur);
  const maison = entier(houseLevel, 0, 1000);
  const rangs = champs(nodes);
  const ouvertes = new Map<string, number>();
  for (const { id, clusters } of HTREES)
    for (const [i, grappe] of clusters.entries()) {
      if (maison < grappe.gate) continue;
      const amplificateur = nodeId(id, i, 'a');
      ouvertes.set(amplificateur, entier(rangs[amplificateur], 0, grappe.ampMax));
      for (const [k, { max }] of grappe.nodes.entries())
        ouvertes.set(nodeId(id, i, k), entier(rangs[nodeId(id, i, k)], 0, max));
    }
  return ouvertes;
}

/**
 * Reads the record that a request carries; what is missing or out of bounds counts as not there yet. With a
 * level, all dragons are taken to have it.
 */
export function lireJoueur(
  demande: Record<string, unknown>,
  niveau = demande.niveau50 === true ? NIVEAU_VISE : undefined,
): Joueur {
  const fosse = champs(demande.data);
  const research = lireRecherche(demande.research);
  const dragons = DRAGONS.flatMap((fiche) => lireDragon(fiche, fosse[fiche.id], research) ?? []);
  return {
    dragons: niveau === undefined ? dragons : dragons.map((dragon) => auNiveau(dragon, niveau)),
    research,
    heirloom: lireReliques(demande.heirloom),
    capitales: new Set(textes(demande.capitales)),
  };
}
