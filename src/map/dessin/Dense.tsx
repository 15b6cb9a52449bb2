import { memo } from 'react';
import { View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import type { VueCarte } from '../camera';
import { type LieuVu, tracerDense } from './scene';

type Props = { vue: VueCarte; retenus: readonly LieuVu[]; plusieurs: boolean };

/** Hundreds of matches as one drawing, made at the screen's resolution and scaled back to world units. */
export const Dense = memo(function Dense({ vue, retenus, plusieurs }: Props) {
  const { s } = vue;
  const { boite, halo, tranches } = tracerDense(vue, retenus, plusieurs);
  const [w, h] = [boite.x1 - boite.x0, boite.y1 - boite.y0];
  const pixels = (longueur: number) => Math.max(1, Math.round(longueur * s));
  return (
    <View
      style={{
        position: 'absolute',
        left: boite.x0,
        top: boite.y0,
        transformOrigin: '0 0',
        transform: [{ scale: 1 / s }],
      }}
    >
      <Svg width={pixels(w)} height={pixels(h)} viewBox={`${boite.x0} ${boite.y0} ${w} ${h}`}>
        <Path d={halo} fill="rgba(255,236,190,.34)" />
        {tranches.map(({ contour, couleurs }, rang) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a chunk is nothing but its position
          <G key={rang} fill="none">
            <Path d={contour} stroke="rgba(20,16,10,.6)" strokeWidth={3.5 / s} />
            {[...couleurs].map(([couleur, cercles]) => (
              <Path key={couleur} d={cercles} stroke={couleur} strokeWidth={2 / s} />
            ))}
          </G>
        ))}
      </Svg>
    </View>
  );
});
