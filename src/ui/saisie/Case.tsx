/*
 * Draws a checkbox and its label as one pressable pill. It keeps no state: a press hands the
 * opposite of `value` to `onChange`, and the tick changes only once the parent passes the new
 * value back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '../Press';
import { Txt } from '../texte/Txt';
import { alpha, F, R, useTheme } from '../theme';

type Props = {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
  couleur?: string;
  /** Between the box and the label. */
  avant?: ReactNode;
};

/**
 * The label alone names the control for a screen reader, so neither the tick nor the content of
 * `avant` is needed there; the state is told through `checked`.
 */
export function Case({ label, value, onChange, couleur = '#B8862F', avant }: Props) {
  const theme = useTheme();
  return (
    <Press
      retour="selection"
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: value }}
      onPress={() => onChange(!value)}
      style={[styles.puce, styles.case, { backgroundColor: theme.verrePlus, borderColor: theme.bord }]}
    >
      <View
        style={[
          styles.boite,
          value
            ? { borderColor: couleur, backgroundColor: couleur }
            : { borderColor: alpha(theme.rgb.ink, 0.35) },
        ]}
      >
        {value && (
          <Txt c="blanc" maxFontSizeMultiplier={1} style={styles.coche}>
            ✓
          </Txt>
        )}
      </View>
      {avant}
      <Txt v="label" size={13}>
        {label}
      </Txt>
    </Press>
  );
}

/**
 * The box stays 16 wide whatever the system's text size, 13 inside its borders, so the tick is
 * kept from scaling and its line height of 12 still fits.
 */
const styles = StyleSheet.create({
  puce: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  case: { gap: 8, alignSelf: 'flex-start' },
  boite: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 1.5,
  },
  coche: { fontFamily: F.xb, fontSize: 10, lineHeight: 12 },
});
