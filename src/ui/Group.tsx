import { Children, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card, Trait } from './Surfaces';
import { Txt } from './texte/Txt';

type Props = { titre?: string; pied?: string; children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Rows in a card, with a hairline between them. */
export function Group({ titre, pied, children, style }: Props) {
  return (
    <View style={style}>
      {!!titre && (
        <Txt v="eyebrow" accessibilityRole="header" style={styles.titre}>
          {titre}
        </Txt>
      )}
      <Card pad={0} style={styles.carte}>
        {Children.toArray(children)
          .filter((enfant) => isValidElement(enfant))
          .map((enfant, i) => (
            <View key={enfant.key}>
              {i > 0 && <Trait retrait={16} />}
              {enfant}
            </View>
          ))}
      </Card>
      {!!pied && (
        <Txt v="caption" style={styles.pied}>
          {pied}
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  titre: { marginBottom: 8, marginLeft: 4 },
  carte: { overflow: 'hidden' },
  pied: { marginTop: 8, marginHorizontal: 4 },
});
