import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { Press } from './Press';
import { Txt } from './texte/Txt';
import { F, useTheme } from './theme';

type Props = {
  label: string;
  onPress: () => void;
  taille?: number;
  gras?: boolean;
  chevron?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A gold line of text that leads on. */
export function LienOr({ label, onPress, taille = 13.5, gras = false, chevron = false, style }: Props) {
  const { orTexte } = useTheme();
  const ligne = { fontFamily: gras ? F.b : F.sb, fontSize: taille, lineHeight: Math.round(taille * 1.42) };
  return (
    <Press retour="selection" accessibilityRole="link" onPress={onPress} style={[styles.lien, style]}>
      <Txt c="gold" style={[styles.texte, ligne]}>
        {label}
      </Txt>
      {chevron && <Icon name="chevronD" size={Math.round(taille)} stroke={2.3} color={orTexte} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  lien: {
    minHeight: 44,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
  },
  texte: { flexShrink: 1 },
});
