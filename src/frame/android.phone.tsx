// The whole app as Android resolves it (x.ts, never x.web.ts; no document), nearly offline, with the native modules
// mocked. It shows nothing of layout, gestures, the keyboard or what the phone's engine lacks.
// Alone: `npm run phone`; one route: `npm run phone -- -t /carte`.
import { format } from 'node:util';
import { getLinkingURL } from 'expo-linking';
import * as Notifications from 'expo-notifications';
import { ExpoRoot, usePathname } from 'expo-router';
import requireContext from 'expo-router/build/testing-library/require-context-ponyfill';
import { act, type ReactElement } from 'react';
import { Linking, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { createRoot, type Root } from 'test-renderer';
import { useAuth } from '@/core/auth';
import { ECRANS } from '@/core/ecrans';
import { ouvrir } from '@/core/liens';
import { poserMagasin } from '@/core/magasin.jest';
import { supabase } from '@/core/supabase';
import { IntlProvider, traduction } from '@/i18n/intl';
import { indexRegne } from '@/map/fichiers';
import { lieu } from '@/map/lieu.jest';
import { GENRES } from '@/plans/modele';
import { indexDe, ordre, plan } from '@/plans/plan.jest';
import { Sheet } from '@/ui';
import { ThemeProvider } from '@/ui/theme';

// The real hook still runs; the wrapper only records what it returned, which is how the tests read
// where the app stands.
jest.mock('expo-router', () => {
  const routeur = jest.requireActual('expo-router');
  return { ...routeur, usePathname: jest.fn(routeur.usePathname) };
});
// Wrapped in the same way, for compte() to read the user of the latest render.
jest.mock('@/core/auth', () => {
  const auth = jest.requireActual('@/core/auth');
  return { ...auth, useAuth: jest.fn(auth.useAuth) };
});
// Real unless a test queues an index with mockResolvedValueOnce.
jest.mock('@/map/fichiers', () => {
  const fichiers = jest.requireActual('@/map/fichiers');
  return { ...fichiers, indexRegne: jest.fn(fichiers.indexRegne) };
});
// Time stands still from here on: a delay in the app ends only when attendre moves the clock.
jest.useFakeTimers();

/**
 * Every .tsx file under src/screens, subfolders included, as the router's route table. It is a
 * function from a file's name to its module and also carries keys(), by which the router lists the
 * routes.
 */
const TABLE = requireContext(`${__dirname}/../screens`, true, /\.tsx$/);
const notifications = jest.mocked(Notifications);
const erreurs = jest.spyOn(console, 'error');
let textes: Map<string, string>;
let racine: Root;

/** What the services answer, by a piece of the address. Everything else finds no network. */
let reponses: Map<string, unknown>;
// The first entry whose key occurs in the address wins, in the order of insertion, so a narrower
// key has to be set before a wider one. An empty list is truthy and counts as an answer; without a
// match the request fails as if offline.
globalThis.fetch = async (adresse) => {
  const [, corps] = [...reponses].find(([morceau]) => String(adresse).includes(morceau)) ?? [];
  if (!corps) throw new Error('offline');
  const text = async () => JSON.stringify(corps);
  return { ok: true, status: 200, headers: new Headers(), json: async () => corps, text } as Response;
};

// Each test starts with a new store, in English because the tests look for English words, and with
// empty tables for the player's record. The calls recorded by the spies are cleared, or a path or
// an error from the test before would count in this one. Errors are kept silent and read through
// signalees.
beforeEach(() => {
  textes = poserMagasin().textes;
  textes.set('kr-locale', 'en');
  reponses = new Map(['user_state', 'profiles'].map((table) => [`/rest/v1/${table}?`, []]));
  erreurs.mockClear().mockImplementation(() => {});
  jest.mocked(usePathname).mockClear();
  jest.mocked(useAuth).mockClear();
});
// The tree has to go before the next test, or its timers and listeners would still be at work
// there.
afterEach(() => act(async () => racine.unmount()));

/**
 * Moves the clock on by one second within act, so that the timers due, the promises behind them
 * and the renders they cause are done before a test looks.
 */
const attendre = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function monter(vue: ReactElement) {
  // as on a phone, a text outside a Text is an error
  racine = createRoot({ textComponentTypes: ['Text', 'RCTText'], onCaughtError: (e) => console.error(e) });
  await act(async () => racine.render(vue));
  await attendre();
}

function demarrer(chemin: string, table = TABLE) {
  jest.mocked(Linking.getInitialURL).mockResolvedValue(`korvane://${chemin}`);
  return monter(<ExpoRoot context={table} />);
}

/**
 * Compares with whole pieces of text, not parts of them: children is a list, so 'Bo' isn't found
 * in 'Bob'.
 */
const montre = (mots: string) =>
  racine.container.queryAll(({ children }) => children.includes(mots)).length > 0;
/**
 * Undefined for a guest, and also before useAuth has first returned.
 */
const compte = () => jest.mocked(useAuth).mock.results.at(-1)?.value.user?.id;
/**
 * Fills in the %s marks of React's messages, so that each error reads as it would in the console.
 */
const signalees = () => erreurs.mock.calls.map((appel) => format(...appel));

/** Presses what bears these words, then lays the screen out. */
async function presser(mots: string) {
  // An icon button has only its label, other buttons may have only their text, so either will do.
  const porte = racine.container.queryAll(
    ({ props, children }) => props.accessibilityLabel === mots || children.includes(mots),
  );
  // Takes the last match in the tree, then climbs to the nearest ancestor that can be pressed,
  // since the words usually sit in a text within the button. If nothing is found, nothing is
  // pressed.
  let cible = porte.at(-1) ?? null;
  while (cible && !cible.props.onClick) cible = cible.parent;
  await act(async () => cible?.props.onClick({ nativeEvent: {} }));
  // Nothing measures views here, so onLayout would never be called and what waits for a size would
  // stay undrawn. Every view that asks is told 400 by 600.
  const layout = { x: 0, y: 0, width: 400, height: 600 };
  for (const { props } of racine.container.queryAll(({ props }) => props.onLayout))
    await act(async () => props.onLayout({ nativeEvent: { layout }, persist() {} }));
  await attendre();
}

const JOUEUSE = {
  id: 'ana',
  email: 'ana@example.org',
  created_at: '2026-01-01T00:00:00Z',
  user_metadata: {},
};
/**
 * The expiry counts seconds since 1970, and 2 ** 32 falls in the year 2106, so the session never
 * needs a renewal during a test.
 */
const SESSION = {
  access_token: 'a',
  refresh_token: 'r',
  expires_in: 2 ** 32,
  expires_at: 2 ** 32,
  user: JOUEUSE,
};

/** A path that shows more than "unknown", for a screen whose parameters are not a dragon's id. */
const EXEMPLES: Partial<Record<string, string>> = {
  '/alliance/[id]': '/alliance/7',
  '/forum/[id]': '/forum/1',
  '/guide/[cat]/[obj]': '/guide/combats/frapper-plus-fort',
  '/guide/situation/[slug]': '/guide/situation/ecrase',
  '/guides/[slug]': '/guides/stars',
  '/p/[id]': '/p/ABCDEFGH',
  '/serveurs/[n]': '/serveurs/12',
};
/**
 * Every screen of the app, plus the sign-in, a path that no route has and the router's own site
 * map. '/p/[id]' takes its example, '/p/ABCDEFGH'; a pattern without one gets 'syrax' for each
 * parameter.
 */
const CHEMINS = [...ECRANS, '/connexion', '/nulle-part', '/_sitemap'].map(
  (ecran) => EXEMPLES[ecran] ?? ecran.replace(/\[\w+\]/g, 'syrax'),
);

describe.each(['a guest', 'a player'])('for %s', (qui) => {
  test.each(CHEMINS)('a link to %s starts the app there', async (chemin) => {
    // Has to be stored before the app mounts, for the session is restored from there at the start.
    if (qui === 'a player') textes.set('sb-localhost-auth-token', JSON.stringify(SESSION));
    await demarrer(chemin);
    // Thrown by hand rather than expected to be empty, so that the message names the path along
    // with the first error.
    const [erreur] = signalees();
    if (erreur) throw new Error(`${chemin} fails on Android: ${erreur}`);
    // the screen may lead on to another by itself
    expect(usePathname).toHaveReturnedWith(chemin);
    expect(compte()).toBe(qui === 'a player' ? 'ana' : undefined);
  });
});

test('links to the site open their screens, in a stopped app and in a running one', async () => {
  // The language prefix is no part of the app's routes: '/es-419/p/ABCDEFGH' has to arrive as
  // '/p/ABCDEFGH'.
  jest.mocked(Linking.getInitialURL).mockResolvedValue('https://korvane.example.org/es-419/p/ABCDEFGH');
  await monter(<ExpoRoot context={TABLE} />);
  expect(usePathname).toHaveLastReturnedWith('/p/ABCDEFGH');
  // The listener registered last belongs to the app just mounted; calling it stands for a link
  // that arrives while the app runs.
  const recevoir = jest.mocked(Linking.addEventListener).mock.lastCall?.[1];
  await act(async () => recevoir?.({ url: 'https://korvane.example.org/serveurs/12?onglet=carte' }));
  expect(usePathname).toHaveLastReturnedWith('/serveurs/12');
});

// The router hands a repeated parameter over as a list, where the page expects one string.
test('a parameter that a link names twice counts as absent', async () => {
  await demarrer('/site?chemin=a&chemin=b');
  expect(signalees()).toEqual([]);
});

test('after a page of the site has failed, refresh tries again and back still leaves', async () => {
  const vues = () => racine.container.queryAll(({ type }) => type === 'WebView');
  // Builds up history first and fails afterwards, so that the page still remembers a way back in a
  // view that no longer exists.
  async function echouerPlusLoin() {
    await act(async () => vues()[0]?.props.onNavigationStateChange({ canGoBack: true }));
    await act(async () => vues()[0]?.props.onHttpError({ nativeEvent: { statusCode: 503 } }));
    expect([montre('Page unavailable'), vues().length]).toEqual([true, 0]);
  }
  await demarrer('/site?chemin=/blog');
  await echouerPlusLoin();
  await presser(traduction('en').t('reco.controls.refresh'));
  expect(vues()).toHaveLength(1);

  // The same failure again, now with back: it has to leave the page instead of commanding the
  // missing view, and ends at '/'.
  await echouerPlusLoin();
  await presser(traduction('en').t('dragon.notFoundBack'));
  expect(usePathname).toHaveLastReturnedWith('/');
});

test('a screen that fails to draw says so, leaves the tabs working, and can be tried again', async () => {
  const Fragile = jest.fn<ReactElement, []>(() => {
    throw new Error('broken');
  });
  // Swaps the module of one screen and leaves the others as they are. Object.assign below copies
  // keys() and the rest onto the function, without which the router couldn't list any route.
  const lire = (nom: string) => (nom.endsWith('/codes.tsx') ? { default: Fragile } : TABLE(nom));
  await demarrer('/codes', Object.assign(lire, TABLE));
  expect(montre("This page couldn't be shown")).toBe(true);
  await act(async () => ouvrir('/reglages'));
  expect(usePathname).toHaveLastReturnedWith('/reglages');

  // Replaces the throwing implementation, so only a new attempt at drawing can show the text.
  Fragile.mockReturnValue(<Text>mended</Text>);
  const [bouton] = racine.container.queryAll(({ props }) => props.accessibilityLabel === 'Try again');
  await act(async () => bouton?.props.onClick({ nativeEvent: {} }));
  expect(montre('mended')).toBe(true);
});

test('a plan draws every kind of order at both levels, its sheet, its full screen and its boards', async () => {
  // Each kind comes twice, without and with d, under different ids.
  const els = GENRES.flatMap((k) => [
    ordre({ id: k, k, pts: [1, 2] }),
    ordre({ id: `d${k}`, k, pts: [1, 2], d: true }),
  ]);
  const equipes = [{ id: 'q', al: 7, nom: 'Riders', joueurs: '', membres: ['Bob', 'Gil'], chef: 'Bob' }];
  const alliancesServeur = [{ id: 7, tag: 'KRV', joueurs: ['Bob'] }];
  const territoires = [1, 2].map((i) => ({ i, siege: `seat${i}`, x: 10 * i + 5, y: 10, niv: i }));
  reponses.set('/api/plans/', { plan: plan({ els, equipes }), peutModifier: true, alliancesServeur });
  reponses.set('regne3.json', { regne: 3, w: 30, h: 20, territoires });
  // Columns 0 to 9 belong to territory 0, 10 to 19 to 1, and 20 to 29 to 2. The seats at x = 15
  // and x = 25 thus lie within their own territories.
  jest.mocked(indexRegne).mockResolvedValueOnce(indexDe(30, 20, (x) => Math.floor(x / 10)));
  await demarrer('/p/ABCDEFGH');
  for (const mots of ['Legend', '🔍 Detail', 'Route', '🗺️ Overview', 'Close', '9']) await presser(mots);
  expect([signalees(), montre('⚔️ Marker #9')]).toEqual([[], true]);
  for (const mots of ['👥 TEAMS · 1', '🖼️ Image']) await presser(mots);
  // The team's name in capitals is in a content prop rather than a child text, so montre wouldn't
  // find it.
  const ecrits = racine.container.queryAll(({ props }) => props.content === 'RIDERS');
  expect([signalees(), montre('✓ Bob'), ecrits.length]).toEqual([[], true, 1]);
});

test("a server's page draws its four tabs for an ambassador", async () => {
  const at = new Date().toISOString();
  const territoires = [1, 2].map((i) => ({ i, siege: `seat${i}`, x: 10 * i + 5, y: 10, niv: i - 1 }));
  const alliances = [{ id: 1, tag: 'KRV', name: '', color: '#E53935', faction: null }];
  const plans = [{ id: 'ABCDEFGH', title: '', at, alliances: [1], mien: true }];
  textes.set('sb-localhost-auth-token', JSON.stringify(SESSION));
  // '/serveurs/12' comes last because it also occurs in the longer addresses of the same server;
  // placed first, it would answer for plans, alliances, comments and history too.
  reponses
    .set('regne1.json', { regne: 1, w: 30, h: 20, territoires })
    .set('/12/plans', { membre: true, adhesion: { id: 1, ok: true }, alliances, plans })
    .set('/12/alliances', { demandes: [{ user: 'bo', pseudo: 'Bo', alliance: 1 }] })
    .set('/12/commentaires', { peutEcrire: true, commentaires: [{ id: 1, pseudo: 'Bo', at, body: 'Hello' }] })
    .set('/12/historique', { regne: 1, changements: [{ i: 1, f: 'north', avant: null, at }] })
    .set('/serveurs/12', {
      regne: 1,
      aAmbassadeur: true,
      peutModifier: true,
      carte: { 1: { f: 'north', at } },
    });
  jest.mocked(indexRegne).mockResolvedValueOnce(indexDe(30, 20, (x) => Math.floor(x / 10)));
  await demarrer('/serveurs/12');
  // A second round, for requests that go out only after the first answers have come.
  await attendre();
  expect(montre('Your plan')).toBe(true);
  // Beside each tab stands a piece of text that comes from the answers above, so finding it shows
  // that the data has reached the panel.
  for (const [onglet, mots] of [
    ['Map', 'seat1:'],
    ['Alliance', 'Bo'],
    ['Talk', 'Hello'],
  ] as const) {
    await presser(onglet);
    await attendre();
    expect([signalees(), montre(mots)]).toEqual([[], true]);
  }
});

test('the map draws its markers, a filter, and a place with its territory', async () => {
  // Three places, of which only the first is named and given a category here.
  const lieux = [lieu({ cle: 'Pyke', cat: 'capital', niv: 5 }), lieu({ x: 110, niv: 0 }), lieu({ x: 120 })];
  // 'pois_a' also contains 'pois_', so it has to stand first; the other files of places then come
  // back empty.
  reponses
    .set('pois_a', lieux)
    .set('pois_', [])
    .set('kingdoms', [{ k: 'north', x: 900, y: 900 }]);
  await demarrer('/carte?regne=2');
  // Counts the views with a background image in their flattened style, which here are the glows of
  // the markers.
  const lueurs = () =>
    racine.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.backgroundImage).length;
  // Of three glows two are left under the filter. The loop below presses Castle again, and the
  // count is back at three.
  await presser('Castle');
  expect(lueurs()).toBe(2);
  for (const mots of ['Castle', 'Places', 'Pyke']) await presser(mots);
  expect([signalees(), lueurs(), montre('Level 5 seat · 100, 3211')]).toEqual([[], 3, true]);
});

test('the manual composer draws an evaluation, and only a finger on its strip switches it away', async () => {
  const armee = { left: 'syrax', vanguard: 'vhagar', right: 'zivern' };
  // The record is JSON within JSON: the value of df_player_v1 is itself a string, here marking the
  // three dragons of the army as owned.
  const fosse = JSON.stringify(Object.fromEntries(Object.values(armee).map((id) => [id, { owned: true }])));
  textes.set('sb-localhost-auth-token', JSON.stringify(SESSION));
  textes.set('df_assistant_armees_v1', JSON.stringify([{ armee }]));
  // Replaces the empty list from beforeEach, as the key is the same.
  reponses.set('/rest/v1/user_state?', [{ data: { df_player_v1: fosse } }]);
  reponses.set('/api/composer-manuel', {
    fiches: { syrax: {} },
    ajustement: { troupes: [{ troop: 'Range' }], variantes: [{ armee }], echanges: [{ entre: 'arrax' }] },
  });
  await demarrer('/reco?mode=manuel');
  await attendre();
  // The strip has no words to be found by, but it alone snaps to an interval.
  const [bande] = racine.container.queryAll(({ props }) => props.snapToInterval);
  const geste = { nativeEvent: { contentOffset: { x: 0, y: 0 }, velocity: { x: 0, y: 0 } } };
  // The scroll comes to rest without a drag before it, as when the app moves the strip itself, so
  // the composer has to stay. Below, the very same event follows a drag and switches the mode:
  // only onScrollBeginDrag makes the difference.
  await act(async () => bande?.props.onMomentumScrollEnd(geste));
  expect([signalees(), montre('damage per round')]).toEqual([[], true]);
  await act(async () => bande?.props.onScrollBeginDrag(geste));
  await act(async () => bande?.props.onMomentumScrollEnd(geste));
  expect(textes.get('df_composeur_mode_v1')).toBe('auto');
});

describe('notifications', () => {
  // Only the fields of a response that these tests need. The link doubles as identifier, so two
  // taps on different links count as two notifications.
  const touche = (lien: string) =>
    ({ notification: { request: { identifier: lien, content: { data: { lien } } } } }) as never;

  test('every channel sounds, and timers and armies show over the screen', async () => {
    await demarrer('/');
    const { DEFAULT, HIGH } = Notifications.AndroidImportance;
    const canaux = notifications.setNotificationChannelAsync.mock.calls;
    // Compares the whole set, so a channel added, missing or given another importance fails here.
    expect(Object.fromEntries(canaux.map(([id, { importance }]) => [id, importance]))).toEqual({
      minuteurs: HIGH,
      compos: HIGH,
      codes: DEFAULT,
      actus: DEFAULT,
      general: DEFAULT,
    });
  });

  test('the tap that started the app opens its link, and so does a later one', async () => {
    // Answered once, as for the tap that started the app; the link of that tap has to win over the
    // '/' that the app starts with.
    notifications.getLastNotificationResponse.mockReturnValueOnce(touche('/reglages'));
    await demarrer('/');
    expect(usePathname).toHaveLastReturnedWith('/reglages');
    // A response left in place would be found again at another start and open its link once more.
    expect(notifications.clearLastNotificationResponse).toHaveBeenCalled();
    const [recevoir] = notifications.addNotificationResponseReceivedListener.mock.lastCall ?? [];
    await act(async () => recevoir?.(touche('/fosse')));
    expect(usePathname).toHaveLastReturnedWith('/fosse');
  });
});

describe("a provider's answer that starts the app", () => {
  const REPONSE = '/connexion?code=c1';
  let echange: jest.SpyInstance;
  beforeEach(() => {
    // Two traces of a sign-in begun on this device: the provider's name and the verifier that the
    // exchange of the code needs. The verifier is stored as JSON, hence the inner quotes.
    textes.set('kr-fournisseur', 'google');
    textes.set('sb-localhost-auth-token-code-verifier', '"v1"');
    // Only watches; the real exchange runs and asks the fetch above.
    echange = jest.spyOn(supabase.auth, 'exchangeCodeForSession');
  });
  afterEach(() => echange.mockRestore());

  test.each([
    ['as its first link', REPONSE, null],
    ['told to a window that Android makes anew', '/', `korvane:/${REPONSE}`],
  ])('signs the player in %s', async (_, premier, manque) => {
    jest.mocked(getLinkingURL).mockReturnValueOnce(manque);
    reponses.set('grant_type=pkce', SESSION);
    await demarrer(premier);
    await attendre();
    // Exactly one exchange, because a code is good for a single use: a second attempt would be
    // refused.
    expect(echange.mock.calls).toEqual([['c1']]);
    expect(compte()).toBe('ana');
    expect(usePathname).toHaveLastReturnedWith('/');
  });

  // The first link fails because no answer is set for the exchange, which finds no network; the
  // second brings the provider's refusal and no code at all.
  test.each([REPONSE, '/connexion?error=access_denied'])('says that %s failed', async (chemin) => {
    await demarrer(chemin);
    expect(montre("Sign-in isn't available right now. Try again or use your email.")).toBe(true);
  });

  test('is ignored when no sign-in was begun here', async () => {
    // The verifier stays in the store, so the missing provider name alone has to stop the
    // exchange.
    textes.delete('kr-fournisseur');
    await demarrer(REPONSE);
    expect(echange).not.toHaveBeenCalled();
  });
});

test("a sheet's handle claims a touch at its start, which the modal would take otherwise", async () => {
  // Mounted without the router, which otherwise supplies the insets, so they are given by hand
  // along with theme and language.
  await monter(
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 0 }}>
      <ThemeProvider>
        <IntlProvider>
          <Sheet ouvert titre="Choose" onClose={() => {}} />
        </IntlProvider>
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );
  // The title is found by its text; its parent is the handle that carries the responder.
  const [titre] = racine.container.queryAll(({ children }) => children.includes('Choose'));
  expect(titre?.parent?.props.onStartShouldSetResponder({})).toBe(true);
});
