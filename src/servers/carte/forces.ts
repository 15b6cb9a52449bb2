import { FACTIONS } from '@/data/factions';
import { pourcentage } from '@/i18n/typographie';
import type { CarteTerritoires, IndexTerritoires } from '@/map/imagerie/territoires';
import type { EtatTerritoires } from '../serveur';

type Force = { id: string; couleur: string; compte: number; capitales: number; part: number };

export type Forces = ReturnType<typeof forcesDe>;

/**
 * What each faction holds. A neutral territory counts for its holder but not in the total, so shares can add up
 * to more than the whole: what is left to nobody stops at nothing.
 */
export function forcesDe(regne: number, { territoires }: CarteTerritoires, etat: EtatTerritoires) {
  const total = territoires.filter(({ neutre }) => !neutre).length;
  const part = (compte: number) => (total ? Math.max(0, compte) / total : 0);
  const factions = (FACTIONS[regne] ?? []).map((faction): Force => {
    const tenus = territoires.filter(({ i }) => etat[i]?.f === faction.id);
    return {
      ...faction,
      compte: tenus.length,
      capitales: tenus.filter(({ cap }) => cap).length,
      part: part(tenus.length),
    };
  });
  return {
    factions,
    /** The strongest first. */
    classees: [...factions].sort((a, b) => b.compte - a.compte),
    partLibre: part(factions.reduce((reste, { compte }) => reste - compte, total)),
  };
}

// An exact half rounds up, also where its product with 100 falls just short of it
export const pourcent = (part: number, locale: string) => pourcentage(Math.round(100 * part + 1e-9), locale);

/** For each level of seat on the map: how many there are, and how many a faction, or nobody, holds. */
export function siegesParNiveau({ territoires }: CarteTerritoires, etat: EtatTerritoires) {
  const niveaux = [...new Set(territoires.flatMap(({ niv }) => niv || []))].sort((a, b) => a - b);
  return niveaux.map((niveau) => {
    const sieges = territoires.filter(({ niv }) => niv === niveau);
    const tenus = (faction: string | null) =>
      sieges.filter(({ i }) => (etat[i]?.f ?? null) === faction).length;
    return { niveau, total: sieges.length, tenus };
  });
}

/** The index's value under a point of a box of this width; undefined outside the picture. */
export function valeurSous(
  { w, h, px }: Pick<IndexTerritoires, 'w' | 'h' | 'px'>,
  largeur: number,
  x: number,
  y: number,
) {
  const colonne = Math.floor((x / largeur) * w);
  const rangee = Math.floor((y / largeur) * w);
  return colonne >= 0 && colonne < w && rangee >= 0 && rangee < h ? px[rangee * w + colonne] : undefined;
}
