import { type ReactNode, useEffect } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Icon, Press, Txt } from '@/ui';
import { Dore } from '@/ui/Dore';
import type { NomIcone } from '@/ui/icones';
import { alpha, F, R, type Triplet, useTheme } from '@/ui/theme';

const OR: Triplet = [184, 134, 47];
const ROUGE: Triplet = [178, 58, 42];

type PropsBouton = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

type PropsBoutonDoux = PropsBouton & {
  icone?: NomIcone;
  /** Shows a spinner in place of the icon, and takes no press. */
  occupe?: boolean;
  /** As wide as its parent. */
  bloc?: boolean;
  ton?: 'or' | 'rouge';
};

export function BoutonDoux({
  label,
  onPress,
  icone,
  disabled = false,
  occupe = false,
  bloc = false,
  ton = 'or',
  style,
}: PropsBoutonDoux) {
  const { hx, neg, sombre } = useTheme();
  const rouge = ton === 'rouge';
  const encre = rouge ? neg : hx('7A5A1C');
  const fond = rouge
    ? { borderColor: alpha(ROUGE, 0.35) }
    : { borderColor: alpha(OR, 0.4), backgroundColor: alpha(OR, sombre ? 0.16 : 0.08) };
  return (
    <Press
      accessibilityLabel={label}
      accessibilityState={{ busy: occupe }}
      disabled={disabled || occupe}
      onPress={onPress}
      style={[styles.doux, fond, bloc && styles.bloc, style]}
    >
      {occupe ? (
        <ActivityIndicator size="small" color={encre} />
      ) : (
        icone && <Icon name={icone} size={16} stroke={2.1} color={encre} />
      )}
      <Txt center color={encre} style={styles.labelDoux}>
        {label}
      </Txt>
    </Press>
  );
}

/** The main action of a card; in a colour of its own when it repairs something. */
export function BoutonOr({ label, onPress, disabled, couleur, style }: PropsBouton & { couleur?: string }) {
  const { surOr } = useTheme();
  return (
    <Press
      retour="moyen"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.or, couleur ? { backgroundColor: couleur } : styles.ombreOr, style]}
    >
      {!couleur && <Dore />}
      <Txt center color={couleur ? '#FFFFFF' : surOr} style={styles.labelOr}>
        {label}
      </Txt>
    </Press>
  );
}

type PropsChoix = {
  label: string;
  /** A second line. */
  sous?: string;
  actif: boolean;
  onPress: () => void;
  /** A circle for one short label. */
  rond?: boolean;
  /** Filled with ink, not gold, once chosen. */
  encre?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Choix({ label, sous, actif, onPress, rond, encre, style }: PropsChoix) {
  const theme = useTheme();
  const fond = encre ? theme.ink : alpha(OR);
  const couleur = actif ? (encre ? theme.bg : '#FFFFFF') : theme.hx(sous ? '3A352C' : '6B6557');
  return (
    <Press
      retour="selection"
      accessibilityLabel={sous ? `${label}, ${sous}` : label}
      accessibilityState={{ selected: actif }}
      onPress={onPress}
      style={[
        styles.choix,
        {
          backgroundColor: actif ? fond : theme.verrePlus,
          borderColor: actif ? fond : alpha(theme.rgb.ink, 0.14),
        },
        sous !== undefined && styles.choixDouble,
        rond && styles.rond,
        style,
      ]}
    >
      <Txt v="label" size={rond ? 14 : undefined} color={couleur}>
        {label}
      </Txt>
      {sous !== undefined && (
        <Txt color={actif ? 'rgba(255,255,255,0.85)' : theme.hx('8A7A55')} style={styles.sous}>
          {sous}
        </Txt>
      )}
    </Press>
  );
}

/** Colour, and opacity of the border and of the fill by theme. */
const TONS = {
  or: { rgb: OR, bord: 0.38, clair: 0.07, sombre: 0.14 },
  vert: { rgb: [110, 154, 78] as Triplet, bord: 0.45, clair: 0.09, sombre: 0.16 },
  orange: { rgb: [208, 138, 30] as Triplet, bord: 0.45, clair: 0.08, sombre: 0.16 },
  rouge: { rgb: ROUGE, bord: 0.38, clair: 0.05, sombre: 0.14 },
};

type PropsEncart = ViewProps & { ton?: keyof typeof TONS; compact?: boolean; children: ReactNode };

/** A tinted box: a notice in gold, green when something is done, orange when it is out of date, red when it failed. */
export function Encart({ ton = 'or', compact = false, style, ...reste }: PropsEncart) {
  const { sombre } = useTheme();
  const { rgb, bord, ...fond } = TONS[ton];
  return (
    <View
      {...reste}
      style={[
        styles.encart,
        compact && styles.compact,
        { borderColor: alpha(rgb, bord), backgroundColor: alpha(rgb, fond[sombre ? 'sombre' : 'clair']) },
        style,
      ]}
    />
  );
}

/** A status dot that beats while its work runs. */
export function Point({
  couleur,
  bat = false,
  taille = 9,
}: {
  couleur: string;
  bat?: boolean;
  taille?: number;
}) {
  const opacite = useSharedValue(1);
  useEffect(() => {
    opacite.set(
      bat ? withRepeat(withTiming(0.3, { duration: 750 }), -1, true) : withTiming(1, { duration: 150 }),
    );
    return () => cancelAnimation(opacite);
  }, [bat, opacite]);
  const anime = useAnimatedStyle(() => ({ opacity: opacite.get() }));
  return (
    <Animated.View
      style={[{ width: taille, height: taille, borderRadius: taille / 2, backgroundColor: couleur }, anime]}
    />
  );
}

/** A line of a list, its dot level with the first line of text. */
export function Puce({ children, taille = 13.5 }: { children: ReactNode; taille?: number }) {
  const { gold } = useTheme();
  return (
    <View style={styles.puce}>
      <View style={[styles.pointPuce, { marginTop: Math.round(taille * 0.6), backgroundColor: gold }]} />
      <Txt
        v="small"
        c="dim"
        style={[styles.textePuce, { fontSize: taille, lineHeight: Math.round(taille * 1.55) }]}
      >
        {children}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  doux: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: R.pill,
  },
  bloc: { alignSelf: 'stretch' },
  labelDoux: { flexShrink: 1, fontFamily: F.sb, fontSize: 13.5, lineHeight: 18 },
  or: {
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderRadius: 23,
    overflow: 'hidden',
  },
  ombreOr: { boxShadow: `0 8px 22px ${alpha(OR, 0.3)}` },
  labelOr: { fontFamily: F.b, fontSize: 14.5, lineHeight: 19 },
  choix: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: R.pill,
  },
  choixDouble: { alignItems: 'flex-start', borderRadius: R.row },
  rond: { minWidth: 40, paddingHorizontal: 0 },
  sous: { fontFamily: F.sb, fontSize: 10.5, lineHeight: 14 },
  encart: { paddingHorizontal: 16, paddingVertical: 14, borderWidth: 1, borderRadius: R.card },
  compact: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: R.row },
  puce: { flexDirection: 'row', gap: 10 },
  pointPuce: { width: 6, height: 6, borderRadius: 3 },
  textePuce: { flex: 1 },
});
