/*
 * Sets an error text in the `neg` colour, semibold and small; the wording and the spacing around
 * it come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Txt } from '../texte/Txt';
import { F } from '../theme';

export function Erreur({ children }: { children: ReactNode }) {
  return (
    <Txt c="neg" style={styles.erreur}>
      {children}
    </Txt>
  );
}

const styles = StyleSheet.create({
  erreur: { fontFamily: F.sb, fontSize: 12.5, lineHeight: 17 },
});
