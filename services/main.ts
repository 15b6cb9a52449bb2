import { join } from 'node:path';
import { garderDessins } from '../pictures/site';
import { lireDeploiement } from './deploiement/reglages';
import { demarrer } from './serveur';

const { PORT = '4310', KORVANE_DONNEES = 'services/donnees', KORVANE_TEST } = process.env;
const test = KORVANE_TEST === '1';

// The log's reader may stop before the services do: what can't be written is no reason to end
for (const sortie of [process.stdout, process.stderr]) sortie.on('error', () => {});

try {
  const deploiement = lireDeploiement(process.env);
  // Drawn while the database opens, which takes some seconds too
  if (!test) garderDessins(join(KORVANE_DONNEES, 'dessins'));
  const { url, arreter } = await demarrer({
    port: Number(PORT),
    dossier: test ? undefined : KORVANE_DONNEES,
    test,
    deploiement,
  });
  console.log(`Korvane is at ${url}`);
  console.log(
    deploiement
      ? `It serves ${deploiement.origine}, with the accounts of ${deploiement.projet}.`
      : 'No mail is sent: the link that confirms an account or resets a password will stand here.',
  );
  for (const signal of ['SIGINT', 'SIGTERM'])
    process.once(signal, () => arreter().then(() => process.exit()));
} catch (erreur) {
  const { code, message } = erreur as NodeJS.ErrnoException;
  console.error(
    code === 'EADDRINUSE'
      ? `Port ${PORT} is in use: stop what runs there, or choose another with PORT=${Number(PORT) + 1}.`
      : `The services could not start. ${message}`,
  );
  process.exit(1);
}
