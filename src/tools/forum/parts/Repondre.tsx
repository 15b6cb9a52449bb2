/*
 * The reply form at the foot of a thread. Signed-in players can write and send, while guests get
 * an invitation to sign in, with any text they had begun still visible above it. The draft and the
 * mark are both named after the question, so replies to different threads stay apart. The parent
 * is told of a success and reloads the thread.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { echecDe } from '@/core/echec';
import { creerMarque } from '@/core/marque';
import { useBrouillon } from '@/core/useBrouillon';
import { useT } from '@/i18n/intl';
import { Button, Card, Notice, Txt } from '@/ui';
import { useEnvoi } from '@/ui/useEnvoi';
import { createAnswer, type Publication } from '../donnees';
import { ChampTexte } from './ChampTexte';

type Props = { question: number; onPubliee: () => void };

export function Repondre({ question, onPubliee }: Props) {
  const { t } = useT();
  const { user, openAuth } = useAuth();
  const [marque] = useState(() => creerMarque(`reponse_${question}`));
  const [texte, setTexte] = useBrouillon(`reponse_${question}`, '');
  // Also while it is emptied to begin anew
  const [ecrit, setEcrit] = useState(false);
  // Setting state during render makes React render again at once, before the field could vanish.
  // The test on `ecrit` ends this after one round, and nothing sets it back to false.
  if (texte && !ecrit) setEcrit(true);
  const { occupe, echec, envoyer } = useEnvoi<Publication>({
    sujet: t('forum.title'),
    // A refusal carries the service's status, a missing answer 0.
    refus: ({ statut }) => t(echecDe(statut, 'thread.reply.error')),
    relire: onPubliee,
  });

  // The author is a parameter because only the button shown to a signed-in player calls this,
  // where the id is certain to exist.
  async function publier(author: string) {
    const reponse = { post_id: question, body: texte.trim(), author };
    // Leaving here keeps the text and the mark, so another try is recognised by `createAnswer` if
    // the first had in fact arrived.
    if (!(await envoyer(() => createAnswer({ ...reponse, envoi: marque.pour(reponse) })))) return;
    marque.oublier();
    // Compares with the text as it was when sent: words added while waiting stay in the field.
    setTexte((saisi) => (saisi === texte ? '' : saisi));
    onPubliee();
  }

  // At least 2 characters must remain after trimming, so "a " can't be sent.
  return (
    <Card style={styles.carte}>
      <Txt v="h3" accessibilityRole="header">
        {t('thread.reply.title')}
      </Txt>
      {/* What was being written stays in sight when the session ends */}
      {(user || ecrit) && (
        <ChampTexte invite={t('thread.reply.placeholder')} valeur={texte} onChange={setTexte} />
      )}
      {user ? (
        <>
          {!!echec && <Notice ton="erreur">{echec}</Notice>}
          <Button
            bloc
            label={t('thread.reply.submit')}
            occupe={occupe}
            disabled={texte.trim().length < 2}
            onPress={() => publier(user.id)}
          />
        </>
      ) : (
        <>
          <Txt c="dim">{t('thread.guest.body')}</Txt>
          <Button bloc label={t('thread.guest.cta')} onPress={() => openAuth()} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ carte: { gap: 12, marginTop: 8 } });
