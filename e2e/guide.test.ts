import { expect, test, text } from './helpers';
import { button } from './steps';

const WORDS = {
  'fr-FR': {
    situation: /Je me fais écraser en combat 5 étapes concrètes/,
    objective: 'Frapper plus fort',
    term: /C'est quoi Le Centre/,
    definition: /^La place du milieu/,
    dragons: /Fumée-des-Mers, Grenat ou Danselune/,
    search: 'Rechercher…',
    back: 'Retour',
  },
  'en-GB': {
    situation: /I keep getting crushed in battle 5 concrete steps/,
    objective: 'Hit harder',
    term: /What is The Center/,
    definition: /^The middle seat/,
    dragons: /Seasmoke, Crimson or Moondancer/,
    search: 'Search…',
    back: 'Back',
  },
};

for (const [locale, words] of Object.entries(WORDS))
  test.describe(locale, () => {
    test.use({ locale });

    test('a player goes from their situation through an objective and a keyword to an answer', async ({
      page,
    }) => {
      await page.goto('/guide');
      await button(page, words.situation).click();
      await page.getByRole('link', { name: words.objective }).click();
      await expect(page.getByRole('heading', { level: 1 })).toHaveText(words.objective);

      await button(page, words.term).click();
      await expect(text(page, words.definition)).toBeVisible();
      await button(page, words.term).click();
      await expect(text(page, words.definition)).toHaveCount(0);
      await button(page, 'Archers').click();
      await expect(text(page, words.dragons)).toBeVisible();

      await button(page, '#dégâts').click();
      await expect(page.getByRole('textbox', { name: words.search })).toHaveValue('dégâts');
      await button(page, /\?/).first().click();
      await expect(page).toHaveURL(/\/savoir\/[a-z]+\/[a-z\d-]+$/);
      await expect(page.getByRole('heading', { name: /\?$/ })).toBeVisible();

      // the objective waits as it was left
      await button(page, words.back).click();
      await expect(page.getByRole('textbox', { name: words.search })).toBeVisible();
      await button(page, words.back).click();
      await expect(text(page, words.dragons)).toBeVisible();
      await button(page, 'Archers').click();
      await expect(text(page, words.dragons)).toHaveCount(0);
    });
  });

test('one theme is open at a time, and the menu leads everywhere but to the page in front', async ({
  page,
}) => {
  await page.goto('/guide');
  await expect(text(page, /^28 sujets classés/)).toBeVisible();
  await button(page, /^Gagner mes combats/).click();
  await expect(button(page, 'Frapper plus fort')).toBeVisible();
  await button(page, /^Avoir plus de ressources/).click();
  await expect(button(page, 'Frapper plus fort')).toHaveCount(0);
  await button(page, "Avoir plus d'or").click();

  const menu = page.getByRole('dialog');
  await button(page, 'Sommaire du guide').click();
  await menu.getByRole('button', { name: "Avoir plus d'or" }).click();
  await expect(menu).toHaveCount(0);
  await button(page, 'Sommaire du guide').click();
  await menu.getByRole('button', { name: 'Je ne comprends pas le jeu' }).click();
  await expect(menu).toHaveCount(0);
  await expect(page).toHaveURL('/guide/situation/comprendre');
  await expect(page.getByRole('link', { name: 'Toutes les questions' })).toBeVisible();

  await button(page, 'Retour').click();
  await expect(page).toHaveURL('/guide/ressources/or');
  await button(page, 'Retour').click();
  await expect(button(page, /^Avoir plus de ressources/)).toHaveAttribute('aria-expanded', 'true');
});

test('a player reads one long guide after another, and goes on to the composer', async ({ page }) => {
  await page.goto('/guides');
  await page.getByRole('button', { name: /^Où placer ses dragons/ }).click();
  await page.getByRole('button', { name: /^Étoiles/ }).click();
  await expect(text(page, '10★ : 3 000')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Étoiles/ })).toHaveCount(0);
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Où placer ses dragons');
  await page.getByRole('button', { name: 'Composer mes armées' }).click();
  await expect(page).toHaveURL('/reco');
});

test('an address that names no page says so', async ({ page }) => {
  for (const path of ['/guide/combats/niveau', '/guide/situation/inconnue', '/guides/constructor']) {
    await page.goto(path);
    await expect(text(page, "Cette page n'existe pas ou n'existe plus.")).toBeVisible();
  }
});
