import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from '@/ui';
import { F } from '@/ui/theme';

type Props = {
  titre: string;
  /** Of the mark before it: a dot, or with `barre` a bar and a larger title. */
  couleur?: string;
  barre?: boolean;
  compte?: number;
  style?: StyleProp<ViewStyle>;
};

export function TitrePartie({ titre, couleur, barre = false, compte, style }: Props) {
  return (
    <View style={[styles.rangee, style]}>
      {!!couleur && <View style={[barre ? styles.barre : styles.point, { backgroundColor: couleur }]} />}
      <Txt accessibilityRole="header" style={barre ? styles.grand : styles.petit}>
        {titre}
      </Txt>
      {compte !== undefined && <Txt v="caption">{compte}</Txt>}
    </View>
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  barre: { width: 5, height: 19, borderRadius: 3 },
  point: { width: 10, height: 10, borderRadius: 5 },
  grand: { flexShrink: 1, fontFamily: F.xb, fontSize: 18, lineHeight: 23 },
  petit: { flexShrink: 1, fontFamily: F.b, fontSize: 15.5, lineHeight: 21 },
});
