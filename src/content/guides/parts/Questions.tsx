import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Trait, Txt } from '@/ui';
import type { GuideFaqEntry } from '../longGuide';

export const Questions = ({ titre, faq }: { titre: string; faq: readonly GuideFaqEntry[] }) => (
  <View>
    <Txt v="serif" accessibilityRole="header" style={styles.titre}>
      {titre}
    </Txt>
    <Trait />
    {faq.map(({ q, a }) => (
      <Fragment key={q}>
        <View style={styles.entree}>
          <Txt v="bodyB" style={styles.question}>
            {q}
          </Txt>
          <Txt c="dim" style={styles.reponse}>
            {a}
          </Txt>
        </View>
        <Trait />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  titre: { marginBottom: 12, fontSize: 20.5, lineHeight: 26, letterSpacing: 0.2 },
  entree: { gap: 5, paddingVertical: 14 },
  question: { fontSize: 15.5, lineHeight: 22 },
  reponse: { lineHeight: 23 },
});
