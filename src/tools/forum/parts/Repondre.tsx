import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { Button, Card, Notice, Txt } from '@/ui';
import { createAnswer } from '../donnees';
import { usePublication } from '../usePublication';
import { ChampTexte } from './ChampTexte';

type Props = { question: number; onPubliee: () => Promise<void> };

export function Repondre({ question, onPubliee }: Props) {
  const { t } = useT();
  const { user, openAuth } = useAuth();
  const { publier, occupe, echec } = usePublication({
    creer: createAnswer,
    refus: 'thread.reply.error',
  });
  const [texte, setTexte] = useState('');

  const envoyer = () =>
    publier({ post_id: question, body: texte.trim() }, () => {
      setTexte((saisi) => (saisi === texte ? '' : saisi));
      return onPubliee();
    });

  return (
    <Card style={styles.carte}>
      <Txt v="h3" accessibilityRole="header">
        {t('thread.reply.title')}
      </Txt>
      {user ? (
        <>
          <ChampTexte invite={t('thread.reply.placeholder')} valeur={texte} onChange={setTexte} />
          {echec && <Notice ton="erreur">{echec}</Notice>}
          <Button
            bloc
            label={t('thread.reply.submit')}
            occupe={occupe}
            disabled={texte.trim().length < 2}
            onPress={envoyer}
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
