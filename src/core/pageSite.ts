import { estNatif, sansLangue } from './chemins';

// What the app tells a page of the site that it shows within itself, and which links leave that page.

const VINGT_MINUTES = 20 * 60_000;

export const origineDe = (adresse: string) => /^[^:]+:\/\/[^/?#]*/.exec(adresse)?.[0] ?? adresse;

/** Where the hosted service's client of a page keeps its session. */
export const cleSession = (service: string) =>
  `sb-${/^(?:https?:\/\/)?([^.:/]*)/.exec(service)?.[1]}-auth-token`;

export function adresseDuSite(site: string, locale: string, chemin: string): string {
  return `${site}${locale === 'fr' ? '' : `/${locale}`}${chemin.startsWith('/') ? '' : '/'}${chemin}`;
}

type Session = { expires_at?: number; refresh_token: string };
type Reponse<S> = Promise<{ data: { session: S | null } }>;

/** The player's session for the site, good for a while. The refresh token stays with the app. */
export async function sessionPourSite<S extends Session>(
  auth: { getSession(): Reponse<S>; refreshSession(): Reponse<S> },
  maintenant = Date.now(),
): Promise<S | null> {
  try {
    let { session } = (await auth.getSession()).data;
    if (session && (session.expires_at ?? 0) * 1000 - maintenant < VINGT_MINUTES)
      session = (await auth.refreshSession()).data.session ?? session;
    return session && { ...session, refresh_token: 'appli' };
  } catch {
    return null;
  }
}

export type Reglages = {
  origine: string;
  /** The signed-in player's id, or "". */
  compte: string;
  /** Where the hosted client of the site keeps its session. */
  cleSession: string;
  session: unknown;
  mode: 'light' | 'dark';
  locale: string;
  /** Room for what floats above and below the page. */
  haut: number;
  bas: number;
};

/** Runs in each page of the site before its content: signs it in, sets theme and language, hides its frame. */
export function scriptDuSite(reglages: Reglages): string {
  return `(function (r) {
  try {
    if (location.origin !== r.origine) return;
    var s = localStorage;
    if (s.getItem('kr-appli-compte') !== r.compte) {
      for (var i = s.length - 1; i >= 0; i--) {
        var cle = s.key(i);
        if (/^(df_|vozor_)/.test(cle) && cle !== 'df_cookie_ok_v1') s.removeItem(cle);
      }
      s.setItem('kr-appli-compte', r.compte);
    }
    if (r.session) s.setItem(r.cleSession, JSON.stringify(r.session));
    else s.removeItem(r.cleSession);
    s.setItem('kr-theme', r.mode);
    if (!s.getItem('df_cookie_ok_v1')) s.setItem('df_cookie_ok_v1', 'appli');
    document.cookie = 'NEXT_LOCALE=' + r.locale + '; path=/; max-age=31536000; samesite=lax';
    var habiller = function () {
      var racine = document.documentElement;
      if (!racine) return;
      racine.setAttribute('data-theme', r.mode);
      if (document.getElementById('kr-appli')) return;
      var style = document.createElement('style');
      style.id = 'kr-appli';
      style.textContent = 'header,footer,.barre-onglets,.barre-onglets+*,.above-tabbar{display:none!important}'
        + 'body{padding-top:' + r.haut + 'px!important;padding-bottom:' + r.bas + 'px!important;'
        + '-webkit-user-select:none;user-select:none;-webkit-text-size-adjust:100%;text-size-adjust:100%}';
      (document.head || racine).appendChild(style);
    };
    habiller();
    document.addEventListener('DOMContentLoaded', habiller);
    new MutationObserver(habiller).observe(document.documentElement || document, { childList: true });
  } catch (e) {}
})(${JSON.stringify(reglages)});true;`;
}

const LAISSEES = [
  /^https:\/\/challenges\.cloudflare\.com(?=[/?#]|$)/,
  /^https:\/\/accounts\.google\.(?:com|[a-z]{2}|co\.[a-z]{2})(?=[/?#]|$)/,
];

type Suite = { dansLaVue: true } | { dansLaVue: false; ouvrir: string };

const cheminNu = (lien: string) => sansLangue(lien).replace(/[?#].*$/s, '');

/** Whether a navigation of the page view stays in it, or what to open instead. `chemin` is the view's own. */
export function suivreLien(adresse: string, origine: string, chemin: string): Suite {
  const reste = adresse.slice(origine.length);
  if (!adresse.startsWith(origine) || !/^(?:[/?#]|$)/.test(reste)) {
    const sortante = /^(?:https?|mailto|tel):/i.test(adresse) && !LAISSEES.some((page) => page.test(adresse));
    return sortante ? { dansLaVue: false, ouvrir: adresse } : { dansLaVue: true };
  }
  const lien = sansLangue(reste || '/');
  const cible = cheminNu(lien);
  const ici = cible === cheminNu(chemin) || cible === '/' || !estNatif(cible);
  return ici ? { dansLaVue: true } : { dansLaVue: false, ouvrir: lien };
}
