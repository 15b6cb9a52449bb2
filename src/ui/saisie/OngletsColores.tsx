/*
 * Draws a row of tabs with a coloured pill behind the chosen one, and shrinks the text where a
 * long word would not fit. The layout event gives the row's width; from it come the width of one
 * tab, the pill's travel and the largest font size that the longest word allows. Until that first
 * measure the pill is hidden and the text keeps the size asked for. The choice itself belongs to
 * the caller.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { plusLongMot } from '@/i18n/typographie';
import { encreSur } from '../encre';
import { Press } from '../Press';
import { relief } from '../Surfaces';
import { Txt } from '../texte/Txt';
import { F, useTheme } from '../theme';
import { useGlissiere } from './useGlissiere';

type Props<V> = {
  /** Each accent is "#" and six digits. */
  options: readonly { value: V; label: string; accent: string }[];
  value: V;
  onChange: (value: V) => void;
  taille?: number;
  style?: StyleProp<ViewStyle>;
};

/** The width of a label's longest word, in font sizes: Cyrillic letters run wider, and a Japanese label is one word. */
function chasse(label: string) {
  // This comes first because the whole length counts here, not one word: four characters take 4 *
  // 1.02 = 4.08 font sizes.
  if (/[\u3040-\u9fff]/.test(label)) return label.length * 1.02;
  return plusLongMot(label) * (/[а-я]/.test(label) ? 0.63 : 0.53);
}

/** A choice among a few, marked by a pill that slides and takes the colour of the chosen one. */
export function Onglets<V>({ options, value, onChange, taille = 13, style }: Props<V>) {
  const theme = useTheme();
  const [largeur, setLargeur] = useState(0);
  // A value outside the options gives -1, which becomes 0: the pill rests at the first tab, yet
  // none is announced as selected.
  const choisi = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );
  // Padding of 4 and a border of 1 on each side make the 10, so 210 with two options leaves 100
  // for each.
  const place = largeur > 0 ? (largeur - 10) / options.length : 0;
  const glisse = useGlissiere(choisi, place);
  // The 4 is the tab's own side padding, 2 and 2. With a `place` of 100 and a widest word of 8
  // font sizes this gives 96 / 8 = 12, so a `taille` of 13 is drawn at 12. The widest label
  // decides for all tabs, which keeps them at one size.
  const tenue = (place - 4) / Math.max(...options.map(({ label }) => chasse(label)));
  // Before the layout `place` is 0 and `tenue` would be negative, so it is left out until then.
  const fontSize = place > 0 ? Math.min(taille, tenue) : taille;
  const accent = options[choisi]?.accent;

  return (
    <View
      accessibilityRole="tablist"
      onLayout={(evenement) => setLargeur(evenement.nativeEvent.layout.width)}
      style={[
        styles.onglets,
        {
          backgroundColor: theme.verre,
          borderColor: theme.bord,
          boxShadow: relief(theme),
        },
        style,
      ]}
    >
      {place > 0 && (
        <Animated.View
          style={[
            styles.pastille,
            { width: place, backgroundColor: accent, boxShadow: `0 4px 12px ${accent}55` },
            glisse,
          ]}
        />
      )}
      {options.map((option) => {
        const actif = option.value === value;
        return (
          <Press
            key={option.label}
            echelle={0.98}
            retour="selection"
            accessibilityRole="tab"
            accessibilityState={{ selected: actif }}
            onPress={() => {
              if (!actif) onChange(option.value);
            }}
            style={styles.onglet}
          >
            <Txt
              center
              numberOfLines={2}
              // larger, a long word would break
              maxFontSizeMultiplier={1.05}
              color={actif ? encreSur(option.accent) : theme.hx('6B6557')}
              style={{ fontFamily: F.b, fontSize, lineHeight: Math.round(taille * 1.22) }}
            >
              {option.label}
            </Txt>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  onglets: { flexDirection: 'row', padding: 4, borderRadius: 26, borderWidth: 1 },
  pastille: { position: 'absolute', left: 4, top: 4, bottom: 4, borderRadius: 22 },
  onglet: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    paddingVertical: 5,
  },
});
