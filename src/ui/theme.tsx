import * as SystemUI from 'expo-system-ui';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { Appearance, useColorScheme } from 'react-native';
import { ecrireTexte, lireTexte } from '@/core/store';
import { type Jetons, type Mode, THEMES } from './tokens';

export * from './tokens';

type ChoixTheme = Mode | 'system';

const CLE = 'kr-theme';

const Theme = createContext<Jetons | null>(null);
const Choix = createContext<{ choix: ChoixTheme; setChoix: (choix: ChoixTheme) => void; mode: Mode } | null>(
  null,
);

function lireChoix(): ChoixTheme {
  const texte = lireTexte(CLE);
  return texte === 'light' || texte === 'dark' ? texte : 'system';
}

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [choix, setEtat] = useState(lireChoix);
  const appareil = useColorScheme();
  const mode = choix !== 'system' ? choix : appareil === 'dark' ? 'dark' : 'light';

  useEffect(() => {
    try {
      // a browser has no override
      Appearance.setColorScheme?.(choix === 'system' ? 'unspecified' : choix);
    } catch {}
    SystemUI.setBackgroundColorAsync(THEMES[mode].bg).catch(() => {});
  }, [choix, mode]);

  const contexte = useMemo(() => {
    const setChoix = (nouveau: ChoixTheme) => {
      setEtat(nouveau);
      ecrireTexte(CLE, nouveau === 'system' ? null : nouveau);
    };
    return { choix, setChoix, mode };
  }, [choix, mode]);

  return (
    <Choix.Provider value={contexte}>
      <Theme.Provider value={THEMES[mode]}>{children}</Theme.Provider>
    </Choix.Provider>
  );
}

/** For a panel that is dark in both themes. */
export const Nuit = ({ children }: { children: ReactNode }) => (
  <Theme.Provider value={THEMES.dark}>{children}</Theme.Provider>
);

export function useTheme(): Jetons {
  const theme = useContext(Theme);
  if (!theme) throw new Error('useTheme hors ThemeProvider');
  return theme;
}

export function useThemeChoix() {
  const choix = useContext(Choix);
  if (!choix) throw new Error('useThemeChoix hors ThemeProvider');
  return choix;
}
