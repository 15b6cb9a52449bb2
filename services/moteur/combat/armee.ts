import { MANCHES } from './capacites';
import { type Combattant, type Effets, effetsVides, RANGEE, TROUPES, type TroupeArmee } from './combattant';

/** An army as the fight reads it: lists by seat (left, centre, right), or by round and then by seat. */
export type Armee = {
  troupes: Float64Array;
  attaque: Float64Array;
  type: Uint8Array;
  /** By seat, then by kind of damage. */
  resistance: Float64Array;
  /** The share of the enemy's blows that each dragon draws. */
  cible: Float64Array;
  chasse: { attaque: Float64Array; resistance: Float64Array };
  /** Its place in `TROUPES`; none for the game's own enemies. */
  troupe: number;
  frappe: Float64Array;
  tenue: Float64Array;
  initiative: Float64Array;
  soin: Float64Array;
  /** What it does to the enemy in each round. */
  malus: Effets;
};

export const armeeVide = (): Armee => ({
  troupes: new Float64Array(3),
  attaque: new Float64Array(3),
  type: new Uint8Array(3),
  resistance: new Float64Array(9),
  cible: new Float64Array(3).fill(1),
  chasse: { attaque: new Float64Array(3).fill(1), resistance: new Float64Array(3).fill(1) },
  troupe: -1,
  frappe: new Float64Array(3 * MANCHES),
  tenue: new Float64Array(3 * MANCHES),
  initiative: new Float64Array(3 * MANCHES),
  soin: new Float64Array(3 * MANCHES),
  malus: effetsVides(),
});

export const CENTRE = 1;

/** Three dragons from the left flank to the right one. */
export type Equipe = readonly [Combattant, Combattant, Combattant];

/** What a commander brings; `ennemis` is what it does to the enemy. */
export type Appui = { sieges: readonly [Effets, Effets, Effets]; ennemis: Effets };

const appuiVide = (): Appui => ({
  sieges: [effetsVides(), effetsVides(), effetsVides()],
  ennemis: effetsVides(),
});
const SANS_APPUI = appuiVide();
const bonus = appuiVide().sieges;

/** Draws up an army in `armee`. Hundreds of thousands are drawn up for one player: it takes no new memory. */
export function aligner(armee: Armee, equipe: Equipe, troupe: TroupeArmee, appui = SANS_APPUI): Armee {
  const [gauche, centre, droit] = equipe;
  armee.troupe = TROUPES.indexOf(troupe);
  for (let k = 0; k < armee.malus.length; k++) {
    armee.malus[k] = gauche.ennemis[k]! + centre.ennemis[k]! + droit.ennemis[k]! + appui.ennemis[k]!;
    const allies = gauche.allies[k]! + centre.allies[k]! + droit.allies[k]!;
    for (let i = 0; i < 3; i++) bonus[i]![k] = equipe[i]!.soi[k]! + allies + appui.sieges[i]![k]!;
  }
  ouvrirAvantGarde(equipe);
  for (let i = 0; i < 3; i++) {
    const dragon = equipe[i]!;
    armee.troupes[i] = dragon.troupes;
    armee.attaque[i] = dragon.attaque;
    armee.type[i] = dragon.type;
    for (let type = 0; type < 3; type++) armee.resistance[3 * i + type] = dragon.resistance[type]!;
    armee.cible[i] = dragon.cible;
    armee.chasse.attaque[i] = dragon.chasse.attaque;
    armee.chasse.resistance[i] = dragon.chasse.resistance;
    const combo = 1 + synergie(dragon, equipe);
    for (let r = 0; r < MANCHES; r++) {
      const k = 3 * r + i;
      armee.frappe[k] = (1 + dragon.ordre[r]! * combo) * (1 + bonus[i]![RANGEE.degats + r]!);
      armee.tenue[k] = 1 + bonus[i]![RANGEE.tenue + r]!;
      armee.initiative[k] = dragon.initiative * (1 + bonus[i]![RANGEE.initiative + r]!);
      armee.soin[k] = bonus[i]![RANGEE.troupes + r]!;
    }
  }
  return armee;
}

/** What the states that the army holds add to a dragon's order. */
function synergie({ combo }: Combattant, equipe: Equipe) {
  if (!combo) return 0;
  const { etat, fois } = combo;
  return fois * Math.min(1, equipe[0].etats[etat]! + equipe[1].etats[etat]! + equipe[2].etats[etat]!);
}

/** The vanguard ability: 10 % for the centre, half as much for the flank that it favours. */
function ouvrirAvantGarde(equipe: Equipe) {
  const { avantGarde } = equipe[CENTRE];
  if (!avantGarde) return;
  const { centre, flanc, type, cote } = avantGarde;
  const touche = type === undefined || equipe[cote]!.type === type;
  for (let r = 0; r < MANCHES; r++) {
    bonus[CENTRE][RANGEE[centre] + r]! += 0.1;
    if (touche) bonus[cote]![RANGEE[flanc] + r]! += 0.05;
  }
}
