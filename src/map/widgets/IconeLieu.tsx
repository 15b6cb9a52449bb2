import { memo } from 'react';
import { Image } from '@/ui/Image';
import { adresseIcone } from '../lieux';

/** How far down its picture a place stands. */
const PIED = 0.72;

type Props = { icone: string; largeur: number; aspect: number; opacite?: number };

/** A place's icon, standing on the origin of its parent. */
export const IconeLieu = memo(function IconeLieu({ icone, largeur, aspect, opacite = 1 }: Props) {
  const hauteur = largeur * aspect;
  return (
    <Image
      source={{ uri: adresseIcone(icone) }}
      accessible={false}
      contentFit="contain"
      cachePolicy="memory-disk"
      // it may be scaled above the size of its view
      allowDownscaling={false}
      loading="eager"
      style={{
        position: 'absolute',
        left: -largeur / 2,
        top: -PIED * hauteur,
        width: largeur,
        height: hauteur,
        opacity: opacite,
      }}
    />
  );
});
