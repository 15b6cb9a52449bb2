import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { F, useTheme } from '@/ui/theme';
import { accentVoile } from '../../accents';

type Props = { n: number; accent: string; style?: StyleProp<ViewStyle> };

/** A number on its category's tint. */
export function Compte({ n, accent, style }: Props) {
  const { sombre } = useTheme();
  return (
    <View style={[styles.pastille, { backgroundColor: accentVoile(accent, sombre ? 0.3 : 0.1) }, style]}>
      <Txt v="caption" color={encreTexte(accent, sombre)} style={styles.nombre}>
        {n}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  pastille: { minWidth: 26, minHeight: 26, alignItems: 'center', justifyContent: 'center', borderRadius: 7 },
  nombre: { fontFamily: F.b, fontVariant: ['tabular-nums'] },
});
