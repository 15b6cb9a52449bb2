import type { Page } from '@playwright/test';
import { demandeExemple } from '../services/essais/exemple';
import { demander, joueurSur } from '../services/essais/serveurs';
import { expect, test, text } from './helpers';
import { createPlan } from './planSteps';
import { button, field, skipWelcome } from './steps';

test.use({
  stored: { df_player_v1: JSON.stringify(demandeExemple(11).data), df_progress_v1: '{"dragons":1}' },
});

/** Leaves these requests without an answer, and lets the time that they may take go by. Gives what ends that. */
async function hang(page: Page, requests: string | RegExp, begin: () => Promise<unknown>) {
  const held = page.waitForRequest(requests);
  await page.route(requests, () => {});
  await begin();
  await held;
  await page.clock.runFor(31_000);
  return () => page.unroute(requests);
}

test('a player who has just named the server can write there, and a comment that comes again is published once', async ({
  page,
  player,
  services,
}) => {
  await joueurSur(services);
  await skipWelcome(page);
  await page.goto('/serveurs/12?onglet=avis');
  await expect(text(page, /entre joueurs du serveur/)).toBeVisible();
  await expect(button(page, 'Publier')).toHaveCount(0);
  await button(page, 'Indiquer mon serveur dans mon compte').click();
  await button(page, /Ton serveur/).click();
  await page.getByRole('textbox', { name: 'Ton numéro de serveur' }).fill('12');
  await page.getByRole('radio', { name: 'Règne 3' }).click();
  await page.getByRole('radio', { name: /Le Val/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Enregistrer' }).click();
  await page.goBack();
  await field(page, 'Avis du serveur').fill('Bonsoir');

  const comments = /\/commentaires$/;
  await page.clock.install();
  // The service takes the comment, and its answer is lost
  await page.route(
    comments,
    (route) => void (route.request().method() === 'POST' ? route.fetch() : route.continue()),
  );
  await button(page, 'Publier').click();
  await expect.poll(() => services.controler('lignes/site.commentaires')).toHaveLength(1);
  await page.clock.runFor(15_000);
  await expect(text(page, /Pas de réponse/)).toBeVisible();
  await page.unroute(comments);
  await button(page, 'Publier').click();
  await expect(field(page, 'Avis du serveur')).toHaveValue('');
  await expect(button(page, 'Supprimer')).toHaveCount(1);
  expect(await services.controler('lignes/site.commentaires')).toMatchObject([{ user_id: player.id }]);
});

for (const [screen, path, requests, there] of [
  ['the map', '/carte', /\/carte\/\w+\.json/, 'LE NORD'],
  ["a plan's map", '/p/PLAN', /\/serveurs\/regne3/, /Touche le territoire/],
  ['the directory', '/serveurs', /\/api\/serveurs$/, 'Règne 3 · 1'],
  ["the alliance's manager", '/alliance/ALLIANCE', /\/api\/alliances\/\d+$/, /^1 membre/],
  ['the manual composer', '/reco?mode=manuel', /\/api\/composer-manuel$/, /Cavalerie/],
] as const)
  test(`${screen} says when no answer comes, and recovers without a restart`, async ({
    page,
    player,
    services,
  }) => {
    const { alliance } = await joueurSur(services, { compte: player, alliance: 'NRD' });
    await demander(services, player, `/api/alliances/${alliance}`, { action: 'prendre' });
    await demander(services, player, `/api/alliances/${alliance}`, { action: 'ajouter', pseudos: ['Bob'] });
    const plan = await createPlan(services, player);
    await skipWelcome(page);
    await page.clock.install();
    const answer = await hang(page, requests, () =>
      page.goto(path.replace('PLAN', plan).replace('ALLIANCE', `${alliance}`)),
    );
    const retry = button(page, /^(Réessayer|Recalculer)$/).filter({ visible: true });
    await expect(retry).toBeVisible();
    await answer();
    await retry.click();
    await expect(text(page, there).first()).toBeVisible();
    await expect(retry).toHaveCount(0);
  });

test('what has arrived shows, though its answer was lost', async ({ page, player, services }) => {
  const { alliance } = await joueurSur(services, { compte: player, alliance: 'KRV', ambassadeur: true });
  await skipWelcome(page);
  await page.route(/\/api\/(serveurs|alliances)\//, async (route) => {
    if (route.request().method() === 'GET') return route.continue();
    await route.fetch();
    await route.abort();
  });
  const lost = text(page, /Pas de réponse/);
  await page.goto('/serveurs/12');
  await button(page, /Nouveau plan/).click();
  await button(page, 'Accord de paix').click();
  await expect(lost).toBeVisible();
  const plan = button(page, /Accord de paix.*Ton plan/);
  await expect(plan).toBeVisible();

  await page.getByRole('tab', { name: 'Carte' }).click();
  const map = page.getByRole('img', { name: 'Carte des territoires du serveur' });
  const scale = ((await map.boundingBox())?.width ?? 0) / 519;
  const [{ x, y }] = (await demander(services, null, '/serveurs/regne3.json')).d.territoires;
  await map.click({ position: { x: x * scale, y: y * scale } });
  await page.getByRole('radio', { name: 'Le Val' }).last().click();
  await expect(text(page, 'Tenu par : Le Val')).toBeVisible();

  await page.getByRole('tab', { name: 'Alliance' }).click();
  await button(page, '+ Alliance').click();
  await field(page, 'TAG').fill('NRD');
  await button(page, "Ajouter l'alliance").click();
  await expect(button(page, 'Modifier NRD')).toBeVisible();

  await page.getByRole('tab', { name: 'Plans' }).click();
  await plan.click();
  await button(page, /diviser une alliance/).click();
  await page.getByLabel("Pseudo d'un joueur").fill('Bob');
  await page.keyboard.press('Enter');
  await expect(lost).toBeVisible();
  await expect(button(page, '✕ Bob')).toBeVisible();

  await page.goto(`/alliance/${alliance}`);
  await button(page, /Prendre la gestion/).click();
  await expect(page.getByRole('tab', { name: /Membres/ })).toBeVisible();
});

test('a late answer leaves players where they have gone meanwhile', async ({ page, player, services }) => {
  await joueurSur(services, { compte: player, alliance: 'KRV' });
  await skipWelcome(page);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  /** Goes to another tab while this request is under way. */
  async function leaveDuring(requests: string, begin: () => Promise<unknown>) {
    const gone = Promise.withResolvers<void>();
    await page.route(requests, (route) => gone.promise.then(() => route.continue()), { times: 1 });
    const answer = page.waitForResponse((one) => one.request().method() !== 'GET' && one.ok());
    await begin();
    await tab('Moi');
    await expect(page).toHaveURL(/\/compte$/);
    gone.resolve();
    await (await answer).finished();
    // What the answer would open has opened once another screen has been drawn
    await text(page, 'Réglages').last().click();
    await expect(page).toHaveURL(/\/reglages$/);
    await page.goBack();
    await tab('Accueil');
  }
  await page.goto('/serveurs/12');
  await button(page, /Nouveau plan/).click();
  await leaveDuring('**/api/serveurs/12/plans', () => button(page, 'Accord de paix').click());
  await button(page, /Accord de paix.*Ton plan/).click();

  // What has failed meanwhile is said there
  const gone = Promise.withResolvers<void>();
  await page.route('**/api/serveurs/12/plans', (route) => gone.promise.then(() => route.abort()), {
    times: 1,
  });
  await button(page, 'Faire ma version').click();
  await tab('Moi');
  gone.resolve();
  await expect(text(page, /^Faire ma version · Pas de réponse/)).toBeVisible();
  await tab('Accueil');

  await button(page, 'Supprimer ce plan').click();
  await leaveDuring('**/api/plans/*', () => button(page.getByRole('dialog'), 'Supprimer ce plan').click());
  await expect(page).toHaveURL(/\/serveurs\/12/);
  await expect(text(page, /PLANS EN COURS \(0\)/i)).toBeVisible();
});

test('a late answer is for what was sent, and leaves what was typed meanwhile', async ({
  page,
  player,
  services,
}) => {
  await joueurSur(services, { compte: player });
  await skipWelcome(page);
  /** Presses a button, and does something else before its request is answered. */
  async function meanwhile(requests: string, name: string | RegExp, act: () => Promise<unknown>) {
    const gone = Promise.withResolvers<void>();
    const late = (url: URL) => url.pathname === requests;
    await page.route(late, async (route) => {
      if (route.request().method() === 'POST') await gone.promise;
      await route.continue();
    });
    const answer = page.waitForResponse(
      (one) => one.request().method() === 'POST' && late(new URL(one.url())),
    );
    await button(page, name).click();
    await act();
    gone.resolve();
    await answer;
    await page.unroute(late);
  }
  const comments = '/api/serveurs/12/commentaires';
  await page.goto('/serveurs/12?onglet=avis');
  const comment = field(page, 'Avis du serveur');
  await comment.fill('Bonsoir');
  await meanwhile(comments, 'Publier', () => comment.fill('Et demain ?'));
  await expect(button(page, 'Supprimer')).toHaveCount(1);
  await expect(comment).toHaveValue('Et demain ?');
  await services.controler('regles', { methode: 'POST', chemin: comments, statut: 500 });
  await meanwhile(comments, 'Publier', () => page.getByRole('tab', { name: 'Plans' }).click());
  await expect(text(page, "Le message n'est pas parti. Réessaie.")).toBeVisible();

  await page.goto('/contact');
  const message = field(page, 'Ton message');
  await message.fill('Bonjour');
  await meanwhile('/api/contact', 'Envoyer', () => message.fill('Bonjour, et merci'));
  await button(page, 'Envoyer un autre message').click();
  await expect(message).toHaveValue('Bonjour, et merci');

  const checked = { active: [], expired: [], checkedAt: '2026-10-04T10:00:00Z' };
  await services.controler('regles', { chemin: '/api/codes', statut: 200, corps: checked });
  await page.goto('/codes');
  const code = page.getByPlaceholder('TON CODE');
  await code.fill('FEU');
  await meanwhile('/api/codes/proposer', 'Vérifier', () => code.fill('SANG'));
  await expect(button(page, 'Vérifier')).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
});
