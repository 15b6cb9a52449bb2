/*
 * Shows one question with its answers, the votes on each, and the reply form at the bottom. The id
 * comes from the route's parameters, `lireFil` reads the whole thread for the current account, and
 * a vote is worked into the loaded thread by `appliquer`. A published answer reloads the thread,
 * which is how it comes to appear in the list.
 */
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { useChargementDuCompte } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { Button, Card, EnAttente, Screen, Txt } from '@/ui';
import { Echec } from '../parts/Echec';
import type { Cible, Vote } from './donnees';
import { apresVote, type Fil, lireFil } from './fil';
import { CarteReponse, CarteSujet } from './parts/Cartes';
import { Repondre } from './parts/Repondre';
import { useVote } from './useVote';

/**
 * The key present in `cible` tells a vote on the question from one on an answer, and messages with
 * another id come back unchanged. The old vote is taken out before the new one goes in: a score of
 * 5 that includes the reader's +1 becomes 5 - 1 - 1 = 3 when they vote down. Without a thread it
 * stays null.
 */
const appliquer = (fil: Fil | null, cible: Cible, vote: Vote): Fil | null =>
  fil &&
  ('post_id' in cible
    ? { ...fil, question: apresVote(fil.question, cible.post_id, vote) }
    : { ...fil, reponses: fil.reponses.map((reponse) => apresVote(reponse, cible.answer_id, vote)) });

export function Sujet() {
  const { t } = useT();
  // A missing id becomes '', which `lireFil` answers with null without asking the database, so the
  // reader gets the not-found card.
  const { id = '' } = useParametres();
  // Undefined for a guest; the thread is then read without votes and every `mine` is 0.
  const compte = useAuth().user?.id;
  const charge = useChargementDuCompte(id, () => lireFil(id, compte));
  const voter = useVote(charge, appliquer);

  // Null and undefined differ here: null is the answer that no such question exists, while
  // undefined means there is no answer yet, because the load is still running or has failed.
  // Testing only for a falsy value would tell readers that a thread is missing while it loads.
  if (!charge.valeur)
    return (
      <Screen title={t('forum.title')}>
        {charge.valeur === null ? (
          <Card pad={24} style={styles.introuvable}>
            <Txt v="bodyB" center>
              {t('thread.notFound')}
            </Txt>
            <Button
              bloc
              variante="contour"
              label={t('thread.backToForum')}
              onPress={() => ouvrir('/forum')}
            />
          </Card>
        ) : (
          <EnAttente de={charge} message={t('app.site.erreur.corps')} />
        )}
      </Screen>
    );

  // From here on there is a thread to show. If a reload fails while one is held, the messages stay
  // and the failure notice takes the place of the answer count.
  const { question, reponses } = charge.valeur;
  return (
    <Screen title={t('forum.title')} gap={12} refreshing={charge.enCours} onRefresh={charge.recharger}>
      <CarteSujet
        question={question}
        onVote={(sens) => voter({ post_id: question.id }, sens, question.mine)}
      />
      {charge.echec ? (
        <Echec message={t('app.site.erreur.corps')} enCours={charge.enCours} onReessayer={charge.recharger} />
      ) : (
        <Txt v="h3" accessibilityRole="header" style={styles.compte}>
          {t('thread.answersCount', { n: reponses.length })}
        </Txt>
      )}
      {reponses.map((reponse) => (
        <CarteReponse
          key={reponse.id}
          reponse={reponse}
          onVote={(sens) => voter({ answer_id: reponse.id }, sens, reponse.mine)}
        />
      ))}
      <Repondre question={question.id} onPubliee={charge.recharger} />
    </Screen>
  );
}

const styles = StyleSheet.create({ introuvable: { gap: 16 }, compte: { marginTop: 8 } });
