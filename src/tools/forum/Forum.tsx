/*
 * Shows the forum's index: sort and category controls, the list of questions with their votes, and
 * a button that opens the form for a new one. `useForum` holds the sort, the filter and the rows,
 * while this screen only keeps whether the form is open. Pulling the list, retrying after a
 * failure and publishing a question all run the same reload.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { BRAND } from '@/game/images';
import { useT } from '@/i18n/intl';
import { Button, Card, EnAttente, Pill, Segmented, Txt } from '@/ui';
import { Image } from '@/ui/Image';
import { EcranListe } from '@/ui/page/EcranListe';
import { Bande } from '../../ui/Bande';
import { Echec } from '../parts/Echec';
import { CATEGORIES } from './donnees';
import { CarteQuestion } from './parts/Cartes';
import { NouvelleQuestion } from './parts/NouvelleQuestion';
import { useForum } from './useForum';

/**
 * Each value is both the sort given to `setTri` and the end of a `forum.sort.` key, so a new sort
 * needs a label in the catalogues too.
 */
const TRIS = ['hot', 'new'] as const;

export function Forum() {
  const { t } = useT();
  const { ready, user, openAuth } = useAuth();
  // False while the session is still being determined, so a tap in that time opens the form
  // instead of the sign-in. The form looks for a user itself before it publishes.
  const invite = ready && !user;
  // Draw the rows from `questions`, not from `charge.valeur`: after a change of sort or filter it
  // can still hold the previous rows while the new ones load.
  const { tri, setTri, categorie, setCategorie, charge, questions, voter } = useForum();
  const [ouvert, setOuvert] = useState(false);

  // The failure notice stands here only when there are rows below it. With no rows the list's
  // empty slot reports the failure, so it isn't told twice.
  const entete = (
    <>
      <Segmented
        options={TRIS.map((value) => ({ value, label: t(`forum.sort.${value}`) }))}
        value={tri}
        onChange={setTri}
      />
      <Bande>
        <Pill label={t('forum.filter.all')} actif={!categorie} onPress={() => setCategorie(undefined)} />
        {CATEGORIES.map((id) => (
          <Pill
            key={id}
            label={t(`forum.cat.${id}`)}
            actif={id === categorie}
            onPress={() => setCategorie(id)}
          />
        ))}
      </Bande>
      {charge.echec && !!questions?.length && (
        <Echec message={t('app.site.erreur.corps')} enCours={charge.enCours} onReessayer={charge.recharger} />
      )}
    </>
  );

  // No rows can mean two things. An empty array without a failure is a forum or category with no
  // questions and gets the card; undefined rows, or a failed load, get the waiting and error
  // display.
  return (
    <>
      <EcranListe
        eyebrow={t('forum.eyebrow')}
        title={t('forum.title')}
        sous={t('forum.intro')}
        entete={entete}
        data={questions ?? []}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CarteQuestion question={item} onVote={(sens) => voter({ post_id: item.id }, sens, item.mine)} />
        )}
        vide={
          questions && !charge.echec ? (
            <Vide />
          ) : (
            <EnAttente de={charge} message={t('app.site.erreur.corps')} />
          )
        }
        refreshing={charge.enCours}
        onRefresh={charge.recharger}
        pied={
          <Button
            bloc
            taille="l"
            icone="ajouter"
            label={t('forum.ask')}
            onPress={() => (invite ? openAuth() : setOuvert(true))}
          />
        }
      />
      <NouvelleQuestion ouvert={ouvert} onClose={() => setOuvert(false)} onPubliee={charge.recharger} />
    </>
  );
}

/**
 * Stands in the list only after a load that succeeded and found nothing.
 */
function Vide() {
  const { t } = useT();
  return (
    <Card pad={24} style={styles.vide}>
      <Image source={BRAND['vozor-logo']} contentFit="contain" style={styles.logo} />
      <Txt v="bodyB" center>
        {t('forum.empty.title')}
      </Txt>
      <Txt v="small" c="dim" center>
        {t('forum.empty.body')}
      </Txt>
    </Card>
  );
}

const styles = StyleSheet.create({
  vide: { alignItems: 'center', gap: 4 },
  logo: { width: 150, height: 48, marginBottom: 10 },
});
