import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { alpha, type Jetons, R, useTheme } from './theme';

/** The light line just under the top edge, then drop shadows of `[y, blur, opacity]`. */
export function relief({ reflet, rgb }: Jetons, ...ombres: [number, number, number][]): string {
  const portees = ombres.map(([y, flou, a]) => `0 ${y}px ${flou}px ${alpha(rgb.shadow, a)}`);
  return [`inset 0 1px 0 ${reflet}`, ...portees].join(', ');
}

/** One flat style: a browser would let our `padding` win over a caller's `paddingTop`. */
const joindre = (...styles: StyleProp<ViewStyle>[]) => StyleSheet.flatten(styles);

type PropsCard = ViewProps & {
  children?: ReactNode;
  pad?: number;
  radius?: number;
  /** Tinted with gold. */
  or?: boolean;
  /** Without a drop shadow. */
  plat?: boolean;
};

export function Card({ pad = 16, radius = R.card, or, plat, style, ...reste }: PropsCard) {
  const theme = useTheme();
  return (
    <View
      {...reste}
      style={joindre(
        {
          padding: pad,
          borderRadius: radius,
          borderWidth: 1,
          borderColor: or ? theme.orBord : theme.bord,
          backgroundColor: or ? theme.orVoile : theme.verre,
          boxShadow: plat ? relief(theme) : relief(theme, [1, 2, 0.05], [12, 30, theme.ombreA]),
        },
        style,
      )}
    />
  );
}

type PropsGlass = ViewProps & {
  children?: ReactNode;
  radius?: number;
  /** Opaque: sheets, windows, toasts. */
  modal?: boolean;
  /** The panel is itself a touch target. Only a native glass material would show it. */
  interactif?: boolean;
};

export function Glass({ radius = R.card, modal, interactif, style, ...reste }: PropsGlass) {
  const theme = useTheme();
  const { rgb, sombre, ombreA } = theme;
  return (
    <View
      {...reste}
      style={joindre(
        { borderRadius: radius, borderWidth: 1, borderColor: theme.bord, overflow: 'hidden' },
        modal
          ? {
              // opaque: the page's text would show through as a ghost
              backgroundColor: theme.surface,
              boxShadow: relief(theme, [24, 60, 0.28], [2, 6, 0.1]),
            }
          : {
              backgroundColor: alpha(rgb.vFond, sombre ? 0.94 : 0.92),
              boxShadow: relief(theme, [10, 30, ombreA + 0.04], [1, 2, 0.06]),
            },
        style,
      )}
    />
  );
}

/** The hairline between rows. */
export function Trait({ retrait = 0, style }: { retrait?: number; style?: StyleProp<ViewStyle> }) {
  const { trait } = useTheme();
  return <View style={[styles.trait, { marginLeft: retrait, backgroundColor: trait }, style]} />;
}

/** Whether the platform has a glass material of its own, which `Glass` would then use. */
export const verreLiquide = () => false;

const styles = StyleSheet.create({ trait: { height: 1 } });
