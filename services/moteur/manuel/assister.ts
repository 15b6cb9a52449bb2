import { type AideAssistant, CASES, parFrappe } from '@/composer/manuel/protocole';
import type { Arene } from '../arene/arene';
import { CODES } from '../arene/epreuves';
import { TROUPES } from '../combat/combattant';
import { bilan, casesDe, hausse, idDe, type Joue, jouer, type Sieges, somme } from './essais';
import { raisons } from './etats';

/** How many of the best single additions are tried with every other dragon. */
const TETES_DE_DUO = 8;
const DUOS = 3;

const parForce = (a: { frappe: number }, b: { frappe: number }) => b.frappe - a.frappe;

/** The lineup with one more dragon, in every way; hardest strike first. */
const ajouts = (arene: Arene, { sieges, troupe }: Joue, libres: readonly number[]) =>
  sieges
    .flatMap((tenu, siege) =>
      tenu === null
        ? libres
            .filter((place) => !sieges.includes(place))
            .map((place) => jouer(arene, sieges.with(siege, place), troupe))
        : [],
    )
    .sort(parForce);

/** Who completes a lineup best. Gains are those of the completed army over the lineup as it stands. */
export function assister(
  arene: Arene,
  depart: Joue,
  libres: readonly number[],
  suivis: string[],
): AideAssistant {
  const { dragons } = arene.joueur;
  const simples = ajouts(arene, depart, libres);
  const doubles = simples.slice(0, TETES_DE_DUO).flatMap((armee) => ajouts(arene, armee, libres));
  const armees = doubles.length > 0 ? doubles.sort(parForce) : simples;
  const meilleure = armees[0] ?? depart;

  const cases = casesDe(arene, depart.sieges);
  const sieges = suivis.map((id) => CASES.findIndex((place) => cases[place] === id));
  const leurFrappe = ({ frappes }: Joue) => somme(sieges.map((siege) => frappes[siege]!));
  const nouveaux = (armee: Joue): Sieges =>
    armee.sieges.map((place) => (depart.sieges.includes(place) ? null : place));
  const gains = (armee: Joue) => ({
    gain: hausse(leurFrappe(armee), leurFrappe(depart)),
    gainFrappe: hausse(armee.frappe, depart.frappe),
    gainTenue: armee.garde - depart.garde,
    note: armee.note,
  });

  const partenaires = libres.flatMap((place) => {
    const armee = armees.find((essayee) => essayee.sieges.includes(place));
    if (!armee) return [];
    return {
      id: idDe(arene, place),
      case: CASES[armee.sieges.indexOf(place)]!,
      ...bilan(armee),
      ...gains(armee),
      parSuivi: sieges.map((siege, i) => ({
        id: suivis[i]!,
        gain: hausse(armee.frappes[siege]!, depart.frappes[siege]!),
      })),
      raisons: sieges.flatMap((siege) => raisons(dragons[place]!, dragons[depart.sieges[siege]!]!)),
      complete: nouveaux(armee).flatMap((autre) =>
        autre === null || autre === place ? [] : idDe(arene, autre),
      ),
    };
  });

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
    troupes: TROUPES.map((troupe) => ({
      troop: CODES.get(troupe)!,
      frappe: jouer(arene, meilleure.sieges, troupe).frappe,
    })).sort(parForce),
    duos: [...paires.values()].map((armee) => ({
      ids: Object.fromEntries(Object.entries(casesDe(arene, nouveaux(armee))).filter(([, id]) => id)),
      ...gains(armee),
    })),
  };
}
