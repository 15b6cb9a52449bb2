import { expect, test, text } from './helpers';

test('the terms open from the sign-up form, and lead back to it as it was', async ({ page }) => {
  await page.goto('/');
  await page
    .getByRole('button', { name: /^Créer un compte/ })
    .first()
    .click();
  const email = page.getByRole('textbox', { name: /e-?mail/i });
  await email.fill('ana@example.org');
  await page.getByRole('checkbox').click();
  await page.getByRole('link', { name: 'CGU' }).last().click();
  await expect(page.getByRole('heading', { name: '1. Objet' })).toBeVisible();
  await text(page, 'politique de confidentialité').last().click();
  await expect(page.getByRole('heading', { name: 'Tes droits (RGPD)' })).toBeVisible();

  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page.getByRole('heading', { name: '1. Objet' })).toBeVisible();
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(email).toHaveValue('ana@example.org');
  await expect(page.getByRole('checkbox')).toBeChecked();
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a document says that the French prevails, and invents no operator', async ({ page }) => {
    await page.goto('/mentions-legales');
    await expect(text(page, /the French version prevails/)).toBeVisible();
    await expect(text(page, 'SIRET: not provided')).toBeVisible();
  });
});
