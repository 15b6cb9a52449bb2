import { useFonts } from 'expo-font';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AuthProvider } from '@/core/auth';
import { PlayerProvider } from '@/core/player';
import { IntlProvider, preparerLangue } from '@/i18n/intl';
import { RacineGestes } from '@/platform/RacineGestes';
import { ThemeProvider } from '@/ui/theme';
import { Navigation } from './Navigation';
import { POLICES } from './polices';

SplashScreen.preventAutoHideAsync().catch(() => {});

/**
 * Holds the splash screen until the fonts are there, then mounts what every screen shares. The router has
 * already measured the safe area around all of it.
 */
export function RootLayout() {
  const [chargees, erreur] = useFonts(POLICES);
  const pret = chargees || erreur !== null;
  useEffect(preparerLangue, []);
  useEffect(() => {
    if (pret) SplashScreen.hideAsync().catch(() => {});
  }, [pret]);
  if (!pret) return null;
  return (
    <RacineGestes style={styles.page}>
      <ThemeProvider>
        <IntlProvider>
          <PlayerProvider>
            <AuthProvider>
              <Navigation />
            </AuthProvider>
          </PlayerProvider>
        </IntlProvider>
      </ThemeProvider>
    </RacineGestes>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
