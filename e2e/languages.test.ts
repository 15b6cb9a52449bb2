import type { Page } from '@playwright/test';
import type { GuideData } from '@/content/guide/guide';
import type { GuidesDict } from '@/content/guides/longGuide';
import type { TextesLegaux } from '@/content/legal/document';
import { avecEcarts, type Catalogue, FRANCAIS } from '@/i18n/catalogues';
import { feuilles } from '@/i18n/essai';
import { LOCALES, type Locale } from '@/i18n/locale';
import { demandeExemple } from '../services/essais/exemple';
import { expect, test, text } from './helpers';
import { button } from './steps';
import { cutTexts, go, texts } from './textSteps';

test.use({
  viewport: { width: 360, height: 760 },
  stored: { df_player_v1: JSON.stringify(demandeExemple(9).data) },
});

/** From the files themselves: a language that the app's tables forget is then seen to read another. */
const file = <T>(path: string): T => require(`../src/${path}`).default;

function catalogueOf(locale: Locale): Catalogue {
  if (locale === 'fr') return FRANCAIS;
  if (locale === 'es-419') return avecEcarts(catalogueOf('es'), file('i18n/catalogues/es-419/ecarts'));
  return file(`i18n/catalogues/${locale}`);
}

function wordsOf(locale: Locale) {
  const { m, c } = catalogueOf(locale);
  const guide = file<GuideData>(`content/guide/textes/${locale}`);
  const guides = file<GuidesDict>(`content/guides/textes/${locale}`);
  const legal = file<TextesLegaux>(`content/legal/textes/${locale}`);
  const all = new Set(feuilles([m, c, guide, guides, legal]).map(([, words]) => plain(words)));
  const objective = guide.GUIDE.flatMap(({ objectives }) => objectives).find(
    ({ slug }) => slug === 'frapper-plus-fort',
  );
  /** Each screen, with words that show once it has its texts. */
  const screens = {
    '/': m['tabbar.fosse'],
    '/fosse': c['dragon.syrax.name'],
    '/dragon/syrax': c['dragon.syrax.habit.0'],
    '/ameliorations': m['ameliorations.title'],
    '/reliques': m['reliques.title'],
    '/reco': m['tabbar.composer'],
    '/compte': m['tabbar.moi'],
    '/plus': m['app.plus.reglages.sub'],
    '/guide': guide.GUIDE[0]?.label,
    '/guide/combats/frapper-plus-fort': objective?.label,
    '/guides/stars': guides.guides.stars?.sections[0]?.h,
    '/confidentialite': legal.confidentialite.sections[0]?.h,
    '/reglages': m['app.reglages.langue'],
  };
  return { m, all, screens };
}

const plain = (words: string) => words.replace(/\s/g, ' ').trim();

const titleFace = (page: Page) =>
  page
    .getByRole('heading', { level: 1 })
    .filter({ visible: true })
    .evaluate((title) => `${getComputedStyle(title).fontFamily} ${getComputedStyle(title).fontWeight}`);

const FACES: Partial<Record<Locale, RegExp>> = { ru: /^Inter_800/, ja: /sans-serif 700$/ };

test('a player reads the app in each of its ten languages, whole and on a small phone', async ({
  page,
  // biome-ignore lint/correctness/noUnusedFunctionParameters: asking for a player signs the browser in
  player,
}) => {
  test.slow();
  await page.goto('/reco');
  await button(page, 'Plus tard').click();
  await button(page, 'Composer tout').click();
  await expect(text(page, /^Prêt · /)).toBeVisible({ timeout: 60_000 });
  await go(page, '/reglages');

  const others = [...wordsOf('fr').all, ...wordsOf('en').all];
  let { m } = wordsOf('fr');
  const faults: string[] = [];
  for (const { code, label } of LOCALES) {
    await page.getByRole('button', { name: m['app.reglages.langue'] }).click();
    await page.getByRole('dialog').getByRole('button', { name: label }).click();
    await expect(page.locator('html')).toHaveAttribute('lang', code);
    await expect(page.getByRole('dialog')).toBeHidden();
    const words = wordsOf(code);
    m = words.m;
    expect(await titleFace(page), code).toMatch(FACES[code] ?? /^Cinzel/);

    const foreign = new Set(others.filter((other) => other.includes(' ') && !words.all.has(other)));
    for (const [path, sign = 'a text that exists'] of Object.entries(words.screens)) {
      await go(page, path);
      await expect(text(page, plain(sign)).first(), `${code} ${path}`).toBeVisible();
      const left = (await texts(page)).filter((shown) => shown && foreign.has(plain(shown)));
      faults.push(...[...left, ...(await cutTexts(page))].map((fault) => `${code} ${path} ${fault}`));
    }
  }
  expect(faults).toEqual([]);
});

test("a lineup's slots hold the widest names of dragons", async ({ page, player }) => {
  const data = { df_progress_v1: '{"dragons":1}' };
  await player.supabase.from('user_state').upsert({ user_id: player.id, data }).throwOnError();
  const lineup = { armee: { left: 'shadowsong', vanguard: 'shadowrend', right: 'moondancer' } };
  await page.addInitScript(
    (kept) => localStorage.setItem('df_assistant_armees_v1', kept),
    JSON.stringify([lineup]),
  );
  const faults: string[] = [];
  for (const locale of ['en', 'es-419'] as const) {
    await page.addInitScript((code) => localStorage.setItem('kr-locale', code), locale);
    await page.goto('/reco?mode=manuel');
    const { c } = catalogueOf(locale);
    await expect(text(page, `${c['dragon.shadowsong.name']}`).first()).toBeVisible();
    faults.push(...(await cutTexts(page)).map((fault) => `${locale} ${fault}`));
  }
  expect(faults).toEqual([]);
});
