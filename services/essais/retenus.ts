// For tests of a deployment, which has no controls: the services, with the engine's jobs held back until SIGUSR2.
import { retenir } from '../moteur/taches';

retenir(true);
process.on('SIGUSR2', () => retenir(false));
await import('../main');
