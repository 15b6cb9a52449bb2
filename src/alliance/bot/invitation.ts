import { type ReponseApi, tenter } from '@/core/api';
import { champs, texte } from '@/core/lecture';

/** A code with the bot's installation link, or the reason of a refusal; the rest is empty. */
export type InvitationBot = Pick<ReponseApi, 'ok' | 'statut'> &
  Record<'code' | 'installation' | 'raison', string>;

/** Never fails. */
export async function demanderInvitation(alliance: number): Promise<InvitationBot> {
  const { statut, d } = await tenter('/api/discord/alliance', { body: { alliance } });
  const { installation, raison, ...lu } = champs(d);
  const code = texte(lu.code);
  return { ok: !!code, statut, code, installation: texte(installation), raison: texte(raison) };
}

/** What to tell someone who got no invitation. */
export const pasDInvitation = ({ raison }: InvitationBot) =>
  raison === 'gestion' ? 'bot.site.besoinEquipe' : 'plans.erreur';
