/*
 * Checks the French and English articles as data: their number and order, the form of their texts,
 * the dragons they list against `DRAGONS`, and the likeness of each English article to its French
 * twin. Many checks are a function from an article to its faults; `fautes` runs it over a list and
 * puts the article's key before each fault, so a failed comparison with an empty array shows where
 * to look. Answers are read through `analyser` and `passages`, so those checks see blocks and
 * inline runs instead of raw text.
 */
import { DRAGONS, type TypeTroupe } from '@/data/dragons';
import { content as en } from '@/i18n/catalogues/en/content';
import { content as fr } from '@/i18n/catalogues/fr/content';
import { analyser, type Bloc, passages } from '@/ui/texte/markdown';
import type { ArticleSavoir } from './article';
import { CATEGORIES } from './categories';
import { cleArticle, indexer } from './consultation';
import ANGLAIS from './en';
import ARTICLES from './fr';

/** The number of articles of each sub-theme, in the order in which the groups show. */
const GROUPES = {
  debuter: [4, 6, 6, 5, 6],
  dragons: [7, 5, 6, 6, 4, 4, 9],
  combat: [7, 6, 6, 4, 3, 2, 4, 5],
  armees: [4, 4, 4, 4, 5, 4],
  progression: [5, 6, 7, 5, 3, 4, 4],
  recherches: [5, 8, 7, 3, 4, 1],
  economie: [6, 4, 5, 4, 3, 3, 4],
  recompenses: [11, 9, 5, 3, 1, 2],
  saisons: [3, 6, 3, 4, 3, 3, 2],
  carte: [5, 3, 5, 3, 2, 2, 3, 2],
  astuces: [6, 6, 7, 4, 3],
  boutique: [3, 5, 4, 2, 3, 4],
};

/** What is wrong, each fault after the name of its article. */
const fautes = (chercher: (article: ArticleSavoir) => string[], articles = ARTICLES) =>
  articles.flatMap((article) => chercher(article).map((faute) => `${cleArticle(article)}: ${faute}`));

/**
 * Returns each occurrence after the first, since `indexOf` finds only the first place: "a, b, a,
 * a" gives "a, a".
 */
const doublons = (liste: readonly string[]) => liste.filter((texte, i) => liste.indexOf(texte) !== i);

/** The texts of a block in which inline marks are drawn. */
function textes(bloc: Bloc): string[] {
  // Code is left out, so a star or a brace inside it does not count as a stray mark.
  if (bloc.type === 'code') return [];
  // Header cells come first, then the rows, in one flat list: two header cells and three rows of
  // two make eight texts.
  if (bloc.type === 'tableau') return [bloc.entete ?? [], ...bloc.lignes].flat();
  return bloc.type === 'liste' ? bloc.items : [bloc.texte];
}

/**
 * The runs follow one another across the borders of blocks.
 */
const runs = ({ a }: ArticleSavoir) =>
  analyser(a)
    .flatMap(textes)
    .flatMap((texte) => passages(texte));

test('348 articles stand category after category', () => {
  expect(ARTICLES).toHaveLength(348);
  // Keeps a category wherever it differs from that of the article before. One that is split in two
  // places would appear twice here and fail.
  const suite = ARTICLES.filter(({ cat }, i) => cat !== ARTICLES[i - 1]?.cat).map(({ cat }) => cat);
  expect(suite).toEqual(CATEGORIES.map(({ slug }) => slug));
});

// The sizes in `GROUPES` add up to the 348 above, so adding an article means changing both.
test.each(Object.entries(GROUPES))('the sub-themes of %s hold %j', (cat, tailles) =>
  expect(
    indexer(ARTICLES)
      .subsOf(cat)
      .map(({ items }) => items.length),
  ).toEqual(tailles),
);

test('no address and no question stands twice', () => {
  expect(doublons(ARTICLES.map(cleArticle))).toEqual([]);
  expect(doublons(ARTICLES.map(({ q }) => q))).toEqual([]);
});

// Both languages go through each row. An id needs at least two parts joined by hyphens:
// `cles-elite` passes, `cles` does not. In the table check, rows without a header are faults too,
// because no length equals undefined.
test.each<[string, (article: ArticleSavoir) => string[]]>([
  ['an id that is unfit for an address', ({ id }) => (/^[a-z0-9]+(-[a-z0-9]+)+$/.test(id) ? [] : [id])],
  ['a question that is not plain text ending in "?"', ({ q }) => (/^[^*`\n]+\?$/.test(q) ? [] : [q])],
  ['fewer than three tags', ({ tags }) => (tags.length < 3 ? [tags.join()] : [])],
  ['a tag twice', ({ tags }) => doublons(tags.map((tag) => tag.toLowerCase()))],
  ['a blank or padded tag', ({ tags }) => tags.filter((tag) => !tag || tag !== tag.trim())],
  ['a price', ({ q, a, tags }) => [q, a, ...tags].join(' ').match(/€|\beuros?\b/g) ?? []],
  [
    'a heading',
    ({ a }) =>
      analyser(a)
        .filter(({ type }) => type === 'titre')
        .flatMap(textes),
  ],
  [
    'a link',
    (article) =>
      runs(article)
        .filter(({ type }) => type === 'lien')
        .map(({ texte }) => texte),
  ],
  [
    'a stray mark',
    (article) =>
      runs(article)
        .map(({ texte }) => texte)
        .filter((texte) => /[*`|{}]|<\/?b>|\]\(/.test(texte)),
  ],
  [
    'a table with a ragged row',
    ({ a }) =>
      analyser(a).flatMap((bloc) =>
        bloc.type === 'tableau'
          ? bloc.lignes.filter((ligne) => ligne.length !== bloc.entete?.length).map(String)
          : [],
      ),
  ],
])('no article has %s', (_, chercher) => expect(fautes(chercher, [...ARTICLES, ...ANGLAIS])).toEqual([]));

// Only the French list is read here, by the default of `fautes`; the English one has the opposite
// rule below.
test('a French question keeps a space before its mark', () =>
  expect(fautes(({ q }) => (q.endsWith(' ?') ? [] : [q]))).toEqual([]));

test('no run of twelve words stands in two answers', () => {
  // Maps each run of twelve words to the article that had it first, so a third article is also
  // reported against the first.
  const premiers = new Map<string, ArticleSavoir>();
  const reprises = fautes((article) => {
    const mots = runs(article).flatMap(({ texte }) => texte.toLowerCase().match(/[\p{L}\d'-]+/gu) ?? []);
    // `slice(11)` has one element for each full window: 14 words give three, starting at 0, 1 and
    // 2, and fewer than 12 give none.
    return mots.slice(11).flatMap((_, i) => {
      const suite = mots.slice(i, i + 12).join(' ');
      // A run that comes back within its own article is no fault.
      const premier = premiers.get(suite) ?? article;
      premiers.set(suite, premier);
      return premier === article ? [] : [`"${suite}" is in ${cleArticle(premier)}`];
    });
  });
  expect(reprises).toEqual([]);
});

describe.each<[string, TypeTroupe]>([
  ['Piquiers', 'piquier'],
  ['Archers', 'arc'],
  ['Cavalerie', 'cavalerie'],
  ['Boucliers', 'bouclier'],
])('the green dragons of %s', (titre, troupe) => {
  // Both this list and `nommes` filter `DRAGONS`, so they share its order and the place of a name
  // within the line does not matter.
  const verts = DRAGONS.filter(({ green }) => green.includes(troupe)).map(({ nameFr }) => nameFr);
  // the articles spell this name both ways
  const nommes = (ligne: string) =>
    DRAGONS.map(({ nameFr }) => nameFr).filter((nom) => ligne.replace('Caraxès', 'Caraxes').includes(nom));
  const lignes = (reponse: string) => reponse.split('\n').filter((ligne) => ligne.startsWith(`- **${titre}`));

  test('are all in the full list, with their number', () => {
    // If the article or its line is missing, `ligne` is empty and the test fails at the count at
    // the latest.
    const liste = ARTICLES.find(({ id }) => id === 'liste-dragons-verts-par-troupe');
    const [ligne = ''] = lignes(liste?.a ?? '');
    expect(nommes(ligne)).toEqual(verts);
    expect(ligne).toContain(`(${verts.length})`);
  });

  // Other articles may name just some of the dragons, so only names that do not belong are faults.
  test('are the only ones listed under that troop', () =>
    expect(
      fautes(({ a }) =>
        lignes(a)
          .flatMap(nommes)
          .filter((nom) => !verts.includes(nom)),
      ),
    ).toEqual([]));
});

describe('the English articles', () => {
  const francais = new Map(ARTICLES.map((article) => [cleArticle(article), article]));
  // An English article without a twin is compared with itself here; the test of the groups is the
  // one that notices a missing twin.
  const original = (article: ArticleSavoir) => francais.get(cleArticle(article)) ?? article;
  const categories = CATEGORIES.map(({ slug }) => slug);

  test.each(categories)('of %s are the twins of the French ones, under one label a sub-theme', (cat) => {
    // Only ids are compared, so the labels may differ between the languages as long as they divide
    // the articles alike and in the same order.
    const groupes = (articles: typeof ARTICLES) =>
      indexer(articles)
        .subsOf(cat)
        .map(({ items }) => items.map(({ id }) => id));
    expect(groupes(ANGLAIS)).toEqual(groupes(ARTICLES));
  });

  test('ask no question twice', () => expect(doublons(ANGLAIS.map(({ q }) => q))).toEqual([]));

  // Each tag has 3 to 19 characters and no capital; digits and spaces are allowed.
  test('have five short tags in lower case', () =>
    expect(
      fautes(
        ({ tags }) =>
          tags.length === 5 && tags.every((tag) => /^\P{Lu}{3,19}$/u.test(tag)) ? [] : [tags.join()],
        ANGLAIS,
      ),
    ).toEqual([]));

  // Finds a mark set off by a space, as in "50 %", as well as guillemets and straight double
  // quotes.
  test('keep no French typography', () =>
    expect(fautes(({ q, a }) => `${q}\n${a}`.match(/\S+ [:;?!%]|[«»"]/g) ?? [], ANGLAIS)).toEqual([]));

  type Langue = 'fr' | 'en';

  const blocs = ({ a }: ArticleSavoir) =>
    analyser(a).map((bloc) => {
      // The numbers are part of the signature: items 1 and 2 give "list 12", and an item without a
      // number gives "-". Turning steps into bullets therefore counts as a difference.
      if (bloc.type === 'liste') return `list ${bloc.numeros.map((numero) => numero || '-').join('')}`;
      return `${bloc.type} ${bloc.type === 'code' ? bloc.lignes.length : textes(bloc).length}`;
    });

  /** "1 250" and "1,5" are written "1,250" and "1.5" in English. */
  const nombres = ({ a }: ArticleSavoir, langue: Langue) =>
    (
      a
        .replace(langue === 'fr' ? /(?<=\d)\s(?=\d{3}\b)/g : /(?<=\d),(?=\d{3}\b)/g, '')
        .match(langue === 'fr' ? /\d+([.,]\d+)?/g : /\d+(\.\d+)?/g) ?? []
    )
      .map((nombre) => nombre.replace(',', '.'))
      .sort();

  // Kept in order of appearance, unlike the numbers, which are sorted and so may stand elsewhere
  // in the sentence.
  const marqueurs = ({ a }: ArticleSavoir) => a.match(/\p{Extended_Pictographic}|[→★±×]/gu) ?? [];

  /** Line by line, the dragons called by the name that the language's catalogue gives them. */
  function dragons({ q, a }: ArticleSavoir, langue: Langue) {
    const noms: Record<string, string> = { fr, en }[langue];
    const lignes = `${q}\n${a}`.replaceAll('Caraxès', 'Caraxes').split(/\n+/);
    return lignes.flatMap((ligne, i) =>
      DRAGONS.filter(({ id }) => ligne.includes(noms[`dragon.${id}.name`] ?? id)).map(
        ({ id }) => `${id}@${i}`,
      ),
    );
  }

  test.each<[string, (article: ArticleSavoir, langue: Langue) => string[]]>([
    ['blocks', blocs],
    ['numbers', nombres],
    ['markers', marqueurs],
    ['dragons', dragons],
  ])('have the %s of their twins', (_, relever) =>
    expect(
      fautes((article) => {
        const [trouve, voulu] = [relever(article, 'en').join(), relever(original(article), 'fr').join()];
        return trouve === voulu ? [] : [`${trouve} in place of ${voulu}`];
      }, ANGLAIS),
    ).toEqual([]),
  );
});
