import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { couper } from '@/core/texte';
import { useT } from '@/i18n/intl';
import { Button, Field, Notice, Pill, Sheet, useToast } from '@/ui';
import { CATEGORIES, type Categorie, createPost, TITRE_MAX } from '../donnees';
import { usePublication } from '../usePublication';
import { ChampTexte } from './ChampTexte';

type Props = { ouvert: boolean; onClose: () => void; onPubliee: () => void };

/** Keeps what was typed while it is closed. */
export function NouvelleQuestion({ ouvert, onClose, onPubliee }: Props) {
  const { t } = useT();
  const toast = useToast();
  const { publier, occupe, echec } = usePublication({
    creer: createPost,
    refus: 'forum.form.publishError',
    ouvert,
  });
  const [titre, setTitre] = useState('');
  const [texte, setTexte] = useState('');
  const [category, setCategory] = useState<Categorie>('general');

  const envoyer = () =>
    publier({ title: titre.trim(), body: texte.trim(), category }, (id, regarde) => {
      // Meanwhile the sheet may have been closed, and opened again for the next question
      setTitre((saisi) => (saisi === titre ? '' : saisi));
      setTexte((saisi) => (saisi === texte ? '' : saisi));
      if (regarde) {
        onClose();
        ouvrir(`/forum/${id}`);
      } else toast(t('forum.form.published'));
      onPubliee();
    });

  const pied = (
    <View style={styles.pied}>
      <Button variante="contour" label={t('common.cancel')} onPress={onClose} style={styles.bouton} />
      <Button
        label={t('common.publish')}
        occupe={occupe}
        disabled={titre.trim().length < 4}
        onPress={envoyer}
        style={styles.bouton}
      />
    </View>
  );

  return (
    <Sheet ouvert={ouvert} onClose={onClose} titre={t('forum.ask')} pied={pied}>
      <View style={styles.corps}>
        <Field
          accessibilityLabel={t('forum.form.titlePlaceholder')}
          placeholder={t('forum.form.titlePlaceholder')}
          value={titre}
          maxLength={TITRE_MAX}
          onChangeText={(saisi) => setTitre(couper(saisi, TITRE_MAX))}
          style={styles.titre}
        />
        <ChampTexte invite={t('forum.form.bodyPlaceholder')} valeur={texte} onChange={setTexte} />
        <View accessibilityRole="radiogroup" style={styles.categories}>
          {CATEGORIES.map((id) => (
            <Pill
              key={id}
              label={t(`forum.cat.${id}`)}
              actif={id === category}
              accessibilityRole="radio"
              accessibilityState={{ checked: id === category }}
              onPress={() => setCategory(id)}
            />
          ))}
        </View>
        {echec && <Notice ton="erreur">{echec}</Notice>}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  corps: { gap: 12 },
  titre: { fontSize: 15 },
  categories: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pied: { flexDirection: 'row', gap: 10 },
  bouton: { flex: 1 },
});
