import { champs, nombre, nombreOuNul, type Objet, objets, texte, textes } from '@/core/lecture';
import { pourcentage } from '@/i18n/typographie';
import { estJour } from '../jours';

export const PERIODES = ['jour', 'semaine', 'mois', 'saison'] as const;
export type Periode = (typeof PERIODES)[number];

export type MembreKpi = {
  id: number;
  pseudo: string;
  groupe: string | null;
  /** An absence counts as 0, an excused day not at all. */
  participation: number | null;
  /** Relocations made, of those asked. */
  teleOk: number;
  teleDemande: number;
  /** The recorded days that count for them: an excused one doesn't. */
  jours: number;
  absences: number;
  excuses: number;
  /** Days on which they took part, of those on which they had said they would. */
  tenu: number;
  ditPresent: number;
};

type Classe = { pseudo: string; participation: number | null };

/** An alliance's figures over a period. A percentage is null when nothing was recorded for it. */
export type BilanKpi = {
  debut: string;
  fin: string;
  jours: number;
  joursPointes: number;
  plans: number;
  /** Who recorded the attendance. */
  par: string[];
  participation: number | null;
  /** The participation of the period before. */
  precedent: number | null;
  teleport: number | null;
  /** Who took part at least once, and how much they did without their absences. */
  presents: number;
  total: number;
  participationPresents: number | null;
  actifs: number;
  fiabilite: number | null;
  top: Classe[];
  aRelancer: Classe[];
  absents: { pseudo: string; absences: number }[];
  excuses: { pseudo: string }[];
  nonTenus: { pseudo: string }[];
  membres: MembreKpi[];
};

const lireNom = (m: Objet) => ({ pseudo: texte(m.pseudo) });
const lireClasse = (m: Objet): Classe => ({ ...lireNom(m), participation: nombreOuNul(m.participation) });

/** From the whole answer to `?kpi=`. */
export function lireBilan(valeur: unknown): BilanKpi | null {
  const kpi = champs(champs(valeur).kpi);
  if (!estJour(kpi.debut) || !estJour(kpi.fin)) return null;
  return {
    debut: kpi.debut,
    fin: kpi.fin,
    jours: nombre(kpi.jours),
    joursPointes: nombre(kpi.joursPointes),
    plans: nombre(kpi.plans),
    par: textes(kpi.par),
    participation: nombreOuNul(kpi.participation),
    precedent: nombreOuNul(kpi.precedent),
    teleport: nombreOuNul(kpi.teleport),
    presents: nombre(kpi.presents),
    total: nombre(kpi.total),
    participationPresents: nombreOuNul(kpi.participationPresents),
    actifs: nombre(kpi.actifs),
    fiabilite: nombreOuNul(kpi.fiabilite),
    top: objets(kpi.top, lireClasse),
    aRelancer: objets(kpi.aRelancer, lireClasse),
    absents: objets(kpi.absents, (m) => ({ ...lireNom(m), absences: nombre(m.absences) })),
    excuses: objets(kpi.excuses, lireNom),
    nonTenus: objets(kpi.nonTenus, lireNom),
    membres: objets(kpi.membres, (m) => ({
      ...lireClasse(m),
      id: nombre(m.id),
      groupe: texte(m.groupe) || null,
      teleOk: nombre(m.teleOk),
      teleDemande: nombre(m.teleDemande),
      jours: nombre(m.jours),
      absences: nombre(m.absences),
      excuses: nombre(m.excuses),
      tenu: nombre(m.tenu),
      ditPresent: nombre(m.ditPresent),
    })),
  };
}

export const taux = (n: number | null, locale: string) => (n === null ? '—' : pourcentage(n, locale));
