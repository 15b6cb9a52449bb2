import type { ErrorBoundaryProps } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { IntlProvider, useT } from '@/i18n/intl';
import { Button, Card, Screen, Txt } from '@/ui';
import { MARGE, ThemeProvider, useTheme } from '@/ui/theme';

function Message({ retry }: ErrorBoundaryProps) {
  const { t } = useT();
  return (
    <Card pad={24} style={styles.carte}>
      <Txt v="serif" size={22} center accessibilityRole="header">
        {t('app.panne.titre')}
      </Txt>
      <Txt c="dim" center>
        {t('app.panne.corps')}
      </Txt>
      <Button bloc label={t('erreur.reessayer')} onPress={retry} style={styles.bouton} />
    </Card>
  );
}

/** Stands in the place of a screen that failed to draw. The tabs and the way back go on working. */
export function PanneEcran(panne: ErrorBoundaryProps) {
  return (
    <Screen defile={false} style={styles.milieu}>
      <Message {...panne} />
    </Screen>
  );
}

function PleinePage(panne: ErrorBoundaryProps) {
  const { bg } = useTheme();
  return (
    <View style={[styles.page, styles.milieu, { backgroundColor: bg }]}>
      <Message {...panne} />
    </View>
  );
}

/** For a failure of the frame itself, which has taken theme and language with it. */
export function PanneCadre(panne: ErrorBoundaryProps) {
  return (
    <ThemeProvider>
      <IntlProvider>
        <PleinePage {...panne} />
      </IntlProvider>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: MARGE },
  milieu: { justifyContent: 'center' },
  carte: { width: '100%', maxWidth: 420, alignSelf: 'center', gap: 10 },
  bouton: { marginTop: 8 },
});
