import { type LibellesSieges, nomDe } from '@/map/lieux';
import { type Geo, type LieuCarte, terrPoint } from './geometrie';
import { coordsLibre, estLibre, estLieu, LIEU_EMOJI, type PointPlan } from './modele';
import type { Traduire } from './ordres';

/** How the points of a map are called. What hasn't arrived yet reads "?". */
export function libelles(geo: Geo | null, noms: LibellesSieges, locale: string, t: Traduire) {
  const terr = new Map(geo?.carte.territoires.map((territoire) => [territoire.i, territoire]));

  const nom = (territoire: number) => nomDe(terr.get(territoire)?.siege ?? '?', noms, locale);

  const lieuNom = ([, , , categorie, niveau]: LieuCarte) =>
    `${LIEU_EMOJI[categorie] ?? ''} ${t(`carte.cat.${categorie}`)}${niveau ? ` ${t('plans.lieux.niv', { n: niveau })}` : ''}`;

  function nomPoint(point: PointPlan): string {
    if (estLibre(point)) return `📍 ${t('plans.point.position')}`;
    if (!estLieu(point)) return nom(point);
    const lieu = geo?.lieux.get(point);
    return lieu ? lieuNom(lieu) : '?';
  }

  /** Its coordinates in the game and, unless it is a territory itself, the one it lies in; each may be empty. */
  function situer(point: PointPlan) {
    const lieu = geo?.lieux.get(point);
    const siege = terr.get(point);
    const [x, y] = estLibre(point) ? coordsLibre(point) : lieu ? [lieu[6], lieu[7]] : [siege?.gx, siege?.gy];
    const territoire = geo && (lieu || estLibre(point)) ? terrPoint(geo, point) : null;
    return { coordonnees: x === undefined ? '' : `(${x}, ${y})`, dans: territoire ? nom(territoire) : '' };
  }

  function nomC(point: PointPlan): string {
    const { coordonnees, dans } = situer(point);
    return `${nomPoint(point)}${coordonnees && ` ${coordonnees}`}${dans && ` · ${dans}`}`;
  }

  return { terr, nom, nomPoint, situer, nomC };
}
