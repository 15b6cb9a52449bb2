import type { CategorieLieu, PoiCarte } from './lieux';

type Champs = {
  x?: number;
  y?: number;
  palier?: number;
  cle?: string;
  cat?: CategorieLieu;
  niv?: number;
  terr?: number;
};

/** A place for a test, by the fields that matter to it. */
export const lieu = ({
  x = 100,
  y = 100,
  palier = 0,
  cle = '',
  cat = 'castle',
  niv = 1,
  terr = 1,
}: Champs = {}): PoiCarte => [x, y, '', palier, cle, cat, niv, terr];
