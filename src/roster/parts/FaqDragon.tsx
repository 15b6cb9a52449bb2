/*
 * Draws a heading and one card per entry that `questions` derives from a catalogue dragon, with
 * gold links to the dragons listed in an entry's `liens`. It keeps no state: the dragon, the name
 * lookup and the translation object are all handed to `questions` at each render.
 */
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import type { DragonCatalogue } from '@/data/dragons';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { LienOr } from '@/ui/LienOr';
import { questions } from '../faq';

/**
 * The question text is the React key, so two entries of one dragon must not share a wording. An
 * entry with empty `liens` gets no link row.
 */
export function DragonFaq({ d }: { d: DragonCatalogue }) {
  const traduction = useT();
  const nom = useNomDragon();
  return (
    <View style={styles.bloc}>
      <Txt v="serif" size={21} accessibilityRole="header">
        {traduction.t('dragon.faq.title', { name: nom(d.id) })}
      </Txt>
      {questions(d, nom, traduction).map(({ question, reponse, liens }) => (
        <Card key={question} style={styles.carte}>
          <Txt v="bodyB">{question}</Txt>
          <Txt v="small" c="dim">
            {reponse}
          </Txt>
          {liens.length > 0 && (
            <View style={styles.liens}>
              {liens.map((id) => (
                <LienOr key={id} chevron label={nom(id)} onPress={() => ouvrir(`/dragon/${id}`)} />
              ))}
            </View>
          )}
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bloc: { gap: 12 },
  carte: { gap: 6 },
  liens: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
});
