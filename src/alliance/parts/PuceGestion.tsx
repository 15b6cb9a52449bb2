/*
 * Draws a pill-shaped chip that can be selected, tinted, faded or made compact, and hands its
 * press to the caller. The outer pressable takes the caller's style and the touch area, while the
 * inner view carries the fill and the fading. Selection is the caller's to keep; the chip only
 * shows it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press, Txt } from '@/ui';
import { alpha, R, useTheme } from '@/ui/theme';

type Props = {
  label: string;
  on?: boolean;
  /** The fill when selected; ink without one. */
  couleur?: string;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Reaches Press through the rest props, as disabled and onPress do.
   */
  prudent?: boolean;
  avant?: ReactNode;
  /** Faded, yet pressable. */
  estompe?: boolean;
  compact?: boolean;
  a11y?: string;
  style?: StyleProp<ViewStyle>;
};

/** A chip of an alliance's screens: one of a few choices, or a small action. */
export function PuceGestion({ label, on, couleur, avant, estompe, compact, a11y, style, ...reste }: Props) {
  const { ink, inkDim, bg, rgb, sombre } = useTheme();
  // couleur counts only while the chip is on. Otherwise the fill is a thin veil of ink, at 0.1
  // when sombre is set and 0.05 when it isn't.
  const backgroundColor = on ? (couleur ?? ink) : alpha(rgb.ink, sombre ? 0.1 : 0.05);
  return (
    <Press
      retour="selection"
      hitSlop={4}
      accessibilityLabel={a11y}
      accessibilityState={{ selected: on }}
      style={[styles.zone, style]}
      {...reste}
    >
      <View
        style={[styles.puce, compact && styles.compacte, estompe && styles.estompee, { backgroundColor }]}
      >
        {avant}
        <Txt v="label" numberOfLines={1} color={on ? (couleur ? '#FFFFFF' : bg) : inkDim}>
          {label}
        </Txt>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  zone: { maxWidth: '100%' },
  puce: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: R.pill,
  },
  compacte: { minWidth: 40, minHeight: 40, paddingHorizontal: 7 },
  estompee: { opacity: 0.5 },
});
