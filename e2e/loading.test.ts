import { globSync, readFileSync } from 'node:fs';
import { expect, test, text } from './helpers';

/** Any script but the one that the page names. */
const LATER_SCRIPT = /\/_expo\/.*\/(?!main-)[^/]+\.js$/;

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('the first screen waits for its language', async ({ page }) => {
    const { promise: held, resolve: release } = Promise.withResolvers<void>();
    await page.route(LATER_SCRIPT, (route) => held.then(() => route.continue()));
    await page.goto('/', { waitUntil: 'domcontentloaded' });
    await page.waitForFunction(() => document.fonts.size > 0 && document.fonts.status === 'loaded');
    await page.waitForTimeout(500);
    await expect(page.getByRole('tab')).toHaveCount(0);
    release();
    await expect(text(page, /^Home$/)).toBeVisible();
  });

  test('French stands in for a language that cannot be fetched, until the network is back', async ({
    context,
  }) => {
    // not the usual page, for which a missing file is a fault
    const page = await context.newPage();
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await page.route(LATER_SCRIPT, (route) => route.abort());
    await page.goto('/');
    await expect(text(page, /^Accueil$/)).toBeVisible();
    await page.unroute(LATER_SCRIPT);
    await context.setOffline(true);
    await context.setOffline(false);
    await expect(text(page, /^Home$/)).toBeVisible();
    expect(errors).toEqual([]);
  });
});

test('a French start fetches no other script', async ({ page }) => {
  const scripts: string[] = [];
  page.on('request', (request) => LATER_SCRIPT.test(request.url()) && scripts.push(request.url()));
  await page.goto('/');
  await expect(text(page, /^Accueil$/)).toBeVisible();
  expect(scripts).toEqual([]);
});

test('the start evaluates no screen but the first', async ({ page }) => {
  await page.coverage.startJSCoverage();
  await page.goto('/');
  await expect(text(page, /^Accueil$/)).toBeVisible();
  const script = (await page.coverage.stopJSCoverage()).find(({ url }) => /\/main-/.test(url));
  const { source = '', functions = [] } = script ?? {};
  // each file is a line of the script, and a function that runs when the file is evaluated
  const evaluated = functions
    .flatMap(({ ranges: [whole] }) => (whole?.count ? whole : []))
    .filter(({ startOffset }) => source.startsWith('\n__d(', startOffset - 5))
    .map(({ startOffset, endOffset }) => source.slice(startOffset, endOffset));
  const screens = globSync('src/screens/**/[!_+]*.tsx').flatMap(
    (route) => /(\w+) as default/.exec(readFileSync(route, 'utf8'))?.[1] ?? [],
  );
  const exported = (name: string) => new RegExp(`\\.${name}=|defineProperty\\(\\w+,["']${name}["']`);
  expect(screens.filter((name) => evaluated.some((file) => exported(name).test(file)))).toEqual(['Accueil']);
});
