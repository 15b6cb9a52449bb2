import { View } from 'react-native';
import { Image } from '@/ui/Image';
import { HEADS } from './images';

/** A dragon's bare head beside its name; without a picture its place stays empty. */
export function TeteDragon({
  id,
  taille = 24,
  rond = false,
}: {
  id: string;
  taille?: number;
  rond?: boolean;
}) {
  const cadre = { width: taille, height: taille, borderRadius: rond ? taille / 2 : 6 };
  const tete = HEADS[id];
  return tete ? (
    <Image source={tete} contentFit={rond ? 'cover' : 'contain'} style={cadre} />
  ) : (
    <View style={cadre} />
  );
}
