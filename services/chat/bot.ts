import type { Salon } from '@/alliance/bot/parametres';
import type { RoleDiscord } from '@/alliance/bot/salons';
import type { Sql } from '../base';
import type { Services } from '../echange';
import { botLocal } from './botLocal';

export type Usager = {
  id: string;
  nom: string;
  surnom: string | null;
  roles: string[];
  /** Nobody may rename the owner. */
  proprietaire: boolean;
};

/** What the bot changes of a user. */
export type Habit = Pick<Usager, 'id' | 'roles' | 'surnom'>;

/** A chat server as the bot sees it. */
export type ServeurChat = {
  id: string;
  nom: string;
  boost: number;
  /** The bot may manage channels and roles; manage nicknames; read who is there. */
  droits: boolean;
  pseudos: boolean;
  liste: boolean;
  /** Its own role stands above the others. */
  ordre: boolean;
  /** Where its permissions are changed. */
  reinviter: string;
  salons: Salon[];
  roles: RoleDiscord[];
  usagers: Usager[];
};

/** With `plan`, the three answers stand under it. The pictures are PNG files. */
type Message = { texte: string; plan?: string; images?: Uint8Array[] };

/** Readers and writers are ids of roles and users, or null for everybody who gets there. */
export type SalonVoulu = {
  nom: string;
  categorie: string;
  lecteurs: string[] | null;
  auteurs: string[] | null;
};

/** All that the services ask of a chat service. What its users do comes back through `alliances/commandes`. */
export interface Bot {
  /** Where the bot is added to a chat server. */
  installation: string;
  serveur(id: string): Promise<ServeurChat | null>;
  /** Gives the message's id. It takes the place of `ancien`, if that is still there. */
  poster(salon: string, message: Message, ancien?: string | null): Promise<string>;
  /** Takes the answers away from under the messages of this plan. */
  clore(serveur: string, plan: string): Promise<void>;
  /** Gives the users who got theirs: the others take no private messages, or are gone. */
  ecrireEnPrive(messages: { usager: string; texte: string }[]): Promise<Set<string>>;
  /** Changes the channel `id`, or makes one; gives its id. */
  poserSalon(serveur: string, salon: SalonVoulu, id?: string): Promise<string>;
  creerRole(serveur: string, nom: string): Promise<string>;
  habiller(habits: Habit[]): Promise<void>;
}

/** The bot for the time of a transaction; null where the services run without one. */
export const botDe = (sql: Sql, { reglages, origine }: Services): Bot | null =>
  reglages.chat ? botLocal(sql, origine) : null;
