import { plier } from '@/core/texte';
import { intlLocale } from '@/i18n/messages';
import { disponibles, ORDRE_RARETE } from './armees';

/** The dragons that a search finds, rarest first: the player's, then the others. Empty groups are left out. */
export function chercher(
  recherche: string,
  nom: (id: string) => string,
  connu: (id: string) => boolean,
  locale: string,
) {
  const q = plier(recherche.trim());
  const { compare } = new Intl.Collator(intlLocale(locale));
  const trouves = disponibles()
    .filter(({ id, nameFr }) => [nom(id), nameFr, id].some((mot) => plier(mot).includes(q)))
    .sort((a, b) => ORDRE_RARETE[a.rarity] - ORDRE_RARETE[b.rarity] || compare(nom(a.id), nom(b.id)));
  return [
    { titre: 'noter.mine' as const, dragons: trouves.filter(({ id }) => connu(id)) },
    { titre: 'noter.others' as const, dragons: trouves.filter(({ id }) => !connu(id)) },
  ].filter(({ dragons }) => dragons.length > 0);
}
