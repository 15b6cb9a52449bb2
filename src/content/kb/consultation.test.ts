/*
 * Tests search, grouping, neighbours, merging of translations and dragon links on a few made-up
 * articles. `article` builds them from a "cat/id" key, and the index `francais` serves both the
 * plain searches and, beside a merged index, the keyword lookups.
 */
import type { ArticleSavoir } from './article';
import { chercherMotCle, cleArticle, dragonsDecrits, fondre, indexer, voisins } from './consultation';

/**
 * `champs` is spread last and so overrides the defaults, including the sub-theme that the other
 * articles share.
 */
const article = (cle: string, champs: Partial<ArticleSavoir> = {}): ArticleSavoir => {
  const [cat = '', id = ''] = cle.split('/');
  return { id, cat, sub: 'Clés', q: 'Pourquoi ?', a: 'Parce que.', tags: [], ...champs };
};

/**
 * Two articles share the id `cles`, so a lookup by id alone would confuse them. The third returns
 * to "Clés" after "Or", which splits that sub-theme.
 */
const FRANCAIS = [
  article('economie/cles', { q: 'Que vaut une clé Élite ?' }),
  article('economie/or', { sub: 'Or', a: 'Garde ton **or** pour plus tard.' }),
  article('economie/coffres', { tags: ['Viande', 'fer'] }),
  article('recompenses/cles'),
];
const francais = indexer(FRANCAIS);

// Case and outer spaces do not count, but accents do.
test.each([
  ['  ÉLITE ', ['economie/cles']],
  ['elite', []],
  ['plus tard', ['economie/or']],
  ['viande', ['economie/coffres']],
  ['viande fer', []],
  ['   ', []],
])('%j finds %j', (requete, cles) => expect(francais.search(requete).map(cleArticle)).toEqual(cles));

test('a search keeps its first forty', () => {
  // All 41 match through the default answer, so just the last is dropped.
  const articles = Array.from({ length: 41 }, (_, i) => article(`combat/${i}`));
  expect(indexer(articles).search('parce')).toEqual(articles.slice(0, 40));
});

test('a split sub-theme gathers at its first article, and neighbours come from it', () => {
  const [cles, or, coffres] = FRANCAIS;
  expect(francais.subsOf('economie')).toEqual([
    { sub: 'Clés', items: [cles, coffres] },
    { sub: 'Or', items: [or] },
  ]);
  // A new object is passed, so the article cannot be recognised by identity.
  expect(voisins(francais, article('economie/cles'))).toEqual([coffres]);
});

describe('with translations', () => {
  const keys = article('recompenses/cles', { sub: 'Keys', tags: ['fer'] });
  const chests = article('economie/coffres', { sub: 'Keys', tags: ['meat'] });
  const articles = fondre([keys, article('economie/orphelin'), chests], FRANCAIS);

  test('each takes the place of its own twin, and no other', () =>
    expect(articles).toEqual([FRANCAIS[0], FRANCAIS[1], chests, keys]));

  test.each([
    ['viande', [chests]],
    // as in "offer": the English word says nothing about the French keyword
    ['fer', [chests]],
    ['bois', []],
  ])('the keyword %j lists the twins of the French finds', (mot, trouves) =>
    expect(chercherMotCle(indexer(articles), francais, mot)).toEqual(trouves),
  );
});

// The result need not follow the id: Malachite stands first there and second here.
test.each([
  ['fiche-malachite-et-kalspire', ['kalspire', 'malachite']],
  ['vaeldra-vuzo-max', []],
])('%s links to %j', (id, dragons) =>
  expect(dragonsDecrits(article(`dragons/${id}`)).map((dragon) => dragon.id)).toEqual(dragons),
);
