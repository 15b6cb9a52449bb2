import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Txt } from '@/ui';
import { F, R, useTheme } from '@/ui/theme';

/** Says that the engine is at work. */
export function Calcul({ texte }: { texte: string }) {
  const { gold, orVoile } = useTheme();
  const pouls = useSharedValue(0);
  useEffect(() => {
    pouls.set(withRepeat(withTiming(1, { duration: 1100 }), -1, true));
    return () => cancelAnimation(pouls);
  }, [pouls]);
  const bat = useAnimatedStyle(() => ({ opacity: 0.35 + 0.65 * pouls.get() }));
  return (
    <View style={[styles.calcul, { backgroundColor: orVoile }]}>
      <View style={styles.attente}>
        <ActivityIndicator size="small" color={gold} />
        <Txt v="small" style={[styles.plein, { fontFamily: F.sb }]}>
          {texte}
        </Txt>
      </View>
      <View style={styles.piste}>
        <Animated.View style={[styles.barre, { backgroundColor: gold }, bat]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plein: { flex: 1 },
  calcul: { gap: 10, padding: 12, borderRadius: R.row },
  attente: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  piste: { height: 4, borderRadius: 2, backgroundColor: 'rgba(184,134,47,.15)' },
  barre: { width: '33%', height: 4, borderRadius: 2 },
});
