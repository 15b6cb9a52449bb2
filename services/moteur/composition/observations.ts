import { bete, JOUEURS } from '../arene/adversaires';
import { type ArmeeNotee, aSaHauteur, type Ecurie, equipeDe } from '../arene/joutes';
import { aligner, armeeVide, type Equipe } from '../combat/armee';
import { aideLesAutres } from '../combat/capacites';
import { combattre, faits, type Issue } from '../combat/combat';
import { type Combattant, combattant, RANGEE } from '../combat/combattant';
import type { Joueur } from '../joueur';
import type { Modele } from './modeles';

/** What the reasons of a result are drawn from. */
export type Dossier = {
  joueur: Joueur;
  ecurie: Ecurie;
  /** One army for each trio of the player's dragons, best first. */
  toutes: readonly ArmeeNotee[];
  modele: Modele;
  lot: readonly ArmeeNotee[];
};

const somme = (valeurs: Iterable<number>) => [...valeurs].reduce((total, valeur) => total + valeur, 0);

/** Fights each opponent once; gives how it ended and what each dragon did. */
function jouer(equipe: Equipe, { troupe }: ArmeeNotee, adversaires: Parameters<typeof combattre>[1][]) {
  const armee = aligner(armeeVide(), equipe, troupe);
  return adversaires.map((adversaire) => ({ ...combattre(armee, adversaire), ...faits() }));
}

export type Observation = {
  equipe: Equipe;
  /** Against the beast of the player's level, and the troops lost to it. */
  bete: Issue & { perdus: number };
  joueurs: readonly Issue[];
  /** The share of the army's damage that each dragon deals. */
  degats: readonly number[];
  /** The troops that each dragon brings back in a close fight. */
  soins: readonly number[];
};

export function observer({ joueur, ecurie }: Dossier, armee: ArmeeNotee): Observation {
  const equipe = equipeDe(ecurie, armee);
  const niveau = Math.max(...joueur.dragons.map(({ level }) => level));
  const [chasse] = jouer(equipe, armee, [bete(niveau)]);
  const combats = jouer(equipe, armee, [...aSaHauteur(ecurie, armee)]);
  const pris = equipe.map((_, i) => somme(combats.map((combat) => combat.pris[i]!)));
  const soignes = somme(combats.flatMap(({ soigne }) => soigne)) / combats.length;
  const parts = equipe.map(({ allies }) => somme(allies.slice(RANGEE.troupes)));
  return {
    equipe,
    bete: { ...chasse!, perdus: somme(chasse!.perdus) },
    joueurs: jouer(equipe, armee, [...JOUEURS]),
    degats: pris.map((part) => part / somme(pris)),
    soins: parts.map((part) => part && (soignes * part) / somme(parts)),
  };
}

/** What a dragon's habit brings another one of its army: more damage and more troops kept, as fractions. */
export type Entraide = { de: Combattant; habitude: number; a: Combattant; degats: number; garde: number };

/** Found by fighting again without the habit. */
export function entraides({ joueur, ecurie }: Dossier, armee: ArmeeNotee): Entraide[] {
  const adversaires = [...aSaHauteur(ecurie, armee)];
  const equipe = equipeDe(ecurie, armee);
  const bilan = (autre: Equipe) => {
    const combats = jouer(autre, armee, adversaires);
    return equipe.map(({ troupes }, i) => ({
      pris: somme(combats.map(({ pris }) => pris[i]!)),
      gardes: somme(combats.map(({ perdus }) => troupes - perdus[i]!)),
    }));
  };
  const avec = bilan(equipe);
  return equipe.flatMap((de, place) =>
    de.dragon.habits.flatMap((rang, habitude) => {
      if (rang === 0 || !aideLesAutres(de.dragon.fiche.id, habitude)) return [];
      const prive = { ...de.dragon, habits: de.dragon.habits.with(habitude, 0) };
      const [gauche, centre, droit] = equipe.with(place, combattant(joueur, prive, armee.troupe));
      const sans = bilan([gauche!, centre!, droit!]);
      return equipe.flatMap((a, i) =>
        i === place
          ? []
          : [
              {
                de,
                habitude,
                a,
                degats: avec[i]!.pris / sans[i]!.pris - 1,
                garde: avec[i]!.gardes / sans[i]!.gardes - 1,
              },
            ],
      );
    }),
  );
}
