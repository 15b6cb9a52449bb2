import { type Href, router } from 'expo-router';
import { Linking } from 'react-native';
import { destination, routeRecue } from './chemins';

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

/** The router asks here for every link that the system hands to the app. */
export function redirectSystemPath(recu: string | { path: string }): string {
  const lien = typeof recu === 'string' ? recu : recu.path;
  try {
    return routeRecue(lien);
  } catch {
    return lien;
  }
}
