/*
 * Pins its children in a centred column at the foot of the page, while touches in the margins
 * beside it go through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LARGEUR_MAX, MARGE } from '../theme';
import { usePlaceEnBas } from './bas';

/** What floats above the bottom of a page, clear of the bars. */
export function Pied({ children }: { children: ReactNode }) {
  // Counts the save bar while it shows, so the footer moves up with it.
  const bas = usePlaceEnBas().fixe;
  return (
    <View style={[styles.pied, { bottom: bas - 6 }]}>
      <View style={styles.colonne}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  pied: { position: 'absolute', left: 0, right: 0, paddingHorizontal: MARGE, pointerEvents: 'box-none' },
  colonne: { width: '100%', maxWidth: LARGEUR_MAX, alignSelf: 'center' },
});
