/*
 * Shows a short message in a tinted box. The tone picks a pair of colours from the current theme,
 * one for the box and one for its text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from '../texte/Txt';
import { type Jetons, R, useTheme } from '../theme';

type TonNotice = 'info' | 'ok' | 'erreur' | 'or';

/**
 * Returns the background first and the text colour second, the order in which `Notice` unpacks
 * them. There is no default: a new tone needs its own case, or there would be no pair to unpack.
 */
function teindre(ton: TonNotice, { voile, inkDim, hx, neg, orVoile }: Jetons) {
  switch (ton) {
    case 'info':
      return [voile, inkDim];
    case 'ok':
      return ['rgba(110,154,78,.14)', hx('2F6B3E')];
    case 'erreur':
      return ['rgba(194,69,49,.10)', neg];
    case 'or':
      return [orVoile, hx('7A5A1C')];
  }
}

type Props = { ton?: TonNotice; children?: ReactNode; style?: StyleProp<ViewStyle> };

export function Notice({ ton = 'info', children, style }: Props) {
  const [backgroundColor, encre] = teindre(ton, useTheme());
  return (
    <View style={[styles.notice, { backgroundColor }, style]}>
      <Txt v="smallB" color={encre} style={styles.texte}>
        {children}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { borderRadius: R.row, paddingHorizontal: 12, paddingVertical: 9 },
  texte: { fontSize: 13 },
});
