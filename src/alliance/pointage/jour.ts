import { champs, nombre, nombreOuNul, type Objet, objet, objets, parmi, texte } from '@/core/lecture';
import { estJour } from '../jours';
import { norm } from '../membres';

export const PARTICIPATIONS = [0, 25, 50, 75, 100] as const;

/** One member's day. */
export type PointageMembre = {
  /** null when no relocation was asked, or the member wasn't there. */
  teleporte: boolean | null;
  participation: number | null;
  absence: 'absent' | 'excuse' | null;
  /** Who recorded it. */
  par: string;
};

/** What a tap on a member's row is about: one part of the record, or this absence. */
export type Touche = 'teleporte' | 'participation' | 'abs' | 'exc';

export type LigneJour = {
  /** The day that a tap on this row is about, whichever shows by the time that it is handled. */
  jour: string;
  id: number;
  pseudo: string;
  groupe: string | null;
  pointage: PointageMembre | null;
};

export type PlanProche = { id: string; title: string; at: string };

export type PointageJour = {
  jour: string;
  lignes: LigneJour[];
  plan: (PlanProche & { teleport: boolean }) | null;
  /** A plan's code, "-" for none that day, or null for the automatic choice. */
  planChoisi: string | null;
  plansProches: PlanProche[];
  /** The answers given to the bot ("ok", "retard", "non"), by `norm` of the name. */
  suggestions: Map<string, string>;
  formulaire: { valide_at: string | null; valide_par: string | null };
};

/** The record that an attendance code stands for: "abs", "exc", "t1-50", "t0-50" or "p-50". */
export function pointageDuCode(code: string, par: string): PointageMembre | null {
  if (code === 'abs' || code === 'exc')
    return { teleporte: null, participation: null, absence: code === 'abs' ? 'absent' : 'excuse', par };
  const [, genre, n] = /^(t1|t0|p)-(\d+)$/.exec(code) ?? [];
  if (!genre) return null;
  return { teleporte: genre === 'p' ? null : genre === 't1', participation: Number(n), absence: null, par };
}

export function codeDuPointage(pointage: PointageMembre | null): string {
  if (pointage?.absence) return pointage.absence === 'absent' ? 'abs' : 'exc';
  if (!pointage || pointage.participation === null) return '';
  return `${pointage.teleporte === null ? 'p' : pointage.teleporte ? 't1' : 't0'}-${pointage.participation}`;
}

export const lirePointage = (p: unknown): PointageMembre | null =>
  objet(p)
    ? {
        teleporte: parmi([true, false], p.teleporte),
        participation: nombreOuNul(p.participation),
        absence: parmi(['absent', 'excuse'] as const, p.absence),
        par: texte(p.par),
      }
    : null;

const lirePlan = (p: Objet): PlanProche => ({ id: texte(p.id), title: texte(p.title), at: texte(p.at) });

export function lirePointageJour(valeur: unknown): PointageJour | null {
  const { jour, ...d } = champs(valeur);
  if (!estJour(jour)) return null;
  const formulaire = champs(d.formulaire);
  return {
    jour,
    lignes: objets(d.lignes, (l) => ({
      jour,
      id: nombre(l.id),
      pseudo: texte(l.pseudo),
      groupe: texte(l.groupe) || null,
      pointage: lirePointage(l.pointage),
    })),
    plan: objet(d.plan) ? { ...lirePlan(d.plan), teleport: d.plan.teleport === true } : null,
    planChoisi: texte(d.planChoisi) || null,
    plansProches: objets(d.plansProches, lirePlan),
    suggestions: new Map(Object.entries(champs(d.suggestions)).map(([nom, dit]) => [nom, texte(dit)])),
    formulaire: {
      valide_at: texte(formulaire.valide_at) || null,
      valide_par: texte(formulaire.valide_par) || null,
    },
  };
}

/** The day with one member's record replaced. Every other line stays the same object, and isn't drawn again. */
export const avecPointage = (
  jour: PointageJour,
  id: number,
  pointage: PointageMembre | null,
): PointageJour => ({
  ...jour,
  lignes: jour.lignes.map((ligne) => (ligne.id === id ? { ...ligne, pointage } : ligne)),
});

/** The members without a record who gave the bot a clear answer, and the code that it stands for. */
export const aPreremplir = ({ lignes, suggestions, plan }: PointageJour) =>
  lignes.flatMap((ligne) => {
    const dit = ligne.pointage ? undefined : suggestions.get(norm(ligne.pseudo));
    if (dit === 'ok') return { ligne, code: plan?.teleport ? 't1-100' : 'p-100' };
    return dit === 'non' ? { ligne, code: 'abs' } : [];
  });
