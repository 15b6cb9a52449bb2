import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button } from '../Button';
import { Txt } from '../texte/Txt';
import { useTheme } from '../theme';

type Props = {
  /** A load that has nothing to show yet, as `useChargement` or `useTextes` tells it. */
  de: { echec: boolean; enCours?: boolean; recharger(): void };
  /** What its failure reads. */
  message?: string;
};

/** Stands in the place of what isn't there yet: it is awaited, or it has failed and can be asked for again. */
export function EnAttente({ de: { echec, enCours, recharger }, message }: Props) {
  const { t } = useT();
  const { gold } = useTheme();
  return (
    <View style={styles.place}>
      {echec ? (
        <>
          <Txt c="dim" center role="alert">
            {message ?? t('plans.erreur')}
          </Txt>
          <Button
            variante="contour"
            label={t('app.reessayer')}
            occupe={enCours}
            onPress={() => recharger()}
            style={styles.bouton}
          />
        </>
      ) : (
        <>
          <ActivityIndicator color={gold} />
          <Txt c="dim">{t('common.loading')}</Txt>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 140, alignItems: 'center', justifyContent: 'center', gap: 14, paddingVertical: 24 },
  bouton: { alignSelf: 'center' },
});
