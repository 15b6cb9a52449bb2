import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { F, useTheme } from '@/ui/theme';

type Props = { n: number | string; taille?: number; rond?: boolean };

export function Numero({ n, taille = 36, rond = false }: Props) {
  const { gold } = useTheme();
  return (
    <View
      style={{ width: taille, height: taille, borderRadius: rond ? taille / 2 : 12, backgroundColor: gold }}
    >
      <Txt
        c="surOr"
        center
        maxFontSizeMultiplier={1}
        style={[styles.chiffre, { fontSize: Math.round(taille * 0.42), lineHeight: taille }]}
      >
        {n}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({ chiffre: { fontFamily: F.xb, fontVariant: ['tabular-nums'] } });
