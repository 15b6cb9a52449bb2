import { setTimeout } from 'node:timers/promises';
import { forces } from '@/composer/forces';
import { signer } from '@/composer/presentoir/signature';
import { champs } from '@/core/lecture';
import type { Services } from '../../echange';
import { BaseAbsente, signaler } from '../../signaler';
import { annoncer } from '../annonce';
import { attendre, type Tache } from '../taches';

/** A request sent again after a lost answer is the same job, and is delivered once. */
const suivies = new WeakSet<Tache>();

/** In milliseconds, between two tries to reach a deployment's database that is away. */
const PAUSE = 3000;

async function insister(ecrire: () => Promise<unknown>) {
  for (;;) {
    try {
      return await ecrire();
    } catch (erreur) {
      if (!(erreur instanceof BaseAbsente)) throw erreur;
      await setTimeout(PAUSE);
    }
  }
}

type Joueur = { id: string; email: string };

/** Waits for a showcase, leaves it where its player's devices find it, and mails them if they wish. */
async function livrer(services: Services, joueur: Joueur, demande: Record<string, unknown>, tache: Tache) {
  const fin = await attendre(tache);
  const rapport = fin.etat === 'prete' ? champs(fin.resultat) : { erreur: true };
  if (rapport.erreur) return;
  // By the job's id a device knows a creation that it has already
  const presentoir = JSON.stringify({ ...rapport, tache: tache.id, forces: forces(demande) });
  await insister(() =>
    services.base.query(
      `insert into public.presentoir_resultats (user_id, sig, niveau50, presentoir) values ($1, $2, $3, $4)
       on conflict (user_id) do update
         set cree = now(), sig = excluded.sig, niveau50 = excluded.niveau50, presentoir = excluded.presentoir`,
      [joueur.id, signer(demande), demande.niveau50 === true, presentoir],
    ),
  );
  if (demande.mail === true) await annoncer(services, joueur, demande.lang, '/reco?mode=auto');
}

/** Has a showcase delivered once it is ready. */
export function remettre(services: Services, joueur: Joueur, demande: Record<string, unknown>, tache: Tache) {
  if (suivies.has(tache)) return;
  suivies.add(tache);
  livrer(services, joueur, demande, tache).catch(signaler);
}
