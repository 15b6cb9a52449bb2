import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { replier } from './replier';
import { Txt } from './Txt';

type Props = {
  title?: string;
  eyebrow?: string;
  sous?: string;
  /** How far the page has scrolled: the title grows when it is pulled down past its top. */
  y: SharedValue<number>;
  marge?: number;
};

/** The title at the top of a page's content; nothing without a text. */
export function GrandTitre({ title, eyebrow, sous, y, marge = 0 }: Props) {
  const etire = useAnimatedStyle(() => ({ transform: [{ scale: replier(y.get(), 0).etirement }] }));
  if (!title && !eyebrow && !sous) return null;
  return (
    <Animated.View style={[styles.bloc, { paddingHorizontal: marge }, etire]}>
      {!!eyebrow && (
        <Txt v="eyebrow" style={styles.eyebrow}>
          {eyebrow}
        </Txt>
      )}
      {!!title && (
        <Txt v="serif" accessibilityRole="header" aria-level={1} style={styles.titre}>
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
  titre: { fontSize: 29, lineHeight: 34 },
  sous: { marginTop: 6, fontSize: 14.5, lineHeight: 21 },
});
