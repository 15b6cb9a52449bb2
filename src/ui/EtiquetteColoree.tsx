import { StyleSheet, View } from 'react-native';
import { Txt } from './texte/Txt';
import { F, R } from './theme';

type Props = { texte: string; couleur: string; fond: string; taille?: number };

/** A tag in the shape of a pill. */
export function Etiquette({ texte, couleur, fond, taille = 12 }: Props) {
  return (
    <View style={[styles.etiquette, { backgroundColor: fond, paddingHorizontal: taille >= 12 ? 8 : 9 }]}>
      <Txt
        color={couleur}
        style={[styles.texte, { fontSize: taille, lineHeight: Math.round(taille * 1.42) }]}
      >
        {texte}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  etiquette: { borderRadius: R.pill, paddingVertical: 2 },
  texte: { fontFamily: F.b, fontVariant: ['tabular-nums'] },
});
