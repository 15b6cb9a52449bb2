/*
 * Stacks an emblem in one SVG: a flat disc, a shading from light to dark over it, a thin ring,
 * then the sign as an outline. The drawing's units are fixed at 48 by 48, and `taille` scales them
 * all together.
 */
import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

type Props = {
  couleur: string;
  /** An outline on the icons' grid of 24. */
  signe: string;
  /**
   * Colours both the sign and the ring, the ring at 35% opacity.
   */
  encre?: string;
  taille: number;
};

/** The arms of a house: its sign on its colour. */
export function Embleme({ couleur, signe, encre = '#FFF8EC', taille }: Props) {
  // In a browser, gradient ids are shared by the whole page, so each emblem needs its own.
  const ombre = useId();
  return (
    <Svg width={taille} height={taille} viewBox="0 0 48 48">
      <Defs>
        <LinearGradient id={ombre} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.12} />
          <Stop offset="1" stopColor="#000000" stopOpacity={0.42} />
        </LinearGradient>
      </Defs>
      <Circle cx={24} cy={24} r={24} fill={couleur} />
      <Circle cx={24} cy={24} r={24} fill={`url(#${ombre})`} />
      <Circle cx={24} cy={24} r={21} fill="none" stroke={encre} strokeOpacity={0.35} />
      <Path
        d={signe}
        transform="translate(12 12)"
        fill="none"
        stroke={encre}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
