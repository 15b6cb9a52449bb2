import { VANGUARD_LEVEL } from '@/data/avantGardes';
import { bete, JOUEURS } from './adversaires';
import { aligner, armeeVide, CENTRE, combattre, faits } from './combat';
import { ADVERSAIRES, type ArmeeNotee, type Ecurie, equipeDe, formations, noter } from './joutes';

/** A line of the result card: a text of the app and what fills it. */
export type Raison = { key: string; params: Record<string, string | number> };

export const POSITIONS = ['Flanc gauche', 'Centre', 'Flanc droit'] as const;

/** What the reasons of an army are drawn from. */
export type Dossier = {
  ecurie: Ecurie;
  /** One army for each trio of the player's dragons, best first. */
  toutes: readonly ArmeeNotee[];
  /** The armies of the result. */
  lot: readonly ArmeeNotee[];
};

const raison = (cle: string, params: Raison['params'] = {}): Raison => ({ key: `reco.why.${cle}`, params });

const pourcent = (part: number) => Math.round(100 * part);

/** The texts call armies level when they are less than this apart, in percent. */
const PROCHE = 4;
/** Beyond this the second choice is no real one. */
const LOIN = 25;

/** By how many percent the second army does worse than the first. */
const ecart = (premiere: ArmeeNotee, seconde: ArmeeNotee) => pourcent(1 - seconde.note / premiere.note);

const meilleure = (armees: readonly ArmeeNotee[]) => armees.reduce((a, b) => (b.note > a.note ? b : a));

/** The dragon that is hardest to replace by one that no army uses, and how much it matters. */
function remplacement({ ecurie, toutes, lot }: Dossier, armee: ArmeeNotee): Raison[] {
  const pris = new Set(lot.flatMap(({ places }) => places));
  const choix = armee.places.flatMap((dragon) => {
    const reste = armee.places.filter((autre) => autre !== dragon);
    const seconde = toutes.find(
      ({ places }) =>
        reste.every((autre) => places.includes(autre)) &&
        places.every((autre) => reste.includes(autre) || !pris.has(autre)),
    );
    const alt = seconde?.places.find((autre) => !reste.includes(autre));
    return seconde && alt !== undefined ? [{ dragon, alt, pct: ecart(armee, seconde) }] : [];
  });
  const [cle] = choix.sort((a, b) => b.pct - a.pct);
  if (!cle) return [];
  const { id, nameFr } = ecurie[cle.alt]!.arc.dragon.fiche;
  const params = { dragon: ecurie[cle.dragon]!.arc.dragon.fiche.id, alt: id, altFr: nameFr };
  if (cle.pct < PROCHE) return [raison('pickClose', params)];
  return [cle.pct > LOIN ? raison('pickFar', params) : raison('pick', { ...params, pct: cle.pct })];
}

/** What the centre's place is worth to it, from the same dragons fighting in other places. */
function placement({ ecurie }: Dossier, armee: ArmeeNotee): Raison[] {
  const centre = armee.places[CENTRE];
  const dragon = ecurie[centre]!.arc.dragon.fiche.id;
  const autres = formations(armee.places)
    .filter(({ troupe }) => troupe === armee.troupe)
    .map((formation) => noter(ecurie, formation));
  const flancs = [0, 2].map((flanc) =>
    ecart(armee, meilleure(autres.filter(({ places }) => places[flanc] === centre))),
  );
  if (Math.max(...flancs) < PROCHE) return [raison('placeFree', { dragon })];
  const pct = Math.min(...flancs);
  return pct > 0 ? [raison('place', { dragon, pos: POSITIONS[CENTRE], pct })] : [];
}

function troupe({ ecurie }: Dossier, armee: ArmeeNotee): Raison {
  const autres = formations(armee.places)
    .filter((formation) => formation.troupe !== armee.troupe)
    .map((formation) => noter(ecurie, formation));
  const seconde = meilleure(autres);
  const pct = ecart(armee, seconde);
  if (pct > LOIN) return raison('troopOnly', { troop: armee.troupe });
  if (pct > 0) return raison('troopBest', { troop: armee.troupe, troop2: seconde.troupe, pct });
  return raison('troop', { troop: armee.troupe, n: verts(ecurie, armee) });
}

/** How many of the army's dragons lead its troop well. */
export const verts = (ecurie: Ecurie, armee: ArmeeNotee) =>
  equipeDe(ecurie, armee).filter(({ dragon }) => dragon.fiche.green.includes(armee.troupe)).length;

/** What each dragon does over all the army's fights. */
function bilan(ecurie: Ecurie, armee: ArmeeNotee) {
  const alignee = aligner(armeeVide(), equipeDe(ecurie, armee), armee.troupe);
  const pris = [0, 0, 0];
  const soigne = [0, 0, 0];
  for (const adversaire of ADVERSAIRES) {
    combattre(alignee, adversaire.armee);
    const combat = faits();
    for (let i = 0; i < 3; i++) {
      pris[i]! += combat.pris[i]!;
      soigne[i]! += combat.soigne[i]!;
    }
  }
  return { pris, soigne };
}

function frappeur({ ecurie }: Dossier, armee: ArmeeNotee): Raison {
  const { pris } = bilan(ecurie, armee);
  const i = pris.indexOf(Math.max(...pris));
  return raison('dealer', {
    dragon: ecurie[armee.places[i]!]!.arc.dragon.fiche.id,
    pct: pourcent(pris[i]! / (pris[0]! + pris[1]! + pris[2]!)),
  });
}

/** How it does against the beast of the player's level, or against players who are at least its match. */
function resultat({ ecurie }: Dossier, armee: ArmeeNotee): Raison[] {
  const niveau = Math.max(...ecurie.map(({ arc }) => arc.dragon.level));
  const alignee = aligner(armeeVide(), equipeDe(ecurie, armee), armee.troupe);
  const chasse = combattre(alignee, bete(niveau));
  if (chasse.detruit === 1) {
    const lost = Math.round(faits().perdus.reduce((somme, perdus) => somme + perdus, 0));
    return [raison('resultBeast', { rounds: chasse.manches, lost })];
  }
  const durs = JOUEURS.map((joueur) => combattre(alignee, joueur.armee))
    .filter(({ garde, detruit }) => garde + detruit <= 1)
    .slice(0, 4);
  if (durs.length === 0) return [];
  const part = (cle: 'detruit' | 'garde') =>
    pourcent(durs.reduce((somme, duel) => somme + duel[cle], 0) / durs.length);
  return [raison('resultPvp', { dest: part('detruit'), keep: part('garde') })];
}

function centre({ ecurie }: Dossier, armee: ArmeeNotee): Raison {
  const { fiche, level } = ecurie[armee.places[CENTRE]]!.arc.dragon;
  return raison(level < VANGUARD_LEVEL ? 'centreLocked' : 'centre', { dragon: fiche.id });
}

/** Why this army, in the order in which a player asks. */
export const expliquer = (dossier: Dossier, armee: ArmeeNotee): Raison[] => [
  ...resultat(dossier, armee),
  frappeur(dossier, armee),
  ...remplacement(dossier, armee),
  centre(dossier, armee),
  ...placement(dossier, armee),
  troupe(dossier, armee),
];
