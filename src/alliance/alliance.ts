import { champs, nombre, objet, objets, parmi, texte } from '@/core/lecture';
import { intlLocale } from '@/i18n/messages';
import { COULEUR } from '@/servers/alliances';
import { lireMembre, type MembreAlliance } from './membres';

/** The locale in which the manager writes numbers and dates. */
export const langueDates = intlLocale;

/** The places of the leadership team, highest first. */
export const ROLES = ['leader', 'coleader', 'council'] as const;
export type Role = (typeof ROLES)[number];

/** Lead access; any role gives write access. */
export const dirige = (role: Role | null) => role === 'leader' || role === 'coleader';

export type GestionnaireAlliance = { user: string; pseudo: string; role: Role; moi: boolean };

/** The manager's read. Its three lists are empty for a viewer without a role. */
export type AllianceGeree = {
  /** `discord`: the bot is linked, which a server's alliance calls `bot`. */
  alliance: {
    id: number;
    tag: string;
    name: string | null;
    color: string;
    serveur: number;
    discord: boolean;
  };
  role: Role | null;
  connecte: boolean;
  aUnChef: boolean;
  peutPrendre: boolean;
  /** The viewer is accepted, but their account names another server. */
  absent: boolean;
  /** The whole team is away: when a member may take charge. Null while it isn't, or for an outsider. */
  reprise: string | null;
  /** The services have a bot that could be linked. */
  botDispo: boolean;
  membres: MembreAlliance[];
  /** The plans that the bot published in the last 30 days. */
  plansSuivis: number;
  equipe: GestionnaireAlliance[];
  /** The accepted accounts outside the team. */
  comptes: { user: string; pseudo: string }[];
};

export function lireAllianceGeree(valeur: unknown): AllianceGeree | null {
  const d = champs(valeur);
  const { alliance } = d;
  if (!objet(alliance)) return null;
  return {
    alliance: {
      id: nombre(alliance.id),
      tag: texte(alliance.tag),
      name: texte(alliance.name) || null,
      color: COULEUR.test(texte(alliance.color)) ? texte(alliance.color) : '#888888',
      serveur: nombre(alliance.serveur),
      discord: alliance.discord === true,
    },
    role: parmi(ROLES, d.role),
    connecte: d.connecte === true,
    aUnChef: d.aUnChef === true,
    peutPrendre: d.peutPrendre === true,
    absent: d.absent === true,
    reprise: texte(d.reprise) || null,
    botDispo: d.botDispo !== false,
    membres: objets(d.membres, lireMembre),
    plansSuivis: nombre(d.plansSuivis),
    equipe: objets(d.equipe, (e) => {
      const role = parmi(ROLES, e.role);
      return role && { user: texte(e.user), pseudo: texte(e.pseudo), role, moi: e.moi === true };
    }),
    comptes: objets(d.comptes, (c) => ({ user: texte(c.user), pseudo: texte(c.pseudo) })),
  };
}

export const nomAlliance = ({ alliance }: AllianceGeree) => alliance.name ?? `[${alliance.tag}]`;

/** The active members who answered fewer than half of the bot's plans. One plan proves nothing. */
export const aRelancer = ({ membres, plansSuivis }: Pick<AllianceGeree, 'membres' | 'plansSuivis'>) =>
  membres.filter(
    ({ statut, activite }) =>
      statut === 'actif' && plansSuivis >= 2 && (activite?.reponses ?? 0) / plansSuivis < 0.5,
  );
