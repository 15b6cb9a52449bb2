/*
 * Checks the narrowed path reader against the router's own. Both read the same paths with a
 * navigation config built from the real screen files, and their states must be equal.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { getStateFromPath as duRouteur } from 'expo-router/build/fork/getStateFromPath';
import { getNavigationConfig } from 'expo-router/build/getLinkingConfig';
import { getRoutes } from 'expo-router/build/getRoutes';
import { ECRANS } from '@/core/ecrans';
import { getStateFromPath } from './routesCandidates';

const ONGLETS = ['(accueil)', '(composer)', '(fosse)', '(moi)', '(plus)'];
const FICHIERS = readdirSync(join(__dirname, '../screens'), { recursive: true, encoding: 'utf8' })
  .filter((nom) => nom.endsWith('.tsx'))
  .map((nom) => `./${nom}`);
/**
 * Has the shape of a bundler's require context: a function with `keys`, `resolve` and `id`. Each
 * screen loads as a component that draws nothing, because only the file names matter here.
 */
const table = Object.assign(() => ({ default: () => null }), {
  keys: () => FICHIERS,
  resolve: String,
  id: 'screens',
});
const routes = getRoutes(table);
if (!routes) throw new Error('The router finds no screen');
const config = getNavigationConfig(routes, true, { sitemap: false, notFound: true });

/**
 * A parameter such as `[id]` becomes `x`, which gives a concrete path to read.
 */
const CHEMINS = [...ECRANS, '/connexion', '/nulle-part', '/fosse/x/y', '/dragon/reco?de=/guide#plus'].map(
  (ecran) => ecran.replace(/\[\w+\]/g, 'x'),
);

test.each<[string[] | undefined]>([
  [undefined],
  [[]],
  ...ONGLETS.map((onglet): [string[]] => [['(tabs)', onglet, 'codes']]),
])('from %j every path leads where the router leads it with all its screens', (depuis) => {
  // The path stands in both arrays so that a failure names it.
  for (const chemin of [...CHEMINS, '/(tabs)/(moi)/carte', '/(tabs)/(fosse)'])
    expect([chemin, getStateFromPath(chemin, config, depuis)]).toEqual([
      chemin,
      duRouteur(chemin, config, depuis),
    ]);
});
