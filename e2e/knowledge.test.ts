import { expect, test, text } from './helpers';

test('a player browses a theme, reads a profile and goes on to its dragon', async ({ page }) => {
  await page.goto('/savoir');
  await page.getByRole('button', { name: /^Dragons \d+/ }).click();
  const filters = page.getByRole('button', { name: /^Obtenir des dragons/ });
  await filters.click();
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Obtenir des dragons']);
  await filters.click();
  await expect(page.getByRole('heading', { level: 2 })).toHaveCount(7);

  await page.goto('/savoir/dragons/fiche-vaeldra');
  await expect(text(page, 'À lire aussi')).toBeVisible();
  await page.getByRole('link', { name: /Fiche complète de Vaeldra/ }).click();
  await expect(page).toHaveURL('/dragon/vaeldra');
});

test('a search leads to an answer, and one without result back to the themes', async ({ page }) => {
  await page.goto('/savoir?q=dragon');
  const themes = page.getByRole('button', { name: /^Débuter \d+/ });
  await expect(text(page, '40 résultats')).toBeVisible();
  await expect(themes).toHaveCount(0);

  const field = page.getByRole('textbox', { name: 'Rechercher…' });
  await field.fill('zzzz');
  await expect(text(page, /^Aucun résultat/)).toBeVisible();
  await expect(themes).toBeVisible();

  await field.fill(' VUZO max');
  await page
    .getByRole('button', { name: /Vaeldra/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: /Vaeldra/ })).toBeVisible();
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(field).toHaveValue(' VUZO max');

  await page.goto('/savoir/combat/fiche-vaeldra');
  await expect(text(page, 'Question introuvable.')).toBeVisible();
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a French keyword of the guide finds the English twins, until the player types their own', async ({
    page,
  }) => {
    await page.goto('/savoir?q=viande');
    await expect(text(page, '348 answers')).toBeVisible();
    await page.getByRole('button', { name: /^What is meat used for/ }).click();
    await expect(text(page, /feeds a dragon to raise its level/).first()).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();

    const field = page.getByRole('textbox', { name: 'Search…' });
    await field.fill('coffres');
    await expect(text(page, '0 results')).toBeVisible();
    await page.getByRole('button', { name: /^Economy 29/ }).click();
    await expect(page.getByRole('heading', { name: 'Keys & Chests' })).toBeVisible();
  });
});
