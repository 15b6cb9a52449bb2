import { famille, PATIENCE, type Source, surcouche } from './textes';

type Texte = { titre: string; pied?: string };
const FR = { titre: 'Règles', pied: 'Fin' };
const EN = { titre: 'Rules' };

/** A file that is in the app already, as the bundler's `import()` gives it. */
const present = (texte: Texte) =>
  jest.fn(() => Object.assign(Promise.resolve({ default: texte }), { _result: { default: texte } }));

/** A file that a browser has to fetch. */
function lointain(texte: Texte) {
  let demande: PromiseWithResolvers<{ default: Texte }>;
  const source = jest.fn(() => {
    demande = Promise.withResolvers();
    return demande.promise;
  });
  const finir = (fin: () => void) => () => {
    fin();
    return jest.advanceTimersByTimeAsync(0);
  };
  return Object.assign(source, {
    arriver: finir(() => demande.resolve({ default: texte })),
    echouer: finir(() => demande.reject(new Error('offline'))),
  });
}

const fondre = (traduit: Texte, francais: Texte) => ({ ...francais, ...traduit });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('on a phone a text is there at once, read once, and only in the language asked for', () => {
  const [fr, en, de] = [present(FR), present(EN), present(EN)];
  const regles = famille<Texte>({ fr, traductions: { en, de } });
  expect(regles.lire('en')).toEqual({ textes: EN, echec: false });
  expect(regles.lire('en')).toBe(regles.lire('en'));
  expect([fr, en, de].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 0]);
  expect(regles.locales).toEqual(['fr', 'en', 'de']);
});

test.each([
  [undefined, 'ja', FR],
  ['en', 'ja', EN],
  ['en', 'constructor', EN],
  ['en', 'fr', FR],
] as const)('otherwise %s: a table without a line for %s', (sinon, locale, textes) => {
  expect(famille<Texte>({ fr: FR, traductions: { en: present(EN) }, sinon }).lire(locale)).toEqual({
    textes,
    echec: false,
  });
});

test('a broken file reads French, and is not read again', () => {
  const casse = jest.fn(() => {
    throw new SyntaxError();
  });
  const lu = famille<Texte>({ fr: FR, traductions: { en: casse } });
  const fondu = famille<Texte>({ fr: FR, traductions: { en: present(EN) }, fondre: casse });
  for (const regles of [lu, fondu]) {
    regles.lire('en');
    regles.relancer('en');
    expect(regles.lire('en')).toEqual({ textes: FR, echec: true });
  }
  expect(casse).toHaveBeenCalledTimes(2);
});

test('a translation and the French that fills its gaps are fetched side by side', async () => {
  const [fr, en] = [lointain(FR), lointain(EN)];
  const regles = famille<Texte>({ fr, traductions: { en }, fondre });
  const promis = regles.charger('en');
  await fr.arriver();
  expect(regles.lire('en')).toEqual({ echec: false });
  await en.arriver();
  expect(await promis).toEqual({ titre: 'Rules', pied: 'Fin' });
  expect(regles.lire('en').textes).toBe(await promis);
});

test('French stands in for a text that cannot be fetched, until another try brings it', async () => {
  const [fr, en] = [lointain(FR), lointain(EN)];
  const regles = famille<Texte>({ fr, traductions: { en } });
  regles.lire('en');
  await en.echouer();
  expect(regles.lire('en')).toEqual({ echec: false });
  await fr.echouer();
  expect(regles.lire('en')).toEqual({ echec: true });

  regles.relancer('en');
  regles.relancer('en');
  await fr.arriver();
  expect(regles.lire('en')).toEqual({ textes: FR, echec: true });
  await en.arriver();
  expect(regles.lire('en')).toEqual({ textes: EN, echec: false });
  expect(en).toHaveBeenCalledTimes(2);
});

test('a fetch that hangs holds nobody up, and its late answer counts', async () => {
  const en = lointain(EN);
  const regles = famille<Texte>({ fr: FR, traductions: { en } });
  const promis = regles.charger('en');
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(await promis).toBe(FR);
  await en.arriver();
  expect(regles.lire('en').textes).toBe(EN);
});

test('departures lie over their base: at once on a phone, and in a browser when both have come', async () => {
  const attendu = { textes: { titre: 'Rules', pied: 'Fin' }, echec: false };
  const table = (...[base, ecarts]: [Source<Texte>, Source<Texte>]) =>
    famille<Texte>({ fr: FR, traductions: { en: surcouche(base, ecarts, (a, b) => fondre(b, a)) } });
  expect(table(present(FR), present(EN)).lire('en')).toEqual(attendu);

  const ecarts = lointain(EN);
  const regles = table(present(FR), ecarts);
  expect(regles.lire('en')).toEqual({ echec: false });
  await ecarts.echouer();
  expect(regles.lire('en')).toEqual({ textes: FR, echec: true });
  regles.relancer('en');
  await ecarts.arriver();
  expect(regles.lire('en')).toEqual(attendu);
});
