import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { F, R, useTheme } from '@/ui/theme';

/** A text field without a label of its own, whose border turns gold with the focus. */
export function Saisie({ pilule, style, onFocus, onBlur, ...reste }: TextInputProps & { pilule?: boolean }) {
  const theme = useTheme();
  const [actif, setActif] = useState(false);
  return (
    <TextInput
      placeholderTextColor={theme.faibleTexte}
      selectionColor={theme.gold}
      cursorColor={theme.gold}
      keyboardAppearance={theme.mode}
      maxFontSizeMultiplier={1.25}
      {...reste}
      onFocus={(evenement) => {
        setActif(true);
        onFocus?.(evenement);
      }}
      onBlur={(evenement) => {
        setActif(false);
        onBlur?.(evenement);
      }}
      style={[
        styles.champ,
        pilule && styles.pilule,
        reste.multiline && styles.lignes,
        { color: theme.ink, backgroundColor: theme.verre, borderColor: actif ? theme.gold : theme.trait },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  champ: {
    fontFamily: F.r,
    fontSize: 15,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderWidth: 1,
    borderRadius: R.tuile,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Takes what its row leaves
  pilule: {
    flex: 1,
    minWidth: 0,
    minHeight: 38,
    paddingVertical: 6,
    borderRadius: R.pill,
    fontFamily: F.m,
    fontSize: 16,
  },
  lignes: { minHeight: 64, textAlignVertical: 'top' },
});
