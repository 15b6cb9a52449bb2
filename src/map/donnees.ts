import { champs, objet } from '@/core/lecture';
import { dossierRegne, lire, nomsSieges, taillesIcones } from './fichiers';
import type {
  AncreRoyaume,
  EconTerritoire,
  IconesCarte,
  LibellesSieges,
  PoiCarte,
  RegionsCarte,
} from './lieux';

/** What every reign shares. */
export type DonneesCommunes = {
  royaumes: readonly AncreRoyaume[];
  noms: LibellesSieges | null;
  icones: IconesCarte | null;
};

export type DonneesRegne = {
  /** The places that have arrived. */
  pois: readonly PoiCarte[];
  complet: boolean;
  regions: RegionsCarte | null;
  /** By territory number. */
  econ: Readonly<Record<string, EconTerritoire>> | null;
  /** Not one place could be loaded. */
  erreur: boolean;
};

export type DonneesCarte = DonneesCommunes & DonneesRegne;

export const SANS_COMMUNES: DonneesCommunes = { royaumes: [], noms: null, icones: null };
export const SANS_REGNE: DonneesRegne = {
  pois: [],
  complet: false,
  regions: null,
  econ: null,
  erreur: false,
};

/** Never fails: a missing file only thins the map. */
export async function chargerCommunes(): Promise<DonneesCommunes> {
  const [royaumes, noms, icones] = await Promise.all([
    lire<AncreRoyaume[]>('/carte/kingdoms.json', Array.isArray).catch(() => []),
    nomsSieges().catch(() => null),
    taillesIcones().catch(() => null),
  ]);
  return { royaumes, noms, icones };
}

/** Hands over each piece of a reign as it arrives, the capitals and seats before the other places. Never fails. */
export async function chargerRegne(regne: number, recevoir: (arrivee: Partial<DonneesRegne>) => void) {
  const chemin = (nom: string) => `${dossierRegne(regne)}/${nom}.json`;
  const partie = (nom: string) => lire<PoiCarte[]>(chemin(nom), Array.isArray);

  async function lieux() {
    let pois: PoiCarte[] = [];
    try {
      pois = [...(await partie('pois_a'))];
      recevoir({ pois });
      const [b, c] = await Promise.all([partie('pois_b'), partie('pois_c')]);
      recevoir({ pois: [...pois, ...b, ...c], complet: true });
    } catch {
      if (!pois.length) recevoir({ erreur: true });
    }
  }

  await Promise.allSettled([
    lieux(),
    lire<RegionsCarte>(chemin('regions'), (lues) => objet(champs(lues).seats)).then((regions) =>
      recevoir({ regions }),
    ),
    lire<DonneesRegne['econ']>(chemin('econ'), objet).then((econ) => recevoir({ econ })),
  ]);
}
