import { champs, liste, nombre, nombreOuNul, type Objet, objets, parmi, texte } from '@/core/lecture';
import { reporter } from '@/core/reporter';
import { CHARGES, type Charge, GRADES, type Grade, SPECIALITES, type Specialite } from './vocabulaire';

export type MembreRoles = {
  id: number;
  pseudo: string;
  grade?: Grade;
  charges: Charge[];
  specialites: Specialite[];
};

export type ReglagesRoles = { kpiCharges: Charge[]; pseudoEmoji: boolean };

export type RolesAlliance = {
  membres: MembreRoles[];
  reglages: ReglagesRoles;
  peutModifier: boolean;
  discord: {
    relie: boolean;
    /** The chat server shows icons next to names. */
    icones: boolean;
    /** The bot may manage roles; nicknames; and its own role stands above the others. */
    droits: boolean;
    pseudos: boolean;
    ordre: boolean;
    /** Where to give the bot what it lacks; may be empty. */
    reinviter: string;
  };
};

export type PropositionGrade = {
  id: number;
  propose: Grade;
  actuel?: Grade;
  /** Absent for a member who was never checked in. */
  participation?: number;
  jours: number;
};

const cles = <T>(permis: readonly T[], valeur: unknown) => [
  ...new Set(liste(valeur, (cle) => parmi(permis, cle))),
];

export const lireMembreRoles = (m: Objet): MembreRoles => ({
  id: nombre(m.id),
  pseudo: texte(m.pseudo),
  grade: parmi(GRADES, m.grade) ?? undefined,
  charges: cles(CHARGES, m.charges),
  specialites: cles(SPECIALITES, m.specialites),
});

/**
 * What changed in a member's roles from `avant` to `apres`, done to them as they are. Without a grade they showed as
 * "Member": to be called that then takes none away that another leader has given since.
 */
export function reporterRoles(ici: MembreRoles, avant: MembreRoles, apres: MembreRoles): MembreRoles {
  const suite = reporter(ici, avant, apres);
  return avant.grade || apres.grade !== 'membre' ? suite : { ...suite, grade: ici.grade ?? 'membre' };
}

export const lireReglagesRoles = (reglages: Objet): ReglagesRoles => ({
  kpiCharges: cles(CHARGES, reglages.kpiCharges),
  pseudoEmoji: reglages.pseudoEmoji === true,
});

export function lireRolesAlliance(valeur: unknown): RolesAlliance | null {
  const d = champs(valeur);
  if (!Array.isArray(d.membres)) return null;
  const discord = champs(d.discord);
  return {
    membres: objets(d.membres, lireMembreRoles),
    reglages: lireReglagesRoles(champs(d.reglages)),
    peutModifier: d.peutModifier === true,
    discord: {
      relie: discord.relie === true,
      icones: discord.icones === true,
      droits: discord.droits === true,
      pseudos: discord.pseudos === true,
      ordre: discord.ordre === true,
      reinviter: texte(discord.reinviter),
    },
  };
}

/** From the answer to "proposerGrades". */
export const lirePropositions = (j: Objet) => ({
  joursPointes: nombre(j.joursPointes),
  propositions: objets(j.propositions, (p): PropositionGrade | null => {
    const propose = parmi(GRADES, p.propose);
    if (!propose) return null;
    const actuel = parmi(GRADES, p.actuel) ?? undefined;
    const participation = nombreOuNul(p.participation) ?? undefined;
    return { id: nombre(p.id), propose, actuel, participation, jours: nombre(p.jours) };
  }),
});

/** From the answer to "synchroniser". */
export const lireSynchronisation = (j: Objet) => ({
  misAJour: nombre(j.misAJour),
  membres: nombre(j.membres),
  pasRelies: nombre(j.pasRelies),
  pseudosRefuses: nombre(j.pseudosRefuses),
  ordre: j.ordre !== false,
});
