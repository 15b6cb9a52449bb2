// For the tests of views only.
import { createEvent, fireEvent, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { IntlProvider } from '@/i18n/intl';
import { ThemeProvider } from './theme';

const BORDS = { top: 0, left: 0, right: 0, bottom: 0 };

/** What every view expects above it. */
export function Cadre({ children }: { children: ReactNode }) {
  return (
    <SafeAreaInsetsContext.Provider value={BORDS}>
      <ThemeProvider>
        <IntlProvider>{children}</IntlProvider>
      </ThemeProvider>
    </SafeAreaInsetsContext.Provider>
  );
}

export const monter = (vue: ReactNode) => render(vue, { wrapper: Cadre });

/** Taps at one place as fast as a double tap, however long a busy machine takes between them. */
export function taperVite(cibles: (() => Element)[], clientX = 50) {
  const debut = performance.now();
  cibles.forEach((trouver, i) => {
    const cible = trouver();
    const clic = createEvent.click(cible, { clientX, clientY: 100 });
    Object.defineProperty(clic, 'timeStamp', { value: debut + 100 * i });
    fireEvent(cible, clic);
  });
}
