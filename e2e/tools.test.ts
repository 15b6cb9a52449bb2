import { expect, test, text } from './helpers';
import { button, field } from './steps';

test('a timer runs to its end across a reload', async ({ page }) => {
  await page.clock.install();
  await page.goto('/minuteurs');
  await expect(text(page, /Les notifications ne marchent que dans l'app/)).toBeVisible();
  await field(page, 'Heures').fill('45');
  await expect(field(page, 'Heures')).toHaveValue('23');
  await field(page, 'Heures').fill('');
  await expect(button(page, 'Démarrer')).toBeDisabled();

  // Held, a button steps on to its bound, and lets go there
  await field(page, 'Minutes').fill('55');
  await button(page, 'Minutes +').hover();
  await page.mouse.down();
  await expect(field(page, 'Minutes')).toHaveValue('59');
  await page.mouse.up();
  await button(page, 'Minutes −').click();
  await page.clock.runFor(500);
  await expect(field(page, 'Minutes')).toHaveValue('58');

  await button(page, "Marche d'armée").click();
  await button(page, 'Démarrer').click();
  await expect(page.getByRole('timer')).toHaveText(/^00:29:\d\d$/);
  await button(page, 'Événement').click();
  await button(page, 'Jours +').click();
  await button(page, 'Démarrer').click();

  await page.clock.fastForward('20:00');
  await page.reload();
  await expect(page.getByRole('timer')).toHaveText([/^00:0[89]:\d\d$/, /^1j 23:3\d:\d\d$/]);
  await page.clock.fastForward('10:00');
  await expect(text(page, /^Terminé$/)).toBeVisible();
  await button(page, 'Effacer les terminés (1)').click();
  await expect(button(page, 'Supprimer')).toHaveCount(1);
  await button(page, 'Supprimer').click();
  await expect(text(page, /Aucun minuteur/)).toBeVisible();
});

test('a timer that is started on a small phone comes into view', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 720 });
  await page.goto('/minuteurs');
  await button(page, 'Démarrer').click();
  await expect(page.getByRole('timer')).toBeInViewport({ ratio: 1 });
});

test('a player reckons how many pulls a dragon takes', async ({ page }) => {
  const result = text(page, /^Avec \d+ tirages/);
  await page.goto('/coffres');
  await expect(result).toHaveText(/50 tirages, 32,1\s%.*Vhagar.*130 tirages/);
  await page.getByRole('radio', { name: 'Règne 1' }).click();
  await button(page, 'Dragon visé : Vhagar').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Arrax' }).click();
  await expect(result).toHaveText(/100\s%.*Arrax.* 6 tirages/);
  await page.getByRole('radio', { name: /Conquérant/ }).click();
  await expect(result).toHaveText(/Carax.*45 tirages/);
  await page.getByRole('radio', { name: /écloserie/ }).click();

  await field(page, 'tirages').fill('9999');
  await expect(result).toHaveText(/2000 tirages.*Arrax/);
  await expect(field(page, 'tirages')).toHaveValue('9999');
  await field(page, 'tirages').fill('0');
  await field(page, 'tirages').blur();
  await expect(field(page, 'tirages')).toHaveValue('1');
  await button(page, '+10').click();
  await expect(result).toHaveText(/10 tirages, 88\s%/);

  await page.reload();
  await expect(page.getByRole('radio', { name: 'Règne 1' })).toBeChecked();
});

const PROPOSAL = "Tu as un code qui n'est pas dans la liste ?";

test('a site that checks no code says so, and promises nothing', async ({ page }) => {
  const promises = text(page, /reconnus|On le vérifie|chaque heure|Codes actifs|ci-dessus/);
  await page.route('**/api/codes', (route) => route.abort(), { times: 1 });
  await page.goto('/codes');
  await expect(text(page, /Vérification impossible/)).toBeVisible();
  await expect(promises).toHaveCount(0);
  await field(page, PROPOSAL).fill('essai');
  await expect(field(page, PROPOSAL)).toHaveValue('ESSAI');
  await button(page, 'Vérifier').click();
  await expect(text(page, /Vérification impossible/)).toHaveCount(2);

  await button(page, 'Réessayer').click();
  await expect(text(page, /Korvane ne vérifie pas les codes/)).toBeVisible();
  await expect(promises).toHaveCount(0);
  await expect(field(page, PROPOSAL)).toHaveCount(0);
});

test('codes show from each of the three sources, and stay when all fail', async ({
  page,
  context,
  services,
}) => {
  const rewards = [{ sku: 'curr_gold', name: 'Gold', quantity: 500 }];
  const record = (code: string) => ({
    active: [{ code, rewards }],
    expired: ['VIEUX'],
    checkedAt: '2026-09-24T14:05:33Z',
  });
  const payload = (code: string) => JSON.stringify({ etat: record(code) });
  const endpoint = (statut: number, corps?: object) =>
    services.controler('regles', { chemin: '/api/codes', statut, corps });
  let site: { payload?: string; html?: string } = { payload: payload('CHARGE') };
  await page.route(
    ({ pathname }) => pathname === '/codes',
    (route) => {
      const body = route.request().headers().rsc ? site.payload : site.html;
      return body && !route.request().isNavigationRequest() ? route.fulfill({ body }) : route.fallback();
    },
  );
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);

  await page.goto('/codes');
  await button(page, 'Copier CHARGE').click();
  await expect(button(page, 'Copier CHARGE')).toHaveText('Copié');
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe('CHARGE');
  await expect(text(page, "Donne : 500 Pièces d'or")).toBeVisible();

  // A proposal that is accepted reads the list again
  site = {};
  await endpoint(200, record('SERVICE'));
  await services.controler('regles', {
    chemin: '/api/codes/proposer',
    statut: 200,
    corps: { etat: 'ok', rewards },
  });
  await field(page, PROPOSAL).fill('service');
  await page.keyboard.press('Enter');
  await expect(text(page, /Code reconnu, ajouté.* — 500 Pièces d'or/)).toBeVisible();
  await expect(button(page, 'Copier SERVICE')).toBeVisible();

  await endpoint(500);
  await page.reload();
  await expect(text(page, /Vérification impossible/)).toBeVisible();
  await expect(button(page, 'Copier SERVICE')).toBeVisible();

  site = { html: `<script>lire(${JSON.stringify(payload('PAGE'))})</script>` };
  await endpoint(500);
  await button(page, 'Réessayer').click();
  await expect(button(page, 'Copier PAGE')).toBeVisible();
  await expect(text(page, /Vérification impossible/)).toHaveCount(0);
});
