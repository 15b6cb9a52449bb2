// The empty app: the libraries that the app evaluates at its start, the fonts, the French texts, and one button.
import '@expo/metro-runtime';
import '@/platform/intl';
import '@/platform/storage';
import '@/platform/crypto';
import '@supabase/supabase-js';
import 'expo-image';
import 'expo-linear-gradient';
import 'expo-navigation-bar';
import 'expo-splash-screen';
import 'expo-status-bar';
import 'expo-system-ui';
import 'react-native-reanimated';
import 'react-native-svg';
import { useFonts } from 'expo-font';
import { ExpoRoot } from 'expo-router';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';
import { Pressable, StyleSheet, Text } from 'react-native';
import { POLICES } from '@/frame/polices';
import { FRANCAIS } from '@/i18n/catalogues';
import { RacineGestes } from '@/platform/RacineGestes';
import { F } from '@/ui/tokens';

function Page() {
  const [ready] = useFonts(POLICES);
  if (!ready) return null;
  return (
    <RacineGestes style={styles.page}>
      <Pressable accessibilityRole="button">
        <Text style={styles.label}>{FRANCAIS.m['common.appName']}</Text>
      </Pressable>
    </RacineGestes>
  );
}

const screens = Object.assign(() => ({ default: Page }), {
  keys: () => ['./index.tsx'],
  resolve: (key: string) => key,
  id: 'screens',
});

function App() {
  return <ExpoRoot context={screens} />;
}

renderRootComponent(App);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: F.sb },
});
