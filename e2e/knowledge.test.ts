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
