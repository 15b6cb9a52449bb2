import { localePath } from '@/core/chemins';
import { SITE_PUBLIC } from '@/core/config';
import type { Cle } from '@/i18n/catalogues';
import type { Traduction } from '@/i18n/intl';
import { parentheses } from '@/i18n/typographie';
import type { ArmeeResultat, PositionArmee } from '../armees';
import { nomDe } from './raisons';

/** An army as a message to friends, with the way to the composer. */
export function textePartage(army: ArmeeResultat, rank: number, intl: Traduction): string {
  const { t, locale } = intl;
  const nom = (position: PositionArmee) => {
    const place = army.dragons.find((autre) => autre.position === position);
    return place ? nomDe(place.d, intl) : '';
  };
  const centre = parentheses(nom('Centre'), t('common.position.centre'), locale);
  const ligne = [
    t('armyCard.army', { rank }),
    [centre, nom('Flanc gauche'), nom('Flanc droit')].join(' · '),
    t(`common.troop.${army.troop}` as Cle),
  ].join(' — ');
  return `⚔️ ${t('share.tagline')}\n${ligne}\n👉 ${SITE_PUBLIC}${localePath(locale, '/reco')}`;
}
