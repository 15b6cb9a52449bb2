import type { Browser } from '@playwright/test';
import { DRAGONS } from '@/data/dragons';
import { type Measure, median } from '../measure';
import { PHONE, watch } from '../page';

const TAPS = 100;
const LIMIT = 1.3;

/** Opens the roster's input for a player with some dragons. `tap` gives the script time of one tap. */
async function openRoster(browser: Browser, url: string, dragons: number) {
  const post = (path: string, body: unknown) =>
    fetch(url + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json', apikey: 'local' },
      body: JSON.stringify(body),
    });
  const entry = { email: `${dragons}@example.org`, password: 'Vhagar-1' };
  await post('/__test/comptes', entry);
  const session = await (await post('/auth/v1/token?grant_type=password', entry)).text();
  const roster = DRAGONS.slice(0, dragons).map(({ id }, i) => [
    id,
    // the first one stays at the top of the list
    { owned: true, level: i ? 10 : 30, stars: 3, habits: [1, 0, 0, 0, 0] },
  ]);
  const localStorage = [
    { name: 'sb-localhost-auth-token', value: session },
    { name: 'df_player_v1', value: JSON.stringify(Object.fromEntries(roster)) },
  ];
  const context = await browser.newContext({
    ...PHONE,
    storageState: { cookies: [], origins: [{ origin: url, localStorage }] },
  });
  const page = await context.newPage();
  const { script } = await watch(page);
  await page.goto(`${url}/fosse/composer`);
  const buttons = page.getByRole('button', { name: /· Niv\. ·/ });
  await buttons.first().waitFor();
  await page.waitForTimeout(3000);
  const places = [await buttons.nth(1).boundingBox(), await buttons.nth(0).boundingBox()];

  return {
    context,
    async tap(i: number) {
      const { x, y, width, height } = places[i % 2] ?? { x: 0, y: 0, width: 0, height: 0 };
      const before = await script();
      await page.mouse.click(x + width / 2, y + height / 2);
      await page.waitForTimeout(150);
      return (await script()) - before;
    },
  };
}

/** The script time of a tap on a stepper, with one dragon recorded and with all of them. */
export const measure: Measure = async ({ browser, url }) => {
  const one = await openRoster(browser, url, 1);
  const all = await openRoster(browser, url, DRAGONS.length);
  const costs: { one: number; all: number }[] = [];
  for (let i = 0; i < TAPS; i++) costs.push({ one: await one.tap(i), all: await all.tap(i) });
  await one.context.close();
  await all.context.close();

  const [most, least] = [median(costs, 'all'), median(costs, 'one')];
  return [
    {
      line: `tap on a dragon's level: ${most.toFixed(1)} ms with every dragon recorded, ${least.toFixed(1)} ms with one, ratio ${(most / least).toFixed(2)}`,
      fault:
        !(most / least < LIMIT) && `A tap costs ${LIMIT} times as much with every dragon recorded, or more.`,
    },
  ];
};
