import { propre } from '@/core/lecture';
import { findDragon } from '@/data/dragons';
import type { Cle } from '@/i18n/catalogues';
import type { Traduction } from '@/i18n/intl';
import type { ArmeeResultat, DragonArmee, PositionArmee, RaisonArmee } from '../armees';

export const TEXTE_POSITION = {
  'Flanc gauche': 'common.position.flancGauche',
  Centre: 'common.position.centre',
  'Flanc droit': 'common.position.flancDroit',
} as const satisfies Record<PositionArmee, Cle>;

type Textes = Pick<Traduction, 't' | 'tc'>;

export const nomDe = ({ id, nameFr }: Pick<DragonArmee, 'id' | 'nameFr'>, { tc }: Pick<Textes, 'tc'>) =>
  tc(`dragon.${id}.name`, nameFr);

/** A reason in the player's language: the engine names dragons, troops and the like by their keys. */
export function phrase({ key, params = {} }: RaisonArmee, { dragons }: ArmeeResultat, { t, tc }: Textes) {
  const nommer = (id: string) => tc(`dragon.${id}.name`, id);
  const noms: Record<string, (valeur: string) => string> = {
    dragon(id) {
      const place = dragons.find(({ d }) => d.id === id);
      return place ? nomDe(place.d, { tc }) : id;
    },
    troop: (troupe) => t(`common.troop.${troupe}` as Cle),
    troop2: (troupe) => t(`common.troop.${troupe}` as Cle),
    alt: (id) => tc(`dragon.${id}.name`, typeof params.altFr === 'string' ? params.altFr : id),
    de: nommer,
    a: nommer,
    capFr(habitude) {
      const rang = findDragon(String(params.de))?.habits.indexOf(habitude) ?? -1;
      return rang < 0 ? habitude : tc(`dragon.${params.de}.habit.${rang}`, habitude);
    },
    pos: (position) => t(new Map<string, Cle>(Object.entries(TEXTE_POSITION)).get(position)) || position,
    commander: (cle) => t(`cmd.name.${cle}` as Cle),
    lot: (modele) => t(`reco.controls.obj${modele}` as Cle),
  };
  const valeurs = Object.entries(params).map(([nom, valeur]) => {
    const nommerAinsi = propre(noms, nom);
    return [nom, nommerAinsi && typeof valeur === 'string' ? nommerAinsi(valeur) : valeur];
  });
  return t(key as Cle, Object.fromEntries(valeurs));
}
