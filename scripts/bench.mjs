// `npm run bench`: what the app costs at its start, beside an empty app on the same ground, and what a tap on
// the roster costs as it grows.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { chromium } from './chromium.mjs';
import { accompany } from './services.mjs';
import { buildWeb, env, explain, install, run, stop } from './setup.mjs';

await install();
const browser = await chromium();
if (!browser) process.exit(1);
await buildWeb();

// The same page as the app's, with another bundle
rmSync('dist/bench', { recursive: true, force: true });
mkdirSync('dist/bench', { recursive: true });
const { ok, output } = await run('expo', [
  'export:embed',
  '--platform=web',
  '--dev=false',
  '--entry-file=scripts/bench/main.tsx',
  '--bundle-output=dist/bench/main.js',
  '--assets-dest=dist/bench',
]);
if (!ok) stop(explain(output, 'The empty app could not be built.'));
const page = readFileSync('dist/web/index.html', 'utf8');
writeFileSync('dist/bench/index.html', page.replace(/src="[^"]+\.js"/, 'src="/main.js"'));

accompany('node', ['--import', './scripts/resolve.mjs', 'scripts/bench/measure.ts'], {
  env: { ...env, CHROMIUM: browser },
});
