import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitreSerif } from '@/game/article';

export const Partie = ({ titre, children }: { titre: string; children: ReactNode }) => (
  <View style={styles.partie}>
    <TitreSerif taille={23}>{titre}</TitreSerif>
    {children}
  </View>
);

const styles = StyleSheet.create({ partie: { gap: 10, marginTop: 22 } });
