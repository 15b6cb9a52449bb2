// For the tests of views only.
import { render } from '@testing-library/react';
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
