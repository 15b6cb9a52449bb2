import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { createClient } from '@supabase/supabase-js';

// Written in this form, it tells Jest which tests depend on the services
type Options = Pick<import('../serveur').Options, 'dossier'> & {
  /** Settings, under their names in the environment. */
  env?: Record<string, string>;
  /** No job of the engine ends before `signaler('SIGUSR2')`. */
  retenus?: boolean;
};

export type Services = Awaited<ReturnType<typeof lancer>>;

const MOT_DE_PASSE = 'Vhagar-1';

/**
 * Starts the services for a test: with data in memory and the test controls, or with a data folder and as a
 * player starts them. They run in a process of their own, because Jest can't load the embedded database.
 */
export async function lancer({ dossier, env, retenus }: Options = {}) {
  const script = retenus ? 'services/essais/retenus.ts' : 'services/main.ts';
  const processus = spawn(process.execPath, ['--import', './scripts/resolve.mjs', script], {
    cwd: join(__dirname, '../..'),
    env: { ...process.env, PORT: '0', KORVANE_TEST: dossier ? '' : '1', KORVANE_DONNEES: dossier, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const fin = new Promise((resoudre) => processus.once('close', resoudre));
  let erreurs = '';
  processus.stderr.on('data', (texte) => {
    erreurs += texte;
  });
  let url = '';
  for await (const ligne of createInterface(processus.stdout)) {
    url = /^Korvane is at (.*)/.exec(ligne)?.[1] ?? '';
    if (url) break;
  }
  if (!url) {
    await fin;
    throw new Error(erreurs);
  }
  processus.stdout.resume();

  /** Calls a test control: with a body it sets, without one it reads. */
  async function controler(chemin: string, corps?: unknown) {
    const reponse = await fetch(`${url}/__test/${chemin}`, {
      method: corps === undefined ? 'GET' : 'POST',
      body: JSON.stringify(corps),
    });
    if (!reponse.ok) throw new Error(`${chemin}: ${reponse.status} ${await reponse.text()}`);
    return reponse.status === 204 ? null : reponse.json();
  }

  /** A device: the hosted service's client as the app makes it, with a store of its own. */
  function client() {
    const garde = new Map<string, string>();
    return createClient(url, 'public-key', {
      auth: {
        flowType: 'pkce',
        autoRefreshToken: false,
        detectSessionInUrl: false,
        storage: {
          getItem: (cle) => garde.get(cle) ?? null,
          setItem: (cle, valeur) => void garde.set(cle, valeur),
          removeItem: (cle) => void garde.delete(cle),
        },
      },
    });
  }

  let joueurs = 0;

  return {
    url,
    controler,
    client,

    /** A player with a new account, signed in. */
    async joueur() {
      const entree = { email: `joueur${++joueurs}@example.org`, password: MOT_DE_PASSE };
      const { id } = await controler('comptes', { ...entree, pseudo: `Joueur ${joueurs}` });
      const supabase = client();
      const { data } = await supabase.auth.signInWithPassword(entree);
      return { id: id as string, ...entree, supabase, jeton: data.session?.access_token ?? '' };
    },

    signaler: (signal: NodeJS.Signals) => processus.kill(signal),

    async arreter(signal: NodeJS.Signals = 'SIGTERM') {
      processus.kill(signal);
      await fin;
      // The services report there what they didn't expect
      if (erreurs) throw new Error(erreurs);
    },
  };
}
