import { NavigationBar } from 'expo-navigation-bar';
import { DarkTheme, DefaultTheme, Stack, ThemeProvider, usePathname } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useMemo } from 'react';
import { poserChemin } from '@/core/api';
import { useTheme } from '@/ui/theme';

/** The root stack, and the duties that belong to no screen. */
export function Navigation() {
  const { sombre, bg, ink, gold, ember } = useTheme();
  const chemin = usePathname();

  useEffect(() => poserChemin(chemin), [chemin]);

  const theme = useMemo(() => {
    const base = sombre ? DarkTheme : DefaultTheme;
    const colors = {
      ...base.colors,
      background: bg,
      card: bg,
      text: ink,
      border: 'transparent',
      primary: gold,
      notification: ember,
    };
    return { ...base, colors };
  }, [sombre, bg, ink, gold, ember]);

  const barres = sombre ? 'light' : 'dark';
  return (
    <ThemeProvider value={theme}>
      <StatusBar style={barres} />
      <NavigationBar style={barres} />
      <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: bg } }}>
        <Stack.Screen name="(tabs)" />
        <Stack.Screen name="connexion" options={{ presentation: 'modal' }} />
      </Stack>
    </ThemeProvider>
  );
}
