import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ouvrir } from '@/core/liens';
import { findDragon } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { Icon, Press } from '@/ui';
import { useTheme } from '@/ui/theme';

type Props = { id: string; taille: number; children: ReactNode; style?: StyleProp<ViewStyle> };

/** A line that opens a dragon's page: its head, some words, a chevron. */
export function LienDragon({ id, taille, children, style }: Props) {
  const { inkFaint } = useTheme();
  const d = findDragon(id);
  return (
    <Press
      retour="selection"
      echelle={0.99}
      accessibilityRole="link"
      onPress={() => ouvrir(`/dragon/${id}`)}
      style={[styles.ligne, style]}
    >
      <View aria-hidden style={{ width: taille }}>
        {d && <DragonThumb d={d} taille={taille} />}
      </View>
      <View style={styles.mots}>{children}</View>
      <Icon name="chevronD" size={16} color={inkFaint} />
    </Press>
  );
}

const styles = StyleSheet.create({
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mots: { flex: 1, gap: 2 },
});
