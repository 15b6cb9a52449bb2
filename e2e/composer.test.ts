import type { Page } from '@playwright/test';
import { expect, test, text } from './helpers';
import { button, ENTRY, signUp } from './steps';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const CLASSIC = 'Ancien composeur (trois modèles)';

test('from a new account to the best armies, kept up to date and found on another device', async ({
  page,
  services,
  browser,
}) => {
  test.slow();
  await signUp(page, services, 'fr-FR');
  await button(page, 'Plus tard').click();
  await tab(page, 'Fosse').click();
  await button(page, /Composition rapide/).click();
  for (const dragon of ['Voleur-de-Mouton', 'Syrax', 'Vhagar', 'Caraxes'])
    await page.getByRole('switch', { name: new RegExp(`^${dragon}`) }).click();
  await button(page, /^Valider/)
    .first()
    .click();
  await page.goto('/ameliorations?b=tactiques');
  await button(page, /Augmenter/)
    .first()
    .click();
  await page.goto('/reliques?tab=realm');
  await button(page, /Augmenter/)
    .first()
    .click();

  // the engine is held while the player looks elsewhere
  await services.controler('moteur', { retenir: true });
  await tab(page, 'Composer').click();
  await page.getByRole('link', { name: CLASSIC }).click();
  await button(page, 'Composer ce modèle').click();
  await page.getByRole('textbox', { name: 'Ton numéro de serveur' }).fill('132');
  await page.getByRole('radio', { name: 'Règne 3' }).last().click();
  await page.getByRole('radio', { name: 'Le Val' }).click();
  // the stats were all typed in since the season began
  await expect(button(page, 'Oui, remettre à zéro')).toBeHidden();
  await button(page, 'Enregistrer').click();
  await expect(text(page, 'Tout composer : où ça en est')).toBeInViewport();
  await tab(page, 'Fosse').click();
  await services.controler('moteur', { retenir: false });
  await tab(page, 'Composer').click();

  await expect(text(page, 'Armée 1')).toBeVisible();
  await expect(text(page, /ont trouvé tous les deux cette armée/)).toBeVisible();
  const perime = text(page, 'compte modifié : à régénérer').first();
  await expect(perime).toBeHidden();

  await button(page, 'Caraxes').click();
  await button(page, /^Niveau.*Augmenter/).click();
  await button(page, 'Retour').click();
  await expect(perime).toBeVisible();
  await button(page, 'Régénérer').click();
  await expect(perime).toBeHidden();
  await expect(text(page, 'Tout composer : terminé')).toBeVisible();

  await button(page, 'Sauvegarder').click();
  await expect(text(page, '✓ Modifications enregistrées')).toBeVisible();
  const other = await browser.newPage({ baseURL: services.url, locale: 'fr-FR', storageState: undefined });
  await other.goto('/connexion?mode=login');
  await other.getByRole('textbox', { name: 'E-mail' }).fill(ENTRY.email);
  await other.getByRole('textbox', { name: 'Mot de passe' }).fill(ENTRY.password);
  await other.keyboard.press('Enter');
  await expect(other).toHaveURL('/');
  await tab(other, 'Composer').click();
  await other.getByRole('link', { name: CLASSIC }).click();
  await expect(text(other, 'Armée 1')).toBeVisible();
  await expect(text(other, 'compte modifié : à régénérer')).toBeHidden();
  await button(other, /^Le présentoir/).click();
  await expect(other).toHaveURL('/reco?mode=auto');
  await other.close();
});
