import { expect, test, text } from './helpers';
import { button, field, signUp, skipWelcome } from './steps';

test('a guest has an army rated, and keeps it after signing in', async ({ page, services }) => {
  test.slow();
  await page.goto('/noter');
  await expect(button(page, 'Noter mes armées')).toBeDisabled();
  for (const [position, name] of [
    ['Flanc gauche', 'Malachite'],
    ['Centre', 'Kalspire'],
    ['Flanc droit', 'Vermithor'],
  ] as const) {
    await button(page, `${position} · Choisir un dragon`).click();
    await field(page, 'Chercher un dragon').fill(name.toUpperCase());
    await button(page, name).click();
    await expect(field(page, 'Chercher un dragon')).toBeHidden();
  }
  await button(page, 'Centre · Kalspire').click();
  await button(page, 'Kalspire · Étoiles · Augmenter').click();
  await button(page, 'OK').click();
  await page.getByRole('radio', { name: 'Boucliers' }).click();
  await button(page, 'Noter mes armées').click();
  await expect(text(page, /^\d+,\d\/10$/)).toBeVisible({ timeout: 60_000 });

  await skipWelcome(page);
  await signUp(page, services, 'fr-FR');
  await expect(field(page, 'Mot de passe')).toBeHidden();
  await page.goto('/noter');
  await expect(text(page, 'Tes armées sont notées avec ton compte')).toBeVisible();
  await expect(button(page, 'Centre · Kalspire')).toContainText('★2');
  await expect(page.getByRole('radio', { name: 'Boucliers' })).toBeChecked();
  const cloud = async () => JSON.stringify(await services.controler('sql', 'select data from user_state'));
  await expect.poll(cloud).toMatch(/df_armees_v1.*malachite.*kalspire.*vermithor.*Shield/);
  expect(await cloud()).toMatch(/df_player_v1.*kalspire/);
});

test('the formations are read at two star levels, and the choice is kept', async ({ page }) => {
  await page.goto('/formations');
  const answer = text(page, 'La formation la plus forte');
  await expect(page.getByRole('radio', { name: '6★' })).toBeChecked();
  await expect(answer).toContainText('Malachite · Kalspire · Vermithor, en Boucliers');
  await expect(text(page, /force 99\.1\s%/).first()).toBeVisible();

  await page.getByRole('radio', { name: '2★' }).click();
  await expect(text(page, 'au niveau 40, à 2★')).toBeVisible();
  await expect(answer).not.toContainText('Malachite · Kalspire · Vermithor, en Boucliers');
  await page.reload();
  await expect(page.getByRole('radio', { name: '2★' })).toBeChecked();
  await page.getByRole('link', { name: 'Malachite', exact: true }).first().click();
  await expect(page).toHaveURL(/dragon\/malachite/);
});
