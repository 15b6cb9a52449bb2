import type { Page } from '@playwright/test';
import { atRest, camera, fingers } from './cameraSteps';
import { expect, test, text } from './helpers';
import { button } from './steps';

const map = (page: Page) => page.getByRole('img', { name: 'Westeros' });
const sheet = (page: Page) => page.getByRole('dialog');
const search = (page: Page) => page.getByRole('textbox', { name: 'Chercher un lieu ou des coordonnées' });
const tiles = (page: Page, level: number) => map(page).locator(`img[src*="/tiles/${level}/"]`);

async function open(page: Page, path = '/carte') {
  await page.goto(path);
  await expect(button(page, /^Ruines/)).toBeAttached();
}

/** A sheet hears the key a moment after it shows. */
const close = (page: Page) =>
  expect(async () => {
    await page.keyboard.press('Escape');
    await expect(sheet(page)).toBeHidden({ timeout: 2000 });
  }).toPass();

test('a player zooms, finds Winterfell by name and by coordinates, reads its sheet and changes the reign', async ({
  page,
}) => {
  await open(page);
  await expect(text(page, 'LE NORD').last()).toBeVisible();
  await expect(tiles(page, 0)).toHaveCount(12);
  for (const level of [1, 2]) {
    await expect(tiles(page, level)).toHaveCount(0);
    for (let press = 0; press < 2; press++) {
      await button(page, /^Zoomer/).tap();
      await atRest(page);
    }
    await expect(tiles(page, level).first()).toBeAttached();
  }
  await expect(text(page, 'LE NORD')).toHaveCount(0);

  await search(page).fill('winter');
  await expect(page.getByRole('tab', { name: 'Règne 1' })).toHaveCount(0);
  await button(page, 'Winterfell Capitale').tap();
  await expect(sheet(page).getByRole('heading', { name: 'Winterfell' })).toBeVisible();
  const line = await sheet(page)
    .getByText(/^Siège de niveau 5 · \d+, \d+$/)
    .innerText();
  await button(page, /Ce territoire · \d+ lieux/).tap();
  await expect(sheet(page)).toContainText(/Ressources.*tuiles.*Nourriture.*Garnison max/);
  // a category closes the sheet, to show its places
  await button(sheet(page), /Ruines/).tap();
  await expect(sheet(page)).toBeHidden();

  const coordinates = line.split(' · ')[1] ?? '';
  await search(page).fill(coordinates.replace(', ', ' '));
  await button(page, `${coordinates} Coordonnées`).tap();
  await expect(sheet(page).getByRole('heading', { name: coordinates })).toBeVisible();
  await close(page);
  const { x, y, scale } = await atRest(page);
  const [gameX = 0, gameY = 0] = coordinates.split(', ').map(Number);
  await page.touchscreen.tap(x + gameX * scale, y + (3311 - gameY) * scale);
  await expect(sheet(page).getByRole('heading', { name: 'Winterfell' })).toBeVisible();
  await close(page);

  await button(page, /^Château/).tap();
  await button(page, /^Niv\. 2/).tap();
  await atRest(page);
  await button(page, /^Zoomer/).tap();
  const before = await atRest(page);
  const places = page.waitForResponse('**/carte/r1/pois_c.json');
  await page.getByRole('tab', { name: 'Règne 1' }).tap();
  await places;
  await expect(page).toHaveURL(/carte\?regne=1$/);
  await expect(button(page, /^Château/)).toHaveAttribute('aria-pressed', 'false');
  expect(await atRest(page)).toEqual(before);
  await button(page, 'À propos de cette carte').tap();
  await expect(sheet(page)).toContainText(
    /Règne 1.*150 sièges du pouvoir.*Nord de Westeros.*n'est pas la géographie du jeu/,
  );
});

test('fingers pan, pinch and tap the map, which comes back inside its limits', async ({ page }) => {
  await open(page);
  const hand = await fingers(page);
  const whole = await atRest(page);
  const spot = { x: 150, y: 400 };
  const under = ({ x, y, scale }: typeof whole) => ({ x: (spot.x - x) / scale, y: (spot.y - y) / scale });
  const pair = (gap: number) => [-gap, gap].map((dx) => ({ x: spot.x + dx, y: spot.y }));

  await hand.tap([spot], 2);
  await expect.poll(async () => (await camera(page)).scale).toBeCloseTo(2 * whole.scale, 3);
  const doubled = await atRest(page);
  expect(under(doubled).x).toBeCloseTo(under(whole).x, 0);
  expect(under(doubled).y).toBeCloseTo(under(whole).y, 0);

  // quick enough to pass for a tap of two fingers
  await hand.drag((way) => pair(30 + 110 * way), 6);
  await hand.lift();
  const pinched = await atRest(page);
  expect(pinched.scale).toBeGreaterThan(2 * doubled.scale);

  await hand.tap(pair(30));
  await expect.poll(async () => (await camera(page)).scale).toBeCloseTo(pinched.scale / 2, 3);

  await hand.drag((way) => pair(140 - 130 * way));
  expect((await atRest(page)).scale).toBeLessThan(0.99 * whole.scale);
  await hand.lift();
  await expect.poll(async () => (await camera(page)).scale).toBeCloseTo(whole.scale, 4);

  // the middle of the screen stays over the world
  await hand.drag((way) => [{ x: 10 + 390 * way, y: 400 }]);
  expect((await atRest(page)).x).toBeGreaterThan(216);
  await hand.lift();
  await expect.poll(async () => (await camera(page)).x).toBeCloseTo(206, 1);
});

test('a frame of a pan changes one transform, and nothing else in the page', async ({ page }) => {
  await open(page);
  await button(page, /^Château/).tap();
  await atRest(page);
  const hand = await fingers(page);
  const changed = await map(page).evaluateHandle((area) => {
    const changes = new Set<Node>();
    new MutationObserver((records) => {
      // pictures are still arriving
      for (const { target } of records)
        if (!(target as Element).closest('[data-expoimage]')) changes.add(target);
    }).observe(area, { subtree: true, childList: true, attributes: true });
    return changes;
  });
  await hand.drag((way) => [{ x: 150 + 100 * way, y: 500 }]);
  await atRest(page);
  const styles = await changed.evaluate((nodes) =>
    [...nodes].map((node) => (node as Element).getAttribute('style')),
  );
  expect(styles).toEqual([expect.stringMatching(/transform: translateX\(\S+\) translateY\(\S+\);$/)]);
});

test('more than 300 matches are rings without icons, and the index leads to a seat', async ({ page }) => {
  await open(page);
  const icons = map(page).locator('img[src*="/icons/"]');
  await button(page, /^Château 180/).tap();
  await expect(icons).toHaveCount(11 + 180);
  await button(page, /^Ville 320/).tap();
  await expect(icons).toHaveCount(11);

  await button(page, 'Les lieux').tap();
  await button(sheet(page), 'Skagos Siège du pouvoir').tap();
  await expect(page.getByRole('heading', { name: 'Skagos' })).toBeVisible();
});

test.describe('a player of reign 2', () => {
  test.use({ stored: { df_serveur_v1: '{"regne":2}', df_progress_v1: '{"dragons":1}' } });

  test('sees that reign unless a link names another, and can try again after a failure', async ({
    page,
    player: _,
  }) => {
    await open(page, '/carte?regne=5');
    await expect(page.getByRole('tab', { name: 'Règne 2 · le tien', selected: true })).toBeVisible();

    await page.route('**/r1/pois_a.json', (route) => route.fulfill({ body: '[[1,' }), { times: 1 });
    await page.goto('/carte?regne=1');
    await expect(page.getByRole('alert')).toContainText('Page indisponible');
    await button(page, 'Réessayer').tap();
    await expect(button(page, /^Capitale 11/)).toBeVisible();
    await expect(page.getByRole('tab', { name: 'Règne 1', selected: true })).toBeVisible();
  });
});
