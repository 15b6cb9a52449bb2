// `npm run dev`: the app with live reload, the local services beside it.
import { accompany, startServices } from './services.mjs';
import { env, install } from './setup.mjs';

await install();
startServices();
// The bundler serves the app from a port of its own, so the app is told where the services are
const services = `http://localhost:${env.PORT ?? 4310}`;
accompany('expo', ['start', '--web'], {
  env: { EXPO_PUBLIC_SITE_URL: services, EXPO_PUBLIC_SUPABASE_URL: services, ...env },
});
