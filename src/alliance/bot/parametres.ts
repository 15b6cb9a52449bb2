import { objet, objets, texte } from '@/core/lecture';
import { estJour } from '../jours';

export type Salon = { id: string; nom: string };

export type ParametresBot = {
  salons: Salon[];
  /** Where the daily form and report go. */
  gestion: string | null;
  /** Where longer reports go; null for the same. */
  kpi: string | null;
  langue: string;
  saisonDebut: string | null;
};

export function lireParametresBot(d: unknown): ParametresBot | null {
  if (!objet(d)) return null;
  return {
    salons: objets(d.salons, (salon) => ({ id: texte(salon.id), nom: texte(salon.nom) })),
    gestion: texte(d.gestion) || null,
    kpi: texte(d.kpi) || null,
    langue: texte(d.langue),
    saisonDebut: estJour(d.saisonDebut) ? d.saisonDebut : null,
  };
}
