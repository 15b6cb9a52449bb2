import { liste, nombre, objet } from '@/core/lecture';
import { type AllianceServeur, lireAlliance } from './alliances';
import { regneConnu } from './serveur';

type Alliance = Pick<AllianceServeur, 'tag' | 'name' | 'color' | 'faction'>;

export type ResumeServeur = {
  serveur: number;
  regne: number | null;
  aAmbassadeur: boolean;
  territoires: number;
  alliances: Alliance[];
};

const lireResume = (lu: unknown): ResumeServeur | null =>
  objet(lu)
    ? {
        serveur: nombre(lu.serveur),
        regne: regneConnu(lu.regne),
        aAmbassadeur: lu.aAmbassadeur === true,
        territoires: nombre(lu.territoires),
        alliances: liste(lu.alliances, lireAlliance),
      }
    : null;

export const lireAnnuaire = (lu: unknown) =>
  objet(lu) && Array.isArray(lu.serveurs) ? liste(lu.serveurs, lireResume) : null;

/** One row of the directory's list. */
export type Rangee = { cle: string } & (
  | { genre: 'alliance'; alliance: Alliance; de: ResumeServeur }
  | { genre: 'regne'; regne: number | null; nombre: number }
  | { genre: 'serveurs'; serveurs: ResumeServeur[] }
);

export const COLONNES = 3;

/** Digits look for a server's number, anything else for an alliance, whose hits then come first. */
export function chercher(tous: readonly ResumeServeur[], saisie: string) {
  // A Japanese keyboard makes wide letters and digits. Names are as they are: thousands are compared at each key
  const cherche = saisie.trim().normalize('NFKC').toLowerCase();
  const parNumero = /^\d*$/.test(cherche);
  const correspond = ({ tag, name }: Alliance) =>
    !parNumero && [tag, name].some((mot) => mot?.toLowerCase().includes(cherche));
  const gardes = tous.filter(({ serveur, alliances }) =>
    parNumero ? `${serveur}`.includes(cherche) : alliances.some(correspond),
  );
  const rangees = gardes.flatMap((de) =>
    de.alliances
      .filter(correspond)
      .map(
        (alliance): Rangee => ({ genre: 'alliance', cle: `[${alliance.tag}] ${de.serveur}`, alliance, de }),
      ),
  );
  for (const regne of [1, 2, 3, 4, null]) {
    const siens = gardes.filter((resume) => resume.regne === regne).sort((a, b) => a.serveur - b.serveur);
    if (siens.length > 0) rangees.push({ genre: 'regne', cle: `${regne}`, regne, nombre: siens.length });
    for (let i = 0; i < siens.length; i += COLONNES)
      rangees.push({ genre: 'serveurs', cle: `${regne} ${i}`, serveurs: siens.slice(i, i + COLONNES) });
  }
  return { rangees, introuvable: !parNumero && gardes.length === 0 };
}
