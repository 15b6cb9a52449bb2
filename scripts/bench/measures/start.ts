import { readFileSync } from 'node:fs';
import type { Browser } from '@playwright/test';
import { demarrer } from '../../../services/serveur';
import { env, explain, run, stop } from '../../setup.mjs';
import { type Measure, median } from '../measure';
import { PHONE } from '../page';

const LOADS = 15;
/** Guards: script time stood at 1.5 itself when both apps were first built alike, so its own is a tenth above that. */
const LIMITS = { script: 1.65, memory: 1.5 };

type Cost = { script: number; memory: number };

/** Opens the app on a fresh device, on a processor slowed four times, until its first button shows. */
async function load(browser: Browser, url: string): Promise<Cost> {
  const context = await browser.newContext(PHONE);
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

/** Built as the app itself is, but for its entry. */
async function buildEmptyApp() {
  const { ok, output } = await run('expo', ['export', '--platform=web', '--output-dir=dist/bench'], {
    env: Object.assign({ EMPTY_APP: '1' }, env),
  });
  if (!ok) stop(explain(output, 'The empty app could not be built.'));
  // the page names its script by what that holds
  const [empty, own] = ['bench', 'web'].map((folder) => readFileSync(`dist/${folder}/index.html`, 'utf8'));
  if (empty === own) stop('The empty app came out as the app itself: see metro.config.js.');
}

/** What the app costs at its start, beside an empty app on the same ground. */
export const measure: Measure = async ({ browser, url }) => {
  await buildEmptyApp();
  const empty = await demarrer({ port: 0, test: true, application: 'dist/bench' });
  const costs: Record<'own' | 'empty', Cost[]> = { own: [], empty: [] };
  for (let i = 0; i < LOADS; i++) {
    costs.own.push(await load(browser, url));
    costs.empty.push(await load(browser, empty.url));
  }
  await empty.arreter();

  const figure = (of: keyof Cost, unit: string) => {
    const [ours, least] = [median(costs.own, of), median(costs.empty, of)];
    return {
      line: `${of}: ${ours.toFixed(0)} ${unit}, empty app ${least.toFixed(0)} ${unit}, ratio ${(ours / least).toFixed(2)}`,
      fault:
        !(ours / least < LIMITS[of]) && `The start costs ${LIMITS[of]} times that of an empty app or more.`,
    };
  };
  return [figure('script', 'ms'), figure('memory', 'MB')];
};
