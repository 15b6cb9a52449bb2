/*
 * Draws a titled placeholder, looking its title up by the current route and falling back to the
 * app's name.
 */
import { useSegments } from 'expo-router';
import type { Ecran } from '@/core/ecrans';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Screen, Txt } from '@/ui';

const TITRES: Partial<Record<string, Cle>> = {
  '/tier-list': 'header.nav.tierList',
} satisfies Partial<Record<Ecran, Cle>>;

/** Stands for a screen whose feature is still to come. */
export function EnConstruction() {
  const { t } = useT();
  // Groups aren't part of the address: ['(plus)', 'tier-list'] gives '/tier-list', the form that
  // TITRES uses.
  const route = `/${useSegments()
    .filter((segment) => !segment.startsWith('('))
    .join('/')}`;
  return (
    <Screen title={t(TITRES[route] ?? 'common.appName')}>
      <Txt c="dim">{t('header.nav.soon')}</Txt>
    </Screen>
  );
}
