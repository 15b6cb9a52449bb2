import { DRAGONS } from '@/data/dragons';
import { nombre } from '@/i18n/nombre';
import { COFFRES, type Coffre, dragonOdds, milieuDe, poolOf } from './chances';

export const TIRAGES_MAX = 2000;

export const num = (n: number, locale: string) => nombre(n, locale, { maximumFractionDigits: 2 });

const auDixieme = (n: number) => Math.round(n * 10) / 10;

/** What so many pulls give of the chosen dragon; of the chest's first one, when it doesn't hold that dragon. */
export function calculer(coffre: Coffre, choisi: string, pulls: number, nomDe: (id: string) => string) {
  const pool = poolOf(coffre);
  const candidats = DRAGONS.filter(({ id }) => pool.has(id)).sort((a, b) =>
    nomDe(a.id).localeCompare(nomDe(b.id)),
  );
  const cible = pool.has(choisi) ? choisi : (candidats[0]?.id ?? choisi);
  const p = dragonOdds(coffre, cible);
  return {
    candidats,
    cible,
    pct: auDixieme(100 * (1 - (1 - p) ** pulls)),
    moyenne: p > 0 ? Math.ceil(1 / p) : 0,
  };
}

/** The middle reward of an event chest: how many dragons it holds, and the chances of the two featured ones. */
export function vedettes() {
  const milieu = milieuDe(COFFRES.event);
  const boost = milieu?.boost.legendary ?? 7;
  return {
    n: Object.values(milieu?.count ?? {}).reduce((somme, n) => somme + n, 0),
    boost,
    epic: auDixieme((milieu?.perDragon.epic ?? 0) * boost),
    leg: auDixieme((milieu?.perDragon.legendary ?? 0) * boost),
  };
}
