import type { Locator, Page } from '@playwright/test';
import { expect, test } from './helpers';

test.use({ viewport: { width: 1280, height: 800 }, hasTouch: false });

async function pull(page: Page, from: Locator, by: number) {
  await from.hover();
  const { x, y, width, height } = await from.evaluate((element) => element.getBoundingClientRect().toJSON());
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + by, y + height / 2, { steps: 8 });
  await page.mouse.up();
}

test('a mouse pulls a strip to what it hides, without opening the dragon that it held', async ({ page }) => {
  await page.goto('/');
  const dragon = (name: string) => page.getByRole('button', { name });
  await dragon('Vhagar').scrollIntoViewIfNeeded();
  await expect(dragon('Meleys')).not.toBeInViewport();
  await pull(page, dragon('Kalspire'), -600);
  await expect(dragon('Meleys')).toBeInViewport();
  await expect(page).toHaveURL('/');
  await dragon('Meleys').click();
  await expect(page).toHaveURL(/dragon\/meleys/);
});

test('a mouse swipes from one composer to the other', async ({ page }) => {
  await page.goto('/reco');
  await pull(page, page.getByRole('tab', { name: 'Composeur complet' }), -450);
  await expect(page.getByRole('tab', { name: /Composeur manuel/, selected: true })).toBeVisible();
});
