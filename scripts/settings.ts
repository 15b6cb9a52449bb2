// Before `npm start` builds the app, which takes minutes: names what its services will lack.
import { existsSync } from 'node:fs';
import { lireDeploiement } from '../services/deploiement/reglages';

// The build also reads these, the first of them before the others; the services don't
const FILES = ['.env.production.local', '.env.local', '.env.production', '.env'];

const env = { ...process.env };
if (!env.EXPO_NO_DOTENV) for (const file of FILES.filter(existsSync)) process.loadEnvFile(file);
try {
  lireDeploiement(env, process.env.EXPO_PUBLIC_SUPABASE_URL);
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}
