import type { Page } from '@playwright/test';
import { expect, test, text } from './helpers';
import { button } from './steps';

const back = (page: Page) => button(page, 'Retour').click();

test('section by section, a new player gets from the invitation to their armies', async ({
  page,
  player,
}) => {
  await page.goto('/');
  await expect(text(page, `Salut Joueur`)).toBeVisible();
  await button(page, /^Commencer le parcours/).click();
  for (let step = 1; step <= 6; step++) {
    await expect(text(page, `Parcours · étape ${step}/6`)).toBeVisible();
    await button(page, /^Valider · continuer/)
      .last()
      .click();
  }
  await expect(page).toHaveURL('/reco');
  await page.getByRole('tab', { name: 'Moi' }).click();
  await expect(text(page, /Tout est renseigné/)).toBeVisible();
  const { data } = await player.supabase.from('user_state').select('data').single();
  expect(Object.keys(JSON.parse(data?.data.df_progress_v1))).toHaveLength(6);
});

test('the buttons on the home banner open their own page, the rest of it the season', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Toutes les factions').click();
  await expect(page).toHaveURL('/factions');
  await back(page);
  await expect(page).toHaveURL('/');
  await text(page, 'La saison 4 arrive').click();
  await expect(page).toHaveURL('/saison-4');
  await back(page);
  await expect(page).toHaveURL('/');
});

test('theme and language are set for good on this device', async ({ page }) => {
  await page.goto('/reglages');
  await page.getByRole('tab', { name: 'Sombre' }).click();
  await button(page, /^Français/).click();
  await button(page, 'English').click();
  await expect(page.getByRole('heading', { name: 'Settings' })).toHaveCSS('color', 'rgb(237, 230, 214)');
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Settings' })).toHaveCSS('color', 'rgb(237, 230, 214)');
  await expect(page.getByRole('dialog')).toBeHidden();
});
