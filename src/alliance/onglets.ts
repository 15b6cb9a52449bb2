import type { ReactElement, ReactNode } from 'react';
import type { Gestion } from './useGestion';

export const ONGLETS = ['membres', 'roles', 'pointage', 'kpi', 'equipe'] as const;
export type Onglet = (typeof ONGLETS)[number];

export type Ligne = { cle: string; rendu(): ReactElement };

/** What a tab puts into the manager's one list. */
export type ContenuOnglet = {
  avant: ReactNode;
  lignes: readonly Ligne[];
  vide?: ReactElement;
  apres?: ReactNode;
  pied?: ReactNode;
};

/** A tab with a read of its own makes it only while `actif`, and again when a pull raises `tour`. */
export type EntreesOnglet = { gestion: Gestion; actif: boolean; tour: number };
