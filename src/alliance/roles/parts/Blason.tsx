import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { Txt } from '@/ui';
import { BLASONS } from '../blasons';
import { type CleRole, EMOJI_ROLE } from '../vocabulaire';

/** A role's crest, or its emoji when it has none. */
export const Blason = memo(function Blason({ k, taille = 22 }: { k: CleRole; taille?: number }) {
  const blason = BLASONS[k];
  return blason ? (
    <Svg width={taille} height={taille} viewBox="0 0 512 512">
      <Path d={blason.d} fill={blason.couleur} />
    </Svg>
  ) : (
    <Txt
      center
      allowFontScaling={false}
      style={{ minWidth: taille, fontSize: 0.8 * taille, lineHeight: taille }}
    >
      {EMOJI_ROLE[k] ?? '•'}
    </Txt>
  );
});
