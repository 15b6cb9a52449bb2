/*
 * Draws one category as groups of questions, with a row of chips that narrows them to a single
 * sub-theme. The category comes from the static table and its groups from the base. `choisi` is a
 * position in `groupes`, or null for all of them, so the chips and the filter must run over that
 * same list in the same order.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { Pill, Screen } from '@/ui';
import { MARGE } from '@/ui/theme';
import { Introuvable } from '../parts/Introuvable';
import { catMeta } from './categories';
import { AutresThemes } from './parts/AutresThemes';
import { GroupeQuestions } from './parts/GroupeQuestions';
import { SansArticles } from './parts/SansArticles';
import { useSavoir } from './useSavoir';

/** One category, its questions grouped by sub-theme. */
export function Theme() {
  const { t } = useT();
  const { savoir, attente } = useSavoir();
  const categorie = catMeta(useParametres().cat ?? '');
  // by its place: a sub-theme's label changes with the language
  const [choisi, setChoisi] = useState<number | null>(null);
  // The table alone can tell that a slug is wrong, so this is reported even while the articles are
  // still awaited.
  if (!categorie) return <Introuvable titre={t('kb.title')} texte={t('app.contenus.introuvable')} />;
  if (!savoir) return <SansArticles attente={attente} />;

  const { slug, accent } = categorie;
  // A single group gets no chips, as there is nothing to choose. With `choisi` at 2 only the third
  // group passes the filter, and pressing its chip again sets null, which brings all groups back.
  const groupes = savoir.subsOf(slug);
  return (
    <Screen
      eyebrow={`${t('kb.title')} · ${t('kb.answersCount', { n: savoir.countOf(slug) })}`}
      title={savoir.label(categorie)}
      sous={savoir.blurb(categorie)}
    >
      {groupes.length > 1 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.filtres}
          contentContainerStyle={styles.puces}
        >
          {groupes.map(({ sub, items }, i) => (
            <Pill
              key={sub}
              label={sub}
              compte={items.length}
              actif={i === choisi}
              onPress={() => setChoisi(i === choisi ? null : i)}
            />
          ))}
        </ScrollView>
      )}
      {groupes
        .filter((_, i) => choisi === null || i === choisi)
        .map((groupe) => (
          <GroupeQuestions key={groupe.sub} {...groupe} accent={accent} />
        ))}
      <AutresThemes sauf={slug} savoir={savoir} />
    </Screen>
  );
}

/**
 * The negative margins of `filtres` and the paddings of `puces` must stay equal, so that they
 * cancel out and the chips keep their place.
 */
const styles = StyleSheet.create({
  // room for the chips' shadows, which the row would clip
  filtres: { flexGrow: 0, marginHorizontal: -MARGE, marginVertical: -10 },
  puces: { gap: 8, paddingHorizontal: MARGE, paddingVertical: 10 },
});
