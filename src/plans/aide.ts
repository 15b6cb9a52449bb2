import { type Edition, enDetail } from './edition';
import type { PointPlan } from './modele';
import type { Traduire } from './ordres';

/** What to do next, in one sentence. */
export function aide(
  etat: Edition & { edit: boolean },
  t: Traduire,
  nommer: (point: PointPlan) => string,
): string {
  const { niveau, edit, outil, retouche, pinceau } = etat;
  const detail = enDetail(etat);
  const sujet = detail ? 'plans.aide.d' : 'plans.aide';
  if (niveau === 'detail' && !detail) return t('plans.aide.detail.ouvrir');
  if (!edit) return t(`${sujet}.lecture`);
  if (retouche && !etat.brouillon) return t('plans.aide.retouche');

  const pts = etat.brouillon?.k === outil ? etat.brouillon.pts : null;
  switch (outil) {
    case 'main':
      return t('plans.aide.main');
    case 'repere':
      return t(`${sujet}.repere`);
    case 'fleche':
      return pts?.[0] ? t(`${sujet}.flecheCible`, { lieu: nommer(pts[0]) }) : t(`${sujet}.flecheDepart`);
    case 'parcours':
      return pts ? t('plans.aide.parcoursSuite', { n: pts.length }) : t(`${sujet}.parcours`);
    default:
      if (pts) return t(`${sujet}.zoneSuite`, { n: pts.length });
      return !detail && (outil === 'frontiere' || pinceau.act === 'paix')
        ? t('plans.aide.frontiere')
        : t(`${sujet}.zone`);
  }
}
