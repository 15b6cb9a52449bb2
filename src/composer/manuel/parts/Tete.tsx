/*
 * Draws a dragon's round portrait, alone or in an overlapping row. The row hands each id to the
 * single portrait, which looks up the dragon and draws nothing if there is none.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { findDragon } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { R, useTheme } from '@/ui/theme';
import { GLOW } from '../../parts/teintes';

type PropsTete = { id: string; taille: number; anneau?: number; style?: StyleProp<ViewStyle> };

/** A portrait in the ring of its rarity; `taille` is its inner diameter. */
export function Tete({ id, taille, anneau = 3, style }: PropsTete) {
  const { hx } = useTheme();
  const dragon = findDragon(id);
  if (!dragon) return null;
  // React Native counts the border within the width, so the ring is added on both sides to keep
  // the inside at `taille`: 36 with a ring of 3 gives 42.
  const cote = taille + 2 * anneau;
  const cadre = { width: cote, height: cote, borderWidth: anneau, borderColor: GLOW[dragon.rarity] };
  return (
    <View style={[styles.tete, cadre, { backgroundColor: hx('F3ECDD') }, style]}>
      <DragonThumb d={dragon} taille={taille} />
    </View>
  );
}

export function Tetes({
  ids,
  taille,
  anneau = 2,
}: {
  ids: readonly string[];
  taille: number;
  anneau?: number;
}) {
  // Each portrait after the first moves left by 28 % of the size: for 36 that is 10.08, rounded to
  // 10.
  const recul = { marginLeft: -Math.round(taille * 0.28) };
  // The place is kept for the key, so that an id that occurs twice still gives two distinct keys.
  const tetes = ids.map((id, place) => ({ id, place }));
  return (
    <View style={styles.tetes}>
      {tetes.map(({ id, place }) => (
        <Tete key={id + place} id={id} taille={taille} anneau={anneau} style={place > 0 && recul} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tete: { borderRadius: R.pill, overflow: 'hidden' },
  tetes: { flexDirection: 'row' },
});
