import { hexRgb, type Rgb } from '@/core/couleur';
import { LIBRE } from '@/map/imagerie/couleurs';
import { pngRetouchable } from '@/map/imagerie/ecrirePng';
import { EAU, HORS_TERRITOIRE, type IndexTerritoires } from '@/map/imagerie/territoires';
import type { Boite } from '@/map/monde';
import type { Teintes } from './fond';

const GRIS: Rgb = [214, 210, 202];

/** Each value of the index picture is its own entry, so that another veil is only another palette. */
const images = new WeakMap<IndexTerritoires, ReturnType<typeof pngRetouchable>>();

function imageDe(index: IndexTerritoires) {
  const { w, h, px } = index;
  const connue = images.get(index);
  if (connue) return connue;
  const lignes = new Uint8Array(h * (w + 1));
  for (let y = 0; y < h; y++) lignes.set(px.subarray(y * w, (y + 1) * w), y * (w + 1) + 1);
  const image = pngRetouchable(w, h, lignes);
  images.set(index, image);
  return image;
}

/** Greys all land but the open territories, which take a little of their holder's colour. */
export function peindreVoile(index: IndexTerritoires, ouverts: readonly number[], teintes: Teintes): string {
  const entrees = Array.from({ length: 256 }, (_, valeur): [Rgb, number] => {
    if (valeur !== EAU && !ouverts.includes(valeur)) return [GRIS, valeur === HORS_TERRITOIRE ? 110 : 150];
    const faction = teintes.get(valeur);
    return faction ? [hexRgb(faction), 60] : [LIBRE, 0];
  });
  return imageDe(index).ecrire(
    entrees.flatMap(([couleur]) => couleur),
    entrees.map(([, alpha]) => alpha),
  );
}

/** Two paths along the pixels' edges: `fort` around the open territories, `fin` every other boundary. */
export function frontieres(
  { w, h, px }: IndexTerritoires,
  ouverts: readonly number[],
  boite: Boite,
  fines: boolean,
) {
  const [x0, y0] = [Math.max(0, Math.floor(boite.x0)), Math.max(0, Math.floor(boite.y0))];
  const [x1, y1] = [Math.min(w, Math.ceil(boite.x1)), Math.min(h, Math.ceil(boite.y1))];
  const traces = { fort: '', fin: '' };

  function genre(a: number, b: number) {
    if (a !== EAU && b !== EAU && ouverts.includes(a) !== ouverts.includes(b)) return 'fort';
    return fines ? 'fin' : null;
  }

  /** Walks a row or a column, and compares each pixel with the one `voisin` further. */
  function longer(
    origine: number,
    pas: number,
    voisin: number,
    de: number,
    a: number,
    trait: (de: number) => string,
  ) {
    let enCours: keyof typeof traces | null = null;
    for (let i = de, debut = de; i <= a; i++) {
      const ici = px[origine + i * pas] as number;
      const la = px[origine + i * pas + voisin] as number;
      const trouve = i === a || ici === la ? null : genre(ici, la);
      if (trouve === enCours) continue;
      if (enCours) traces[enCours] += `${trait(debut)}${i - debut}`;
      enCours = trouve;
      debut = i;
    }
  }

  for (let x = x0; x + 1 < x1; x++) longer(x, w, 1, y0, y1, (y) => `M${x + 1} ${y}v`);
  for (let y = y0; y + 1 < y1; y++) longer(y * w, 1, w, x0, x1, (x) => `M${x} ${y + 1}h`);
  return traces;
}
