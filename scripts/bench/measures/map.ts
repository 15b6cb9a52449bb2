import type { Browser } from '@playwright/test';
import type { PoiCarte } from '@/map/lieux';
import { type Measure, median } from '../measure';
import { PHONE, watch } from '../page';

const MARKERS = 300;
const PANS = 9;
const LIMIT = 1.3;
/** Pixels each way: past the margin of what is drawn, so that the pan holds view reports too. */
const REACH = 150;
const STEPS = 120;
/** A frame of 60 a second lasts 16.7 ms; the next longer one is twice that. */
const LATE = 25;

/** Towns around the middle of the world, close enough to stay in view all along the pan. */
const towns = (count: number) =>
  Array.from(
    { length: count },
    (_, i): PoiCarte => [990 + 11 * (i % 10), 1366 + 20 * Math.floor(i / 10), 'Town', 0, '', 'town', 1, 1],
  );
/** A map without any place would wait for some: this one never shows. */
const UNSEEN: PoiCarte = [0, 0, '', 9, '', 'ruin', 0, 1];

/** Opens the map on these places alone, or on its own ones, and presses its zoom button some times. */
async function openMap(browser: Browser, url: string, presses: number, places?: PoiCarte[]) {
  const context = await browser.newContext({
    ...PHONE,
    hasTouch: true,
  });
  const page = await context.newPage();
  if (places) {
    await page.route('**/pois_*.json', (route) =>
      route.fulfill({ json: route.request().url().endsWith('a.json') ? [...places, UNSEEN] : [] }),
    );
  }
  const { devtools, script } = await watch(page);
  await page.goto(`${url}/carte`);
  await page.getByRole('button', { name: /^Ruines/ }).waitFor();
  for (let press = 0; press < presses; press++) {
    await page.getByRole('button', { name: /^Zoomer/ }).click();
    await page.waitForTimeout(1000);
  }

  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: x ? [{ x, y: 450 }] : [] });

  // a pan loses its first pixels: starting to each side in turn keeps the map from drifting
  let side = 1;
  /** To one side, to the other and back, a step a frame. Gives its script time. */
  async function pan() {
    const before = await script();
    side = -side;
    await touch('touchStart', 206);
    for (let step = 1; step <= STEPS; step++) {
      // it slows to a stop, so that no glide follows
      const way = 1 - Math.max(0, 1 - step / (STEPS - 10)) ** 2;
      await touch('touchMove', 206 + side * REACH * Math.sin(2 * Math.PI * way) + (step % 2) / 10);
    }
    await touch('touchEnd');
    await page.waitForTimeout(300);
    return (await script()) - before;
  }

  /** The share of frames that came late, in percent. Counting them is script time, so it has pans of its own. */
  async function lateFrames() {
    const gaps = await page.evaluateHandle(() => {
      const noted: number[] = [];
      const note = (last: number) =>
        requestAnimationFrame((now) => {
          if (document.body.dataset.touched) noted.push(now - last);
          note(now);
        });
      addEventListener('pointermove', () => Object.assign(document.body.dataset, { touched: '1' }), true);
      addEventListener('pointerup', () => Object.assign(document.body.dataset, { touched: '' }), true);
      note(performance.now());
      return noted;
    });
    for (let i = 0; i < 3; i++) await pan();
    const all = await gaps.jsonValue();
    return (100 * all.filter((gap) => gap > LATE).length) / all.length;
  }

  // the first pan fetches its tiles
  await pan();
  await page.waitForFunction(
    () => [...document.images].every(({ src, complete }) => complete || !src.includes('/carte/')),
    null,
    { timeout: 120_000 },
  );
  const markers = () =>
    page
      .locator('img[src*="/carte/icons/"]')
      .evaluateAll(
        (icons) =>
          icons
            .map((icon) => icon.getBoundingClientRect())
            .filter(({ x, y }) => x > 0 && x < innerWidth && y > 0 && y < innerHeight).length,
      );
  return { context, pan, lateFrames, markers };
}

/** What markers add to a pan of the map, and how smooth it is. */
export const measure: Measure = async ({ browser, url }) => {
  const bare = await openMap(browser, url, 3, []);
  const full = await openMap(browser, url, 3, towns(MARKERS));
  const costs: { bare: number; full: number }[] = [];
  for (let i = 0; i < PANS; i++) costs.push({ bare: await bare.pan(), full: await full.pan() });
  const drawn = await full.markers();
  await bare.context.close();
  const late = await full.lateFrames();
  await full.context.close();

  // at the first scale that shows every place, where the pan also brings markers in and takes others away
  const real = await openMap(browser, url, 5);
  const realCost = await real.pan();
  const realLate = await real.lateFrames();
  const realDrawn = await real.markers();
  await real.context.close();

  const [most, least] = [median(costs, 'full'), median(costs, 'bare')];
  return [
    {
      line: `pan of the map: ${most.toFixed(0)} ms with ${drawn} markers in view, ${least.toFixed(0)} ms with none, ratio ${(most / least).toFixed(2)}`,
      fault:
        drawn === MARKERS
          ? !(most / least < LIMIT) && `A pan costs ${LIMIT} times as much with ${MARKERS} markers, or more.`
          : `The map was to show ${MARKERS} markers.`,
    },
    { line: `frames over 16 ms during that pan: ${late.toFixed(1)} %` },
    {
      line: `the same pan close over the kingdom, where markers come and go (${realDrawn} in view): ${realCost.toFixed(0)} ms, ${realLate.toFixed(1)} % of frames over 16 ms`,
    },
  ];
};
