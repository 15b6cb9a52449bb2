// A script of its own in a browser: screens reach it through `FORMATIONS`, never by an import.
import { METHODE } from '@/data/mesures';
import type { ArmeesReelles, BlocEtoiles, ClassementTrios, DonneesFormations, LigneMesuree } from './formes';
import { RELEVE } from './releve';
import { retenir } from './retenir';

const JOUEURS = 178;

function bloc(stars: number, lignes: readonly LigneMesuree[] = []): BlocEtoiles {
  const { habits, level, objective, debloquees, trios } = METHODE;
  const record = lignes[0]?.[2] ?? 1;
  const mesures = lignes.map(([ids, troupe, score, joueurs]) => ({
    ids: ids.split(' '),
    troupe,
    score,
    rel: Math.round((1000 * score) / record) / 10,
    joueurs,
  }));
  return { params: { stars, habits, level, objective, debloquees }, trios, ...retenir(mesures) };
}

export const MESUREES: ClassementTrios = {
  genere: '2026-10-30',
  joueursRosters: JOUEURS,
  defaut: METHODE.stars,
  ...bloc(METHODE.stars, RELEVE.etoiles[METHODE.stars]),
  etoiles: Object.fromEntries(
    Object.entries(RELEVE.etoiles).map(([stars, lignes]) => [stars, bloc(Number(stars), lignes)]),
  ),
};

/** Its date and totals are the measured table's. */
export const REELLES: ArmeesReelles = {
  genere: '2026-10-29',
  joueurs: JOUEURS,
  armees: 884,
  min: 3,
  troupes: { Cavalry: 271, Shield: 236, Range: 209, Spear: 168 },
  ...retenir(
    RELEVE.armees.map(([ids, troupe, joueurs, etoiles]) => ({
      ids: ids.split(' '),
      troupe,
      joueurs,
      part: Number((joueurs / JOUEURS).toFixed(4)),
      etoiles,
    })),
  ),
  centre: RELEVE.centres.map(([id, armees]) => ({ id, armees })),
};

export default { MESUREES, REELLES } satisfies DonneesFormations;
