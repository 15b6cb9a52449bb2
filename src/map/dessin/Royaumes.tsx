import { memo } from 'react';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { borne, type Point, type VueCarte } from '../camera';
import type { AncreRoyaume } from '../lieux';
import { Ancre } from '../widgets/Ancre';
import { FIN_ROYAUMES, poserRoyaumes, tailleRoyaume } from './scene';
import { TexteCerne } from './TexteCerne';

type PropsNom = { x: number; y: number; nom: string; taille: number; s: SharedValue<number> };

const Nom = memo(function Nom({ x, y, nom, taille, s }: PropsNom) {
  const style = useAnimatedStyle(() => ({
    opacity: 0.82 * borne((FIN_ROYAUMES - s.get()) / 0.35, 0, 1),
    transform: [{ scale: tailleRoyaume(s.get()) / taille / s.get() }],
  }));
  return (
    <Ancre x={x} y={y} style={style}>
      <TexteCerne
        texte={nom}
        taille={taille}
        graisse="600"
        couleur="rgba(255,250,238,.95)"
        cerne="rgba(14,12,9,.55)"
        epaisseur={0.26 * taille}
        ligne={0}
      />
    </Ancre>
  );
});

type Props = {
  vue: VueCarte;
  royaumes: readonly AncreRoyaume[];
  nomRoyaume: (cle: string) => string;
  boutons: Point;
  s: SharedValue<number>;
};

export const Royaumes = memo(function Royaumes({ vue, royaumes, nomRoyaume, boutons, s }: Props) {
  // the size is part of the identity: a name laid out anew would wear its old scale for a frame
  return poserRoyaumes(vue, royaumes, nomRoyaume, boutons).map(({ k, x, y, nom, taille }) => (
    <Nom key={`${k}/${taille}`} x={x} y={y} nom={nom} taille={taille} s={s} />
  ));
});
