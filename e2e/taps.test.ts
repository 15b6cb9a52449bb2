import type { Locator } from '@playwright/test';
import { demandeExemple } from '../services/essais/exemple';
import { joueurSur } from '../services/essais/serveurs';
import { expect, test, text } from './helpers';
import { arrive, button } from './steps';

/** Both taps leave at once: Playwright's own would each wait for the page, which takes a busy one longer than a finger. */
async function doubleTap(target: Locator) {
  await target.scrollIntoViewIfNeeded();
  const box = await target.boundingBox();
  if (!box) throw new Error('It is not on the screen');
  const finger = await target.page().context().newCDPSession(target.page());
  const down = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }];
  await Promise.all(
    [down, [], down, []].map((touchPoints) =>
      finger.send('Input.dispatchTouchEvent', {
        type: touchPoints.length ? 'touchStart' : 'touchEnd',
        touchPoints,
      }),
    ),
  );
  await finger.detach();
}

test('a double tap removes one army, and leaves open what it opens', async ({ page }) => {
  await page.goto('/noter');
  for (let n = 0; n < 2; n++) await button(page, '+ Ajouter une armée').click();
  const armies = page.getByRole('heading', { name: /^Armée \d/ });
  await expect(armies).toHaveCount(3);
  await doubleTap(button(page, 'Retirer').first());
  await expect(armies).toHaveCount(2);
  await doubleTap(button(page, 'Centre · Choisir un dragon').first());
  await expect(page.getByRole('textbox', { name: 'Chercher un dragon' })).toBeInViewport({ ratio: 1 });
});

test('a double tap accepts one request, once', async ({ page, player, services }) => {
  await joueurSur(services, { compte: player, alliance: 'KRV' });
  for (let n = 0; n < 2; n++) await joueurSur(services, { alliance: 'KRV', enAttente: true });
  await arrive(page, '/serveurs/12?onglet=alliance');
  await expect(button(page, /Accepter/)).toHaveCount(2);
  await doubleTap(button(page, /Accepter/).first());
  await expect(button(page, /Accepter/)).toHaveCount(1);
  const sent: { corps?: { action?: string } }[] = await services.controler('demandes');
  expect(sent.filter(({ corps }) => corps?.action === 'valider')).toHaveLength(1);
});

test('a double tap does what one tap does', async ({ page, player, services }) => {
  const { data: post } = await player.supabase
    .from('posts')
    .insert({ title: 'Quel flanc ?', category: 'compos', author: player.id })
    .select('id')
    .single();
  await joueurSur(services, { alliance: 'KRV' });
  await joueurSur(services, { compte: player, alliance: 'KRV', enAttente: true });
  await arrive(page, '/serveurs/12');
  await doubleTap(button(page, /Nouveau plan/));
  await expect(button(page, 'Plan vide')).toBeEnabled();
  await page.getByRole('tab', { name: 'Alliance' }).tap();
  await doubleTap(button(page, 'Changer').last());
  await expect(button(page, 'Quitter')).toBeVisible();
  expect(await services.controler('lignes/site.plans')).toEqual([]);
  expect(await services.controler('lignes/site.adhesions')).toHaveLength(2);

  await page.goto('/minuteurs');
  await doubleTap(button(page, 'Démarrer'));
  await expect(page.getByRole('timer')).toHaveCount(1);

  await page.goto(`/forum/${post?.id}`);
  await doubleTap(button(page, 'Voter pour').first());
  await expect(page.getByRole('article').first()).toContainText('▲1▼');
  expect(await services.controler('lignes/votes')).toHaveLength(1);
});

test('a double tap composes once, and does not ask whether to end that', async ({
  page,
  player,
  services,
}) => {
  const data = {
    df_player_v1: JSON.stringify(demandeExemple(6).data),
    df_progress_v1: '{"dragons":1}',
    df_serveur_v1: '{"serveur":12,"regne":3,"faction":"vale"}',
  };
  await player.supabase.from('user_state').upsert({ user_id: player.id, data }).throwOnError();
  await services.controler('moteur', { retenir: true });
  await page.goto('/reco/classique');
  await doubleTap(button(page, 'Composer ce modèle'));
  await expect(text(page, 'Tout composer : où ça en est')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a double tap changes the password, and says so', async ({ page, services }) => {
  const { email, supabase } = await services.joueur();
  const redirectTo = `${services.url}/connexion`;
  await supabase.auth.resetPasswordForEmail(email, { redirectTo });
  const [{ lien }] = await services.controler('courrier');
  await page.goto(lien);
  await page.getByLabel('Mot de passe').fill('Syrax-22');
  // The second tap comes when the link is spent, and the next page hasn't
  await services.controler('regles', { chemin: '/connexion', delai: 2000 });
  const { x = 0, y = 0 } = (await button(page, 'Sauvegarder').boundingBox()) ?? {};
  await page.touchscreen.tap(x + 20, y + 20);
  await expect.poll(() => services.controler('lignes/auth.one_time_tokens')).toEqual([]);
  await page.touchscreen.tap(x + 20, y + 20);
  await expect(text(page, /Ton mot de passe est changé/)).toBeVisible();
});
