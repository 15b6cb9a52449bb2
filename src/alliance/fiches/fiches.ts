import { ecarts } from '@/core/reporter';
import { chiffresDe } from '@/core/texte';
import { type MembreAlliance, RANGS, type Rang, type Statut } from '../membres';

export type Filtres = { recherche: string; statut: Statut | 'tous'; rang: Rang | null };

/** Leaders first, then the strongest. */
export function filtrer(
  membres: readonly MembreAlliance[],
  { recherche, statut, rang }: Filtres,
  langue: string,
) {
  const cherche = recherche.trim().toLowerCase();
  const { compare } = new Intl.Collator(langue);
  return membres
    .filter(
      (m) =>
        (statut === 'tous' || m.statut === statut) &&
        (!rang || m.rang === rang) &&
        [m.pseudo, m.groupe ?? ''].some((nom) => nom.toLowerCase().includes(cherche)),
    )
    .sort(
      (a, b) =>
        RANGS.indexOf(a.rang) - RANGS.indexOf(b.rang) ||
        (b.puissance ?? 0) - (a.puissance ?? 0) ||
        compare(a.pseudo, b.pseudo),
    );
}

export const groupesDe = (membres: readonly MembreAlliance[]) =>
  [...new Set(membres.flatMap(({ groupe }) => groupe || []))].sort();

/** The names of a pasted list, in Japanese too. A name may hold spaces. */
export const nomsColles = (liste: string) =>
  liste
    .split(/[\n,;、，]+/)
    .map((nom) => nom.trim())
    .filter(Boolean);

/** A sheet while it is edited; an hour may be empty. */
export type CopieFiche = MembreAlliance & { heureDe: string; heureA: string };

export function copierFiche(membre: MembreAlliance): CopieFiche {
  const [heureDe = '', heureA = ''] = (membre.heures ?? '').split('-');
  return { ...membre, heureDe, heureA };
}

/** The fields that were changed here. */
export function champsDeFiche({ heureDe, heureA, ...fiche }: CopieFiche, membre: Partial<MembreAlliance>) {
  const heures = heureDe && heureA ? `${heureDe}-${heureA}` : null;
  return ecarts({ ...fiche, heures }, membre);
}

/** The hours go round through "none": 22, 23, none, 0. */
export function heureVoisine(heure: string, sens: 1 | -1) {
  const voisine = ((heure === '' ? 24 : Number(heure)) + sens + 25) % 25;
  return voisine === 24 ? '' : String(voisine);
}

/** Only the digits count, so that "12 345" can be pasted. */
export const nombreSaisi = (saisie: string) => (saisie.trim() ? Number(chiffresDe(saisie)) : null);
