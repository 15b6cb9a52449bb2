import { lancer } from '../services/essais/lancer';
import { demander, joueurSur } from '../services/essais/serveurs';
import { expect, text, test as withBot } from './helpers';
import { createPlan } from './planSteps';
import { skipWelcome } from './steps';

const test = withBot.extend({
  services: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures there
    async ({}, use) => {
      const services = await lancer({ env: { KORVANE_CHAT: '0' } });
      await use(services);
      await services.arreter();
    },
    { scope: 'worker', timeout: 120_000 },
  ],
});

test('where the services have no bot, the screens say so and none asks to link it', async ({
  page,
  player,
  services,
}) => {
  test.slow();
  const { alliance } = await joueurSur(services, { compte: player, alliance: 'NRD' });
  await demander(services, player, `/api/alliances/${alliance}`, { action: 'prendre' });
  await skipWelcome(page);
  const tabs = ['roles', 'kpi', 'equipe'].map((tab) => `/alliance/${alliance}?onglet=${tab}`);
  for (const path of ['/serveurs/12?bot=1', ...tabs]) {
    await page.goto(path);
    await expect(text(page, "Le bot Discord n'est pas disponible")).toBeVisible();
    await expect(text(page, /Relie d'abord|pas encore (installé|relié)/)).toHaveCount(0);
  }

  await page.goto(`/p/${await createPlan(services, player)}`);
  await expect(text(page, 'Brancher le Discord de [NRD]')).toBeVisible();
  await expect(text(page, 'Ajouter le bot')).toBeHidden();
});
