import { type AideAssistant, CASES, parFrappe } from '@/composer/manuel/protocole';
import { somme } from '@/core/somme';
import type { Arene } from '../arene/arene';
import { CODES } from '../arene/epreuves';
import { TROUPES } from '../combat/combattant';
import { bilan, casesDe, hausse, idDe, type Joue, jouer, type Sieges } from './essais';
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
 * Who completes a lineup best. Any dragon beats an empty seat by far, so gains are over the army that the middling
 * partner makes.
 */
export function assister(
  arene: Arene,
  depart: Joue,
  libres: readonly number[],
  suivis: string[],
): AideAssistant {
  const { dragons } = arene.joueur;
  // Each troop with its own best partners: with those of the current one, that one would nearly always win
  const parTroupe = TROUPES.map((troupe) => ({ troupe, ...completer(arene, { ...depart, troupe }, libres) }));
  const { doubles, armees } = parTroupe.find(({ troupe }) => troupe === depart.troupe)!;
  const meilleure = armees[0] ?? depart;
  const candidats = libres
    .flatMap((place) => {
      const armee = armees.find((essayee) => essayee.sieges.includes(place));
      return armee ? { place, armee } : [];
    })
    .sort((a, b) => parForce(a.armee, b.armee));
  const repere = candidats[Math.floor(candidats.length / 2)]?.armee ?? depart;

  const cases = casesDe(arene, depart.sieges);
  const sieges = suivis.map((id) => CASES.findIndex((place) => cases[place] === id));
  const leurFrappe = ({ frappes }: Joue) => somme(sieges.map((siege) => frappes[siege]!));
  const nouveaux = (armee: Joue): Sieges =>
    armee.sieges.map((place) => (depart.sieges.includes(place) ? null : place));
  const gains = (armee: Joue) => ({
    gain: hausse(leurFrappe(armee), leurFrappe(repere)),
    gainFrappe: hausse(armee.frappe, repere.frappe),
    gainTenue: armee.garde - repere.garde,
    note: armee.note,
  });

  const partenaires = candidats.map(({ place, armee }) => ({
    id: idDe(arene, place),
    case: CASES[armee.sieges.indexOf(place)]!,
    ...bilan(armee),
    ...gains(armee),
    parSuivi: sieges.map((siege, i) => ({
      id: suivis[i]!,
      gain: hausse(armee.frappes[siege]!, repere.frappes[siege]!),
    })),
    raisons: sieges.flatMap((siege) => raisons(dragons[place]!, dragons[depart.sieges[siege]!]!)),
    complete: nouveaux(armee).flatMap((autre) =>
      autre === null || autre === place ? [] : idDe(arene, autre),
    ),
  }));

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
    })),
  };
}
