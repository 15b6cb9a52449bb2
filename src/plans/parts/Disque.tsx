import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from '@/ui';
import { F } from '@/ui/theme';
import { encreSur } from '../carte/symboles';

type Props = {
  texte: string | number;
  fond: string;
  cote: number;
  taille?: number;
  /** By default the one that reads on `fond`. */
  encre?: string;
  style?: StyleProp<ViewStyle>;
};

/** A number or a sign on a disc. */
export function Disque({ texte, fond, cote, taille = cote / 2, encre = encreSur(fond), style }: Props) {
  return (
    <View
      style={[
        styles.disque,
        { width: cote, height: cote, borderRadius: cote / 2, backgroundColor: fond },
        style,
      ]}
    >
      <Txt
        allowFontScaling={false}
        color={encre}
        // three digits are wider than the disc
        style={[styles.texte, { width: 2 * cote, fontSize: taille, lineHeight: Math.ceil(1.2 * taille) }]}
      >
        {texte}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  disque: { alignItems: 'center', justifyContent: 'center' },
  texte: { fontFamily: F.xb, textAlign: 'center', pointerEvents: 'none' },
});
