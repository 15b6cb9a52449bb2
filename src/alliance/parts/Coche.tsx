/*
 * Draws a small square checkbox whose state is held by the parent: a press sends the opposite of
 * the value passed in, and the tick moves only when the parent passes it back. The label isn't
 * drawn and serves accessibility alone.
 */
import { StyleSheet } from 'react-native';
import { Icon, Press } from '@/ui';
import { alpha, useTheme } from '@/ui/theme';

type Props = { value: boolean; onChange: (value: boolean) => void; label: string; disabled?: boolean };

export function Coche({ value, onChange, label, disabled }: Props) {
  const { gold, rgb } = useTheme();
  return (
    <Press
      retour="selection"
      hitSlop={11}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: value }}
      disabled={disabled}
      onPress={() => onChange(!value)}
      style={[
        styles.boite,
        value ? { backgroundColor: gold, borderColor: gold } : { borderColor: alpha(rgb.ink, 0.35) },
      ]}
    >
      {value && <Icon name="coche" size={14} stroke={3} color="#FFFFFF" />}
    </Press>
  );
}

/**
 * The box is 22 wide; the hit slop of 11 on each side brings the touch area to 44.
 */
const styles = StyleSheet.create({
  boite: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderRadius: 6,
    borderWidth: 1.5,
  },
});
