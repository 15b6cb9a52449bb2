import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button, Glass, Txt } from '@/ui';
import { Injoignable } from '@/ui/etats/Injoignable';
import { R, useTheme } from '@/ui/theme';

/** Over the map while it has no place: the wait, or the failure with its retry. */
export function Etat({ erreur, onReessayer }: { erreur: boolean; onReessayer: () => void }) {
  const { t } = useT();
  const { gold } = useTheme();
  return (
    <View style={[StyleSheet.absoluteFill, styles.calque]}>
      {erreur ? (
        <Glass modal accessibilityRole="alert" style={styles.erreur}>
          <Injoignable titre="h3" />
          <Button
            variante="encre"
            taille="s"
            icone="rafraichir"
            label={t('app.reessayer')}
            onPress={onReessayer}
            style={styles.bouton}
          />
        </Glass>
      ) : (
        <Glass modal radius={R.pill} style={styles.attente}>
          <ActivityIndicator size="small" color={gold} />
          <Txt v="smallB" c="dim">
            {t('carte.loading')}
          </Txt>
        </Glass>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  calque: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    pointerEvents: 'box-none',
  },
  attente: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 18,
  },
  erreur: { maxWidth: 300, gap: 6, padding: 20 },
  bouton: { alignSelf: 'center', marginTop: 10 },
});
