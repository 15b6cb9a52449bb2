import type { Page } from '@playwright/test';
import { ECRANS } from '@/core/ecrans';
import { FRANCAIS } from '@/i18n/catalogues';
import { demandeExemple } from '../services/essais/exemple';
import { expect, test } from './helpers';
import { go, texts } from './textSteps';

const SAMPLES: Partial<Record<string, string>> = {
  '/dragon/[id]': '/dragon/syrax',
  '/serveurs/[n]': '/serveurs/132',
};
const PATHS = ECRANS.map((screen) => SAMPLES[screen] ?? screen.replace(/\[\w+\]/g, 'x'));
const GUEST_PATHS = [
  '/compte',
  '/connexion',
  '/connexion?mode=login',
  '/discord/relier?code=x',
  '/dragon/syrax',
  '/fosse/composer',
  '/no/such/page',
  '/reco',
];

const families = new Set(
  [...Object.keys(FRANCAIS.m), ...Object.keys(FRANCAIS.c)].map((k) => k.split('.')[0]),
);
/** A message key, or a hole where a text lacks its value. */
const FAULT = new RegExp(
  String.raw`(?<![@\w])(?:${[...families].join('|')})\.[a-z]\w*|[{}]|\b(?:NaN|undefined|null)\b|\[object`,
);

/** The texts that show a fault, each after the screen that has it. */
async function faults(page: Page, paths: string[]) {
  const found: string[] = [];
  for (const path of paths) {
    await go(page, path);
    await expect(page).toHaveURL(path);
    const shown = (await texts(page)).flatMap((text) => text?.trim() || []);
    expect(shown.length, path).toBeGreaterThan(3);
    found.push(...shown.filter((text) => FAULT.test(text)).map((text) => `${path}: ${text}`));
  }
  return found;
}

for (const locale of ['fr-FR', 'en-GB'])
  test.describe(locale, () => {
    test.use({ locale });

    test('every screen has its texts for a guest', async ({ page }) => {
      await page.goto('/');
      await expect(page.getByRole('tab')).toHaveCount(5);
      expect(await faults(page, GUEST_PATHS)).toEqual([]);
    });

    test.describe('with a record', () => {
      test.use({ stored: { df_player_v1: JSON.stringify(demandeExemple(9).data) } });

      // biome-ignore lint/correctness/noUnusedFunctionParameters: asking for a player signs the browser in
      test('every screen has its texts for a player', async ({ page, player }) => {
        test.slow();
        await page.goto('/fosse/composer');
        await expect(page.getByRole('switch', { name: /^Syrax/ })).toBeChecked();
        expect(await faults(page, PATHS)).toEqual([]);
      });
    });
  });
