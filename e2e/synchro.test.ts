import type { Browser, Locator, Page } from '@playwright/test';
import { expect, type Services, test, text } from './helpers';
import { button } from './steps';

const ROW = '**/rest/v1/user_state*';
const ROSTER = JSON.stringify({ syrax: { owned: true, level: 10, stars: 1, habits: [0, 0, 0, 0, 0] } });

const keep = (services: Services, id: string) =>
  services.controler('lignes/user_state', [
    { user_id: id, data: { df_player_v1: ROSTER }, updated_at: '2026-01-01T00:00:00Z' },
  ]);
const kept = async (services: Services) => JSON.stringify(await services.controler('lignes/user_state'));
const cut = (page: Page) => page.route(ROW, (route) => route.fulfill({ status: 500, json: {} }));
const owned = (page: Page, name: string) => page.getByRole('switch', { name: `${name} · Je le possède` });
const alert = (page: Page, words: string) => page.getByRole('alert').filter({ hasText: words });
/** Doesn't wait for the save bar's spring to rest. */
const tap = (target: Locator) => target.dispatchEvent('click');
const raise = (page: Page) => tap(button(page, 'Syrax · Niv. · Augmenter'));
/** By the bar's button: the page's own looks enabled a moment before it takes a tap. */
const save = (page: Page) =>
  tap(text(page, 'Tu as des modifications non enregistrées').locator('..').getByRole('button'));
/** A page of the same player on another device. */
async function elsewhere(page: Page, browser: Browser) {
  const other = await browser.newContext({ storageState: await page.context().storageState() });
  return other.newPage();
}
const level = (page: Page) => page.getByRole('slider', { name: 'Syrax · Niv.' });

test('a new device takes no input until it has read the account, and a failed save says so', async ({
  page,
  player,
  services,
}) => {
  test.slow();
  await keep(services, player.id);
  await cut(page);
  const unread = page.getByRole('heading', { name: "Ton compte n'a pas pu être chargé" });
  for (const path of ['/ameliorations', '/reliques', '/commandants', '/dragon/syrax', '/fosse/composer']) {
    await page.goto(path);
    await expect(unread).toBeVisible();
    await expect(page.getByRole('switch').or(page.getByRole('slider'))).toHaveCount(0);
  }
  await page.goto('/fosse');
  await expect(text(page, "Ton compte n'a pas pu être chargé")).toBeVisible();
  await expect(text(page, /\d possédés/), 'nothing is said of dragons that were not read').toHaveCount(0);
  await page.goto('/fosse/composer');
  // held back, or the app's own next try could come before the player's
  const asked = Promise.withResolvers<void>();
  await page.route(ROW, (route) => asked.promise.then(() => route.continue()));
  await tap(button(page, 'Réessayer').first());
  asked.resolve();
  await expect(owned(page, 'Syrax')).toBeChecked();

  await cut(page);
  await raise(page);
  await save(page);
  await expect(alert(page, 'Sauvegarde échouée')).toBeVisible();
  await page.unroute(ROW);
  await tap(button(page, 'Réessayer'));
  await expect(text(page, '✓ Modifications enregistrées')).toBeVisible();
});

test('a change that a full store refuses does not show, and the player is told', async ({
  page,
  player,
  services,
}) => {
  await keep(services, player.id);
  for (const [path, field] of [
    ['/fosse/composer', 'Syrax · Niv.'],
    ['/reliques', 'Niveau de Maison'],
  ] as const) {
    await page.goto(path);
    const slider = page.getByRole('slider', { name: field });
    const before = await slider.getAttribute('aria-valuenow');
    await page.evaluate(() => {
      Storage.prototype.setItem = () => {
        throw new DOMException('full', 'QuotaExceededError');
      };
    });
    await button(page, `${field} · Augmenter`).click();
    await expect(alert(page, 'Stockage plein')).toBeVisible();
    await expect(slider).toHaveAttribute('aria-valuenow', `${before}`);
  }
});

test("a save waits for another window's slow reading, which cannot undo it", async ({
  page,
  player,
  services,
}) => {
  await keep(services, player.id);
  await page.goto('/fosse/composer');
  await expect(owned(page, 'Syrax')).toBeChecked();

  const slow = await page.context().newPage();
  const [read, release] = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
  await slow.route(ROW, async (route) => {
    const response = await route.fetch();
    read.resolve();
    await release.promise;
    await route.fulfill({ response });
  });
  await slow.goto('/fosse/composer');
  await read.promise;

  await raise(page);
  await save(page);
  const waits = () => page.evaluate(async () => Boolean((await navigator.locks.query()).pending?.length));
  await expect.poll(waits).toBe(true);
  release.resolve();
  await expect(text(page, '✓ Modifications enregistrées')).toBeVisible();
  for (const window of [page, slow]) await expect(level(window)).toHaveAttribute('aria-valuenow', '11');
  await slow.unrouteAll({ behavior: 'ignoreErrors' });
});

test("the save bar leaves a page's last row free", async ({ page, player, services }) => {
  await keep(services, player.id);
  await page.goto('/fosse/composer');
  await raise(page);
  await page.getByRole('tab', { name: 'Moi' }).click();
  const last = button(page, 'Se déconnecter');
  await last.waitFor();
  await page.mouse.move(200, 300);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    const [row, bar] = [await last.boundingBox(), await button(page, 'Sauvegarder').boundingBox()];
    expect(row && bar && row.y + row.height < bar.y).toBe(true);
  }).toPass({ timeout: 10_000 });
});

test('two devices: what one leaves alone follows the other, and what gives way is told of until dismissed', async ({
  page,
  player,
  services,
  browser,
}) => {
  test.slow();
  await keep(services, player.id);
  await page.clock.install();
  await page.goto('/fosse/composer');
  const theirs = await elsewhere(page, browser);
  await expect(owned(page, 'Syrax')).toBeChecked();

  await cut(page);
  await raise(page);
  await save(page);
  await expect(alert(page, 'Sauvegarde échouée')).toBeVisible();
  await page.unroute(ROW);

  await theirs.goto('/fosse/composer');
  for (let i = 0; i < 5; i++) await raise(theirs);
  await theirs.goto('/reliques');
  await tap(button(theirs, 'Niveau de Maison · Augmenter'));
  // a start saves by itself what it finds
  await theirs.reload();
  await expect.poll(() => kept(services)).toContain(String.raw`\"houseLevel\":1`);

  await page.clock.runFor(31_000);
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('df_heirloom_v1')))
    .toContain('"houseLevel":1');
  await expect(level(page)).toHaveAttribute('aria-valuenow', '11');

  const gone = alert(page, 'La version de ton compte a remplacé');
  for (let start = 0; start < 2; start++) {
    await page.reload();
    await expect(gone).toContainText('Mes dragons');
    await expect(level(page)).toHaveAttribute('aria-valuenow', '15');
  }
  await tap(gone.locator('..').getByRole('button'));
  await expect(gone).toBeHidden();
  await page.reload();
  await expect(level(page)).toHaveAttribute('aria-valuenow', '15');
  await expect(gone).toBeHidden();
  await theirs.context().close();
});

test('what two devices change apart ends on both', async ({ page, player, services, browser }) => {
  test.slow();
  await keep(services, player.id);
  await page.goto('/fosse/composer');
  const theirs = await elsewhere(page, browser);
  await theirs.goto('/fosse/composer');
  for (const device of [page, theirs]) await expect(owned(device, 'Syrax')).toBeChecked();

  await cut(page);
  await raise(page);
  await save(page);
  await expect(alert(page, 'Sauvegarde échouée')).toBeVisible();
  await tap(owned(theirs, 'Vhagar'));
  await tap(button(theirs, 'Syrax · Étoiles · Augmenter'));
  await save(theirs);
  await expect(text(theirs, '✓ Modifications enregistrées')).toBeVisible();

  await page.unroute(ROW);
  for (const device of [page, theirs]) {
    await device.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(text(device, '✓ Compte mis à jour')).toBeVisible();
    await expect(owned(device, 'Vhagar')).toBeChecked();
    await expect(level(device)).toHaveAttribute('aria-valuenow', '11');
    await expect(device.getByRole('slider', { name: 'Syrax · Étoiles' })).toHaveAttribute(
      'aria-valuenow',
      '2',
    );
  }
  await theirs.context().close();
});

test('a tab asks before it closes while changes are unsaved, and saves them meanwhile', async ({
  page,
  player,
  services,
}) => {
  await keep(services, player.id);
  await page.goto('/fosse/composer');
  await expect(owned(page, 'Syrax')).toBeChecked();
  // a browser asks only for a page that was touched
  await button(page, 'Syrax · Niv. · Augmenter').click();
  const asked = new Promise<string>((tell) =>
    page.once('dialog', (dialog) => dialog.dismiss().then(() => tell(dialog.type()))),
  );
  await page.close({ runBeforeUnload: true });
  expect(await asked).toBe('beforeunload');
  await expect(text(page, '✓ Modifications enregistrées')).toBeVisible();
  const closed = page.waitForEvent('close');
  await page.close({ runBeforeUnload: true });
  await closed;
});

for (const [clock, hours] of [
  ['ahead', 1],
  ['behind', -1],
] as const)
  test(`a device whose clock is an hour ${clock} stays signed in, and quiet`, async ({
    page,
    player,
    services,
  }) => {
    await keep(services, player.id);
    await page.clock.install({ time: Date.now() + hours * 3_600_000 });
    await page.goto('/fosse/composer');
    await raise(page);
    await save(page);
    await expect(text(page, '✓ Modifications enregistrées')).toBeVisible();
    await services.controler('regles', { chemin: '/auth/v1/token', statut: 429, corps: {}, fois: 99 });
    await page.reload();
    await raise(page);
    await page.reload();
    await expect.poll(() => kept(services)).toContain(String.raw`\"level\":12`);
    const calls: { chemin: string }[] = await services.controler('demandes');
    expect(calls.filter(({ chemin }) => chemin.startsWith('/auth/v1/token')).length).toBeLessThan(4);
  });
