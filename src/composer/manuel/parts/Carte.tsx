import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { encre } from './couleurs';
import { forme } from './forme';
import { SousTitre } from './SousTitre';

export const Carte = ({ titre, children }: { titre?: string; children: ReactNode }) => (
  <Card style={forme.carte}>
    {!!titre && <SousTitre>{titre}</SousTitre>}
    {children}
  </Card>
);

/** A row on a wash; in gold for the one that is in use. */
export function Rangee({ dore = false, children }: { dore?: boolean; children: ReactNode }) {
  const theme = useTheme();
  const teinte = {
    backgroundColor: dore ? theme.orVoile : encre(theme),
    borderColor: dore ? theme.orBord : 'transparent',
  };
  return <View style={[styles.rangee, teinte]}>{children}</View>;
}

const styles = StyleSheet.create({ rangee: { gap: 6, padding: 10, borderWidth: 1, borderRadius: R.row } });
