import { champs, nombre, objet, parmi, texte } from '@/core/lecture';
import { ROLES, type Role } from '../alliance';

export type ServeurDiscord = {
  nom: string;
  /** The bot has every permission that it needs. */
  droits: boolean;
  salons: boolean;
  boost: number;
  /** The day of the last validated check-in; may be empty. */
  dernierPointage: string;
  guide: boolean;
};

export type EtatBotAlliance = {
  role: Role | null;
  aUnChef: boolean;
  peutPrendre: boolean;
  botDispo: boolean;
  serveur: ServeurDiscord | null;
  etat: {
    relie: boolean;
    salonGestion: string;
    membres: number;
    rolesDonnes: number;
    /** false when the bot's own role sits too low. */
    rangBot: boolean;
    pointeurs: number;
    relies: number;
    plansPublies: number;
  };
};

export function lireEtatBot(d: unknown): EtatBotAlliance | null {
  if (!objet(d)) return null;
  const { serveur } = d;
  const etat = champs(d.etat);
  return {
    role: parmi(ROLES, d.role),
    aUnChef: d.aUnChef === true,
    peutPrendre: d.peutPrendre === true,
    botDispo: d.botDispo === true,
    serveur: objet(serveur)
      ? {
          nom: texte(serveur.nom),
          droits: serveur.droits === true,
          salons: serveur.salons === true,
          boost: nombre(serveur.boost),
          dernierPointage: texte(serveur.dernierPointage),
          guide: Boolean(serveur.guide),
        }
      : null,
    etat: {
      relie: etat.relie === true,
      salonGestion: texte(etat.salonGestion),
      membres: nombre(etat.membres),
      rolesDonnes: nombre(etat.rolesDonnes),
      rangBot: etat.rangBot !== false,
      pointeurs: nombre(etat.pointeurs),
      relies: nombre(etat.relies),
      plansPublies: nombre(etat.plansPublies),
    },
  };
}

/** The steps of the set-up in their order, each with whether it is done and whether only a leader can do it. */
export function etapesDe({ aUnChef, etat }: EtatBotAlliance) {
  const etapes = [
    // The state is only read for an accepted member
    { cle: 'alliance', fait: true, chef: false },
    { cle: 'gestion', fait: aUnChef, chef: true },
    { cle: 'inviter', fait: etat.relie, chef: true },
    { cle: 'lier', fait: etat.relie, chef: true },
    { cle: 'salons', fait: etat.relie && etat.salonGestion !== '', chef: true },
    { cle: 'membres', fait: etat.membres > 0, chef: true },
    { cle: 'roles', fait: etat.rolesDonnes > 0, chef: true },
    { cle: 'rangBot', fait: false, chef: true },
    { cle: 'pointeurs', fait: etat.pointeurs > 0, chef: true },
    { cle: 'relies', fait: etat.membres > 0 && 5 * etat.relies >= 3 * etat.membres, chef: false },
    { cle: 'plan', fait: etat.plansPublies > 0, chef: false },
  ] as const;
  return etapes.filter(({ cle }) => cle !== 'rangBot' || !etat.rangBot);
}

export type EtapeBot = ReturnType<typeof etapesDe>[number];
