import { findDragon, type Race, type Rarete, type TypeTroupe } from '@/data/dragons';
import { MESURES } from '@/data/mesures';
import type { Tier } from '@/data/tiers';
import { type CodeTroupe, TROUPE_SITE } from '@/data/troupes';
import { famille } from '@/i18n/textes';
import type { BlocEtoiles, DonneesFormations } from './formes';

export { METHODE } from '@/data/mesures';
export { coequipiers, mesureDe } from '@/roster/mesure';

/** `MESUREES` and `REELLES`, the same in every language: `useTextes(FORMATIONS, 'fr')`. */
export const FORMATIONS = famille<DonneesFormations>({ fr: () => import('./donnees'), traductions: {} });

export const TROUPE_CLE: ReadonlyMap<string, TypeTroupe> = new Map(
  [...TROUPE_SITE].map(([code, troupe]) => [code.toLowerCase(), troupe]),
);

/** The app's key of a troop that the engine names, in any case; another word comes back in lower case. */
export const cleTroupe = (nom: string): string => TROUPE_CLE.get(nom.toLowerCase()) ?? nom.toLowerCase();

/** The star levels that an order's text names, ascending. */
export const paliers = (texte: string) =>
  [...new Set([...texte.matchAll(/(\d{1,2})\s*★/g)].map(([, etoiles]) => Number(etoiles)))].sort(
    (a, b) => a - b,
  );

export type DragonFort = {
  id: string;
  tier: Exclude<Tier, 'C'>;
  rang: number;
  rarity: Rarete;
  breed: Race;
  role: string;
  green: readonly TypeTroupe[];
  ordreName: string;
  ordreText: string;
  habits: readonly string[];
  paliers: number[];
  meilleurTrio: readonly string[];
  /** The engine's name, in lower case. */
  meilleureTroupe: string;
};

/** The dragons of tiers S to B, best first. */
export const dragonsForts = (): DragonFort[] =>
  MESURES.flatMap(({ id, tier, bestTrio, bestTroop }, place) => {
    const fiche = findDragon(id);
    if (!fiche || tier === 'C') return [];
    const { rarity, breed, role, green, ordre, habits } = fiche;
    return {
      id,
      tier,
      rang: place + 1,
      rarity,
      breed,
      role,
      green,
      ordreName: ordre.name,
      ordreText: ordre.text,
      habits,
      paliers: paliers(ordre.text),
      meilleurTrio: bestTrio,
      meilleureTroupe: bestTroop.toLowerCase(),
    };
  });

export type TrioRecurrent = { ids: readonly string[]; troupe: string; n: number };

/** The trios that are the best one of most dragons. */
export function triosRecurrents(n = 6): TrioRecurrent[] {
  const trios = new Map<string, TrioRecurrent>();
  for (const { bestTrio, bestTroop } of MESURES) {
    const cle = [...bestTrio].sort().join();
    const trio = trios.get(cle) ?? { ids: bestTrio, troupe: bestTroop.toLowerCase(), n: 0 };
    trios.set(cle, { ...trio, n: trio.n + 1 });
  }
  return [...trios.values()].sort((a, b) => b.n - a.n).slice(0, n);
}

export type TriosTroupe = { troupe: TypeTroupe; trios: (readonly string[])[] };

const TROUPES: readonly (readonly [CodeTroupe, TypeTroupe])[] = [
  ['Cavalry', 'cavalerie'],
  ['Range', 'arc'],
  ['Spear', 'piquier'],
  ['Shield', 'bouclier'],
];

/** The dragons' best trios by troop, strongest first. */
export const triosParTroupe = (n = 3): TriosTroupe[] =>
  TROUPES.flatMap(([code, troupe]) => {
    const siennes = MESURES.filter(({ bestTroop }) => bestTroop === code).sort((a, b) => b.best - a.best);
    const trios = new Map(siennes.map(({ bestTrio }) => [bestTrio.join(), bestTrio]));
    return trios.size > 0 ? { troupe, trios: [...trios.values()].slice(0, n) } : [];
  });

/** Each dragon with its best trio: the strong dragons in their order, then the others by their trio's score. */
export function equipes({ parDragon }: BlocEtoiles) {
  const rangs = new Map(dragonsForts().map(({ id, rang }) => [id, rang]));
  const rang = (id: string) => rangs.get(id) ?? 99;
  return Object.entries(parDragon)
    .map(([id, trio]) => ({ id, trio }))
    .sort((a, b) => rang(a.id) - rang(b.id) || b.trio.score - a.trio.score);
}
