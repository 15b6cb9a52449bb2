import type { Page } from '@playwright/test';
import { demandeExemple } from '../services/essais/exemple';
import { expect, test, text } from './helpers';
import { arrive, button, skipWelcome } from './steps';

test.use({
  stored: {
    df_player_v1: JSON.stringify(demandeExemple(11).data),
  },
});

const creations = (page: Page) => page.getByRole('button', { name: /\d\d\/\d\d \d\d:\d\d/ });
const LEAVE = /Tu peux quitter la page/;

test('a player leaves a showcase, finds it finished, and reads its four tabs', async ({
  page,
  player,
  services,
}) => {
  test.slow();
  await services.controler('moteur', { retenir: true });
  await arrive(page, '/reco');
  await button(page, 'Composer tout').click();
  await expect(text(page, LEAVE)).toBeVisible();
  await page.goto('/fosse');
  await services.controler('moteur', { retenir: false });
  await expect
    .poll(() => services.controler('courrier'), { timeout: 60_000 })
    .toMatchObject([{ a: player.email }]);

  await page.goto('/reco');
  await expect(text(page, /^Prêt · [\d/ :]+$/)).toBeVisible();
  await expect(text(page, /^11 dragons · 165 armées jouées/)).toBeVisible();
  await expect(creations(page)).toHaveCount(1);

  await button(page, /^Voir les variantes/)
    .first()
    .click();
  await expect(text(page, /^La même armée en/)).toBeVisible();
  await button(page, 'Fermer').click();
  for (const [tab, words] of [
    ['Farm', 'Chasse : la bête'],
    ['Sièges', /^Les armées qui font tomber un bastion/],
    ['Tout le roster', 'Toutes tes armées, sans dragon en double'],
  ] as const) {
    await button(page, tab).click();
    await expect(text(page, words)).toBeVisible();
  }

  // a run that fails says so, and the creation stays
  await page.route('**/api/compose', (route) => route.fulfill({ json: { id: 'j', etat: 'echec' } }), {
    times: 1,
  });
  await button(page, 'Recomposer').click();
  await expect(text(page, /^Le calcul n'a pas abouti/)).toBeVisible();
  await expect(creations(page)).toHaveCount(1);

  await page.route('**/api/compose', (route) => route.abort());
  await button(page, 'Recomposer').click();
  await expect(text(page, /Le moteur ne répond pas/)).toBeVisible();
  await expect(text(page, LEAVE)).toBeHidden();
  await page.unroute('**/api/compose');
  await expect(creations(page)).toHaveCount(2, { timeout: 60_000 });
});

test('the page moves to the first army when a run ends, but not for whoever reads on or comes back', async ({
  page,
  player: _,
  services,
}) => {
  await arrive(page, '/reco');
  const army = text(page, 'Armée 1').first();
  await button(page, 'Composer tout').click();
  await expect(army).toBeInViewport({ timeout: 60_000 });

  await page.reload();
  await expect(text(page, /^Prêt · /)).toBeInViewport();
  await expect(army).toBeAttached();
  await services.controler('moteur', { retenir: true });
  await button(page, 'Recomposer').click();
  await expect(text(page, LEAVE)).toBeVisible();
  await expect(army).not.toBeInViewport();
  await page.mouse.wheel(0, 3000);
  await expect(text(page, LEAVE)).not.toBeInViewport();
  await services.controler('moteur', { retenir: false });
  await expect(creations(page)).toHaveCount(2, { timeout: 60_000 });
  await expect(army).not.toBeInViewport();
});

test('a showcase that was asked for on another device is found, and is up to date', async ({
  page,
  player,
  services,
}) => {
  const { moteur } = await (await page.request.get('/api/version')).json();
  await page.request.post('/api/compose', {
    headers: { Authorization: `Bearer ${player.jeton}` },
    data: demandeExemple(11, { type: 'presentoir', version: moteur, mail: true }),
  });
  await expect.poll(() => services.controler('courrier'), { timeout: 60_000 }).toHaveLength(1);
  await skipWelcome(page);
  await page.goto('/reco');
  await expect(text(page, /^Prêt · [\d/ :]+$/)).toBeVisible();

  // more than one: the record may still be on its way to the account, which reads the row too
  await services.controler('regles', {
    methode: 'GET',
    chemin: '/rest/v1/user_state',
    statut: 500,
    fois: 9,
  });
  await button(page, 'Actualiser depuis le compte').click();
  await expect(text(page, 'Vérifie ta connexion, puis réessaie.')).toBeVisible();
});

test('a stored report without sets by rule offers the variants of its set', async ({ page, player }) => {
  const army = (third: string, gagnes: number) => ({
    ids: ['syrax', 'vhagar', third],
    troop: 'Shield',
    joueurs: [{ gagnes, perdus: 20 - gagnes }],
  });
  const [shown, other] = [[army('caraxes', 10)], [army('arrax', 9)]];
  const variantes = [{ armees: other, delta: { entre: other, sort: shown, garde: 0.03 } }];
  const presentoir = { version: 2, combat: { meilleur: { armees: shown }, variantes } };
  const data = { df_presentoir_v2: JSON.stringify({ courant: { date: 1, presentoir }, historique: [] }) };
  await player.supabase.from('user_state').upsert({ user_id: player.id, data }).throwOnError();
  await arrive(page, '/reco');
  const phrase = text(page, /Arrax \(Boucliers\) à la place de .* -5 duels sur 100, \+3 pt/);
  await button(page, 'Variantes de lot (1)').click();
  await expect(phrase).toBeVisible();
  await button(page, 'Variantes de lot (1)').click();
  await expect(phrase).toBeHidden();
});

test('a personal tier list is computed while its screen is closed', async ({ page, player: _, services }) => {
  test.slow();
  await services.controler('moteur', { retenir: true });
  await arrive(page, '/fosse');
  await expect(text(page, /11 possédés/)).toBeVisible();
  const open = () => text(page, 'Classer MES dragons (ma tier list)').click();
  await open();
  await expect(text(page, /pour classer LES TIENS/)).toBeInViewport();
  await expect(text(page, /^Les meilleurs dragons du moment\s: Kalspire/)).toBeVisible();
  await button(page, 'Calculer ma tier list').click();
  await button(page, 'Retour').click();
  await open();
  await expect(button(page, /^L'IA calcule/)).toBeDisabled();
  await services.controler('moteur', { retenir: false });
  await expect(text(page, /^Tes 11 dragons classés/)).toBeVisible({ timeout: 60_000 });
  await expect(text(page, /^\d+%$/)).toHaveCount(11);
  await expect(text(page, /comparés au niveau 20/)).toBeVisible();
});

test('a guest is asked to sign in for either', async ({ page }) => {
  await page.goto('/reco');
  await expect(button(page, 'Composer tout')).toBeDisabled();
  await expect(text(page, 'Connecte-toi pour lancer la composition.')).toBeVisible();
  await page.goto('/tier-list');
  await button(page, 'Calculer ma tier list').click();
  await expect(page).toHaveURL(/connexion/);
});
