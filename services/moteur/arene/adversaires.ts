import { findDragon } from '@/data/dragons';
import { MESURES } from '@/data/mesures';
import { allNodes } from '@/data/recherche';
import { type Armee, aligner, armeeVide } from '../combat/armee';
import { combattant, TROUPES, type TroupeArmee } from '../combat/combattant';
import { HABITUDE_MAX, type Joueur, lireJoueur, NIVEAU_MAX } from '../joueur';

/** From a first army to the strongest: every account has opponents at its height, and room to grow. */
const ECHELONS = [2, 5, 9, 14, 20, 27, 36, 47, 60];

const etoilesA = (niveau: number) => 1 + Math.floor(niveau / 7);

/** An account that has advanced in everything as its dragons have. */
function joueurType(niveau: number): Joueur {
  const part = niveau / NIVEAU_MAX;
  const dragon = {
    owned: true,
    level: niveau,
    stars: etoilesA(niveau),
    habits: Array(5).fill(Math.floor(part * HABITUDE_MAX)),
  };
  return lireJoueur({
    data: Object.fromEntries(MESURES.map(({ id }) => [id, dragon])),
    research: Object.fromEntries(allNodes().map(({ id, max }) => [id, Math.floor(part * max)])),
  });
}

/** Three dragons that lead the troop well; the higher the rung, the better they are. */
function armeeDeJoueur(joueur: Joueur, troupe: TroupeArmee, echelon: number): Armee {
  const verts = MESURES.filter(({ id }) => findDragon(id)?.green.includes(troupe));
  const equipe = verts.slice(echelon, echelon + 3).map(({ id }) => {
    const dragon = joueur.dragons.find(({ fiche }) => fiche.id === id)!;
    return combattant(joueur, dragon, troupe);
  });
  return aligner(armeeVide(), [equipe[1]!, equipe[0]!, equipe[2]!], troupe);
}

/** The beast of a level: three heads, each with its own kind of damage. `force` makes it bigger. */
export function bete(niveau: number, force = 1): Armee {
  const armee = armeeVide();
  const stats = 10 * (1 + niveau / 20) * (1 + 0.05 * (etoilesA(niveau) - 1));
  armee.troupes.fill(force * (1500 + 200 * niveau));
  armee.attaque.fill(stats);
  armee.resistance.fill(stats);
  armee.initiative.fill(stats);
  armee.frappe.fill(1.5);
  armee.tenue.fill(1);
  armee.type.set([0, 1, 2]);
  return armee;
}

/** A dozen armies of players of a level; `force` multiplies their troops. */
export function joueursDe(niveau: number, force = 1): Armee[] {
  const joueur = joueurType(niveau);
  return TROUPES.flatMap((troupe) =>
    [0, 2, 4].map((rang) => {
      const armee = armeeDeJoueur(joueur, troupe, rang);
      return { ...armee, troupes: armee.troupes.map((troupes) => force * troupes) };
    }),
  );
}

/** Thirty-six armies of players: one of each troop on every rung. */
export const JOUEURS: readonly Armee[] = ECHELONS.flatMap((niveau, i) => {
  const joueur = joueurType(niveau);
  return TROUPES.map((troupe) => armeeDeJoueur(joueur, troupe, ECHELONS.length - 1 - i));
});

/** One beast on every rung. */
export const BETES: readonly Armee[] = ECHELONS.map((niveau) => bete(niveau));
