import type { ReponseApi } from '@/core/api';
import { nombre, objet } from '@/core/lecture';
import type { Cle } from '@/i18n/catalogues';
import type { Traduction } from '@/i18n/intl';

export const JOURS = ['lun', 'mar', 'mer', 'jeu', 'ven', 'sam', 'dim'] as const;
export const STYLES = ['attack', 'defense', 'rally', 'farm', 'pillar'] as const;

export type Fiche = {
  pseudo: string;
  power: string;
  days: string[];
  hoursLocal: number[];
  tzOffset: number;
  playstyles: string[];
  note: string;
};

/** What the code has opened. */
export type Acces = { code: string; allie: boolean };

export const bornerFuseau = (heures: number) => Math.min(14, Math.max(-12, heures));

/** `retard` is the device's, in minutes behind UTC. */
export const ficheVide = (retard: number): Fiche => ({
  pseudo: '',
  power: '',
  days: [],
  hoursLocal: [],
  tzOffset: bornerFuseau(0 - Math.round(retard / 60)),
  playstyles: [],
  note: '',
});

const croissantes = (heures: number[]) => [...heures].sort((a, b) => a - b);

export const heuresUtc = ({ hoursLocal, tzOffset }: Fiche) =>
  croissantes(hoursLocal.map((heure) => (heure - tzOffset + 24) % 24));

export const candidatureFaction = (code: string, fiche: Fiche) => ({
  code,
  ...fiche,
  power: Number(fiche.power),
  hoursLocal: croissantes(fiche.hoursLocal),
  hoursUtc: heuresUtc(fiche),
});

/** Only the services can say that a code is wrong: without their word the check has failed. */
export function lireVerdict({ statut, d }: ReponseApi) {
  if (!objet(d) || statut >= 500 || typeof d.ok !== 'boolean') return { genre: 'echec' } as const;
  if (d.ok) return { genre: 'ouvert', allie: d.tier === 'ally' } as const;
  if (d.locked) return { genre: 'bloque', secondes: Math.max(1, nombre(d.wait) || 300) } as const;
  return { genre: 'faux', reste: typeof d.remaining === 'number' ? d.remaining : 0 } as const;
}

const REFUS: Partial<Record<number, Cle>> = {
  429: 'faction.err.rate',
  403: 'faction.err.code',
  400: 'faction.needPseudo',
};

/** Why a form wasn't taken. A network that refuses it on its way says nothing of the code. */
export const refusDe = ({ statut, d }: ReponseApi): Cle => (objet(d) && REFUS[statut]) || 'faction.sendErr';

export const deuxChiffres = (n: number) => `${n}`.padStart(2, '0');

export const duree = (secondes: number, t: Traduction['t']) =>
  secondes < 60
    ? t('faction.waitSeconds', { s: secondes })
    : t('faction.waitMinutes', { min: Math.floor(secondes / 60), s: deuxChiffres(secondes % 60) });
