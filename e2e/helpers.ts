import { test as base, expect, type Page } from '@playwright/test';
import { lancer, type Services } from '../services/essais/lancer';

type Texts = Record<string, string>;

/** What a device keeps from earlier: the texts of its local store. */
const device = (origin: string, texts: Texts) => ({
  cookies: [],
  origins: [{ origin, localStorage: Object.entries(texts).map(([name, value]) => ({ name, value })) }],
});

// A test decides itself what the services answer; a file that is missing is a fault
const EXPECTED = /\/(api|auth|rest)\//;

/**
 * A journey gets the local services to itself, and a browser set to French and light: `locale` and
 * `colorScheme` change the device's choice. It fails when the app reports an error.
 */
export const test = base.extend<
  { stored: Texts; player: Awaited<ReturnType<Services['joueur']>> },
  { services: Services }
>({
  services: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures there
    async ({}, use) => {
      const services = await lancer();
      await use(services);
      await services.arreter();
    },
    { scope: 'worker', timeout: 120_000 },
  ],
  baseURL: ({ services }, use) => use(services.url),

  /** Texts of the local store, from before the app opens. */
  stored: [{}, { option: true }],
  storageState: ({ services, stored }, use) => use(device(services.url, stored)),

  /** A player with an account; asking for one signs the browser in. */
  player: async ({ context, services, stored }, use) => {
    const player = await services.joueur();
    const { data } = await player.supabase.auth.getSession();
    const session = { 'sb-localhost-auth-token': JSON.stringify(data.session) };
    await context.setStorageState(device(services.url, { ...stored, ...session }));
    await use(player);
  },

  page: async ({ page, services }, use) => {
    // A tab that isn't shown stays in the page, inert: it is to count as hidden
    await page.addInitScript(() => {
      const sheet = new CSSStyleSheet();
      sheet.replaceSync('[inert] { visibility: hidden }');
      document.adoptedStyleSheets.push(sheet);
    });
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
    page.on('console', (message) => {
      if (message.type() === 'error' && !EXPECTED.test(message.location().url)) errors.push(message.text());
    });
    await use(page);
    await services.controler('remise', {});
    expect(errors, 'errors that the app reported').toEqual([]);
  },
});

/** A text on the screen in front. */
export const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true });

export { expect, type Services };
