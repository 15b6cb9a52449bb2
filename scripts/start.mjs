// `npm start`: installs what is missing, builds the app when it changed, serves it with the local services.
import { startServices } from './services.mjs';
import { buildWeb, install } from './setup.mjs';

await install();
await buildWeb();
startServices();
