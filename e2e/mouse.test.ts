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

test('a button that the mouse has held still answers to the keyboard', async ({ page }) => {
  await page.goto('/minuteurs');
  const days = page.getByRole('textbox', { name: 'Jours' });
  await page.getByRole('button', { name: 'Jours +' }).hover();
  await page.mouse.down();
  await expect(days).not.toHaveValue('0');
  await page.mouse.up();
  const held = Number(await days.inputValue());
  await page.keyboard.press('Enter');
  await page.keyboard.press('Space');
  await expect(days).toHaveValue(`${held + 2}`);
});
