import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card, Screen } from '@/ui';

/** A page with a single card in its middle; `pied` stands under it. */
export function PageCarte({ pad, children, pied }: { pad: number; children: ReactNode; pied?: ReactNode }) {
  const { height } = useWindowDimensions();
  return (
    <Screen>
      <View style={[styles.milieu, { minHeight: 0.62 * height }]}>
        <Card pad={pad} style={styles.carte}>
          {children}
        </Card>
        {pied}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  milieu: { justifyContent: 'center', gap: 8 },
  carte: { alignItems: 'center', gap: 12 },
});
