import { expect, test, text } from './helpers';

test("the season's page counts what changes and leads to the commanders", async ({ page }) => {
  await page.goto('/nouvelle-saison');
  await expect(text(page, 'dragons qui changent').locator('..')).toHaveText(/^20/);
  await expect(text(page, 'Mis à jour le 11 novembre 2026.')).toBeVisible();
  await page.getByRole('button', { name: /^Voir les commandants/ }).click();
  await expect(page).toHaveURL('/commandants');
});

test('a new dragon leads to its page', async ({ page }) => {
  await page.goto('/nouveautes');
  await page.getByRole('button', { name: 'Nébula' }).click();
  await expect(page).toHaveURL('/dragon/smoketail');
});
