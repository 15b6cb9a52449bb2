/*
 * Shows a search field above the matches or the category cards. Typed text goes from `saisie`
 * through the deferred `requete` to `resultats`. The cards depend on the results being empty, not
 * on the field, so they also stand under the message that nothing was found.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { Field, Group, Icon, IconButton, Screen, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { CATEGORIES } from './categories';
import { cleArticle } from './consultation';
import { CarteTheme } from './parts/CarteTheme';
import { RangeeArticle } from './parts/RangeeArticle';
import { SansArticles } from './parts/SansArticles';
import { useSavoir } from './useSavoir';

/** The home of the knowledge base: its search, and its categories. */
export function Savoir() {
  const { t } = useT();
  const { inkFaint } = useTheme();
  const { savoir, attente } = useSavoir();
  // Held in state without a setter, so it stays the keyword of the first render even if the
  // parameter changes. `resultats` compares against it to tell that keyword from typed text.
  const [motCle] = useState(useParametres().q ?? '');
  const [saisie, setSaisie] = useState(motCle);
  // the field shows a letter first; the list follows when there is time
  const requete = useDeferredValue(saisie);
  // Equality picks the lookup: with "fer" from the route the list is `motCle('fer')`, one more
  // letter gives `search('ferm')`, and deleting it goes back to the keyword. Without a base the
  // list is empty, since this hook has to run before the return below.
  const resultats = useMemo(
    () => (requete === motCle ? savoir?.motCle(requete) : savoir?.search(requete)) ?? [],
    [savoir, requete, motCle],
  );
  if (!savoir) return <SansArticles attente={attente} />;

  // The clear button reads `saisie` and reacts at once, while the heading, the count and the list
  // all read `requete` and so change together.
  return (
    <Screen eyebrow={t('kb.answersCount', { n: savoir.total })} title={t('kb.title')} sous={t('kb.intro')}>
      <Field
        value={saisie}
        onChangeText={setSaisie}
        placeholder={t('cm.recherche')}
        accessibilityLabel={t('cm.recherche')}
        returnKeyType="search"
        autoCorrect={false}
        autoCapitalize="none"
        droite={
          saisie.trim() ? (
            <IconButton
              name="fermer"
              taille={32}
              fond={false}
              accessibilityLabel={t('carte.close')}
              style={styles.effacer}
              onPress={() => setSaisie('')}
            />
          ) : (
            <Icon name="recherche" size={18} color={inkFaint} />
          )
        }
      />
      {!!requete.trim() && (
        <View style={styles.liste}>
          <Txt v="eyebrow" accessibilityLiveRegion="polite">
            {t('app.savoir.resultats', { n: resultats.length })}
          </Txt>
          {resultats.length > 0 ? (
            <Group>
              {resultats.map((article) => (
                <RangeeArticle key={cleArticle(article)} article={article} avecTheme />
              ))}
            </Group>
          ) : (
            <Txt c="dim">{t('app.savoir.aucun')}</Txt>
          )}
        </View>
      )}
      {resultats.length === 0 && (
        <View style={styles.liste}>
          {CATEGORIES.map((categorie) => (
            <CarteTheme key={categorie.slug} categorie={categorie} savoir={savoir} />
          ))}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ liste: { gap: 10 }, effacer: { marginRight: -7 } });
