import type { Locator, Page } from '@playwright/test';
import { expect, type Services } from './helpers';

export type Entry = { email: string; password: string };

export const ENTRY: Entry = { email: 'ana@example.org', password: 'Vhagar-1' };

export const WORDS = {
  'fr-FR': {
    create: 'Créer un compte — gratuit',
    fields: ['Pseudo', 'E-mail', 'Mot de passe', 'Confirme le mot de passe'],
    heard: ['Où as-tu entendu parler de nous ?', 'Un ami / mon alliance'],
    accept: "J'ai lu et j'accepte",
    submit: 'Créer mon compte — gratuit',
    sent: 'Regarde ta boîte mail',
    login: 'Se connecter',
    journey: ['Commencer le parcours →', 'Valider · continuer →', 'Parcours · étape 2/6'],
  },
  'en-GB': {
    create: 'Create an account — free',
    fields: ['Handle', 'Email', 'Password', 'Confirm password'],
    heard: ['Where did you hear about us?', 'A friend / my alliance'],
    accept: 'I have read and accept',
    submit: 'Create my account — free',
    sent: 'Check your inbox',
    login: 'Log in',
    journey: ['Start the walkthrough →', 'Confirm · continue →', 'Journey · step 2/6'],
  },
} as const;

/** A text is the button's whole name; a pattern may be a part of it. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const later = (page: Page) =>
  button(
    page.getByRole('dialog').filter({ hasText: /Commencer le parcours|Start the walkthrough/ }),
    /^(Plus tard|Later)$/,
  );

/** Puts off the sheet that greets a new player at every start, whenever it comes. */
export const skipWelcome = (page: Page) => page.addLocatorHandler(later(page), (shown) => shown.click());

/** Opens a page that greets a new player, and waits for that: a sheet that opened in the middle of a tap would take it. */
export async function arrive(page: Page, path: string) {
  await page.removeLocatorHandler(later(page));
  await page.bringToFront();
  await page.goto(path);
  await later(page).click();
  await expect(later(page)).toBeHidden();
  await skipWelcome(page);
}

export async function logIn(page: Page, { email, password }: Entry) {
  await field(page, 'E-mail').fill(email);
  await field(page, 'Mot de passe').fill(password);
  // the field keeps the focus, though the page scrolls to it
  await page.keyboard.press('Enter');
}

/** From the home screen to an account that is confirmed by mail and signed in. */
export async function signUp(page: Page, services: Services, locale: keyof typeof WORDS) {
  const words = WORDS[locale];
  await page.goto('/');
  await button(page, words.create).click();
  const [handle, email, password, again] = words.fields;
  await field(page, handle).fill('Ana');
  await field(page, email).fill(ENTRY.email);
  await field(page, password).fill(ENTRY.password);
  await field(page, again).fill(ENTRY.password);
  await page.getByRole('button', { name: words.heard[0] }).click();
  await button(page, words.heard[1]).click();
  await page.getByRole('checkbox', { name: words.accept }).click();
  await button(page, words.submit).click();
  await expect(page.getByRole('heading', { name: words.sent })).toBeVisible();

  const [{ lien }] = await services.controler('courrier');
  await page.goto(lien);
  await field(page, email).fill(ENTRY.email);
  await field(page, password).fill(ENTRY.password);
  await button(page, words.login).click();
}
