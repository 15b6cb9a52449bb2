import type { Browser } from '@playwright/test';
import { CATALOGUES } from '@/i18n/catalogues';
import type { Measure } from '../measure';
import { PHONE } from '../page';

const LIMIT = 1_250_000;

/** The bytes of script that reach a fresh device until the home screen stands, as they were sent. */
async function scriptBeforeHome(browser: Browser, url: string, locale: string) {
  const context = await browser.newContext({ ...PHONE, locale });
  const page = await context.newPage();
  await page.goto(url);
  await page.locator('#root [role=button]').first().waitFor({ state: 'attached' });
  const scripts = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => name.endsWith('.js'))
      .map(({ encodedBodySize, decodedBodySize }) => ({ encodedBodySize, decodedBodySize })),
  );
  await context.close();
  const total = (of: keyof (typeof scripts)[number]) => scripts.reduce((sum, script) => sum + script[of], 0);
  return { sent: total('encodedBodySize'), whole: total('decodedBodySize') };
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

/** In French, and in the language whose catalogue weighs most. */
export const measure: Measure = async ({ browser, url }) => {
  const sizes = [];
  for (const locale of CATALOGUES.locales)
    sizes.push({ locale, ...(await scriptBeforeHome(browser, url, locale)) });
  const heaviest = Math.max(...sizes.map(({ sent }) => sent));
  return sizes
    .filter(({ locale, sent }) => locale === 'fr' || sent === heaviest)
    .map(({ locale, sent, whole }) => ({
      line: `script before the home screen, ${locale}: ${megabytes(sent)} compressed, ${megabytes(whole)} whole`,
      fault: !(sent > 0 && sent < LIMIT) && `That script is to stay under ${megabytes(LIMIT)} compressed.`,
    }));
};
