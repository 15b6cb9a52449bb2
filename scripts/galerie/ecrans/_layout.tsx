/*
 * Draws nothing until the fonts have loaded, then puts the safe area, theme and language providers
 * around a Stack without headers. The pages read theme and language through hooks, so the
 * providers must stay above the Stack.
 */
import { useFonts } from 'expo-font';
import { Stack } from 'expo-router';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { POLICES } from '@/frame/polices';
import { IntlProvider } from '@/i18n/intl';
import { ThemeProvider } from '@/ui/theme';

export default function Cadre() {
  const [chargees] = useFonts(POLICES);
  if (!chargees) return null;
  return (
    <SafeAreaProvider>
      <ThemeProvider>
        <IntlProvider>
          <Stack screenOptions={{ headerShown: false }} />
        </IntlProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
