import { type AideAssistant, CASES, parFrappe } from '@/composer/manuel/protocole';
import { somme } from '@/core/somme';
import { inepuisables } from '../arene/adversaires';
import type { Arene } from '../arene/arene';
import { CODES } from '../arene/epreuves';
import { hausse } from '../arene/mesure';
import { TROUPES } from '../combat/combattant';
import { aideLesAutres, type Volet } from '../combat/volets';
import { bilan, casesDe, idDe, type Joue, jouer, type Sieges } from './essais';
import { raisons } from './etats';

/** How many of the best single additions are tried with every other dragon. */
const TETES_DE_DUO = 6;
const DUOS = 3;

type Depart = Pick<Joue, 'sieges' | 'troupe'>;

const parForce = (a: { frappe: number }, b: { frappe: number }) => b.frappe - a.frappe;

/** The lineup with one more dragon, in every way; hardest strike first. */
const ajouts = (arene: Arene, { sieges, troupe }: Depart, libres: readonly number[]) =>
  sieges
    .flatMap((tenu, siege) =>
      tenu === null
        ? libres
            .filter((place) => !sieges.includes(place))
            .map((place) => jouer(arene, sieges.with(siege, place), troupe))
        : [],
    )
    .sort(parForce);

/** The armies that a lineup can become; hardest strike first. */
function completer(arene: Arene, depart: Depart, libres: readonly number[]) {
  const simples = ajouts(arene, depart, libres);
  const doubles = simples.slice(0, TETES_DE_DUO).flatMap((armee) => ajouts(arene, armee, libres));
  return { doubles: doubles.sort(parForce), armees: doubles.length > 0 ? doubles : simples };
}

/**
 * What the abilities of some seats add to the strike of others. The enemies never run out: else a dragon would
 * strike more beside a weak partner, who leaves it more to destroy.
 */
function entraide(arene: Arene, { sieges, troupe }: Joue, aidants: readonly number[]) {
  const contre = { ...arene, adversaires: inepuisables(arene.adversaires) };
  const pourSoi = (volets: readonly Volet[]) => volets.filter((volet) => !aideLesAutres(volet));
  const avec = jouer(contre, sieges, troupe);
  const sans = jouer(contre, sieges, troupe, {
    capacites: (siennes, siege) =>
      aidants.includes(siege)
        ? {
            ...siennes,
            ordre: pourSoi(siennes.ordre),
            habitudes: pourSoi(siennes.habitudes),
            avantGarde: pourSoi(siennes.avantGarde),
          }
        : siennes,
  });
  const frappe = ({ kills }: Joue, aides: readonly number[]) => somme(aides.map((siege) => kills[siege]!));
  return (...aides: number[]) => hausse(frappe(avec, aides), frappe(sans, aides));
}

/**
 * Who completes a lineup best: each dragon in the seat that suits it, or in the empty one that is asked for. Any
 * dragon beats an empty seat by far, so the army's gains are over the one that the middling partner makes.
 */
export function assister(
  arene: Arene,
  depart: Joue,
  libres: readonly number[],
  suivis: string[],
  vise = -1,
): AideAssistant {
  const { dragons } = arene.joueur;
  // Each troop with its own best partners: with those of the current one, that one would nearly always win
  const parTroupe = TROUPES.map((troupe) => ({ troupe, ...completer(arene, { ...depart, troupe }, libres) }));
  const { doubles, armees } = parTroupe.find(({ troupe }) => troupe === depart.troupe)!;
  const meilleure = armees[0] ?? depart;
  /** The best army with a dragon. */
  const avec = (place: number) => {
    if (depart.sieges[vise] !== null) return armees.find((essayee) => essayee.sieges.includes(place));
    const pose = jouer(arene, depart.sieges.with(vise, place), depart.troupe);
    return completer(arene, pose, libres).armees[0] ?? pose;
  };
  const candidats = libres
    .flatMap((place) => {
      const armee = avec(place);
      return armee ? { place, armee } : [];
    })
    .sort((a, b) => parForce(a.armee, b.armee));
  const repere = candidats[Math.floor(candidats.length / 2)]?.armee ?? depart;

  const cases = casesDe(arene, depart.sieges);
  const sieges = suivis.map((id) => CASES.findIndex((place) => cases[place] === id));
  const nouveaux = (armee: Joue): Sieges =>
    armee.sieges.map((place) => (depart.sieges.includes(place) ? null : place));
  const gains = (armee: Joue) => ({
    gainFrappe: hausse(armee.frappe, repere.frappe),
    gainTenue: armee.garde - repere.garde,
    note: armee.note,
  });

  const partenaires = candidats.map(({ place, armee }) => {
    const sien = armee.sieges.indexOf(place);
    const aide = entraide(arene, armee, [sien]);
    return {
      id: idDe(arene, place),
      case: CASES[sien]!,
      ...bilan(armee),
      ...gains(armee),
      gain: aide(...sieges),
      parSuivi: sieges.map((siege, i) => ({ id: suivis[i]!, gain: aide(siege) })),
      raisons: sieges.flatMap((siege) => raisons(dragons[place]!, dragons[depart.sieges[siege]!]!)),
      complete: nouveaux(armee).flatMap((autre) =>
        autre === null || autre === place ? [] : idDe(arene, autre),
      ),
    };
  });

  const vides = [0, 1, 2].filter((siege) => depart.sieges[siege] === null);
  const paires = new Map<string, Joue>();
  for (const armee of doubles) {
    const paire = nouveaux(armee).toSorted().join();
    if (paires.size < DUOS && !paires.has(paire)) paires.set(paire, armee);
  }

  const sien = sieges[0]!;
  return {
    suivis,
    partenaires: partenaires.sort(parFrappe),
    placement: CASES.map((place, siege) => {
      const permutes = meilleure.sieges
        .with(siege, meilleure.sieges[sien]!)
        .with(sien, meilleure.sieges[siege]!);
      const { frappe, garde } = jouer(arene, permutes, depart.troupe);
      return { case: place, frappe, garde };
    }),
    troupes: parTroupe
      .map(({ troupe, armees: siennes }) => ({
        troop: CODES.get(troupe)!,
        frappe: (siennes[0] ?? jouer(arene, depart.sieges, troupe)).frappe,
      }))
      .sort(parForce),
    duos: [...paires.values()].map((armee) => ({
      ids: Object.fromEntries(Object.entries(casesDe(arene, nouveaux(armee))).filter(([, id]) => id)),
      ...gains(armee),
      gain: entraide(arene, armee, vides)(...sieges),
    })),
  };
}
