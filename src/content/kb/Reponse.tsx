/*
 * Draws the one article that the route parameters `cat` and `id` point to. The checks run in a
 * fixed order: without a base `SansArticles` is shown, an unknown category or article gives
 * `Introuvable`, and only then is the page built. The answer and the ways on from it (neighbours,
 * dragon sheets, the rows back to the category and to the whole base) all start from that single
 * lookup.
 */
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { Card, Group, Row, Screen, Txt } from '@/ui';
import { MarkdownLite } from '@/ui/texte/MarkdownLite';
import { F, R, useTheme } from '@/ui/theme';
import { Introuvable } from '../parts/Introuvable';
import { LienFleche } from '../parts/LienFleche';
import { LineNudge } from '../parts/LineNudge';
import { catMeta } from './categories';
import { decritOrdres, dragonsDecrits, voisins } from './consultation';
import { RangeeArticle } from './parts/RangeeArticle';
import { SansArticles } from './parts/SansArticles';
import { useSavoir } from './useSavoir';

/** One answer, and the ways on from it. */
export function Reponse() {
  const { t, tc } = useT();
  const { verre, bord } = useTheme();
  const { savoir, attente } = useSavoir();
  // A missing parameter becomes an empty string, which matches no slug in `CATEGORIES`, so once
  // the base is there such a route ends at `Introuvable`.
  const { cat = '', id = '' } = useParametres();
  // The lookup of the article needs a base, so this return comes first. The hooks stay above it,
  // because they must run in the same order in each render.
  if (!savoir) return <SansArticles attente={attente} />;
  const categorie = catMeta(cat);
  const article = savoir.getArticle(cat, id);
  if (!categorie || !article) return <Introuvable titre={t('kb.title')} texte={t('thread.notFound')} />;

  // An empty list leaves out the whole related group below, heading included.
  const suite = voisins(savoir, article);
  return (
    <Screen eyebrow={t('kb.title')} title={savoir.label(categorie)}>
      <View style={styles.tete}>
        {/* Capitals made here: a Turkish interface would dot the I of a French label */}
        <Txt v="eyebrow">{`${categorie.icon} ${article.sub.toUpperCase()}`.trim()}</Txt>
        <Txt accessibilityRole="header" style={styles.question}>
          {article.q}
        </Txt>
      </View>
      <Card>
        <MarkdownLite text={article.a} />
      </Card>
      {decritOrdres(article) && <Txt v="caption">{t('app.dragon.ordres')}</Txt>}
      <View style={styles.mots}>
        {article.tags.map((mot) => (
          <View key={mot} style={[styles.mot, { backgroundColor: verre, borderColor: bord }]}>
            <Txt v="caption" c="pill">{`#${mot}`}</Txt>
          </View>
        ))}
      </View>
      {dragonsDecrits(article).map((dragon) => (
        <LienFleche
          key={dragon.id}
          label={t('kb.dragonSheet', { name: tc(`dragon.${dragon.id}.name`, dragon.nameFr) })}
          href={`/dragon/${dragon.id}`}
        />
      ))}
      <LineNudge source="savoir" bodyKey="nudge.article.body" />
      {suite.length > 0 && (
        <Group titre={t('kb.related')} style={styles.suite}>
          {suite.map((autre) => (
            <RangeeArticle key={autre.id} article={autre} />
          ))}
        </Group>
      )}
      <Group>
        <Row
          icone="livre"
          titre={savoir.label(categorie)}
          valeur={String(savoir.countOf(cat))}
          onPress={() => ouvrir(`/savoir/${cat}`)}
        />
        <Row icone="recherche" titre={t('kb.all')} onPress={() => ouvrir('/savoir')} />
      </Group>
    </Screen>
  );
}

/**
 * `mots` wraps, so a long row of tags goes on to further lines instead of running off the side.
 */
const styles = StyleSheet.create({
  tete: { gap: 8 },
  question: { fontFamily: F.xb, fontSize: 22, lineHeight: 28, letterSpacing: -0.4 },
  mots: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  mot: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: R.pill, borderWidth: 1 },
  suite: { marginTop: 8 },
});
