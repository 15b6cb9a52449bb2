import { ECRANS } from './ecrans';

// Where a link leads. The app and the public site share one set of paths; the site's may stand under a locale.

const LANGUE = 'en|de|es|es-419|it|ja|pt-BR|ru|tr';
const PREFIXE = new RegExp(`^/(?:${LANGUE})(?=/|$)`);
const PREFIXE_RECU = new RegExp(`^/(?:${LANGUE})(?=[/?]|$)`);

const ALIAS = new Map([
  ['/presentoir', '/reco'],
  ['/profil', '/compte'],
  ['/composer-manuel', '/reco?mode=manuel'],
  ['/composer-manuel/ameliore', '/reco?mode=manuel'],
  ['/composer-manuel/classique', '/reco?mode=manuel'],
  ['/dragons', '/fosse'],
  ['/nouvelle-saison', '/saison-4'],
]);

/** Pages that only the site shows even where a screen has their path, by a test on the link's query. */
const SITE_SEUL = new Map<string, (requete: string) => boolean>();

const ONGLETS = new Map([
  ['/', '/(accueil)'],
  ['/reco', '/(composer)/reco'],
  ['/fosse', '/(fosse)/fosse'],
  ['/compte', '/(moi)/compte'],
  ['/plus', '/(plus)/plus'],
]);

const MOTIFS = ECRANS.filter((ecran) => ecran !== '/site').map(
  (ecran) => new RegExp(`^${ecran.replace(/\/$/, '').replace(/\[\w+\]/g, '[^/]+')}/?$`),
);

/** A link's path, without a final "/", and its query or fragment up to the next one. */
function couper(lien: string) {
  const [, chemin = '', requete = ''] = /^([^?#]*)([?#][^?#]*)?/.exec(lien) ?? [];
  return { chemin: chemin.replace(/\/$/, '') || '/', requete };
}

export const sansLangue = (chemin: string) => chemin.replace(PREFIXE, '') || '/';

export function resoudreAlias(lien: string): string {
  const { chemin, requete } = couper(lien);
  const autre = ALIAS.get(chemin);
  if (!autre) return lien;
  return autre.includes('?') ? autre : autre + requete;
}

export function parLeSite(lien: string): boolean {
  const { chemin, requete } = couper(lien);
  return SITE_SEUL.get(chemin)?.(requete) ?? false;
}

const estEcran = (chemin: string) => ONGLETS.has(chemin) || MOTIFS.some((motif) => motif.test(chemin));

/** Whether a path (without its locale) opens a screen of the app. */
export function estNatif(chemin: string): boolean {
  const cible = resoudreAlias(chemin);
  return !parLeSite(cible) && estEcran(couper(cible).chemin);
}

type Destination = { vers: 'systeme' | 'site' | 'onglet' | 'ecran'; cible: string };

/** Where a link from inside the app leads. */
export function destination(lien: string): Destination {
  if (/^(?:https?|mailto|tel):/.test(lien)) return { vers: 'systeme', cible: lien };
  const cible = resoudreAlias(sansLangue(lien.startsWith('/') ? lien : `/${lien}`));
  const { chemin } = couper(cible);
  if (parLeSite(cible)) return { vers: 'site', cible };
  const onglet = ONGLETS.get(chemin);
  if (onglet) return { vers: 'onglet', cible: onglet + (/[?#].*$/s.exec(cible)?.[0] ?? '') };
  return { vers: estEcran(chemin) ? 'ecran' : 'site', cible };
}

/** The route that an incoming link opens: the app's own scheme, a site address or a development link. */
export function routeRecue(recu: string): string {
  const [adresse, schema = '', hote = '', reste = ''] =
    /^([a-z][a-z\d+.-]*):\/\/([^/?#]*)(.*)$/is.exec(recu) ?? [];
  let lien = recu;
  if (adresse !== undefined)
    lien = /^(?:https?|exps?)$/i.test(schema) || !hote ? reste || '/' : `/${hote}${reste}`;
  if (!lien.startsWith('/')) lien = `/${lien}`;
  lien = lien.replace(/^\/--(?=\/|$)/, '') || '/';
  lien = lien.replace(PREFIXE_RECU, '') || '/';
  if (!lien.startsWith('/')) lien = `/${lien}`;
  lien = resoudreAlias(lien);
  if (parLeSite(lien)) return `/site?chemin=${encodeURIComponent(lien)}`;
  const { chemin, requete } = couper(lien);
  return ((chemin !== '/' && ONGLETS.get(chemin)) || chemin) + requete;
}

/** The answer of a sign-in provider: the sign-in screen, which is open, waits for that same link. */
const REPONSE = /^\/connexion\?(?:.*&)?(?:code|error)=/;

/** The router asks here for every link that the system hands to the app; null opens nothing. */
export function redirectSystemPath(recu: string | { path: string; initial?: boolean }): string | null {
  const { path, initial = false } = typeof recu === 'string' ? { path: recu } : recu;
  try {
    const route = routeRecue(path);
    return !initial && REPONSE.test(route) ? null : route;
  } catch {
    return path;
  }
}

const LOCALISES = new Set(
  '/reco /commandants /fosse /reliques /ameliorations /carte /factions /formations /noter /presentoir /reco/classique'.split(
    ' ',
  ),
);
const FAMILLES = /^\/(?:guide|guides|tier-list|codes|minuteurs|dragon|nouveautes|alternatives|p)(?=[/?#]|$)/;

/** Whether the site has a page under a locale's prefix. */
export function isLocalizedPath(chemin: string, locale: string): boolean {
  if (chemin === '/savoir') return locale === 'en';
  return chemin === '/' || LOCALISES.has(chemin.split(/[?#]/)[0] ?? '') || FAMILLES.test(chemin);
}

/** The site's path in a locale, for links that are shared. */
export function localePath(locale: string | undefined, chemin: string): string {
  if (!locale || locale === 'fr' || !chemin.startsWith('/')) return chemin;
  if (chemin === `/${locale}` || chemin.startsWith(`/${locale}/`)) return chemin;
  if (!isLocalizedPath(chemin, locale)) return chemin;
  return `/${locale}${chemin === '/' ? '' : chemin}`;
}
