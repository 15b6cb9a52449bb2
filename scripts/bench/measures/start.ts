import { type Browser, chromium } from '@playwright/test';
import { demarrer } from '../../services/serveur';
import { tapRoster } from './taps';

const LOADS = 15;
const LIMIT = 1.5;
const TAP_LIMIT = 1.3;

type Cost = { script: number; memory: number };

/** Opens the app on a fresh device, on a processor slowed four times, until its first button shows. */
async function load(browser: Browser, url: string): Promise<Cost> {
  const context = await browser.newContext({ viewport: { width: 412, height: 860 }, locale: 'fr-FR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // what else the machine does isn't counted
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(url);
  // Asked from outside: a script that waits in the page would be measured with it
  const stands = { expression: "document.querySelector('#root [role=button]') !== null" };
  while (!(await session.send('Runtime.evaluate', stands)).result.value) await page.waitForTimeout(20);
  const { metrics } = await session.send('Performance.getMetrics');
  await context.close();
  const read = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? Number.NaN;
  return { script: read('ScriptDuration') * 1000, memory: read('JSHeapUsedSize') / 1e6 };
}

const median = <K extends string>(costs: Record<K, number>[], of: K) =>
  costs.map((cost) => cost[of]).sort((a, b) => a - b)[Math.floor(costs.length / 2)] as number;

const own = await demarrer({ port: 0, test: true });
const empty = await demarrer({ port: 0, test: true, application: 'dist/bench' });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
const costs: Record<'own' | 'empty', Cost[]> = { own: [], empty: [] };
for (let i = 0; i < LOADS; i++) {
  costs.own.push(await load(browser, own.url));
  costs.empty.push(await load(browser, empty.url));
}
const taps = await tapRoster(browser, own.url);
await browser.close();

let heavy = false;
for (const [of, unit] of [
  ['script', 'ms'],
  ['memory', 'MB'],
] as const) {
  const [ours, least] = [median(costs.own, of), median(costs.empty, of)];
  heavy ||= !(ours / least < LIMIT);
  console.log(
    `${of}: ${ours.toFixed(0)} ${unit}, empty app ${least.toFixed(0)} ${unit}, ratio ${(ours / least).toFixed(2)}`,
  );
}
if (heavy) console.log(`The start costs ${LIMIT} times that of an empty app or more.`);

const [all, one] = [median(taps, 'all'), median(taps, 'one')];
const slow = !(all / one < TAP_LIMIT);
console.log(
  `tap on a dragon's level: ${all.toFixed(1)} ms with every dragon recorded, ${one.toFixed(1)} ms with one, ratio ${(all / one).toFixed(2)}`,
);
if (slow) console.log(`A tap costs ${TAP_LIMIT} times as much with every dragon recorded, or more.`);
process.exit(heavy || slow ? 1 : 0);
