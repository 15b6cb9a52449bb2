import { StyleSheet, View } from 'react-native';
import { FACTIONS } from '@/data/factions';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { lister } from '@/i18n/typographie';
import { Card, Txt } from '@/ui';
import type { CategorieLieu } from '../lieux';
import { type Comptes, totalDe } from '../selection';

/** `comptes` is empty while the places are still arriving. */
export function InfosCarte({ regne, comptes }: { regne: number; comptes: Comptes }) {
  const { t, locale } = useT();
  const total = (...categories: CategorieLieu[]) =>
    categories.reduce((somme, cat) => somme + totalDe(comptes, cat), 0);
  const factions = (FACTIONS[regne] ?? []).map(({ id }) => t(`faction.${id}` as Cle));
  const phrases = [
    comptes.size > 0 &&
      t('carte.regneChiffres', {
        lieux: nombre(total(...comptes.keys()), locale),
        sieges: total('capital', 'sop'),
        chateaux: total('castle'),
        sanctuaires: total('dragonsanctum'),
      }),
    t('carte.regneFactions', { factions: lister(factions, locale) }),
    regne === 3 && t('carte.regne3x', { a: t('season.place.sunspear'), b: t('season.place.skagos') }),
  ];
  return (
    <View style={styles.fiche}>
      <View style={styles.bloc}>
        <Txt v="eyebrow">{t('carte.eyebrow')}</Txt>
        <Txt v="serif" accessibilityRole="header">
          {t('carte.title')}
        </Txt>
      </View>
      <Txt c="dim">{t('carte.introRegnes')}</Txt>
      <Card or plat pad={14} style={styles.bloc}>
        <Txt v="smallB">{t('regne.n', { n: regne })}</Txt>
        <Txt v="small" c="dim">
          {phrases.filter(Boolean).join(' · ')}
        </Txt>
      </Card>
      <Txt v="small" c="dim">
        {t('app.carte.geographie')}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({ fiche: { gap: 14, paddingHorizontal: 4 }, bloc: { gap: 4 } });
