import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { melanger } from '../progression';
import { Encart } from './widgets';

export const TIP_COUNT = 25;
const DUREE = 7000;
const FONDU = 300;

/** Tips about the game, one after the other, while the player waits. */
export function LoadingTips({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useT();
  const [ordre] = useState(() => melanger(TIP_COUNT));
  const [rang, setRang] = useState(0);
  const opacite = useSharedValue(1);
  useEffect(() => {
    let suite: ReturnType<typeof setTimeout>;
    const horloge = setInterval(() => {
      opacite.set(withTiming(0, { duration: FONDU }));
      suite = setTimeout(() => {
        setRang((avant) => (avant + 1) % TIP_COUNT);
        opacite.set(withTiming(1, { duration: FONDU }));
      }, FONDU + 20);
    }, DUREE);
    return () => {
      clearInterval(horloge);
      clearTimeout(suite);
    };
  }, [opacite]);
  const fondu = useAnimatedStyle(() => ({ opacity: opacite.get() }));
  return (
    <Encart compact accessibilityLiveRegion="polite" style={style}>
      <Txt v="eyebrow" c="gold">
        {t('tip.eyebrow')}
      </Txt>
      <Animated.View style={[styles.texte, fondu]}>
        <Txt v="small">{t(`tip.${ordre[rang]}` as Cle)}</Txt>
      </Animated.View>
    </Encart>
  );
}

const styles = StyleSheet.create({
  // the three lines of the longest tips, so that the page stays still
  texte: { minHeight: 57, marginTop: 4 },
});
