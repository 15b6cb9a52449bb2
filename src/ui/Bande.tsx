import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MARGE } from './theme';

/** A row of chips that scrolls sideways, out to the edges of the page or card that holds it. */
export function Bande({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.bande}
      contentContainerStyle={styles.pilules}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // the chips' shadows need room inside, which the margins give back
  bande: { flexGrow: 0, marginHorizontal: -MARGE, marginVertical: -8 },
  pilules: { gap: 8, paddingHorizontal: MARGE, paddingVertical: 8 },
});
