import { NavigationBar } from 'expo-navigation-bar';
import { DarkTheme, DefaultTheme, Stack, ThemeProvider, usePathname } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useMemo, useRef, useState } from 'react';
import { poserChemin } from '@/core/api';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { enregistrerJeton, initNotifs, surToucher } from '@/core/notifs';
import { useT } from '@/i18n/intl';
import { usePlansEnAttente } from '@/plans/usePlansEnAttente';
import { ToastHost } from '@/ui';
import { useTheme } from '@/ui/theme';

/**
 * Opens the link of a notification that is tapped. The tap that started the app can be known in the very first
 * drawing, at whose end only the router takes orders: so a link waits for the drawing after its tap.
 */
function useToucher() {
  const [touche, setTouche] = useState<{ lien: string }>();
  useEffect(() => surToucher((lien) => setTouche({ lien })), []);
  useEffect(() => {
    if (touche) ouvrir(touche.lien);
  }, [touche]);
}

/** The duties that belong to no screen. Apart from the stack, which each change of theirs would draw again. */
function Devoirs() {
  const { t, locale } = useT();
  const { ready, user } = useAuth();
  const chemin = usePathname();

  useEffect(() => poserChemin(chemin), [chemin]);

  // channels are named in the language of the start
  const noms = useRef({
    minuteurs: t('app.notifs.minuteurs'),
    compos: t('app.notifs.compos'),
    codes: t('app.notifs.codes'),
    actus: t('app.notifs.actus'),
  });
  useEffect(() => {
    void initNotifs(noms.current);
  }, []);
  useToucher();
  usePlansEnAttente();

  const id = user?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the service ties the token to the session's user
  useEffect(() => {
    if (ready) void enregistrerJeton(locale);
  }, [ready, id, locale]);
  return null;
}

/** The root stack. */
export function Navigation() {
  const { sombre, bg, ink, gold, ember } = useTheme();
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
      <ToastHost />
      <Devoirs />
    </ThemeProvider>
  );
}
