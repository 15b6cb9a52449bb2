import type { Page } from '@playwright/test';
import { ordre } from '@/plans/plan.jest';
import { demander, joueurSur } from '../services/essais/serveurs';
import { expect, test, text } from './helpers';
import { ally, createPlan, place, seats } from './planSteps';
import { button } from './steps';

const WEBHOOK = 'https://discord.com/api/webhooks/1234/secret';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

async function addPlayers(page: Page, ...names: string[]) {
  for (const name of names) {
    await page.getByLabel("Pseudo d'un joueur").fill(name);
    await page.keyboard.press('Enter');
  }
}

test('two leaders make a plan with a team, and publish it to a webhook and through the bot', async ({
  page,
  player,
  services,
  browser,
}) => {
  test.slow();
  const { alliance } = await joueurSur(services, { compte: player, alliance: 'KRV' });
  const connect = { action: 'modifier', id: alliance, webhook: WEBHOOK };
  await demander(services, player, '/api/serveurs/12/alliances', connect);
  const code = await createPlan(services, player);
  const stored = async () => (await demander(services, player, `/api/plans/${code}`)).d;
  const players = async () => (await stored()).alliancesServeur[0].joueurs;
  const other = await ally(browser, services);
  for (const one of [other, page]) {
    await one.goto(`/p/${code}`);
    await button(one, /diviser une alliance/).click();
  }

  // The leader's page was opened before these names were entered
  await addPlayers(other, 'Bob', 'Cleo');
  await expect.poll(players).toEqual(['Bob', 'Cleo']);
  await addPlayers(page, 'Gil');
  await expect.poll(players).toEqual(['Bob', 'Cleo', 'Gil']);
  await services.controler('regles', { methode: 'POST', chemin: '/api/serveurs/12/alliances', statut: 500 });
  await button(page, '✕ Gil').click();
  await expect(text(page, "La liste n'a pas été enregistrée")).toBeVisible();
  await expect(button(page, '✕ Gil')).toBeVisible();

  await button(page, '+ Équipe').click();
  await page.getByLabel("Nom de l'équipe").fill('Cavaliers');
  for (const name of ['Bob', 'Cleo', 'Gil']) await page.getByRole('checkbox', { name }).click();
  await button(page, '✕ Gil').click();
  await expect(button(page, '✕ Gil')).toBeHidden();
  await page.getByRole('checkbox', { name: 'Gil' }).click();
  await expect(page.getByRole('checkbox', { name: 'Gil' })).toBeHidden();
  await button(page, 'Cleo').click();
  await button(page, 'Demain').click();
  await page.getByLabel('Instructions').fill('Tous au pont @everyone');
  await expect.poll(async () => (await stored()).plan.body).toContain('pont');

  await other.reload();
  await button(other, 'Flèche').click();
  await place(other, ...(await seats(services)).slice(0, 2));
  await expect.poll(async () => (await stored()).plan.els).toHaveLength(1);
  await other.context().close();

  await page.reload();
  await button(page, /Attaque :/).click();
  await page.getByRole('dialog').getByText('Cavaliers').click();
  await page.keyboard.press('Escape');
  const publish = button(page, '📣 Publier dans le salon [KRV]');
  await page.route('**/discord', (route) => route.abort(), { times: 1 });
  await publish.click();
  await button(page, /Pas de réponse/).click({ timeout: 30_000 });
  await expect(text(page, 'Discord a refusé')).toBeVisible({ timeout: 30_000 });
  // As a proxy answers that takes no large request
  await services.controler('regles', { chemin: '/api/plans/*/discord', statut: 413 });
  await button(page, /Discord a refusé|Publier dans le salon/).click();
  await expect(text(page, 'Images trop lourdes')).toBeVisible({ timeout: 30_000 });
  await services.controler('regles', { chemin: '/api/webhooks/*/*', statut: 200 });
  await button(page, /Images trop lourdes|Publier dans le salon/).click();
  await expect(text(page, '✓ Publié dans [KRV]')).toBeVisible({ timeout: 30_000 });
  const { corps } = (await services.controler('envois')).at(-1);
  const { content } = JSON.parse(corps.payload_json);
  expect(content).toContain('▸ 🟠 **Cavaliers** · 👑 Cleo\n1. ⚔️ Attaque');
  expect([0, 1, 2].map((n) => corps[`files[${n}]`].nom)).toEqual(
    ['carte', 'ordres', 'equipes'].map((board) => `plan-${code}-${board}.png`),
  );
  await button(page, 'Copier le message Discord').click();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(content);

  await button(page, /Ajouter le bot/).click();
  await button(page, "C'est fait").click();
  await expect(text(page, 'Pas encore relié')).toBeVisible();
  const command = await text(page, /^\/link code:/).innerText();
  const opened = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Inviter le bot' }).click();
  const chat = await opened;
  await demander(services, player, `/api/alliances/${alliance}`, { action: 'prendre' });
  await demander(services, player, `/api/alliances/${alliance}`, {
    action: 'ajouter',
    pseudos: ['Bob', 'Cleo'],
  });
  for (const [field, words] of [
    ['Server name', 'Keep'],
    ['Command', command],
    ['Command', '/name Bob'],
  ] as const) {
    await chat.getByLabel(field, { exact: true }).fill(words);
    await Promise.all([chat.waitForEvent('load'), chat.keyboard.press('Enter')]);
  }
  await page.bringToFront();
  await button(page, /C'est fait|Pas encore relié/).click();
  await button(page, /chacun en privé/).click();
  await button(page, '🤖 Envoyer · [KRV]').click();
  await expect(text(page, /Plan envoyé en privé à 1 membre.*Pas encore reliés.*Cleo/s)).toBeVisible({
    timeout: 30_000,
  });

  await chat.bringToFront();
  await chat.reload();
  await expect(chat.getByRole('img', { name: /^Picture/ })).toHaveCount(3);
  await Promise.all([chat.waitForEvent('load'), button(chat, '✅ 0').click()]);
  await page.bringToFront();
  await page.reload();
  await expect(text(page, '✅ 1 · ⏳ 0 · ❌ 0')).toBeVisible();
  await expect(text(page, '💤 pas encore de réponse : Cleo')).toBeVisible();

  // The page hears of neither before it publishes again
  await Promise.all([chat.waitForEvent('load'), button(chat, '⏳ 0').click()]);
  const colleague = await joueurSur(services, { alliance: 'KRV' });
  const { plan } = await stored();
  const at = plan.at.replace(/T.{5}/, 'T21:45');
  await demander(services, colleague, `/api/plans/${code}`, { ...plan, at, force: true }, 'PUT');
  await button(page, '🤖 Envoyer · [KRV]').click();
  await expect(text(page, '✅ 0 · ⏳ 1 · ❌ 0')).toBeVisible({ timeout: 30_000 });
  await chat.reload();
  await expect(chat.getByRole('article').filter({ hasText: '21:45 UTC' })).toBeVisible();
});

test('where there is no bot, a channel is connected from the plan', async ({ page, player, services }) => {
  await joueurSur(services, { compte: player, alliance: 'KRV' });
  const code = await createPlan(services, player);
  const corps = { ...(await demander(services, player, `/api/plans/${code}`)).d, botDispo: false };
  await services.controler('regles', { methode: 'GET', chemin: '/api/plans/*', statut: 200, corps });
  await page.goto(`/p/${code}`);
  await button(page, '🔗 Brancher le Discord de [KRV]').click();
  await page.getByPlaceholder('/api/webhooks/').fill(WEBHOOK);
  await button(page, 'Enregistrer').click();
  await expect(button(page, '📣 Publier dans le salon [KRV]')).toBeVisible();
  await expect(text(page, 'Brancher le Discord')).toBeHidden();
});

test('a reader without an account saves the pictures, and copies the link', async ({ page, services }) => {
  const code = await createPlan(services, await joueurSur(services, { alliance: 'KRV' }), { els: [ordre()] });
  await page.goto(`/p/${code}`);
  await expect(button(page, 'Plein écran')).toBeVisible();
  await button(page, '🔗 Lien').click();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(`${services.url}/p/${code}`);
  await expect(text(page, 'Ajouter le bot')).toBeHidden();

  await button(page, '🖼️ Image').click();
  await expect(text(page, '2 images à partager')).toBeVisible({ timeout: 30_000 });
  const download = page.waitForEvent('download');
  await button(page, /Enregistrer dans Photos/)
    .first()
    .click();
  expect((await download).suggestedFilename()).toBe(`plan-${code}-carte.png`);
});
