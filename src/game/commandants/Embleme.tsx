import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { CleCommandant } from '@/data/commandants';
import { TRACES } from '@/ui/icones';

/** The colours of each commander's house, from top to bottom, and a sign on the icons' grid of 24. */
const EMBLEMES: Record<CleCommandant, readonly [haut: string, bas: string, signe: string]> = {
  youngrhaenyra: ['#C8503A', '#7E1F1A', TRACES.couronne],
  corlys: ['#3FA3B5', '#15566B', 'M3 8c3-3.6 6-3.6 9 0s6 3.6 9 0M3 15.5c3-3.6 6-3.6 9 0s6 3.6 9 0'],
  daemon: ['#5B4A55', '#231A20', TRACES.flamme],
  criston: ['#9AA3AE', '#545D69', TRACES.bouclier],
  youngalicent: ['#4E9A63', '#1D5634', TRACES.etoile],
};

export function Embleme({ k, taille }: { k: CleCommandant; taille: number }) {
  const fond = useId();
  const [haut, bas, signe] = EMBLEMES[k];
  return (
    <Svg width={taille} height={taille} viewBox="0 0 48 48">
      <Defs>
        <LinearGradient id={fond} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={haut} />
          <Stop offset="1" stopColor={bas} />
        </LinearGradient>
      </Defs>
      <Circle cx={24} cy={24} r={24} fill={`url(#${fond})`} />
      <Circle cx={24} cy={24} r={21} fill="none" stroke="#FFF8EC" strokeOpacity={0.35} />
      <Path
        d={signe}
        transform="translate(12 12)"
        fill="none"
        stroke="#FFF8EC"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
