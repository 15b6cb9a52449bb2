/*
 * Rotates through shuffled tips with a fade between them. An interval starts each change, and a
 * timeout swaps the text once the old tip has faded out. The opacity is a shared value, so the
 * fade itself needs no render.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { melanger } from '@/core/melanger';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';

/**
 * Must match the tips in the catalogues, whose keys are built from this range.
 */
export const TIP_COUNT = 25;
const DUREE = 7000;
const FONDU = 300;

/** Tips about the game, one after the other, while the player waits. */
export function LoadingTips({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useT();
  const { sombre } = useTheme();
  // Shuffled once per mount, so the order holds still while `rang` walks along it and wraps from
  // 24 to 0.
  const [ordre] = useState(() => melanger(TIP_COUNT));
  const [rang, setRang] = useState(0);
  const opacite = useSharedValue(1);
  useEffect(() => {
    let suite: ReturnType<typeof setTimeout>;
    const horloge = setInterval(() => {
      opacite.set(withTiming(0, { duration: FONDU }));
      // The 20 ms beyond the fade let it finish first: fading starts at 7000, the text changes at
      // about 7320 and is fully visible at about 7620.
      suite = setTimeout(() => {
        setRang((avant) => (avant + 1) % TIP_COUNT);
        opacite.set(withTiming(1, { duration: FONDU }));
      }, FONDU + 20);
    }, DUREE);
    // Both timers must go, as the component may unmount between fade and swap.
    return () => {
      clearInterval(horloge);
      clearTimeout(suite);
    };
  }, [opacite]);
  const fondu = useAnimatedStyle(() => ({ opacity: opacite.get() }));
  return (
    <View
      accessibilityLiveRegion="polite"
      style={[styles.cadre, { backgroundColor: `rgba(184,134,47,${sombre ? 0.14 : 0.07})` }, style]}
    >
      <Txt v="eyebrow" c="gold">
        {t('tip.eyebrow')}
      </Txt>
      <Animated.View style={[styles.texte, fondu]}>
        <Txt v="small">{t(`tip.${ordre[rang]}` as Cle)}</Txt>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  cadre: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: R.row,
    borderColor: 'rgba(184,134,47,0.38)',
  },
  // the three lines of the longest tips, so that the page stays still
  texte: { minHeight: 57, marginTop: 4 },
});
