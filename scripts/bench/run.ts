import { chromium } from '@playwright/test';
import { demarrer } from '../../services/serveur';
import type { Measure } from './measure';

/** A measure is a file of its own and a line here. `npm run bench -- taps` runs one alone. */
const MEASURES: Record<string, () => Promise<{ measure: Measure }>> = {
  engine: () => import('./measures/engine'),
  advice: () => import('./measures/advice'),
  showcase: () => import('./measures/showcase'),
  size: () => import('./measures/size'),
  start: () => import('./measures/start'),
  taps: () => import('./measures/taps'),
  map: () => import('./measures/map'),
  plans: () => import('./measures/plans'),
};

const asked = process.argv.slice(2);
const unknown = asked.find((name) => !Object.hasOwn(MEASURES, name));
if (unknown) {
  console.error(`There is no measure "${unknown}": choose among ${Object.keys(MEASURES).join(', ')}.`);
  process.exit(1);
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
let failed = false;
for (const [name, load] of Object.entries(MEASURES)) {
  if (asked.length && !asked.includes(name)) continue;
  const { measure } = await load();
  const services = await demarrer({ port: 0, test: true });
  for (const { line, fault } of await measure({ browser, url: services.url })) {
    console.log(fault ? `${line}\n${fault}` : line);
    failed ||= Boolean(fault);
  }
  await services.arreter();
}
await browser.close();
process.exit(failed ? 1 : 0);
