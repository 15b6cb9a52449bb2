import { createHash, randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, realpathSync, rmSync, statfsSync, writeFileSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

type Dossier = {
  /** The database's own folder; undefined keeps it in memory. */
  base?: string;
  /** Signs the tokens: it outlives the process, so that players stay signed in. */
  secret: Buffer;
  /** Fails before the disk is full: a database that finds no room for a write never answers again. */
  assurerPlace: () => void;
  liberer: () => void;
};

const PLACE_MINIMALE = 100e6;

export const sansDossier = (): Dossier => ({
  secret: randomBytes(32),
  assurerPlace() {},
  liberer() {},
});

/** Takes the data folder for this process alone: two databases over the same files would destroy them. */
export async function prendreDossier(chemin: string): Promise<Dossier> {
  mkdirSync(chemin, { recursive: true, mode: 0o700 });
  const assurerPlace = () => {
    const { bavail, bsize } = statfsSync(chemin);
    if (bavail * bsize < PLACE_MINIMALE)
      throw new Error('The disk is full: free some space, then try again.');
  };
  assurerPlace();
  const verrou = await verrouiller(realpathSync(chemin));
  return {
    base: join(chemin, 'base'),
    secret: lireSecret(join(chemin, 'secret')),
    assurerPlace,
    liberer: () => verrou.close(),
  };
}

// A socket ends with its process, even when that one is killed; a lock file would stay behind
async function verrouiller(chemin: string) {
  const marque = createHash('sha256').update(chemin).digest('hex').slice(0, 16);
  const adresse = join(tmpdir(), `korvane-${marque}`);
  const prise = await new Promise<boolean>((resoudre) => {
    const essai = connect(adresse, () => {
      essai.destroy();
      resoudre(true);
    });
    essai.on('error', () => resoudre(false));
  });
  if (prise) throw new Error(`Other services are using the data in ${chemin}: stop them, then try again.`);
  rmSync(adresse, { force: true });
  return new Promise<Server>((resoudre, rejeter) => {
    const serveur = createServer((visite) => visite.destroy()).on('error', rejeter);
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
