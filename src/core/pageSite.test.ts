/** @jest-environment jsdom */
import { adresseDuSite, cleSession, scriptDuSite, sessionPourSite, suivreLien } from './pageSite';

const S = 'https://site.fr';

test.each([
  ['fr', '/blog?x=1', `${S}/blog?x=1`],
  ['de', 'blog', `${S}/de/blog`],
  ['en', '/', `${S}/en/`],
])('in %s the page of %s is %s', (locale, chemin, adresse) => {
  expect(adresseDuSite(S, locale, chemin)).toBe(adresse);
});

test.each([
  [`${S}/en/fosse?x=1`, '/fosse?x=1'],
  [`${S}/de/blog?page=2`, null],
  [`${S}/en`, null],
  [S, null],
  [`${S}/tarifs`, null],
  ['https://site.fr.voleur.com/fosse', 'https://site.fr.voleur.com/fosse'],
  ['https://ailleurs.fr', 'https://ailleurs.fr'],
  ['mailto:a@b.c', 'mailto:a@b.c'],
  ['about:blank', null],
  ['https://challenges.cloudflare.com/x', null],
  ['https://accounts.google.com/o/oauth2', null],
  ['https://accounts.google.com.voleur.com/', 'https://accounts.google.com.voleur.com/'],
])('%s opens outside the view as %s', (adresse, ouvrir) => {
  expect(suivreLien(adresse, S, '/blog')).toEqual(
    ouvrir ? { dansLaVue: false, ouvrir } : { dansLaVue: true },
  );
});

test.each([
  ['https://abcd.example.co', 'sb-abcd-auth-token'],
  ['http://localhost:4310', 'sb-localhost-auth-token'],
])('the site finds its session of %s at %s', (service, cle) => {
  expect(cleSession(service)).toBe(cle);
});

test('the site gets a session that lasts, without its refresh token', async () => {
  const session = (expires_at?: number) => ({
    access_token: `a${expires_at}`,
    expires_at,
    refresh_token: 'secret',
  });
  const auth = (expire?: number) => ({
    getSession: async () => ({ data: { session: session(expire) } }),
    refreshSession: jest.fn(async () => ({ data: { session: session(9999) } })),
  });
  const longue = auth(3600);
  expect(await sessionPourSite(longue, 0)).toEqual({ ...session(3600), refresh_token: 'appli' });
  expect(longue.refreshSession).not.toHaveBeenCalled();
  expect(await sessionPourSite(auth(600), 0)).toMatchObject({
    access_token: 'a9999',
    refresh_token: 'appli',
  });
  expect(await sessionPourSite(auth(), 0)).toMatchObject({ access_token: 'a9999' });
  const coupee = { ...auth(), getSession: () => Promise.reject(new Error('offline')) };
  expect(await sessionPourSite(coupee)).toBeNull();
});

const reglages = {
  origine: location.origin,
  compte: 'u1',
  cleSession: 'sb-ref-auth-token',
  session: { access_token: 'a' },
  mode: 'dark',
  locale: 'de',
  haut: 70,
  bas: 90,
} as const;
const executer = (r: Parameters<typeof scriptDuSite>[0]) => new Function(scriptDuSite(r))();

test('each page is signed in as the player, and another player starts clean', () => {
  localStorage.clear();
  executer(reglages);
  expect(localStorage.getItem('sb-ref-auth-token')).toBe('{"access_token":"a"}');
  expect(localStorage.getItem('kr-theme')).toBe('dark');
  expect(document.cookie).toContain('NEXT_LOCALE=de');
  expect(document.documentElement.getAttribute('data-theme')).toBe('dark');
  // the page's own theme comes with its content
  document.documentElement.setAttribute('data-theme', 'light');
  document.dispatchEvent(new Event('DOMContentLoaded'));
  expect(document.documentElement.getAttribute('data-theme')).toBe('dark');
  for (const cle of ['df_a', 'df_b', 'vozor_c', 'autre']) localStorage.setItem(cle, 'x');
  executer(reglages);
  expect(localStorage.getItem('df_a')).toBe('x');
  executer({ ...reglages, compte: '', session: null });
  expect(Object.keys(localStorage).sort()).toEqual([
    'autre',
    'df_cookie_ok_v1',
    'kr-appli-compte',
    'kr-theme',
  ]);
  expect(document.querySelectorAll('#kr-appli')).toHaveLength(1);
});

test('a page of another origin gets nothing', () => {
  localStorage.clear();
  executer({ ...reglages, origine: 'https://ailleurs.fr' });
  expect(localStorage).toHaveLength(0);
});
