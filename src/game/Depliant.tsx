/*
 * Pairs a pressable header with content that is mounted just while it is open. Folding therefore
 * unmounts the children and drops their local state, and opening builds them anew with a short
 * fade.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ChevronPli, Press } from '@/ui';
import { useTheme } from '@/ui/theme';

/** Keeps what follows `entete` folded until a tap asks for it. */
export function Depliant({ entete, children }: { entete: ReactNode; children: ReactNode }) {
  const { gold } = useTheme();
  // Lives in each instance, so opening one leaves the others as they are.
  const [ouvert, setOuvert] = useState(false);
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
        <ChevronPli ouvert={ouvert} color={gold} />
      </Press>
      {ouvert && <Animated.View entering={FadeIn.duration(180)}>{children}</Animated.View>}
    </View>
  );
}

/**
 * The header takes the free width and keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  tete: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  entete: { flex: 1 },
});
