import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
// Only a type, but Jest then knows which tests hang on the services
import type { Options } from '../serveur';

type Reglages = { dossier?: string; test?: Options['test'] };

/**
 * Starts the services for a test, in a process of their own as for a player: Jest's modules can't load the
 * embedded database.
 */
export async function lancer({ dossier, test = true }: Reglages = {}) {
  const racine = join(__dirname, '../..');
  const processus = spawn(process.execPath, ['--import', './scripts/resolve.mjs', 'services/main.ts'], {
    cwd: racine,
    env: { ...process.env, PORT: '0', KORVANE_TEST: test ? '1' : '', KORVANE_DONNEES: dossier },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const fin = new Promise((resoudre) => processus.once('exit', resoudre));
  let url = '';
  for await (const ligne of createInterface(processus.stdout)) {
    url = /^Korvane is at (.*)/.exec(ligne)?.[1] ?? '';
    if (url) break;
  }
  if (!url) throw new Error('The services did not start');
  processus.stdout.resume();

  return {
    url,
    arreter: async () => {
      processus.kill();
      await fin;
    },
    /** Calls a test control: with a body it sets, without one it reads. */
    controler: async (chemin: string, corps?: unknown) => {
      const reponse = await fetch(`${url}/__test/${chemin}`, {
        method: corps === undefined ? 'GET' : 'POST',
        body: JSON.stringify(corps),
      });
      if (!reponse.ok) throw new Error(`${chemin}: ${await reponse.text()}`);
      return reponse.status === 204 ? null : reponse.json();
    },
  };
}
