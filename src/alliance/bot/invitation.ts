import { appel } from '@/core/api';
import { champs, texte } from '@/core/lecture';

/** A code with the bot's installation link, or the reason of a refusal; the rest is empty. */
export type InvitationBot = { code: string; installation: string; raison: string };

/** Never fails. */
export async function demanderInvitation(alliance: number): Promise<InvitationBot> {
  const d = champs(await appel('/api/discord/alliance', { alliance }));
  return { code: texte(d.code), installation: texte(d.installation), raison: texte(d.raison) };
}

/** What to tell someone who got no invitation. */
export const refusDe = ({ raison }: InvitationBot) =>
  raison === 'gestion' ? 'bot.site.besoinEquipe' : 'plans.erreur';
