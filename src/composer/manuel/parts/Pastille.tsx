/*
 * Draws a small pressable pill with a centred label, and exports its look as a style function for
 * a given theme and chosen state. The component builds that style on each render and adds the
 * caller's on top.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Press, Txt } from '@/ui';
import type { PropsPress } from '@/ui/Press';
import { type Jetons, R, useTheme } from '@/ui/theme';

export const petitePastille = (theme: Jetons, choisie = false): ViewStyle => ({
  ...styles.pastille,
  borderColor: choisie ? theme.gold : theme.trait,
  backgroundColor: choisie ? theme.orVoile : theme.verrePlus,
});

type PropsPastille = PropsPress & { label: string; choisie?: boolean; pale?: boolean };

/** A small action, or one of a few choices. */
export function Pastille({ label, choisie, pale = false, style, ...reste }: PropsPastille) {
  // `reste` is spread after `retour` and `accessibilityState`, so a caller's own value for either
  // replaces the default. `style` is taken out and put last in the list, so it overrides the pill
  // key by key.
  const theme = useTheme();
  return (
    <Press
      retour="selection"
      accessibilityState={{ selected: choisie }}
      {...reste}
      style={[petitePastille(theme, choisie), style]}
    >
      <Txt v="label" center c={pale ? 'faint' : 'pill'} color={choisie ? theme.hx('7A5A1C') : undefined}>
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  pastille: {
    minHeight: 36,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: R.pill,
  },
});
