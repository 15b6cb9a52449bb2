import { createHash, randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export type Dossier = { base: string; secret: Buffer; liberer: () => void };

/** Takes the data folder for this process alone: two databases over the same files would destroy them. */
export async function prendreDossier(chemin: string): Promise<Dossier> {
  mkdirSync(chemin, { recursive: true, mode: 0o700 });
  const verrou = await verrouiller(realpathSync(chemin));
  return {
    base: join(chemin, 'base'),
    secret: lireSecret(join(chemin, 'secret')),
    liberer: () => verrou.close(),
  };
}

// A socket ends with its process, even when that one is killed; a lock file would stay behind
async function verrouiller(chemin: string) {
  const adresse = join(tmpdir(), `korvane-${createHash('sha256').update(chemin).digest('hex').slice(0, 16)}`);
  const repond = await new Promise<boolean>((resoudre) => {
    const essai = connect(adresse, () => resoudre(true)).on('error', () => resoudre(false));
    essai.unref();
  });
  if (repond) throw new Error(`The data in ${chemin} is in use: the services already run there.`);
  rmSync(adresse, { force: true });
  return new Promise<Server>((resoudre, rejeter) => {
    const serveur = createServer((prise) => prise.destroy()).on('error', rejeter);
    serveur.listen(adresse, () => resoudre(serveur)).unref();
  });
}

function lireSecret(fichier: string) {
  try {
    return readFileSync(fichier);
  } catch {
    const secret = randomBytes(32);
    writeFileSync(fichier, secret, { mode: 0o600 });
    return secret;
  }
}
