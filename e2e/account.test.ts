import type { Browser, Page } from '@playwright/test';
import { expect, test, text } from './helpers';
import { button, ENTRY, field, logIn, signUp, WORDS } from './steps';

for (const locale of ['fr-FR', 'en-GB'] as const)
  test.describe(locale, () => {
    test.use({ locale });

    test('a new player signs up, logs in and fills in a first section', async ({ page, services }) => {
      await signUp(page, services, locale);
      const [start, confirm, next] = WORDS[locale].journey;
      await button(page, start).click();
      await button(page, confirm).first().click();
      await expect(text(page, next)).toBeVisible();
      const cloud = services.client();
      await cloud.auth.signInWithPassword(ENTRY);
      const { data } = await cloud.from('user_state').select('data').single();
      expect(data?.data).toHaveProperty('df_progress_v1');
    });
  });

test('on a small phone a wrong password is told in sight, and a forgotten one replaced by mail', async ({
  page,
  services,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const entry = { email: 'bo@example.org', password: 'Syrax-22' };
  await services.controler('comptes', { ...entry, password: 'Oublie-1' });
  await page.goto('/connexion?mode=login');
  await logIn(page, entry);
  await expect(text(page, 'Invalid login credentials')).toBeInViewport();
  await expect(field(page, 'E-mail')).toHaveValue(entry.email);

  await button(page, 'Mot de passe oublié ?').click();
  await expect(text(page, /un lien de réinitialisation/)).toBeVisible();
  const [{ lien }] = await services.controler('courrier');
  await page.goto(lien);
  await page.getByLabel('Mot de passe').fill(entry.password);
  await button(page, 'Sauvegarder').click();

  await expect(text(page, /Ton mot de passe est changé/)).toBeVisible();
  await logIn(page, entry);
  await expect(page).toHaveURL('/');
});

test('without network the form says so in the words of the player', async ({ page, context }) => {
  await page.goto('/connexion?mode=login');
  await field(page, 'E-mail').waitFor();
  await context.setOffline(true);
  await logIn(page, ENTRY);
  await expect(text(page, /Vérifie ta connexion/)).toBeInViewport();
});

test('the terms open over the form, which is found again as it was', async ({ page }) => {
  await page.goto('/compte');
  await button(page, /Créer un compte$/).click();
  await field(page, 'Pseudo').fill('Ana');
  await page.getByRole('link', { name: 'CGU' }).last().click();
  await expect(page).toHaveURL('/cgu');
  await expect(page.getByRole('checkbox')).toBeHidden();
  await button(page, 'Retour').click();
  await expect(field(page, 'Pseudo')).toHaveValue('Ana');
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  await button(page, 'Fermer').click();
  await expect(page).toHaveURL('/compte');
});

test('Google signs a player in; giving up or a refusal leaves the form', async ({ page }) => {
  await page.goto('/commandants');
  await page.getByRole('switch').first().click();
  const google = button(page, 'Continuer avec Google');
  const openGoogle = async () => {
    const [popup] = await Promise.all([page.waitForEvent('popup'), google.click()]);
    return popup;
  };

  await (await openGoogle()).close();
  await expect(google).toBeEnabled();
  await expect(text(page, /Connexion impossible/)).toBeHidden();

  await (await openGoogle()).getByRole('link', { name: 'Cancel' }).click();
  await expect(text(page, /Connexion impossible/)).toBeVisible();

  const popup = await openGoogle();
  await popup.getByLabel('Your e-mail address').fill('cleo@example.org');
  await popup.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL('/commandants');
  await expect(button(page, 'Continuer avec Google')).toBeHidden();
  expect(popup.isClosed()).toBe(true);
});

test('a Discord link waits for the player to sign in, then ties the accounts', async ({ page, services }) => {
  const entry = { email: 'eve@example.org', password: 'Meleys-44' };
  const { id } = await services.controler('comptes', { ...entry, pseudo: 'Eve' });
  const { discord } = await services.controler(`liens/${id}`);
  await page.goto(`/discord/relier?code=${encodeURIComponent(discord)}`);
  await button(page, 'Me connecter').click();
  await logIn(page, entry);
  await expect(page.getByRole('heading', { name: 'Compte relié !' })).toBeVisible();
  // the code is spent by now
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Compte relié !' })).toBeVisible();
});

/** Another device: a browser with a store of its own. */
async function secondDevice(browser: Browser, baseURL: string) {
  const context = await browser.newContext({ baseURL, locale: 'fr-FR', storageState: undefined });
  return context.newPage();
}

test('what is typed in without network is on the next device', async ({ page, browser, services }) => {
  const entry = { email: 'dan@example.org', password: 'Caraxes-3' };
  await services.controler('comptes', { ...entry, pseudo: 'Dan' });
  await page.goto('/connexion?mode=login');
  await logIn(page, entry);
  await button(page, 'Plus tard').click();

  // the app itself is served by the same process: only its calls are lost
  const calls = /\/(api|auth|rest)\//;
  await page.route(calls, (route) => route.abort());
  await page.goto('/fosse/composer');
  await page.getByRole('switch', { name: /^Syrax/ }).click();
  const unsaved = text(page, 'Tu as des modifications non enregistrées');
  await expect(unsaved).toBeVisible();
  await page.reload();
  await expect(page.getByRole('switch', { name: /^Syrax/ })).toBeChecked();
  await expect(unsaved).toBeVisible();
  await page.unroute(calls);
  await expect(unsaved).toBeHidden({ timeout: 40_000 });

  const other = await secondDevice(browser, services.url);
  await other.goto('/connexion?mode=login');
  await logIn(other, entry);
  await expect(other).toHaveURL('/');
  await other.goto('/fosse/composer');
  await expect(other.getByRole('switch', { name: /^Syrax/ })).toBeChecked();
  await other.context().close();

  await page.goto('/compte');
  await button(page, 'Se déconnecter').click();
  await expect(button(page, 'Se connecter')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('df_player_v1'))).toBeNull();
});

test('two windows keep what is typed in either', async ({ page, context, player: _ }) => {
  const other = await context.newPage();
  const dragon = (window: Page, name: string) => window.getByRole('switch', { name });
  for (const window of [page, other]) await window.goto('/fosse/composer');
  await dragon(page, 'Syrax').click();
  await dragon(other, 'Vhagar').click();
  await expect(dragon(page, 'Vhagar')).toBeChecked();
  await expect(dragon(other, 'Syrax')).toBeChecked();
});
