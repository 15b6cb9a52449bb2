import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from './Press';
import { Txt } from './texte/Txt';

type Props = {
  titre?: string;
  eyebrow?: string;
  /** A link at the right of the heading. */
  action?: string;
  onAction?: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function Section({ titre, eyebrow, action, onAction, children, style }: Props) {
  return (
    <View style={[styles.section, style]}>
      {!!(titre || eyebrow) && (
        <View style={styles.tete}>
          <View style={styles.titres}>
            {!!eyebrow && (
              <Txt v="eyebrow" style={styles.eyebrow}>
                {eyebrow}
              </Txt>
            )}
            {!!titre && (
              <Txt v="h2" accessibilityRole="header">
                {titre}
              </Txt>
            )}
          </View>
          {!!action && onAction && (
            <Press retour="selection" hitSlop={8} style={styles.action} onPress={onAction}>
              <Txt v="smallB" c="gold">
                {action}
              </Txt>
            </Press>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  tete: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 2,
  },
  titres: { flexShrink: 1 },
  eyebrow: { marginBottom: 3 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingBottom: 2 },
});
