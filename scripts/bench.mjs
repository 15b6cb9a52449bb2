// `npm run bench`: builds the app and runs the measures of bench/run.ts, or those that are named.
import { chromium } from './chromium.mjs';
import { accompany } from './services.mjs';
import { buildWeb, env, install } from './setup.mjs';

await install();
const browser = await chromium();
if (!browser) process.exit(1);
await buildWeb();

accompany('node', ['--import', './scripts/resolve.mjs', 'scripts/bench/run.ts', ...process.argv.slice(2)], {
  env: { ...env, CHROMIUM: browser },
});
