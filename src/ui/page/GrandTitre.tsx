import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { plusLongMot } from '@/i18n/typographie';
import { Txt } from '../texte/Txt';
import { replier } from './replier';
import { useLargeurUtile } from './useLargeurUtile';

type Props = {
  title?: string;
  eyebrow?: string;
  sous?: string;
  /** How far the page has scrolled: the title grows when it is pulled down past its top. */
  y: SharedValue<number>;
  marge?: number;
};

const TAILLE = 29;
/** The mean width of a letter in the title's face, in font sizes, and a little more. */
const CHASSE = 0.69;

/** The largest size at which no word of a title has to break. */
export function tailleDuTitre(titre: string, largeur: number) {
  return Math.max(18, Math.min(TAILLE, Math.floor(largeur / (CHASSE * plusLongMot(titre)))));
}

/** The title at the top of a page's content; nothing without a text. */
export function GrandTitre({ title, eyebrow, sous, y, marge = 0 }: Props) {
  const etire = useAnimatedStyle(() => ({ transform: [{ scale: replier(y.get(), 0).etirement }] }));
  const largeur = useLargeurUtile();
  if (!title && !eyebrow && !sous) return null;
  const fontSize = tailleDuTitre(title ?? '', largeur);
  return (
    <Animated.View style={[styles.bloc, { paddingHorizontal: marge }, etire]}>
      {!!eyebrow && (
        <Txt v="eyebrow" style={styles.eyebrow}>
          {eyebrow}
        </Txt>
      )}
      {!!title && (
        <Txt
          v="serif"
          accessibilityRole="header"
          aria-level={1}
          style={{ fontSize, lineHeight: fontSize + 5 }}
        >
          {title}
        </Txt>
      )}
      {!!sous && (
        <Txt c="dim" style={styles.sous}>
          {sous}
        </Txt>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bloc: { marginBottom: 2, transformOrigin: 'left bottom' },
  eyebrow: { marginBottom: 6 },
  sous: { marginTop: 6, fontSize: 14.5, lineHeight: 21 },
});
