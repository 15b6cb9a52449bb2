import { setTimeout } from 'node:timers/promises';
import { forces } from '@/composer/forces';
import { signer } from '@/composer/presentoir/signature';
import { champs } from '@/core/lecture';
import type { Services } from '../../echange';
import { signaler } from '../../signaler';
import { annoncer, langueDuMail } from '../annonce';
import { attendre, livrer, type Tache } from '../taches';

/** A request sent again after a lost answer is the same job, and is delivered once. */
const suivies = new WeakSet<Tache>();

/** A deployment's database may be away for a while: so many tries, so many milliseconds apart. */
const ESSAIS = 200;
const PAUSE = 3000;
/** Whether the database will never take a row: its request was made by hand, or its player is gone. */
const estRefusee = (erreur: unknown) => /^2[23]/.test(String(champs(erreur).code));

async function insister(ecrire: () => Promise<unknown>, essais: number) {
  for (let essai = 1; ; essai++) {
    try {
      return await ecrire();
    } catch (erreur) {
      if (essai === essais || estRefusee(erreur)) throw erreur;
      await setTimeout(PAUSE);
    }
  }
}

type Joueur = { id: string; email: string };

/** What goes with a showcase. `langue`: that of the mail, if the player wants one. */
type Envoi = { sig: string; niveau50: boolean; forces: string; langue?: string };

/** Waits for a showcase, and leaves it where its player's devices find it. Tells whether there is one. */
async function suivre(services: Services, joueur: Joueur, envoi: Envoi, tache: Tache) {
  const fin = await attendre(tache);
  if (fin.etat !== 'prete') return false;
  const rapport = champs(fin.resultat);
  if (rapport.erreur) return false;
  const { sig, niveau50, forces } = envoi;
  const ecrire = () =>
    services.base.query(
      `insert into public.presentoir_resultats (user_id, sig, niveau50, presentoir) values ($1, $2, $3, $4)
     on conflict (user_id) do update
       set cree = now(), sig = excluded.sig, niveau50 = excluded.niveau50, presentoir = excluded.presentoir`,
      // By the job's id a device knows a creation that it has already
      [joueur.id, sig, niveau50, JSON.stringify({ ...rapport, tache: tache.id, forces })],
    );
  await livrer(joueur.id, () => insister(ecrire, services.deploye ? ESSAIS : 1));
  return true;
}

/** In signs, as the table takes it: a request made by hand may have a hundred times as much. */
const SIG_MAX = 20_000;

/** What is kept of a request for a showcase until it is ready: the whole may take megabytes. Null when it can't be delivered. */
export function lireEnvoi(demande: Record<string, unknown>): Envoi | null {
  const sig = signer(demande);
  if (sig.length > SIG_MAX) return null;
  return {
    sig,
    niveau50: demande.niveau50 === true,
    forces: forces(demande),
    langue: demande.mail === true ? langueDuMail(demande.lang) : undefined,
  };
}

/** Has a showcase delivered once it is ready. */
export function remettre(services: Services, joueur: Joueur, envoi: Envoi, tache: Tache) {
  if (suivies.has(tache)) return;
  suivies.add(tache);
  const { langue } = envoi;
  suivre(services, joueur, envoi, tache)
    // A mail may take a minute: by then nothing holds the showcase
    .then(async (livree) => {
      if (livree && langue) await annoncer(services, joueur, langue, '/reco?mode=auto');
    })
    .catch((erreur) => estRefusee(erreur) || signaler(erreur));
}
