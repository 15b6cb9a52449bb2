import { VANGUARDS } from '@/data/avantGardes';
import { DRAGONS } from '@/data/dragons';
import { FACTIONS } from '@/data/factions';
import { CAPITALES_REGNE } from '@/data/regnes';
import { CAPITALES_S4, VARIANTES } from '@/data/saisons';
import { app as enApp } from './catalogues/en/app';
import { content as enContent } from './catalogues/en/content';
import { general as enGeneral } from './catalogues/en/general';
import { app as frApp } from './catalogues/fr/app';
import { content as frContent } from './catalogues/fr/content';
import { general as frGeneral } from './catalogues/fr/general';
import { resolve } from './messages';

type Texts = Record<string, string>;
const fr: Texts = { ...frGeneral, ...frApp, ...frContent };
const en: Texts = { ...enGeneral, ...enApp, ...enContent };
const languages: [string, Texts][] = [
  ['fr', fr],
  ['en', en],
];

const RICH = ['ameliorations.introRich', 'compte.footnote', 'onboarding.lead', 'onboarding.resume'];
/** Joined by their screen to what stands before or after them. */
const FRAGMENTS = ['dragon.statKey', 'guide.home.leadPrefix', 'guide.home.leadSuffix'];
/** French reads these from the dragon data. */
const ENGLISH_ORDERS = /^dragon\.(meleys|smoketail|vermax)\.ordre(Name|Text)$/;
/** The first clusters of both trees tell no figure. */
const UNTOLD_EFFECTS = /^heirloom\.(dragon\.c[01]|realm\.c0)\.n\d+\.effect$/;

/** The keys whose text fails, each with the text, so that a failure says all. */
const failing = (texts: Texts, fails: (text: string, key: string) => boolean) =>
  Object.entries(texts).filter(([key, text]) => fails(text, key));

const placeholders = (text: string) =>
  [...text.matchAll(/\{(\w+)(, plural,)?|(?<=[,}] )(=\d+|one|other) \{|<\/?\w+>/g)]
    .map(([found]) => found)
    .sort();

test('French and English hold the same keys', () => {
  expect(Object.keys(fr).filter((key) => !(key in en))).toEqual([]);
  expect(Object.keys(en).filter((key) => !(key in fr) && !ENGLISH_ORDERS.test(key))).toEqual([]);
});

test('French and English texts take the same values, plural cases and tags', () => {
  const differing = failing(fr, (text, key) => {
    const other = (en[key] ?? '').replace('{capEn}', '{capFr}');
    return placeholders(text).join() !== placeholders(other).join();
  });
  expect(differing).toEqual([]);
});

const capitals = Object.values(CAPITALES_REGNE).flat();
const starts = VARIANTES.flatMap(({ factions }) => factions);

test.each([
  [
    'breed',
    DRAGONS.map(({ breed }) => breed),
    ['common.breed.*', 'common.breedRole.*', 'breedDesc.*', 'breedStat.*'],
  ],
  ['rarity', DRAGONS.map(({ rarity }) => rarity), ['common.rarity.*', 'common.rarityPlural.*']],
  ['troop', DRAGONS.flatMap(({ green, red }) => [...green, ...red]), ['common.troop.*']],
  ['vanguard', VANGUARDS.map(({ key }) => key), ['vanguard.*.name', 'vanguard.*.text']],
  ['faction', Object.values(FACTIONS).flatMap((all) => all.map(({ id }) => id)), ['faction.*']],
  [
    'place',
    [
      ...capitals.map(({ lieu }) => lieu),
      ...starts.flatMap(({ capitale, autreDepart }) => [capitale, autreDepart ?? capitale]),
    ],
    ['season.place.*'],
  ],
  ['bonus', [...capitals.map(({ bonus }) => bonus), ...CAPITALES_S4.values()], ['season.bonus.*']],
  ['tip', Array.from({ length: 25 }, (_, i) => String(i + 1)), ['tip.*']],
])('every %s of the game has its texts', (_, values, keys) => {
  const built = [...new Set(values)].flatMap((value) => keys.map((key) => key.replace('*', value)));
  expect(built.filter((key) => !fr[key])).toEqual([]);
});

describe.each(languages)('%s', (locale, texts) => {
  test.each([0, 1, 2, 5])('every text resolves with %i', (n) => {
    const broken = failing(texts, (text) => {
      const values = Object.fromEntries([...text.matchAll(/\{(\w+)/g)].map(([, name]) => [name, n]));
      return /[{}]|NaN|undefined|#(?!\d)/.test(resolve(text, values, locale));
    });
    expect(broken).toEqual([]);
  });

  test('the home card spells the name of the app', () => {
    expect(`${texts['home.tool.titlePrefix']}${texts['home.tool.titleHighlight']}`).toBe('Korvane');
  });

  test('only the rich texts carry tags, each closed', () => {
    expect(failing(texts, (text, key) => /<\/?\w+>/.test(text) && !RICH.includes(key))).toEqual([]);
    for (const key of RICH) {
      expect(texts[key]?.replace(/<(\w+)>[^<]+<\/\1>/g, '')).not.toMatch(/[<>]/);
    }
  });

  test('no text is empty or has stray spaces', () => {
    expect(failing(texts, (text, key) => text === '' && !UNTOLD_EFFECTS.test(key))).toEqual([]);
    expect(
      failing(
        texts,
        (text, key) => (text !== text.trim() && !FRAGMENTS.includes(key)) || text.includes('  '),
      ),
    ).toEqual([]);
  });

  test('an ellipsis is one character and a negative number has a minus sign', () => {
    expect(failing(texts, (text) => /\.\.\.|(^|[\s(])-\d/.test(text))).toEqual([]);
  });
});

/** The game's own name holds a colon. */
const withoutName = (text: string) => text.replaceAll(': Azizarudad', '');

test('French puts a space before : ; ? ! and inside its quotation marks', () => {
  const { 'bot.site.annonce': _inEnglish, ...french } = fr;
  expect(failing(french, (text) => /[^\s:;!?][:;!?]+(\s|$)|«\S|\S»|[“”]/.test(withoutName(text)))).toEqual(
    [],
  );
});

test('English puts no space before : ; ? ! and uses its own quotation marks', () => {
  expect(failing(en, (text) => /\s[:;!?](\s|$)|[«»]/.test(withoutName(text)))).toEqual([]);
});
