/*
 * Draws the score between an up and a down arrow, with the reader's own vote highlighted. It holds
 * no state: a tap passes 1 or -1 to `onVote`, and the display changes when new props arrive.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { F, useTheme } from '@/ui/theme';
import type { Sens, Vote } from '../donnees';

/**
 * For an arrow that isn't the reader's vote, in either direction.
 */
const GRIS = '#9A968C';

type Props = { score: number; mine: Vote; onVote: (sens: Sens) => void };

export function Votes({ score, mine, onVote }: Props) {
  const { t } = useT();
  const { gold, ink, hx } = useTheme();
  // A tap on the selected arrow still sends its own direction, not 0; turning that into a
  // withdrawal is left to the code behind `onVote`.
  const fleche = (sens: Sens, signe: string, label: string, couleur: string) => (
    <Press
      // the second tap would take the vote back
      prudent
      retour="selection"
      echelle={0.85}
      hitSlop={6}
      accessibilityLabel={label}
      accessibilityState={{ selected: mine === sens }}
      onPress={() => onVote(sens)}
      style={styles.fleche}
    >
      <Txt size={16} color={mine === sens ? couleur : GRIS}>
        {signe}
      </Txt>
    </Press>
  );
  // Any vote, up or down, turns the score gold, since 1 and -1 are both truthy.
  return (
    <View style={styles.votes}>
      {fleche(1, '▲', t('forum.vote.up'), gold)}
      <Txt color={mine ? gold : ink} style={styles.score}>
        {score}
      </Txt>
      {fleche(-1, '▼', t('forum.vote.down'), hx('5C6396'))}
    </View>
  );
}

const styles = StyleSheet.create({
  votes: { alignItems: 'center' },
  fleche: { width: 40, height: 32, alignItems: 'center', justifyContent: 'center' },
  score: { fontFamily: F.b, lineHeight: 18, fontVariant: ['tabular-nums'] },
});
