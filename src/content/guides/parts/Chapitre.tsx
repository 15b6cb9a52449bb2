import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { LECTURE, Puces, Riche } from '@/ui/texte/Riche';
import type { GuideSection } from '../longGuide';

const paragraphe = (texte: string) => (
  <Txt key={texte} c="dim" style={styles.paragraphe}>
    <Riche texte={texte} />
  </Txt>
);

export const Chapitre = ({ section: { h, p, list, after } }: { section: GuideSection }) => (
  <View style={styles.bloc}>
    <Txt v="serif" accessibilityRole="header" style={styles.titre}>
      {h}
    </Txt>
    {p?.map(paragraphe)}
    {list && <Puces items={list} />}
    {after?.map(paragraphe)}
  </View>
);

const styles = StyleSheet.create({
  bloc: { gap: 12 },
  titre: { fontSize: 21, lineHeight: 27, letterSpacing: 0.2 },
  paragraphe: { ...LECTURE, fontSize: 16, lineHeight: 25 },
});
