import { propre } from '@/core/lecture';
import type { Fosse } from '@/core/player';
import { COULEUR_RARETE, DRAGONS, type DragonCatalogue, type Race, type Rarete } from '@/data/dragons';

export const possede = (fosse: Fosse, id: string) => propre(fosse, id)?.owned === true;

export const ownedCount = (fosse: Fosse) => DRAGONS.filter(({ id }) => possede(fosse, id)).length;

/** How much of the roster the player has told, in percent. A dragon marked as not owned is fully told. */
export function completeness(fosse: Fosse): number {
  let somme = 0;
  for (const { id } of DRAGONS) {
    const entree = propre(fosse, id);
    if (entree) somme += entree.owned ? 0.4 + 0.12 * (entree.habits ?? []).filter((n) => n > 0).length : 1;
  }
  return Math.round((somme / DRAGONS.length) * 100);
}

/** Strongest first: owned, then level, then the web service's scores, then the catalogue's order. */
export function ordonner(fosse: Fosse, scores: Record<string, number>): DragonCatalogue[] {
  const niveau = (id: string) => (possede(fosse, id) ? (propre(fosse, id)?.level ?? 0) : -1);
  const score = (id: string) => propre(scores, id) ?? 0;
  return [...DRAGONS].sort((a, b) => niveau(b.id) - niveau(a.id) || score(b.id) - score(a.id));
}

export type Filtre = { rarete: Rarete | null; race: Race | null; possedes: boolean };

export type Rangee =
  { cle: string; rarete: Rarete; n: number; premiere: boolean } | { cle: string; dragons: DragonCatalogue[] };

/** The pit as rows of cards under the title of their rarity. */
export function ranger(fosse: Fosse, { rarete, race, possedes }: Filtre, colonnes: number): Rangee[] {
  const rangees: Rangee[] = [];
  for (const r of Object.keys(COULEUR_RARETE) as Rarete[]) {
    if (rarete && r !== rarete) continue;
    const dragons = DRAGONS.filter(
      (d) => d.rarity === r && (!race || d.breed === race) && (!possedes || possede(fosse, d.id)),
    );
    if (dragons.length === 0) continue;
    rangees.push({ cle: `titre-${r}`, rarete: r, n: dragons.length, premiere: rangees.length === 0 });
    for (let i = 0; i < dragons.length; i += colonnes) {
      const ligne = dragons.slice(i, i + colonnes);
      rangees.push({ cle: ligne.map(({ id }) => id).join('+'), dragons: ligne });
    }
  }
  return rangees;
}
