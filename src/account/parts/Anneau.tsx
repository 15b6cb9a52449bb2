/*
 * Draws a percentage as text in the middle of an SVG ring, where a gold arc lies over a faint full
 * circle. A change of pct starts a 700 ms timing on a shared value, and the animated props turn
 * that value into the arc's dash offset. The text doesn't follow the animation: it shows the new
 * number at once.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useLocale } from '@/i18n/intl';
import { pourcentage } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { F } from '@/ui/theme';

const TRAIT = 6;
const Arc = Animated.createAnimatedComponent(Circle);

/** A percentage as a ring that fills clockwise from the top. */
export function Anneau({ pct, taille = 64 }: { pct: number; taille?: number }) {
  const locale = useLocale();
  // The 8 leaves 4 on each side, one more than half of the stroke of 6, so the Svg's edge doesn't
  // cut the ring. A taille of 64 gives a radius of 28.
  const rayon = (taille - 8) / 2;
  const tour = 2 * Math.PI * rayon;
  // Starts at 0, so the arc also fills from empty when the ring first mounts.
  const part = useSharedValue(0);
  useEffect(() => {
    part.set(withTiming(pct / 100, { duration: 700 }));
  }, [pct, part]);
  // The dash is as long as the whole circle and gets pushed back by the part not reached: with a
  // circumference of 175.9 and 25%, the offset ends at about 131.9.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: tour * (1 - part.get()) }));

  const cercle = { cx: taille / 2, cy: taille / 2, r: rayon, strokeWidth: TRAIT, fill: 'none' };
  return (
    <View style={[styles.anneau, { width: taille, height: taille }]}>
      <Svg width={taille} height={taille} style={StyleSheet.absoluteFill}>
        <Circle {...cercle} stroke="rgba(184,134,47,.18)" />
        <Arc
          {...cercle}
          animatedProps={arc}
          stroke="#B8862F"
          strokeLinecap="round"
          strokeDasharray={[tour, tour]}
          transform={`rotate(-90 ${taille / 2} ${taille / 2})`}
        />
      </Svg>
      <Txt maxFontSizeMultiplier={1} size={taille / 4} style={styles.pct}>
        {pourcentage(pct, locale, '')}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  anneau: { alignItems: 'center', justifyContent: 'center' },
  pct: { fontFamily: F.b, letterSpacing: -0.5, fontVariant: ['tabular-nums'] },
});
