import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button } from './Button';
import { Txt } from './Txt';
import { useTheme } from './theme';

type Props = { echec: boolean; reessayer: () => void };

/** Stands where a long text will, while `useTextes` has none: only a browser ever shows it. */
export function AttenteTextes({ echec, reessayer }: Props) {
  const { t } = useT();
  const { gold } = useTheme();
  return (
    <View style={styles.place}>
      {echec ? (
        <>
          <Txt v="bodyB" accessibilityRole="alert" style={styles.texte}>
            {t('app.site.erreur.titre')}
          </Txt>
          <Txt v="small" c="dim" style={styles.texte}>
            {t('app.site.erreur.corps')}
          </Txt>
          <Button label={t('erreur.reessayer')} onPress={reessayer} style={styles.bouton} />
        </>
      ) : (
        <ActivityIndicator color={gold} accessibilityLabel={t('common.loading')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 6, paddingVertical: 48 },
  texte: { textAlign: 'center' },
  bouton: { alignSelf: 'center', marginTop: 12 },
});
