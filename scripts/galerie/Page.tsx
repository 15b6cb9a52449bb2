/*
 * Wraps the app's Screen and fills the right of its header with two buttons, which flip the
 * language between French and English and the theme between dark and light. The caller's props are
 * spread last, so a page that passes its own droite loses both buttons.
 */
import type { ComponentProps } from 'react';
import { useT } from '@/i18n/intl';
import { BoutonBarre, Screen } from '@/ui';
import { useThemeChoix } from '@/ui/theme';

/** A page of the gallery: its header switches theme and language. */
export function Page(props: ComponentProps<typeof Screen>) {
  const { mode, setChoix } = useThemeChoix();
  const { locale, setLocale } = useT();
  return (
    <Screen
      droite={
        <>
          <BoutonBarre
            icone="langue"
            label="Langue"
            onPress={() => setLocale(locale === 'fr' ? 'en' : 'fr')}
          />
          <BoutonBarre
            icone={mode === 'dark' ? 'soleil' : 'lune'}
            label="Thème"
            onPress={() => setChoix(mode === 'dark' ? 'light' : 'dark')}
          />
        </>
      }
      {...props}
    />
  );
}
