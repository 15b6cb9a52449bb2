import { poserMagasin } from '@/core/magasin.jest';
import { TREES } from '@/data/recherche';
import { HTREES } from '@/data/reliques';
import { colonnesRecherche, ecrireRecherche, lireRecherche, paliersDuRegne } from './recherche';
import { avancement, colonnesReliques, defaultHeir, ecrireReliques, lireReliques } from './reliques';

let textes: Map<string, string>;
beforeEach(() => {
  textes = poserMagasin().textes;
});

test.each([
  [undefined, {}],
  ['cassé', {}],
  ['null', {}],
  ['{"tac_slots":2}', { tac_slots: 2 }],
  ['{"nodes":{"tac_slots":2,"ancien":1},"autre":1}', { tac_slots: 2, ancien: 1 }],
  ['{"nodes":{}}', {}],
])('research stored as %s', (texte, niveaux) => {
  if (texte) textes.set('df_research_v1', texte);
  expect(lireRecherche()).toEqual(niveaux);
  ecrireRecherche({ ...lireRecherche(), inf_grenier: 0 });
  expect(JSON.parse(textes.get('df_research_v1') ?? '')).toEqual({ nodes: { ...niveaux, inf_grenier: 0 } });
});

test.each([
  ['null', defaultHeir()],
  ['x', defaultHeir()],
  ['{"houseLevel":12}', { ...defaultHeir(), houseLevel: 12 }],
  ['{"nodes":null,"futur":[1]}', { ...defaultHeir(), futur: [1] }],
])('heirlooms stored as %s', (texte, record) => {
  textes.set('df_heirloom_v1', texte);
  expect(lireReliques()).toEqual(record);
  ecrireReliques({ ...lireReliques(), houseLevel: 3 });
  expect(lireReliques()).toEqual({ ...record, houseLevel: 3 });
});

test('the first two reigns lack some nodes, and the tiers that held nothing else', () => {
  const { infra, soins } = TREES;
  const deux = paliersDuRegne(infra, 2);
  expect(deux.map(({ n }) => n)).toEqual([1, 2, 3, 4, 5, 6, 7]);
  expect(deux[4]?.nodes.map(({ id }) => id)).toEqual(['inf_escarmouche']);
  expect([paliersDuRegne(infra, null), paliersDuRegne(infra, 3)]).toEqual([infra, infra]);
  expect(paliersDuRegne(soins, 1)).toEqual(soins);
});

test('progress counts the amplifier and every node of a cluster', () => {
  const [dragon] = HTREES;
  if (!dragon) throw new Error('no tree');
  const grappes = [...dragon.clusters.entries()];
  const nodes = { 'dragon.0.a': 15, 'dragon.0.0': 15, 'dragon.0.7': 30, 'realm.0.0': 15 };
  expect(avancement('dragon', grappes.slice(0, 1), nodes)).toEqual({ rangs: 60, total: 135, pct: 44 });
  expect(avancement('dragon', grappes, nodes)).toEqual({ rangs: 60, total: 900, pct: 7 });
});

test('tiles fill the window', () => {
  expect([340, 360, 600, 800].map((largeur) => colonnesRecherche(largeur))).toEqual([1, 2, 3, 4]);
  expect([15, 16].map((lettres) => colonnesRecherche(360, lettres))).toEqual([2, 1]);
  expect([501, 502, 701, 702].map(colonnesReliques)).toEqual([1, 2, 2, 3]);
});
