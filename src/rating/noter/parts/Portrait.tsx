import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DragonCatalogue } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { R } from '@/ui/theme';
import { RC } from '../armees';

/** A dragon's head in the ring of its rarity: as wide as its parent, up to `max`. */
export const Portrait = memo(({ d, max }: { d: DragonCatalogue; max: number }) => (
  <View aria-hidden style={[styles.anneau, { maxWidth: max, borderColor: RC[d.rarity] }]}>
    <DragonThumb d={d} />
  </View>
));

const styles = StyleSheet.create({
  anneau: { width: '100%', aspectRatio: 1, padding: 2, borderWidth: 2, borderRadius: R.pill },
});
