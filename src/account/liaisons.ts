import { apiBrut } from '@/core/api';

// What a player began outside the app, in a mail or in a Discord chat, and ends here

export type EtatDesabonnement = 'envoi' | 'ok' | 'reabonne' | 'erreur';
export type EtatLiaison = 'attente' | 'ok' | 'erreur' | 'expire';

/** Takes the address of a mail's link off the list, or with `undo` puts it back. */
export async function envoyerDesabonnement(u: string, t: string, undo: boolean): Promise<EtatDesabonnement> {
  if (!u || !t) return 'erreur';
  try {
    // the link itself says whose address it is
    const reponse = await apiBrut('/api/desabonnement', { body: { u, t, undo }, auth: false });
    if (!(await reponse.json()).ok) return 'erreur';
    return undo ? 'reabonne' : 'ok';
  } catch {
    return 'erreur';
  }
}

/** Links the Discord account that the chat bot gave the code to with the signed-in player's. */
export async function relierDiscord(code: string): Promise<EtatLiaison> {
  if (!code) return 'erreur';
  try {
    const { ok, status } = await apiBrut('/api/discord/relier', { body: { code } });
    if (ok) return 'ok';
    return status === 410 ? 'expire' : 'erreur';
  } catch {
    return 'erreur';
  }
}
