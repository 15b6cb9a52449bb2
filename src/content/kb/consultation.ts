import { DRAGONS } from '@/data/dragons';
import type { ArticleSavoir } from './article';

type Articles = readonly ArticleSavoir[];
export type SousTheme = { sub: string; items: ArticleSavoir[] };

const RESULTATS_MAX = 40;

/** What names an article in every language: one id stands in two categories. */
export const cleArticle = ({ cat, id }: ArticleSavoir) => `${cat}/${id}`;

/** The French articles in their order, each replaced whole by its translation where it has one. */
export function fondre(traduits: Articles, francais: Articles): Articles {
  const parCle = new Map(traduits.map((article) => [cleArticle(article), article]));
  return francais.map((article) => parCle.get(cleArticle(article)) ?? article);
}

function creerIndex(articles: Articles) {
  const articlesOf = (slug: string) => articles.filter(({ cat }) => cat === slug);
  // put in lower case at the first search, not at each letter
  let cherchables: { article: ArticleSavoir; textes: string[] }[] | undefined;

  return {
    total: articles.length,
    articlesOf,
    countOf: (slug: string) => articlesOf(slug).length,
    getArticle: (cat: string, id: string) => articlesOf(cat).find((article) => article.id === id),

    /** A sub-theme stands where its first article does. */
    subsOf(slug: string): SousTheme[] {
      const items = articlesOf(slug);
      return Array.from(new Set(items.map(({ sub }) => sub)), (sub) => ({
        sub,
        items: items.filter((article) => article.sub === sub),
      }));
    },

    /** The first articles whose question, answer or one of whose tags holds the query, accents as typed. */
    search(query: string): ArticleSavoir[] {
      const aiguille = query.trim().toLowerCase();
      if (!aiguille) return [];
      cherchables ??= articles.map((article) => ({
        article,
        textes: [article.q, article.a, ...article.tags].map((texte) => texte.toLowerCase()),
      }));
      return cherchables
        .filter(({ textes }) => textes.some((texte) => texte.includes(aiguille)))
        .slice(0, RESULTATS_MAX)
        .map(({ article }) => article);
    },
  };
}

export type IndexSavoir = ReturnType<typeof creerIndex>;

const INDEX = new WeakMap<Articles, IndexSavoir>();

/** The lookups in a list of articles, made once for each. */
export function indexer(articles: Articles): IndexSavoir {
  const index = INDEX.get(articles) ?? creerIndex(articles);
  INDEX.set(articles, index);
  return index;
}

/**
 * The guide's keywords are French in every language, where "or" or "fer" stand inside other words: what is listed are
 * the twins of the French finds.
 */
export const chercherMotCle = (index: IndexSavoir, francais: IndexSavoir, mot: string): ArticleSavoir[] =>
  francais.search(mot).flatMap(({ cat, id }) => index.getArticle(cat, id) ?? []);

/** What to read after an article. */
export const voisins = (index: IndexSavoir, { cat, id, sub }: ArticleSavoir) =>
  index
    .articlesOf(cat)
    .filter((autre) => autre.sub === sub && autre.id !== id)
    .slice(0, 5);

/** The dragons that a profile is about, which its id names. */
export function dragonsDecrits({ id }: ArticleSavoir) {
  const [genre, ...mots] = id.split('-');
  return genre === 'fiche' ? DRAGONS.filter((dragon) => mots.includes(dragon.id)) : [];
}

/** Whether it describes Commands or vanguard abilities, whose figures are mostly ours. */
export const decritOrdres = (article: ArticleSavoir) =>
  dragonsDecrits(article).length > 0 || /\b(Ordre|Command)s?\b|avant-garde|vanguard/.test(article.a);
