/** The cards of questions and answers. What players wrote is shown as plain text. */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { TitreSerif } from '@/game/article';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Badge, Card, Press, Txt } from '@/ui';
import type { Message, Question, Sens } from '../donnees';
import type { AvecVote } from '../fil';
import { timeAgo } from '../timeAgo';
import { Votes } from './Votes';

/**
 * A card reports only the direction of the tap. The screen that supplies `onVote` adds which
 * message it is for and the vote shown on it.
 */
type Votable = { onVote: (sens: Sens) => void };
/**
 * The plain `Question` isn't enough: the arrows need the reader's own vote, `mine`, to mark the
 * chosen one.
 */
type PropsQuestion = Votable & { question: AvecVote<Question> };

/** A question in the index. */
export function CarteQuestion({ question, onVote }: PropsQuestion) {
  const { t } = useT();
  // Only the text is inside the link. The arrows are drawn by `Carte` beside it, so voting doesn't
  // open the question. `!!` turns an empty body into false, which draws nothing, instead of
  // leaving a bare string outside a text element.
  return (
    <Carte message={question} onVote={onVote}>
      <Press
        retour="selection"
        echelle={0.985}
        accessibilityRole="link"
        onPress={() => ouvrir(`/forum/${question.id}`)}
        style={styles.lien}
      >
        <Origine question={question} />
        <Txt v="h3">{question.title}</Txt>
        {!!question.body && (
          <Txt v="small" c="dim" numberOfLines={2}>
            {question.body}
          </Txt>
        )}
        <Txt v="smallB" c="gold">
          {t('forum.post.answers', { n: question.reponses })}
        </Txt>
      </Press>
    </Carte>
  );
}

/** A question at the head of its answers. */
export function CarteSujet({ question, onVote }: PropsQuestion) {
  // Unlike the card in the index this one links nowhere and shows the body at full length,
  // selectable for copying.
  return (
    <Carte message={question} onVote={onVote}>
      <Origine question={question} />
      <TitreSerif taille={20}>{question.title}</TitreSerif>
      {!!question.body && (
        <Txt c="dim" selectable>
          {question.body}
        </Txt>
      )}
    </Carte>
  );
}

/**
 * An answer has neither title nor category, so the author's line stands alone, below the text.
 */
export function CarteReponse({ reponse, onVote }: Votable & { reponse: AvecVote }) {
  return (
    <Carte message={reponse} onVote={onVote}>
      <Txt selectable>{reponse.body}</Txt>
      <Auteur message={reponse} />
    </Carte>
  );
}

/**
 * The frame that the three cards share: the votes in a narrow column, and the children in the
 * width that remains.
 */
function Carte({ message, onVote, children }: Votable & { message: AvecVote; children: ReactNode }) {
  return (
    <Card pad={6} role="article" style={styles.carte}>
      <Votes score={message.score} mine={message.mine} onVote={onVote} />
      <View style={styles.contenu}>{children}</View>
    </Card>
  );
}

function Origine({ question }: { question: Question }) {
  const { t } = useT();
  // The category is read from the database as plain text, so the cast takes the place of a check
  // by the compiler. Each category stored there needs its name under `forum.cat.` in the
  // catalogues.
  return (
    <View style={styles.origine}>
      <Badge label={t(`forum.cat.${question.category}` as Cle)} />
      <Auteur message={question} />
    </View>
  );
}

/**
 * An author without a name has an empty `pseudo`, not null, which is why the fallback uses `||`;
 * `??` would leave the name blank.
 */
function Auteur({ message: { pseudo, created_at } }: { message: Message }) {
  const { t, locale } = useT();
  // The age is worked out when the card renders and doesn't advance by itself: "5 min. ago" stays
  // until the next render.
  return (
    <Txt v="caption" style={styles.auteur}>
      {`${pseudo || t('forum.post.author.anon')} · ${timeAgo(created_at, locale)}`}
    </Txt>
  );
}

/**
 * `contenu` needs its `flex: 1` to take the rest of the row and wrap long text within the card.
 * `auteur` may shrink for the same reason, when a long name stands beside the badge.
 */
const styles = StyleSheet.create({
  carte: { flexDirection: 'row', gap: 4 },
  contenu: { flex: 1, gap: 8, paddingVertical: 8, paddingRight: 10 },
  lien: { gap: 6 },
  origine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  auteur: { flexShrink: 1 },
});
