import { memo } from 'react';
import { Image } from '@/ui/Image';
import { adresseTuile, type Boite, niveauTuiles, tuilesDe } from '../monde';

const Tuile = memo(function Tuile({ uri, x, y, d }: { uri: string; x: number; y: number; d: number }) {
  return (
    <Image
      source={{ uri }}
      accessible={false}
      contentFit="fill"
      cachePolicy="memory-disk"
      allowDownscaling={false}
      loading="eager"
      transition={140}
      style={{ position: 'absolute', left: x, top: y, width: d, height: d }}
    />
  );
});

type Props = {
  vue: Boite & { s: number };
  /** Multiplies the scale that chooses the level of tiles. */
  finesse?: number;
};

/** The land under a view, in world units. */
export const Tuiles = memo(function Tuiles({ vue, finesse = 1 }: Props) {
  // neighbours overlap by one screen pixel, or a seam would show
  const recouvrement = 1 / vue.s;
  return tuilesDe(niveauTuiles(vue.s * finesse), vue).map(({ cle, x, y, cote }) => (
    <Tuile key={cle} uri={adresseTuile(cle)} x={x} y={y} d={cote + recouvrement} />
  ));
});
