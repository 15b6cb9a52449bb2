import { champs, nombre, type Objet, objet } from '@/core/lecture';
import { HTREES, nodeId } from '@/data/reliques';

/** Sorted as the text "id,level" by code units, as every device must. */
export const paires = (niveaux: unknown) => (objet(niveaux) ? Object.entries(niveaux).sort() : []);

/** The dragons' heirlooms; the realm's don't count in a fight. */
const GRAPPES = HTREES.find(({ id }) => id === 'dragon')?.clusters ?? [];

/** The level that opens the last cluster whose ranks count: below it, and up to the next, the house changes nothing. */
export function maison({ houseLevel, nodes }: Objet) {
  const rangs = champs(nodes);
  return GRAPPES.findLast(
    ({ gate, nodes }, place) =>
      nombre(houseLevel) >= gate &&
      (['a', ...nodes.keys()] as const).some((noeud) => rangs[nodeId('dragon', place, noeud)]),
  )?.gate;
}

const presents = (niveaux: unknown, compte: (id: string) => boolean) => {
  const gardes = paires(niveaux).filter(([id, niveau]) => niveau && compte(id));
  return gardes.length > 0 ? gardes : undefined;
};

/** The player's records, as a request carries them. */
export type Fiches = Partial<Record<'data' | 'research' | 'heirloom', unknown>>;

/**
 * What a fight knows of a player's records. Devices and the service compare it as text, so the order of its keys is
 * part of it, and what isn't there is left out, as in what was kept before it was noted.
 */
export const forces = ({ data, research, heirloom }: Fiches) => ({
  roster: Object.keys(champs(data))
    .sort()
    .flatMap((id) => {
      const { owned, level, stars, habits, troops } = champs(champs(data)[id]);
      return owned === true ? [[id, level, stars, habits, ...(troops ? [troops] : [])]] : [];
    }),
  // no fight knows the infrastructure
  r: presents(research, (id) => !id.startsWith('inf_')),
  h: presents(champs(heirloom).nodes, (id) => id.startsWith('dragon.')),
  m: maison(champs(heirloom)),
});
