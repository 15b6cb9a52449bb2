import { plier } from '@/core/texte';
import { findDragon } from '@/data/dragons';
import { places } from './lignes';
import { type CaseArmee, type PartenaireAide, parFrappe } from './protocole';
import type { Assistant } from './useAssistant';

export type Filtres = { texte: string; rarete: string; race: string; troupe: string };

export const SANS_FILTRE: Filtres = { texte: '', rarete: '', race: '', troupe: '' };

/** The dragons that may take a slot: first those that the advice ranks, then the others by power. */
export function candidats(
  { possedes, armee, fiches, nom }: Pick<Assistant, 'possedes' | 'armee' | 'fiches' | 'nom'>,
  place: CaseArmee,
  { texte, rarete, race, troupe }: Filtres,
  conseils: ReadonlyMap<string, PartenaireAide>,
) {
  const poses = places({ ...armee, [place]: null });
  const puissance = (id: string) => fiches[id]?.puissance ?? 0;
  return possedes
    .filter((id) => {
      const dragon = findDragon(id);
      if (!dragon || poses.includes(id) || !plier(nom(id)).includes(plier(texte))) return false;
      return (
        (!rarete || dragon.rarity === rarete) &&
        (!race || dragon.breed === race) &&
        (!troupe || dragon.green.some((verte) => verte === troupe))
      );
    })
    .sort((a, b) => {
      const [un, autre] = [conseils.get(a), conseils.get(b)];
      return (
        (un && autre ? parFrappe(un, autre) : Number(!un) - Number(!autre)) || puissance(b) - puissance(a)
      );
    });
}
