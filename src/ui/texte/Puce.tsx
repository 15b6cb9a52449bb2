import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { alpha, useTheme } from '../theme';
import { Txt } from './Txt';

type PropsItem = {
  children: ReactNode;
  /** The height of its first line. */
  ligne?: number;
  /** With a faded dot, for what matters less. */
  pale?: boolean;
};

/** Whatever stands behind a gold dot, which is level with its first line. */
export function Item({ children, ligne = 19, pale = false }: PropsItem) {
  const { gold, rgb } = useTheme();
  const point = {
    marginTop: Math.round((ligne - 6) / 2),
    backgroundColor: pale ? alpha(rgb.ink, 0.25) : gold,
  };
  return (
    <View style={styles.item}>
      <View style={[styles.point, point]} />
      <View style={styles.contenu}>{children}</View>
    </View>
  );
}

type PropsPuce = Omit<PropsItem, 'ligne'> & {
  taille?: number;
  /** In full ink. */
  encre?: boolean;
};

/** A bullet: one text of a list. */
export function Puce({ children, taille = 14, pale, encre = false }: PropsPuce) {
  const lineHeight = Math.round(taille * 1.53);
  return (
    <Item ligne={lineHeight} pale={pale}>
      <Txt c={encre ? 'ink' : 'dim'} style={{ fontSize: taille, lineHeight }}>
        {children}
      </Txt>
    </Item>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 10 },
  point: { width: 6, height: 6, borderRadius: 3 },
  contenu: { flex: 1 },
});
