import { readdirSync } from 'node:fs';
import {
  destination,
  estNatif,
  isLocalizedPath,
  localePath,
  redirectSystemPath,
  routeRecue,
} from './chemins';
import { ECRANS } from './ecrans';

test.each([
  ['https://exemple.fr/reco', 'systeme', 'https://exemple.fr/reco'],
  ['mailto:a@b.c', 'systeme', 'mailto:a@b.c'],
  ['/en/dragons?x=1', 'onglet', '/(fosse)/fosse?x=1'],
  ['reco', 'onglet', '/(composer)/reco'],
  ['/composer-manuel?y=2', 'onglet', '/(composer)/reco?mode=manuel'],
  ['/en', 'onglet', '/(accueil)'],
  ['/compte/#photo?x', 'onglet', '/(moi)/compte#photo?x'],
  ['/guides/debuter', 'ecran', '/guides/debuter'],
  ['/serveurs#ambassadeur', 'ecran', '/serveurs#ambassadeur'],
  ['/es-419/p/x1', 'ecran', '/p/x1'],
  ['/esx', 'site', '/esx'],
  ['/pt-br/reco', 'site', '/pt-br/reco'],
  ['/blog', 'site', '/blog'],
  ['/dragon/a/b', 'site', '/dragon/a/b'],
  ['/en?x=1', 'site', '/en?x=1'],
])('%s opens as %s %s', (lien, vers, cible) => {
  expect(destination(lien)).toEqual({ vers, cible });
});

test.each([
  ['korvane://dragon/syrax', '/dragon/syrax'],
  ['korvane://en/dragons', '/(fosse)/fosse'],
  ['korvane://', '/'],
  ['korvane://connexion?code=ab', '/connexion?code=ab'],
  ['https://site.fr/en/composer-manuel/classique?x=1', '/(composer)/reco?mode=manuel'],
  ['https://site.fr', '/'],
  ['HTTPS://site.fr/en?x=1', '/?x=1'],
  ['/--/fosse', '/(fosse)/fosse'],
  ['exp://127.0.0.1:8081/--/reco', '/(composer)/reco'],
  ['korvane://fosse?x=1#top', '/(fosse)/fosse?x=1'],
  ['/profil/', '/(moi)/compte'],
])('the incoming %s opens %s', (recu, route) => {
  expect(routeRecue(recu)).toBe(route);
});

test.each([
  ['en', '/p/x1', '/en/p/x1'],
  ['de', '/savoir', '/savoir'],
  ['en', '/savoir', '/en/savoir'],
  ['fr', '/reco', '/reco'],
  ['ja', '/', '/ja'],
  ['en', '/en/reco', '/en/reco'],
  ['en', '/reco?x=1', '/en/reco?x=1'],
  ['en', '/guider', '/guider'],
  [undefined, '/reco', '/reco'],
])('in %s the site has %s at %s', (locale, chemin, voulu) => {
  expect(localePath(locale, chemin)).toBe(voulu);
});

test('aliases count as screens, the site page does not', () => {
  expect(['/presentoir', '/forum/12/', '/site', '/forum/1/2'].map(estNatif)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(isLocalizedPath('/savoir/economie', 'en')).toBe(false);
});

test('the list of screens is the folder of routes', () => {
  const dossier = 'src/screens/(tabs)/(accueil,composer,fosse,moi,plus)';
  const routes = readdirSync(dossier, { recursive: true, encoding: 'utf8' })
    .filter((nom) => nom.endsWith('.tsx') && !nom.endsWith('_layout.tsx'))
    .map((nom) => `/${nom.replace(/(?:\/?index)?\.tsx$/, '')}`);
  expect(routes.sort()).toEqual([...ECRANS].sort());
});

test.each([
  ['korvane://connexion?code=ab', false, null],
  ['korvane://connexion?state=1&error=access_denied', false, null],
  // the app was ended meanwhile: nobody waits for the answer
  ['korvane://connexion?code=ab', true, '/connexion?code=ab'],
  ['korvane://connexion?mode=login', false, '/connexion?mode=login'],
  ['korvane://discord/relier?code=ab', false, '/discord/relier?code=ab'],
])('the system link %s, at the start: %s, opens %s', (path, initial, route) => {
  expect(redirectSystemPath({ path, initial })).toBe(route);
});
