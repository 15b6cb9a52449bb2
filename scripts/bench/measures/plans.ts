import { lirePng } from '@/map/imagerie/lirePng';
import { analyserIndex } from '@/map/imagerie/territoires';
import { creerPeintre } from '@/plans/carte/fond';
import { onScreen, seats } from '../../../e2e/planSteps';
import { button } from '../../../e2e/steps';
import { type Bench, type Figure, type Measure, median } from '../measure';
import { PHONE, watch } from '../page';

const ROUNDS = 15;
const TAP_LIMIT = 0.2;
const ORDER_LIMIT = 2;

/** In the processor's time: what else the machine does isn't counted. */
function timed(work: () => void) {
  const before = process.threadCpuUsage();
  work();
  const { user, system } = process.threadCpuUsage(before);
  return (user + system) / 1000;
}

async function painting({ url }: Bench): Promise<Figure> {
  const index = analyserIndex(lirePng(await (await fetch(`${url}/serveurs/regne3.png`)).bytes()));
  const territories = (await seats({ url })).map(({ i }) => i);
  const tints = new Map(territories.map((i) => [i, i % 2 ? '#06B5C0' : '#D453C9']));
  const paint = (painter: ReturnType<typeof creerPeintre>, enCours: number[]) =>
    painter({ zones: [], fronts: [], enCours });
  const painter = creerPeintre(index, tints);
  paint(painter, []);
  // Every territory in turn, and all timed together: the clock ticks more slowly than a tap lasts
  const costs = Array.from({ length: 5 }, () => ({
    first: timed(() => {
      for (const _ of territories) paint(creerPeintre(index, tints), []);
    }),
    tap: timed(() => {
      for (const i of territories.keys()) paint(painter, territories.slice(i - (i % 10), i + 1));
    }),
  }));
  const [tap, first] = [
    median(costs, 'tap') / territories.length,
    median(costs, 'first') / territories.length,
  ];
  return {
    line: `plan, tap on a zone: ${tap.toFixed(2)} ms of painting, ${first.toFixed(2)} ms for the first one, ratio ${(tap / first).toFixed(2)}`,
    fault: !(tap / first < TAP_LIMIT) && `A tap on a zone costs ${TAP_LIMIT} of the first painting, or more.`,
  };
}

/** Opens the editor on a plan with some orders. `add` gives the script time of one more, and takes it back. */
async function openPlan({ browser, url }: Bench, orders: number) {
  const all = await seats({ url });
  const els = Array.from({ length: orders }, (_, i) => ({
    k: ['fleche', 'parcours', 'zone', 'repere'][i % 4],
    act: 'attaque',
    pts: [i, i + 7, i + 13].map((at) => all[at % all.length]?.i),
  }));
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.route('**/api/plans/*', (route) =>
    route.fulfill({
      json: { plan: { els, serveur: 12, regne: 3 }, peutModifier: true, updated: new Date() },
    }),
  );
  const { script } = await watch(page);
  await page.goto(`${url}/p/ABCDEFGH`);
  await button(page, 'Plein écran').waitFor();
  await button(page, 'Repère').click();
  await page.waitForTimeout(1500);
  const editor = page.getByRole('dialog');

  return {
    context,
    async add(round: number) {
      const { x, y } = await onScreen(page, all[round] ?? { x: 0, y: 0 });
      const before = await script();
      await page.mouse.click(x, y, { delay: 650 });
      await page.waitForTimeout(200);
      const cost = (await script()) - before;
      await editor.getByText(`n° ${orders + 1}`).waitFor();
      await button(editor, 'Annuler').first().click();
      await page.waitForTimeout(500);
      return cost;
    },
  };
}

async function newOrder(bench: Bench): Promise<Figure> {
  const [empty, full] = await Promise.all([openPlan(bench, 0), openPlan(bench, 119)]);
  const costs: { empty: number; full: number }[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const [least, most] = await Promise.all([empty.add(round), full.add(round)]);
    costs.push({ empty: least, full: most });
  }
  await Promise.all([empty.context.close(), full.context.close()]);
  const [most, least] = [median(costs, 'full'), median(costs, 'empty')];
  return {
    line: `plan, a new order: ${most.toFixed(1)} ms in a plan of 119, ${least.toFixed(1)} ms in an empty one, ratio ${(most / least).toFixed(2)}`,
    fault:
      !(most / least < ORDER_LIMIT) &&
      `A new order costs ${ORDER_LIMIT} times as much in a full plan, or more.`,
  };
}

/** What drawing a plan costs: repainting its background, and adding an order in the full-screen editor. */
export const measure: Measure = async (bench) => [await painting(bench), await newOrder(bench)];
