import type { Browser, Page } from '@playwright/test';
import type { OrdrePlan } from '@/plans/modele';
import type { Services } from '../services/essais/lancer';
import { demander, joueurSur } from '../services/essais/serveurs';
import type { Territoire } from '../services/royaume/carte';
import { atRest } from './cameraSteps';

type Account = { jeton: string };

/** Another member of the alliance, in a browser of their own. */
export async function ally(browser: Browser, services: Services): Promise<Page> {
  const account = await joueurSur(services, { alliance: 'KRV' });
  const { data } = await account.supabase.auth.getSession();
  const localStorage = [{ name: 'sb-localhost-auth-token', value: JSON.stringify(data.session) }];
  const context = await browser.newContext({
    storageState: { cookies: [], origins: [{ origin: services.url, localStorage }] },
  });
  return context.newPage();
}

/** The seats of the third reign's map, the nearest to its middle first: those show when the full screen opens. */
export async function seats({ url }: Pick<Services, 'url'>): Promise<Territoire[]> {
  const { territoires } = await (await fetch(`${url}/serveurs/regne3.json`)).json();
  const away = ({ x, y }: Territoire) => Math.hypot(x - 260, y - 414);
  return (territoires as Territoire[]).sort((a, b) => away(a) - away(b));
}

/** A new plan of this account on server 12, holding what is given. */
export async function createPlan(services: Services, author: Account, content?: object): Promise<string> {
  const { id } = (await demander(services, author, '/api/serveurs/12/plans', {})).d;
  if (content)
    await demander(services, author, `/api/plans/${id}`, { els: [], ...content, force: true }, 'PUT');
  return id;
}

export const storedOrders = async (services: Services, code: string): Promise<OrdrePlan[]> =>
  (await demander(services, null, `/api/plans/${code}`)).d.plan.els;

/** Where a position of the index picture shows on the full-screen map, once its camera is at rest. */
export async function onScreen(page: Page, { x, y }: { x: number; y: number }) {
  const editor = page.getByRole('dialog');
  await editor.getByTestId('monde').locator('svg').first().waitFor({ state: 'attached' });
  const corner = await atRest(editor);
  return { x: corner.x + 4 * x * corner.scale, y: corner.y + (4 * y + 3) * corner.scale };
}

/** Places points on the full-screen map, each with a long press. */
export async function place(page: Page, ...positions: { x: number; y: number }[]) {
  for (const position of positions) {
    const { x, y } = await onScreen(page, position);
    await page.mouse.click(x, y, { delay: 700 });
  }
}
