import { borner } from '@/core/borner';
import { hexRgb } from '@/core/couleur';
import { clarte, MER } from '@/map/imagerie/couleurs';
import type { CategoriePlan } from '../modele';

/** What is drawn on a map has the same colours in both themes. */
export const ENCRE = '#1A1712';
export const BLANC = '#FFFFFF';
export const OR = '#D9A441';
export const DEPART = '#2F6B3E';
export const ARRIVEE = '#B23A2A';
export const MER_PEINTE = `rgb(${MER})`;
export const MER_PROFONDE = '#0a2f4d';

/** How long a finger stays down to place a point. */
export const APPUI_LONG = 480;

export const ICONE_LIEU: Record<CategoriePlan, string> = {
  castle: 'Stronghold',
  town: 'Town',
  harbor: 'CrossingDock',
  crossing: 'CrossingDock',
  bridge: 'CrossingBridge',
  tunnel: 'CrossingTunnel',
  dragonsanctum: 'DragonlordSanctum',
};

export const iconeSiege = (niveau = 1) => `SOP_Level_0${borner(niveau, 1, 5)}`;

export const clairCol = (couleur: string) => clarte(couleur) > 165;

/** The ink that reads on a colour. */
export const encreSur = (couleur: string) => (clairCol(couleur) ? ENCRE : BLANC);

/** The outline that parts a symbol from the map: white, unless the symbol is all but white itself. */
export const cerneDe = (couleur: string) => (Math.min(...hexRgb(couleur)) > 220 ? '#5E574B' : BLANC);

function chasse(signe: string): number {
  const code = signe.codePointAt(0) ?? 0;
  if (code === 0xfe0f || code === 0x200d) return 0;
  if (code >= 0x1f000) return 1.25;
  if (code >= 0x2e80) return 1;
  if (code >= 0x2190 && code <= 0x2bff) return 1.05;
  if (signe >= 'A' && signe <= 'Z') return 0.68;
  if (signe === ' ') return 0.28;
  if ((code >= 0x400 && code <= 0x4ff) || (signe >= '0' && signe <= '9')) return 0.6;
  if ("iljtf.,'’-:;·()[]".includes(signe)) return 0.34;
  return signe === 'm' || signe === 'w' ? 0.82 : 0.57;
}

/** An estimate, in the unit of the size: a drawing can't measure its texts. */
export function largeurTexte(texte: string, taille: number, gras = false): number {
  let ems = 0;
  for (const signe of texte) ems += chasse(signe);
  return ems * taille * (gras ? 1.05 : 1);
}
