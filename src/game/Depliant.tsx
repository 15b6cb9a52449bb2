import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Icon, Press } from '@/ui';
import { RESSORT, useTheme } from '@/ui/theme';

/** Keeps what follows `entete` folded until a tap asks for it. */
export function Depliant({ entete, children }: { entete: ReactNode; children: ReactNode }) {
  const { gold } = useTheme();
  const [ouvert, setOuvert] = useState(false);
  const tour = useSharedValue(0);
  useEffect(() => {
    tour.set(withSpring(ouvert ? 180 : 0, RESSORT.vif));
  }, [ouvert, tour]);
  const tourne = useAnimatedStyle(() => ({ transform: [{ rotate: `${tour.get()}deg` }] }));
  return (
    <View>
      <Press
        echelle={0.99}
        retour="selection"
        accessibilityState={{ expanded: ouvert }}
        style={styles.tete}
        onPress={() => setOuvert(!ouvert)}
      >
        <View style={styles.entete}>{entete}</View>
        <Animated.View style={tourne}>
          <Icon name="chevronB" size={16} stroke={2.2} color={gold} />
        </Animated.View>
      </Press>
      {ouvert && <Animated.View entering={FadeIn.duration(180)}>{children}</Animated.View>}
    </View>
  );
}

const styles = StyleSheet.create({
  tete: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  entete: { flex: 1 },
});
