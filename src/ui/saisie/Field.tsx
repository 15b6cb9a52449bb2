import { type ComponentProps, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { relief } from '../Surfaces';
import { Txt } from '../texte/Txt';
import { alpha, F, type Jetons, R, useTheme } from '../theme';
import { useLarges } from './useLarges';

/** The box of a field, and of a choice that looks like one. */
export function boiteDeChamp(theme: Jetons, bord?: string): StyleProp<ViewStyle> {
  return [
    styles.boite,
    {
      backgroundColor: theme.verrePlus,
      // the light theme's glass border is white, and fields lie on white cards
      borderColor: bord ?? (theme.sombre ? theme.bord : theme.trait),
      boxShadow: `${relief(theme)}, inset 0 2px 6px ${alpha(theme.rgb.shadow, 0.05)}`,
    },
  ];
}

type Props = ComponentProps<typeof TextInput> & {
  label?: string;
  aide?: string;
  erreur?: string;
  /** At the right end, inside the box. */
  droite?: ReactNode;
  /** Style of the whole; `style` is the input's. */
  conteneur?: StyleProp<ViewStyle>;
};

export function Field({
  label,
  aide,
  erreur,
  droite,
  conteneur,
  style,
  value,
  onFocus,
  onBlur,
  ...reste
}: Props) {
  const theme = useTheme();
  const { ink, inkFaint, gold, neg, sombre } = theme;
  const [actif, setActif] = useState(false);
  const { saisie, quitter } = useLarges(value, reste.onChangeText);
  return (
    <View style={[styles.colonne, conteneur]}>
      {!!label && <Txt v="label">{label}</Txt>}
      <View style={boiteDeChamp(theme, erreur ? neg : actif ? gold : undefined)}>
        <TextInput
          accessibilityLabel={label}
          placeholderTextColor={inkFaint}
          selectionColor={gold}
          cursorColor={gold}
          keyboardAppearance={sombre ? 'dark' : 'light'}
          maxFontSizeMultiplier={1.25}
          {...reste}
          {...saisie}
          onFocus={(e) => {
            setActif(true);
            onFocus?.(e);
          }}
          onBlur={(e) => {
            setActif(false);
            quitter();
            onBlur?.(e);
          }}
          style={[styles.champ, { color: ink }, style]}
        />
        {droite}
      </View>
      {erreur ? (
        <Txt v="caption" c="neg">
          {erreur}
        </Txt>
      ) : (
        !!aide && <Txt v="caption">{aide}</Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  colonne: { gap: 6 },
  boite: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderRadius: R.row,
    borderWidth: 1,
  },
  champ: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 11,
    fontFamily: F.m,
    fontSize: 16,
    // the box shows the focus; a browser draws its own frame at any width, unless it has a style
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
