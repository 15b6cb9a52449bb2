import { nombre, nombreOuNul, type Objet, objet, parmi, texte } from '@/core/lecture';

/** Highest first. */
export const RANGS = ['leader', 'coleader', 'council', 'member'] as const;
export type Rang = (typeof RANGS)[number];

export const RANG_EMOJI: Record<Rang, string> = { leader: '👑', coleader: '⚜️', council: '📜', member: '🛡️' };

export const STATUTS = ['actif', 'pause', 'parti'] as const;
export type Statut = (typeof STATUTS)[number];

export const STATUT_COULEUR: Record<Statut, string> = {
  actif: '#2E9E5B',
  pause: '#D99A00',
  parti: '#9A948A',
};

/** What a sheet can record; the bot speaks the app's own languages. */
export const LANGUES = ['fr', 'en', 'es', 'pt', 'de', 'it', 'ja', 'ru', 'tr', 'ar', 'zh'] as const;

export const GROUPE_MAX = 30;
export const NOTE_MAX = 300;

/** A member's sheet. */
export type MembreAlliance = {
  id: number;
  pseudo: string;
  rang: Rang;
  statut: Statut;
  groupe: string | null;
  langue: string | null;
  /** From and to in UTC: "22-6". */
  heures: string | null;
  bastion_x: number | null;
  bastion_y: number | null;
  puissance: number | null;
  note: string | null;
  /** May fill in the attendance in the chat. */
  pointeur: boolean;
  /** Their answers under the bot's plans of the last 30 days. */
  activite?: { reponses: number; plans: number; presents: number };
  arrive_le: string;
  /** Tied to a chat user. */
  discord: boolean;
};

/** What can be changed in a sheet: the app sends any of them, and the services read each. */
export type ChampFiche = Exclude<keyof MembreAlliance, 'id' | 'activite' | 'arrive_le' | 'discord'>;

export function lireMembre(m: Objet): MembreAlliance {
  const { activite } = m;
  return {
    id: nombre(m.id),
    pseudo: texte(m.pseudo),
    rang: parmi(RANGS, m.rang) ?? 'member',
    statut: parmi(STATUTS, m.statut) ?? 'actif',
    groupe: texte(m.groupe) || null,
    langue: texte(m.langue) || null,
    heures: texte(m.heures) || null,
    bastion_x: nombreOuNul(m.bastion_x),
    bastion_y: nombreOuNul(m.bastion_y),
    puissance: nombreOuNul(m.puissance),
    note: texte(m.note) || null,
    pointeur: m.pointeur === true,
    activite: objet(activite)
      ? {
          reponses: nombre(activite.reponses),
          plans: nombre(activite.plans),
          presents: nombre(activite.presents),
        }
      : undefined,
    arrive_le: texte(m.arrive_le),
    discord: Boolean(m.discord),
  };
}

/** What two spellings of a player's name have in common: its letters and numbers, of any script. */
export const norm = (nom: string) =>
  nom
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]/gu, '');
