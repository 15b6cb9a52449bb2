import { useSegments } from 'expo-router';
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { Ecran } from '@/core/ecrans';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { F, MARGE, S, useTheme } from '@/ui/theme';

const TITRES: Partial<Record<string, Cle>> = {
  '/': 'header.nav.home',
  '/ameliorations': 'ameliorations.title',
  '/carte': 'carte.title',
  '/codes': 'header.nav.codes',
  '/coffres': 'coffres.title',
  '/compte': 'compte.title',
  '/faction': 'faction.title',
  '/factions': 'factions.title',
  '/forum': 'forum.title',
  '/fosse': 'fosse.title',
  '/minuteurs': 'header.nav.minuteurs',
  '/noter': 'noter.title',
  '/nouveautes': 'news.title',
  '/plus': 'tabbar.more',
  '/reco': 'composeurs.titre',
  '/reco/classique': 'reco.title',
  '/reglages': 'app.reglages.titre',
  '/reliques': 'reliques.title',
  '/saison-4': 's4.title',
  '/savoir': 'kb.title',
  '/serveurs': 'serveurs.title',
  '/tier-list': 'header.nav.tierList',
} satisfies Partial<Record<Ecran, Cle>>;

/** Stands for a screen whose feature is still to come. */
export function EnConstruction() {
  const { t } = useT();
  const { ink, inkDim } = useTheme();
  const route = `/${useSegments()
    .filter((segment) => !segment.startsWith('('))
    .join('/')}`;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text style={[styles.titre, { color: ink }]}>{t(TITRES[route] ?? 'common.appName')}</Text>
      <Text style={[styles.bientot, { color: inkDim }]}>{t('header.nav.soon')}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: MARGE, paddingTop: S.x12, gap: S.x2 },
  titre: { fontFamily: F.xb, fontSize: 28, lineHeight: 34 },
  bientot: { fontFamily: F.r, fontSize: 15, lineHeight: 22 },
});
