import { type Href, router } from 'expo-router';
import { Linking } from 'react-native';
import { destination } from './chemins';

export { estNatif, isLocalizedPath, localePath, parLeSite, resoudreAlias, sansLangue } from './chemins';

/** Shows a page of the site inside the app. */
export const ouvrirSite = (chemin: string) => router.push({ pathname: '/site', params: { chemin } });

/** Opens a link: outside the app, in its tab, on the current tab's stack, or as a page of the site. */
export function ouvrir(lien: string) {
  const { vers, cible } = destination(lien);
  if (vers === 'systeme') Linking.openURL(cible).catch(() => {});
  else if (vers === 'site') ouvrirSite(cible);
  // `navigate` would put the root screen a second time on a tab that shows another one
  else if (vers === 'onglet') router.dismissTo(cible as Href);
  else router.push(cible as Href);
}
