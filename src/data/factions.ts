export interface FactionRegne {
  /** Its name is the text `faction.<id>`. */
  id: string;
  couleur: string;
}

export const COULEUR_DORNE = '#D453C9';

const REGNE_3: readonly FactionRegne[] = [
  { id: 'westerlands', couleur: '#F57850' },
  { id: 'stormlands', couleur: '#6189FF' },
  { id: 'vale', couleur: '#06B5C0' },
  { id: 'dorne', couleur: COULEUR_DORNE },
];

export const FACTIONS: Readonly<Record<number, readonly FactionRegne[]>> = {
  1: [
    { id: 'north', couleur: '#06B5C0' },
    { id: 'south', couleur: '#D453C9' },
    { id: 'central', couleur: '#FFBF00' },
  ],
  2: [
    { id: 'north', couleur: '#6CE2FF' },
    { id: 'south', couleur: '#FF5FF4' },
    { id: 'central', couleur: '#FFE731' },
  ],
  3: REGNE_3,
  4: REGNE_3,
};

export const couleurFaction = (regne: number, id: string): string | null =>
  FACTIONS[regne]?.find((faction) => faction.id === id)?.couleur ?? null;
