import { estTerritoire } from '@/map/imagerie/territoires';
import { vibrer } from '@/ui/vibrer';
import { type Position, territoireA, valeurA, versIndex } from '../geometrie';
import type { Controleur } from '../usePlan';
import { pointVise } from './detail';

/** A press on the general map, in index pixels: a long one while a tool is in hand, else a tap. */
export function agirGeneral(
  { index, terr, exigePose, toucher }: Controleur,
  [x, y]: Position,
  pose: boolean,
) {
  if (!index || pose !== exigePose) return;
  vibrer(pose ? 'moyen' : 'selection');
  toucher(territoireA(index, (territoire) => terr.has(territoire), x, y));
}

/** A press on the detail view, at a point of the world that is shown at the scale `s`. */
export function agirDetail(ctl: Controleur, x: number, y: number, s: number, pose: boolean) {
  const { index, geo, ouverts } = ctl;
  if (!index || !geo) return;
  const [ix, iy] = versIndex(x, y);
  const point = pointVise({ geo, ouverts, els: ctl.p.els, brouillon: ctl.brouillon }, x, y, s);
  const valeur = valeurA(index.px, index.w, [ix, iy]);
  if (point === null && estTerritoire(valeur) && !ouverts.includes(valeur)) {
    vibrer('selection');
    ctl.ouvrirTerr(valeur);
    return;
  }
  if (ctl.exigePose && !pose) return;
  vibrer(pose ? 'moyen' : 'selection');
  if (point !== null) ctl.toucherPoint(point);
  else if (estTerritoire(valeur)) ctl.toucherVide(4 * ix, 3308 - 4 * iy);
  else ctl.toucherVide();
}
