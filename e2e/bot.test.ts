import { demander, joueurSur } from '../services/essais/serveurs';
import { expect, test, text } from './helpers';
import { arrive } from './steps';

test.use({ locale: 'en-GB' });

test('a leader links the bot, sets up its channels, ties a chat user and writes to them', async ({
  page,
  player,
  services,
}) => {
  test.slow();
  const { alliance } = await joueurSur(services, { compte: player, alliance: 'NRD' });
  for (const corps of [{ action: 'prendre' }, { action: 'ajouter', pseudos: ['Bob', 'Cleo', 'Gil'] }])
    await demander(services, player, `/api/alliances/${alliance}`, corps);
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();

  await arrive(page, '/serveurs/12?bot=1');
  const opened = page.context().waitForEvent('page');
  await press('Invite the bot');
  const chat = await opened;
  const type = async (field: string, words: string) => {
    await chat.getByLabel(field, { exact: true }).fill(words);
    await Promise.all([chat.waitForEvent('load'), chat.keyboard.press('Enter')]);
  };
  const allow = async (yes: boolean) => {
    await chat.getByLabel('may manage channels').setChecked(yes);
    await Promise.all([chat.waitForEvent('load'), chat.getByRole('button', { name: 'Save' }).click()]);
  };
  const command = await text(page, /^\/link code:/).innerText();
  await type('Server name', 'Keep');
  await type('Command', command);
  await type('Chat name', 'bobby');
  await allow(false);

  // A browser without a window never hides a page
  await page.bringToFront();
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(text(page, /Active on “Keep”.*something to fix/)).toBeVisible();
  await press('Post the check-in now');
  await expect(text(page, 'Check-in form posted')).toBeVisible();
  await chat.reload();
  await expect(chat.getByText('0/3 checked')).toBeVisible();

  await arrive(page, `/alliance/${alliance}?onglet=equipe`);
  await services.controler('regles', { methode: 'POST', chemin: '/api/alliances/*', statut: 500 });
  await press(/^Bot language/);
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await expect(text(page, "That didn't work")).toBeVisible();
  await expect(page.getByRole('button', { name: /^Bot language.*English/ })).toBeVisible();
  // Until it has closed, the sheet of languages keeps the focus
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const plans = page.getByRole('textbox', { name: 'Plans' });
  await plans.fill('War Room!');
  await expect(plans).not.toHaveValue('plans');
  await allow(true);
  await press('Done, check again');
  await press('Create 4 channel(s)');
  await expect(page.getByRole('link', { name: '#war-room' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Management channel.*#check-in/ })).toBeVisible();

  await arrive(page, `/alliance/${alliance}`);
  await press('who is who');
  await page.getByRole('button', { name: '✓ Link', exact: true }).last().click();
  await expect(text(page, '1 linked ✓')).toBeVisible();
  await press('📨 Message');
  await page.getByPlaceholder('Add a word').fill('<b>Tonight</b>');
  await press('Send to 1');
  await expect(text(page, 'Sent privately to 1 player(s).')).toBeVisible();
  await chat.reload();
  await expect(chat.getByText('<b>Tonight</b>')).toBeVisible();
});
