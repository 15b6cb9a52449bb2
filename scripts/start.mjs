// `npm start`: installs what is missing, builds the app when it changed, serves it with the local services.
import { startServices } from './services.mjs';
import { buildWeb, install, run, stop } from './setup.mjs';

await install();
const settings = await run('node', ['--import=./scripts/resolve.mjs', 'scripts/settings.ts']);
if (!settings.ok) stop(settings.output.trim());
await buildWeb();
startServices();
