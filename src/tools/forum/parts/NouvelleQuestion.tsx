/*
 * Lets a player write a question, choose its category and publish it from a sheet. The text lives
 * in a draft, not in the sheet, so closing loses nothing. Publishing goes through `envoyer`, which
 * supplies the busy state and the error text, and sends a mark along with the question so that a
 * repeated try doesn't publish it twice. Only after a success are the mark and the draft cleared
 * and the parent told to reload.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { echecDe } from '@/core/echec';
import { ouvrir } from '@/core/liens';
import { creerMarque } from '@/core/marque';
import { couper } from '@/core/texte';
import { useBrouillon } from '@/core/useBrouillon';
import { useT } from '@/i18n/intl';
import { Button, Field, Notice, Pill, Sheet, useToast } from '@/ui';
import { useEnvoi } from '@/ui/useEnvoi';
import { CATEGORIES, type Categorie, createPost, type Publication, TITRE_MAX } from '../donnees';
import { ChampTexte } from './ChampTexte';

/**
 * Both the starting draft and the shape that `changer` accepts parts of. Publishing empties the
 * title and the text but not the category, so the last choice stands for the next question.
 */
const VIDE = { titre: '', texte: '', category: 'general' as Categorie };

type Props = { ouvert: boolean; onClose: () => void; onPubliee: () => void };

/** Keeps what was typed while it is closed. */
export function NouvelleQuestion({ ouvert, onClose, onPubliee }: Props) {
  const { t } = useT();
  const toast = useToast();
  const { user, openAuth } = useAuth();
  // Kept in state so that renders share one mark: a new one at each render would make a second try
  // look like another question.
  const [marque] = useState(() => creerMarque('question'));
  const [{ titre, texte, category }, setSaisie] = useBrouillon('question', VIDE);
  // Merges into the latest draft rather than the rendered one, so a change to one field can't undo
  // a change just made to another.
  const changer = (champs: Partial<typeof VIDE>) => setSaisie((avant) => ({ ...avant, ...champs }));
  const { occupe, echec, envoyer } = useEnvoi<Publication>({
    ouvert,
    sujet: t('forum.title'),
    // `statut` is 0 when no answer came and the service's status when it refused, which lets the
    // message differ between the two.
    refus: ({ statut }) => t(echecDe(statut, 'forum.form.publishError')),
    relire: onPubliee,
  });

  async function publier() {
    // The button works for guests as well; the need for an account comes up here, once the
    // question is written.
    if (!user) {
      // The sheet would lie over the sign-in; its text waits
      onClose();
      return openAuth();
    }
    // The trimmed texts are what is sent and what the mark is asked for, so spaces at either end
    // make no difference between two tries.
    const question = { title: titre.trim(), body: texte.trim(), category, author: user.id };
    const fait = await envoyer(() => createPost({ ...question, envoi: marque.pour(question) }));
    // Nothing was confirmed as published: draft and mark both stay, and the player can press the
    // button again.
    if (!fait) return;
    // This has to wait for the success. `createPost` finds an earlier publication by author and
    // `envoi`, so dropping the mark sooner would let a retry publish the question again.
    marque.oublier();
    // Meanwhile the sheet may have been closed, and opened again for the next question
    setSaisie((saisi) => ({
      ...saisi,
      titre: saisi.titre === titre ? '' : saisi.titre,
      texte: saisi.texte === texte ? '' : saisi.texte,
    }));
    // `regarde` decides how the success is told: by closing the sheet and opening the new thread,
    // or by a toast that leaves the player where they are.
    if (fait.regarde) {
      onClose();
      ouvrir(`/forum/${fait.id}`);
    } else toast(t('forum.form.published'));
    // Runs in both cases, so the index is up to date when the player comes back to it.
    onPubliee();
  }

  // The minimum of 4 characters is counted without the spaces at either end: " abc " has 3 and
  // keeps the button disabled. A question without a body can be published.
  const pied = (
    <View style={styles.pied}>
      <Button variante="contour" label={t('common.cancel')} onPress={onClose} style={styles.bouton} />
      <Button
        label={t('common.publish')}
        occupe={occupe}
        disabled={titre.trim().length < 4}
        onPress={publier}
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
          onChangeText={(saisi) => changer({ titre: couper(saisi, TITRE_MAX) })}
          style={styles.titre}
        />
        <ChampTexte
          invite={t('forum.form.bodyPlaceholder')}
          valeur={texte}
          onChange={(saisi) => changer({ texte: saisi })}
        />
        <View accessibilityRole="radiogroup" style={styles.categories}>
          {CATEGORIES.map((id) => (
            <Pill
              key={id}
              label={t(`forum.cat.${id}`)}
              actif={id === category}
              accessibilityRole="radio"
              accessibilityState={{ checked: id === category }}
              onPress={() => changer({ category: id })}
            />
          ))}
        </View>
        {!!echec && <Notice ton="erreur">{echec}</Notice>}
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
