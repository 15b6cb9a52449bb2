import type { ReactNode } from 'react';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { borne } from '../camera';
import { type TailleIcone, tailleIcone } from '../lieux';
import type { StyleAncre } from '../widgets/Ancre';
import { REF } from './Marqueur';
import type { LieuVu } from './scene';

/** Scales a marker so that its icon stays between its two widths on screen. A pan doesn't run it. */
function useEchelle(s: SharedValue<number>, [monde, min, max]: TailleIcone): StyleAncre {
  return useAnimatedStyle(() => ({
    transform: [{ scale: borne(monde, min / s.get(), max / s.get()) / REF }],
  }));
}

type Props<T> = {
  lieux: readonly T[];
  s: SharedValue<number>;
  dessiner: (vu: T, style: StyleAncre) => ReactNode;
};

function Lot<T>({ lieux, s, dessiner, taille }: Props<T> & { taille: TailleIcone }) {
  const style = useEchelle(s, taille);
  return lieux.map((vu) => dessiner(vu, style));
}

const PAR_LOT = 64;

/**
 * Gives markers their scale styles, one for each lot of neighbours in the list that have the same size. One style
 * for all would cost the square of their number: each view that joins a style makes Reanimated update all its others.
 */
export function Lots<T extends LieuVu>({ lieux, ...reste }: Props<T>) {
  const lots = new Map<number, { taille: TailleIcone; lieux: T[] }>();
  for (const vu of lieux) {
    const taille = tailleIcone(vu.lieu[5]);
    // no two sizes are equally wide, and none reaches 1000
    const cle = Math.floor(vu.i / PAR_LOT) * 1000 + taille[0];
    const lot = lots.get(cle);
    if (lot) lot.lieux.push(vu);
    else lots.set(cle, { taille, lieux: [vu] });
  }
  return [...lots].map(([cle, lot]) => <Lot key={cle} {...lot} {...reste} />);
}
