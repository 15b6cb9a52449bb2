import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from './texte/Txt';
import { F, type Jetons, R, useTheme } from './theme';

type TonBadge = 'or' | 'vert' | 'braise' | 'gris' | 'rare' | 'epic' | 'legend';

function teindre(ton: TonBadge, { sombre, hx, vert, braiseTexte, voile, inkDim, rare, epic }: Jetons) {
  switch (ton) {
    case 'or':
      return ['rgba(184,134,47,.16)', hx('6E5520')];
    case 'vert':
      return [vert, '#FFFFFF'];
    case 'braise':
      return ['rgba(212,73,31,.14)', braiseTexte];
    case 'gris':
      return [voile, inkDim];
    case 'rare':
      return ['rgba(59,111,212,.16)', sombre ? '#8FB0F0' : rare];
    case 'epic':
      return ['rgba(122,79,208,.16)', sombre ? '#B79CF0' : epic];
    case 'legend':
      return ['rgba(184,134,47,.18)', hx('6E5520')];
  }
}

type Props = { label: string; ton?: TonBadge; style?: StyleProp<ViewStyle> };

export function Badge({ label, ton = 'or', style }: Props) {
  const [backgroundColor, encre] = teindre(ton, useTheme());
  return (
    <View style={[styles.badge, { backgroundColor }, style]}>
      <Txt color={encre} style={styles.texte}>
        {label}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: R.pill, paddingHorizontal: 7, paddingVertical: 2 },
  texte: {
    fontFamily: F.b,
    fontSize: 9.5,
    lineHeight: 13,
    letterSpacing: 0.4,
    textTransform: 'uppercase',
  },
});
