import { VANGUARD_LEVEL } from '@/data/avantGardes';
import { content } from '@/i18n/catalogues/en/content';
import { type ArmeeNotee, equipeDe, formations, noter } from '../arene/joutes';
import { CENTRE } from '../combat/armee';
import type { Issue } from '../combat/combat';
import type { Conseil } from './commandants';
import { choisir } from './modeles';
import { type Dossier, entraides, type Observation } from './observations';

/** A line of the result card: a text of the app and what fills it. */
export type Raison = { key: string; params: Record<string, string | number> };

export const POSITIONS = ['Flanc gauche', 'Centre', 'Flanc droit'] as const;

/** The texts call armies level when they are less than this apart, in percent. */
const PROCHE = 4;
/** Beyond this the second choice is no real one. */
const LOIN = 25;
/** Fewer troops healed in a fight are not worth a line. */
const SOINS = 100;
const LIGNES_MAX = 8;

const raison = (cle: string, params: Raison['params'] = {}): Raison => ({ key: `reco.why.${cle}`, params });

const pourcent = (part: number) => Math.round(100 * part);
const meilleure = (armees: readonly ArmeeNotee[]) => armees.reduce((a, b) => (b.note > a.note ? b : a));
const moyenne = (issues: readonly Issue[], cle: 'detruit' | 'garde') =>
  issues.reduce((total, issue) => total + issue[cle], 0) / issues.length;

/** By how many percent the second army does worse than the first. */
const ecart = (premiere: ArmeeNotee, seconde: ArmeeNotee) => pourcent(1 - seconde.note / premiere.note);

/** The beast of the player's level when the army kills it, or else the players who are just too strong for it. */
function resultat({ bete, joueurs }: Observation): Raison[] {
  if (bete.detruit === 1)
    return [raison('resultBeast', { rounds: bete.manches, lost: Math.round(bete.perdus) })];
  const durs = joueurs
    .filter(({ garde, detruit }) => garde + detruit <= 1)
    .sort((a, b) => b.garde + b.detruit - a.garde - a.detruit)
    .slice(0, 4);
  if (durs.length === 0) return [];
  return [
    raison('resultPvp', { dest: pourcent(moyenne(durs, 'detruit')), keep: pourcent(moyenne(durs, 'garde')) }),
  ];
}

/** What the army does better than every other of the result. */
function records(sienne: Observation, autres: readonly Observation[]): Raison[] {
  const valeurs: Record<string, (armee: Observation) => number> = {
    fastest: ({ bete }) => (bete.detruit === 1 ? 1 / bete.manches : 0),
    hardest: ({ joueurs }) => moyenne(joueurs, 'detruit'),
    safest: ({ joueurs }) => moyenne(joueurs, 'garde'),
  };
  return Object.entries(valeurs)
    .filter(([, valeur]) => autres.length > 0 && autres.every((autre) => valeur(sienne) > valeur(autre)))
    .map(([cle]) => raison(cle));
}

function frappeur({ equipe, degats }: Observation): Raison {
  const part = Math.max(...degats);
  return raison('dealer', { dragon: equipe[degats.indexOf(part)]!.dragon.fiche.id, pct: pourcent(part) });
}

/** The habit by which a dragon helps another one the most. */
function apport(dossier: Dossier, armee: ArmeeNotee): Raison[] {
  const [aide] = entraides(dossier, armee)
    .filter(({ degats, garde }) => pourcent(degats) > 0 && pourcent(garde) > 0)
    .sort((a, b) => b.degats + b.garde - a.degats - a.garde);
  if (!aide) return [];
  const { id, habits } = aide.de.dragon.fiche;
  return [
    raison('apport', {
      de: id,
      a: aide.a.dragon.fiche.id,
      capFr: habits[aide.habitude]!,
      capEn: (content as Record<string, string>)[`dragon.${id}.habit.${aide.habitude}`] ?? '',
      pct: pourcent(aide.degats),
      keep: pourcent(aide.garde),
    }),
  ];
}

/** Who heals, and who draws the enemy's blows. */
function soutien({ equipe, soins }: Observation): Raison[] {
  return equipe.flatMap(({ cible, dragon: { fiche } }, i) => [
    ...(soins[i]! >= SOINS ? [raison('heal', { dragon: fiche.id, n: Math.round(soins[i]!) })] : []),
    ...(cible > 1 ? [raison('taunt', { dragon: fiche.id })] : []),
  ]);
}

/** The dragon that is hardest to replace by one that no army uses. */
function remplacement({ joueur, toutes, lot }: Dossier, armee: ArmeeNotee): Raison[] {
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
  const { id, nameFr } = joueur.dragons[cle.alt]!.fiche;
  const params = { dragon: joueur.dragons[cle.dragon]!.fiche.id, alt: id, altFr: nameFr };
  if (cle.pct < PROCHE) return [raison('pickClose', params)];
  return [cle.pct > LOIN ? raison('pickFar', params) : raison('pick', { ...params, pct: cle.pct })];
}

/** What the centre's place is worth to it, from the same dragons fighting in other places. */
function placement({ joueur, ecurie }: Dossier, armee: ArmeeNotee): Raison {
  const centre = armee.places[CENTRE];
  const { fiche, level } = joueur.dragons[centre]!;
  const dragon = fiche.id;
  const ailleurs = formations(armee.places).filter(
    ({ places, troupe }) => troupe === armee.troupe && places[CENTRE] !== centre,
  );
  const pct = ecart(armee, meilleure(ailleurs.map((formation) => noter(ecurie, formation))));
  if (pct >= PROCHE) return raison('place', { dragon, pos: POSITIONS[CENTRE], pct });
  return raison(level < VANGUARD_LEVEL ? 'centreLocked' : 'centre', { dragon });
}

/** How many of the army's dragons lead its troop well. */
export const verts = (dossier: Pick<Dossier, 'ecurie'>, armee: ArmeeNotee) =>
  equipeDe(dossier.ecurie, armee).filter(({ dragon }) => dragon.fiche.green.includes(armee.troupe)).length;

function troupe(dossier: Dossier, armee: ArmeeNotee): Raison {
  const autres = formations(armee.places).filter((formation) => formation.troupe !== armee.troupe);
  const seconde = meilleure(autres.map((formation) => noter(dossier.ecurie, formation)));
  const pct = ecart(armee, seconde);
  if (pct > LOIN) return raison('troopOnly', { troop: armee.troupe });
  if (pct > 0) return raison('troopBest', { troop: armee.troupe, troop2: seconde.troupe, pct });
  return raison('troop', { troop: armee.troupe, n: verts(dossier, armee) });
}

const commandant = ({ k, gain }: Conseil) =>
  pourcent(gain) > 0 ? [raison('commander', { commander: k, gain: pourcent(gain) })] : [];

/** The dragons that the player asked to see at another level than theirs. */
const aMonter = ({ equipe }: Observation) =>
  equipe
    .filter(({ dragon }) => dragon.actuel < dragon.level)
    .map(({ dragon: { fiche, level, actuel } }) => raison('niveau50', { dragon: fiche.id, level, actuel }));

/** From which model the Arbiter took each of its armies. */
export function provenir({ modele, toutes, lot }: Dossier): Raison[][] {
  if (modele !== 'arbitre') return lot.map(() => []);
  const brasier = choisir('brasier', toutes, lot.length);
  const cascade = choisir('cascade', toutes, lot.length);
  return lot.map((armee) => {
    if (!cascade.includes(armee)) return [raison('arbitreBrasier')];
    return [raison(brasier.includes(armee) ? 'arbitreDeux' : 'arbitreCascade')];
  });
}

/** Cascade ends with the dragons that its four first armies left, which is little against a beast. */
const restes = ({ modele }: Dossier, rang: number, { bete }: Observation) =>
  modele === 'cascade' && rang === 4 && bete.detruit < 1 ? [raison('leftovers')] : [];

/** Why this army, what matters most first. */
export function expliquer(
  dossier: Dossier,
  rang: number,
  observations: readonly Observation[],
  conseil: Conseil,
): Raison[] {
  const armee = dossier.lot[rang]!;
  const sienne = observations[rang]!;
  return [
    ...resultat(sienne),
    ...restes(dossier, rang, sienne),
    ...records(sienne, observations.toSpliced(rang, 1)),
    ...aMonter(sienne),
    ...remplacement(dossier, armee),
    frappeur(sienne),
    ...apport(dossier, armee),
    troupe(dossier, armee),
    ...commandant(conseil),
    ...soutien(sienne),
    placement(dossier, armee),
  ].slice(0, LIGNES_MAX);
}
