import { tenter } from '@/core/api';
import { champs } from '@/core/lecture';
import { ecrireTexte, lireTexte } from '@/core/store';

// What a player began outside the app, in a mail or in a Discord chat, and ends here

export type EtatDesabonnement = 'ok' | 'reabonne' | 'erreur' | 'injoignable';
export type EtatLiaison = 'attente' | 'ok' | 'erreur' | 'expire' | 'injoignable';

/** Takes the address of a mail's link off the list, or with `undo` puts it back. */
export async function envoyerDesabonnement(u: string, t: string, undo: boolean): Promise<EtatDesabonnement> {
  if (!u || !t) return 'erreur';
  // the link itself says whose address it is
  const { statut, d } = await tenter('/api/desabonnement', { body: { u, t, undo }, auth: false });
  if (statut === 0 || statut >= 500) return 'injoignable';
  if (!champs(d).ok) return 'erreur';
  return undo ? 'reabonne' : 'ok';
}

/** The player and the code of the last link that worked on this device. */
const RELIE = 'kr-discord-relie';

/** Links the Discord account that the chat bot gave the code to with the signed-in player's. */
export async function relierDiscord(joueur: string, code: string): Promise<EtatLiaison> {
  if (!code) return 'erreur';
  const liaison = `${joueur} ${code}`;
  // a page that is loaded again: the service would answer that the code is spent
  if (lireTexte(RELIE) === liaison) return 'ok';
  const { ok, statut, d } = await tenter('/api/discord/relier', { body: { code } });
  if (statut === 0) return 'injoignable';
  if (statut === 410) {
    // spent, maybe by this very player, whose answer was lost
    if (champs(d).relie !== true) return 'expire';
  } else if (!ok) return 'erreur';
  ecrireTexte(RELIE, liaison);
  return 'ok';
}
