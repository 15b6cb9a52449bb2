import { POSITIONS } from '@/composer/armees';
import type { Modele } from '@/composer/modele';
import { somme } from '@/core/somme';
import { VANGUARD_LEVEL } from '@/data/avantGardes';
import { content } from '@/i18n/catalogues/en/content';
import { type Arene, dragonsDe, formations, idsDe, verts } from '../arene/arene';
import { affiner } from '../arene/joutes';
import { type ArmeeNotee, hausse, type Mesure, noter } from '../arene/mesure';
import { CENTRE } from '../combat/armee';
import { capacitesDe } from '../combat/combattant';
import type { Conseil } from './commandants';
import { entraides } from './entraides';
import { choisir } from './modeles';

/** A line of the result card: a text of the app and what fills it. */
export type Raison = { key: string; params: Record<string, string | number> };

/** What the reasons of a result are drawn from. */
type Dossier = {
  arene: Arene;
  /** One army for each trio of the player's dragons, best first. */
  toutes: readonly ArmeeNotee[];
  modele: Modele;
  /** The armies of the result, best first. */
  lot: readonly Mesure[];
  /** They follow the player's main armies on the screen: none of them is the player's best or fifth. */
  restants: boolean;
};

/** The texts call armies level when they are less than this apart, in percent. */
const PROCHE = 4;
/** Beyond this the second choice is no real one. */
const LOIN = 25;
/** Fewer troops healed in a fight are not worth a line. */
const SOINS = 100;
const LIGNES_MAX = 9;

const raison = (cle: string, params: Raison['params'] = {}): Raison => ({ key: `reco.why.${cle}`, params });

const pourcent = (part: number) => Math.round(100 * part);
const meilleure = (armees: readonly ArmeeNotee[]) => armees.reduce((a, b) => (b.note > a.note ? b : a));

/** By how many percent the second army does worse than the first. */
const ecart = (premiere: ArmeeNotee, seconde: ArmeeNotee) => pourcent(-hausse(seconde.note, premiere.note));

/** The two shares that the armies are ranked by, and the beast when the army kills it. */
const resultat = ({ detruit, garde, bete }: Mesure): Raison[] => [
  raison('resultPvp', { dest: pourcent(detruit), keep: pourcent(garde) }),
  ...(bete.detruit === 1
    ? [raison('resultBeast', { rounds: bete.manches, lost: Math.round(bete.perdus) })]
    : []),
];

const RECORDS: Readonly<Record<string, (armee: Mesure) => number>> = {
  fastest: ({ bete }) => (bete.detruit === 1 ? 1 / bete.manches : 0),
  hardest: ({ detruit }) => pourcent(detruit),
  safest: ({ garde }) => pourcent(garde),
};

/** What the army does better than every other of the result, by the figures that their cards show. */
const records = ({ lot }: Dossier, armee: Mesure) =>
  Object.entries(RECORDS)
    .filter(
      ([, valeur]) =>
        lot.length > 1 && lot.every((autre) => autre === armee || valeur(armee) > valeur(autre)),
    )
    .map(([cle]) => raison(cle));

function frappeur({ arene }: Dossier, armee: Mesure): Raison[] {
  const { kills } = armee;
  const record = Math.max(...kills);
  const pct = pourcent(record / somme(kills));
  return record > 0 ? [raison('dealer', { dragon: idsDe(arene, armee)[kills.indexOf(record)]!, pct })] : [];
}

/** The habit by which a dragon helps another one the most. */
function apport({ arene }: Dossier, armee: Mesure): Raison[] {
  const [aide] = entraides(arene, armee)
    .filter(({ degats, garde }) => pourcent(degats) > 0 && pourcent(garde) > 0)
    .sort((a, b) => b.degats + b.garde - a.degats - a.garde);
  if (!aide) return [];
  const { id, habits } = aide.de.fiche;
  return [
    raison('apport', {
      de: id,
      a: aide.a.fiche.id,
      capFr: habits[aide.habitude]!,
      capEn: (content as Record<string, string>)[`dragon.${id}.habit.${aide.habitude}`] ?? '',
      pct: pourcent(aide.degats),
      keep: pourcent(aide.garde),
    }),
  ];
}

/** Who heals, and who draws the enemy's blows. */
const soutien = ({ arene }: Dossier, armee: Mesure) =>
  dragonsDe(arene, armee).flatMap((sien, i) => {
    const dragon = sien.fiche.id;
    const provoque = capacitesDe(sien).ordre.some(
      (volet) => volet.genre === 'etat' && volet.etat === 'taunt',
    );
    return [
      ...(armee.soins[i]! >= SOINS
        ? [raison('heal', { dragon, n: 10 * Math.round(armee.soins[i]! / 10) })]
        : []),
      ...(provoque ? [raison('taunt', { dragon })] : []),
    ];
  });

/** How many substitutes of a dragon are tried in all their formations. */
const REMPLACANTS = 2;

/** The dragon that is hardest to replace by one that no army uses. */
function remplacement({ arene, toutes, lot }: Dossier, armee: ArmeeNotee): Raison[] {
  const pris = new Set(lot.flatMap(({ places }) => places));
  const choix = armee.places.flatMap((dragon) => {
    const reste = armee.places.filter((autre) => autre !== dragon);
    const secondes = toutes
      .filter(
        ({ places }) =>
          reste.every((autre) => places.includes(autre)) && places.some((autre) => !pris.has(autre)),
      )
      .slice(0, REMPLACANTS)
      .map(({ places }) => affiner(arene, places));
    if (secondes.length === 0) return [];
    const seconde = meilleure(secondes);
    return [{ dragon, alt: seconde.places.find((autre) => !pris.has(autre))!, pct: ecart(armee, seconde) }];
  });
  const [cle] = choix.sort((a, b) => b.pct - a.pct);
  if (!cle || cle.pct <= -PROCHE) return [];
  const { dragons } = arene.joueur;
  const { id, nameFr } = dragons[cle.alt]!.fiche;
  const params = { dragon: dragons[cle.dragon]!.fiche.id, alt: id, altFr: nameFr };
  if (cle.pct < PROCHE) return [raison('pickClose', params)];
  return [cle.pct > LOIN ? raison('pickFar', params) : raison('pick', { ...params, pct: cle.pct })];
}

/** What the centre's place is worth to it, from the same dragons fighting in other places. */
function placement({ arene }: Dossier, armee: ArmeeNotee): Raison {
  const centre = armee.places[CENTRE];
  const { fiche, level } = arene.joueur.dragons[centre]!;
  const dragon = fiche.id;
  const ailleurs = formations(armee.places).filter(
    ({ places, troupe }) => troupe === armee.troupe && places[CENTRE] !== centre,
  );
  const pct = ecart(armee, meilleure(ailleurs.map((formation) => noter(arene, formation))));
  if (pct >= PROCHE) return raison('place', { dragon, pos: POSITIONS[CENTRE], pct });
  return raison(level < VANGUARD_LEVEL ? 'centreLocked' : 'centre', { dragon });
}

function troupe({ arene }: Dossier, armee: ArmeeNotee): Raison {
  const autres = formations(armee.places).filter((formation) => formation.troupe !== armee.troupe);
  const seconde = meilleure(autres.map((formation) => noter(arene, formation)));
  // Here the text tells how far the first is ahead, not how far the second is behind
  const pct = pourcent(armee.note / seconde.note - 1);
  if (pct > LOIN) return raison('troopOnly', { troop: armee.troupe });
  if (pct > 0) return raison('troopBest', { troop: armee.troupe, troop2: seconde.troupe, pct });
  return raison('troop', { troop: armee.troupe, n: verts(arene, armee) });
}

const commandant = ({ k, gain }: Conseil) =>
  pourcent(gain) > 0 ? [raison('commander', { commander: k, gain: pourcent(gain) })] : [];

/** The dragons that the player asked to see at another level than theirs. */
const aMonter = ({ arene }: Dossier, armee: ArmeeNotee) =>
  dragonsDe(arene, armee)
    .filter(({ actuel, level }) => actuel < level)
    .map(({ fiche, level, actuel }) => raison('niveau50', { dragon: fiche.id, level, actuel }));

/** From which model the Arbiter took each of its armies. */
export function provenir({ modele, toutes, lot }: Dossier): Raison[][] {
  if (modele !== 'arbitre') return lot.map(() => []);
  const [brasier, cascade] = (['brasier', 'cascade'] as const).map((autre) =>
    choisir(autre, toutes, lot.length),
  );
  return lot.map((armee) => {
    const meme = ({ places }: ArmeeNotee) => places.every((place) => armee.places.includes(place));
    if (!cascade!.some(meme)) return [raison('arbitreBrasier')];
    return [raison(brasier!.some(meme) ? 'arbitreDeux' : 'arbitreCascade')];
  });
}

/** Cascade ends with the dragons that its four first armies left, which is little against a beast. */
const restes = ({ modele, lot }: Dossier, armee: Mesure) =>
  modele === 'cascade' && armee === lot[4] && armee.bete.detruit < 1 ? [raison('leftovers')] : [];

/** Why this army, what matters most first. The dragons still to be raised are all named, however many. */
export function expliquer(dossier: Dossier, armee: Mesure, conseil: Conseil): Raison[] {
  const rang = dossier.restants ? [] : [...restes(dossier, armee), ...records(dossier, armee)];
  const tete = [...resultat(armee), ...rang];
  const suite = [
    ...remplacement(dossier, armee),
    ...frappeur(dossier, armee),
    troupe(dossier, armee),
    ...commandant(conseil),
    ...apport(dossier, armee),
    ...soutien(dossier, armee),
    placement(dossier, armee),
  ];
  return [...tete, ...aMonter(dossier, armee), ...suite.slice(0, LIGNES_MAX - tete.length)];
}
