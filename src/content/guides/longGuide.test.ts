import { catalogue } from '@/i18n/catalogues';
import { LOCALES } from '@/i18n/locale';
import { feuilles, memesNombres, nombres } from '../../i18n/essai';
import { TEXTES_GUIDES } from './langues';
import { findGuide, GUIDE_SLUGS, type GuidesDict, ligneMiseAJour, listerGuides } from './longGuide';
import en from './textes/en';
import fr from './textes/fr';

const FRANCAIS = new Map(feuilles(fr));

test.each(['Stars', '', 'constructor'])('"%s" names no guide', (slug) =>
  expect(findGuide(fr, slug)).toBeUndefined(),
);

test('guides are listed in their own order, without those that a language lacks', () => {
  const { stars, placement } = en.guides;
  expect(listerGuides({ ...en, guides: { stars, placement } }).map(({ slug }) => slug)).toEqual([
    'placement',
    'stars',
  ]);
});

test('a language without guides of its own reads the English ones', async () =>
  expect(await TEXTES_GUIDES.charger('en-GB')).toBe(en));

test.each([
  ['fr', fr, /^Mis à jour le 24 septembre 2026$/],
  ['en', en, /^Updated September 24, 2026$/],
  ['not a locale', en, /^Updated 2026-09-24$/],
])('the date in "%s"', (locale, dict, ligne) => expect(ligneMiseAJour(dict, locale)).toMatch(ligne));

test('each French section has its paragraphs, items and closing paragraphs', () =>
  expect(
    listerGuides(fr).map(({ slug, sections, faq }) => [
      slug,
      sections
        .map(({ p = [], list = [], after = [] }) => `${p.length}${list.length}${after.length}`)
        .join(' '),
      faq.length,
    ]),
  ).toEqual([
    ['placement', '200 230 200 200', 3],
    ['affinities', '200 230 200 041', 3],
    ['habits', '150 200 041 100', 3],
    ['stars', '031 140 200 100', 3],
    ['free-to-play', '200 100 030 050 100', 3],
  ]));

test('the totals of relics are the sums of the listed ranks', () => {
  const { sections = [], faq = [] } = fr.guides.stars ?? {};
  const couts = (sections[1]?.list ?? [])
    .flatMap((ligne) => ligne.split(' · '))
    .map((rang) => Number(nombres(rang.replace(/\d+★/, ''))));
  const total = (rang: number) => String(couts.slice(0, rang).reduce((somme, cout) => somme + cout));
  expect(couts).toHaveLength(10);
  expect(nombres(sections[2]?.p?.[1] ?? '')).toEqual(expect.arrayContaining([total(4), total(6)]));
  expect(nombres(faq[1]?.a ?? '')).toContain(total(10));
});

describe.each(LOCALES.map(({ code }) => code))('the guides in %s', (locale) => {
  let dict: GuidesDict;
  beforeAll(async () => {
    dict = await TEXTES_GUIDES.charger(locale);
  });

  test('have the French shape', () => {
    expect(Object.keys(dict.guides)).toEqual(GUIDE_SLUGS);
    expect(feuilles(dict).map(([lieu]) => lieu)).toEqual([...FRANCAIS.keys()]);
  });

  // some languages spell the tenth rank out
  const sansOrdinal = (texte: string, francais: string) =>
    francais.includes('10e') ? texte.replace(/\b10(?!\d)/, '') : texte;

  test.each<[string, (texte: string, francais: string) => boolean]>([
    ['is empty, padded or of several lines', (texte) => !/^\S(.*\S)?$/.test(texte)],
    ['holds a mark', (texte) => /[*`[\]<>{}|]/.test(texte.replace('{date}', ''))],
    [
      'has other numbers than the French',
      (texte, francais) =>
        !memesNombres(sansOrdinal(francais, francais), sansOrdinal(texte, francais), locale),
    ],
    [
      'is left in French',
      (texte, francais) => locale !== 'fr' && texte === francais && /\p{L} /u.test(francais),
    ],
    [
      'drops or adds the date, the game or the app',
      (texte, francais) =>
        ['{date}', 'Azizarudad', 'Korvane'].some((mot) => texte.includes(mot) !== francais.includes(mot)),
    ],
  ])('have no text that %s', (_, fautif) =>
    expect(feuilles(dict).filter(([lieu, texte]) => fautif(texte, FRANCAIS.get(lieu) ?? ''))).toEqual([]),
  );

  test("quote the composer's option by its label", () => {
    const conseil = dict.guides['free-to-play']?.sections[4]?.p?.[0];
    // French gives it a small initial inside the sentence
    expect(conseil).toContain(catalogue(locale).m['reco.controls.niveau50']?.slice(1));
  });
});
