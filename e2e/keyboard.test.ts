import type { Locator } from '@playwright/test';
import { expect, test, text } from './helpers';
import { button, ENTRY, field, WORDS } from './steps';

/** Goes on to something with Tab. */
async function reach(target: Locator, way: 'Tab' | 'Shift+Tab' = 'Tab') {
  const reached = () => target.evaluate((element) => element === document.activeElement);
  for (let stop = 0; stop < 80 && !(await reached()); stop++) await target.page().keyboard.press(way);
  await expect(target).toBeFocused();
}

async function press(target: Locator, key: 'Enter' | 'Space', times = 1) {
  await reach(target);
  for (let n = 0; n < times; n++) await target.page().keyboard.press(key);
}

async function type(target: Locator, value: string) {
  await reach(target);
  await target.page().keyboard.type(value);
}

test('a newcomer signs up and fills in a dragon without a mouse', async ({ page, services }) => {
  const { create, fields, heard, accept, submit, sent, login } = WORDS['fr-FR'];
  const [handle, email, password, again] = fields;
  await page.goto('/');
  await press(button(page, create), 'Enter');
  await press(page.getByRole('tab', { name: 'Connexion' }), 'Space');
  await expect(field(page, handle)).toBeHidden();
  await press(page.getByRole('tab', { name: 'Inscription' }), 'Enter');
  await type(field(page, handle), 'Ana');
  await type(field(page, email), ENTRY.email);
  await type(field(page, password), ENTRY.password);
  await type(field(page, again), ENTRY.password);
  await press(page.getByRole('button', { name: heard[0] }), 'Space');
  await press(button(page, heard[1]), 'Enter');
  await press(page.getByRole('checkbox', { name: accept }), 'Space');
  await press(button(page, submit), 'Enter');
  await expect(page.getByRole('heading', { name: sent })).toBeVisible();

  const [{ lien }] = await services.controler('courrier');
  await page.goto(lien);
  await type(field(page, email), ENTRY.email);
  await type(field(page, password), ENTRY.password);
  await press(button(page, login), 'Enter');
  await press(button(page, 'Plus tard'), 'Enter');

  await press(page.getByRole('tab', { name: 'Fosse' }), 'Space');
  await press(button(page, /Composition rapide/), 'Enter');
  const dragon = page.getByRole('switch').first();
  const [name] = ((await dragon.getAttribute('aria-label')) ?? '').split(' · ');
  await press(dragon, 'Space');
  await press(button(page, `${name} · Niv. · Augmenter`), 'Enter', 3);
  await press(button(page, `${name} · Étoiles · Augmenter`), 'Space', 2);
  // it stands before the list, whose end is far
  await reach(button(page, /^Valider cette section/).first(), 'Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(text(page, 'Section renseignée')).toBeVisible();
  const cloud = services.client();
  await cloud.auth.signInWithPassword(ENTRY);
  const { data } = await cloud.from('user_state').select('data').single();
  const roster = Object.values(JSON.parse(data?.data.df_player_v1));
  expect(roster).toEqual([expect.objectContaining({ owned: true, level: 4, stars: 3 })]);
});
