import { entree, lireFosse, type Modifier } from '@/core/player';
import { ecrireTexte, lireJson } from '@/core/store';
import { CLE_ARMEES, CLE_INVITE, garnie, lireArmees, lireInvite } from './armees';

/**
 * Brings what a guest typed in into the account, whose own dragons and armies win. The guest's record goes only
 * once the store has taken everything. Tells whether there was one.
 */
export function fusionnerInvite(modifier: Modifier): boolean {
  if (!lireJson(CLE_INVITE, null)) return false;
  const { dragons, armees } = lireInvite();
  const manquants = () => {
    const fosse = lireFosse();
    return Object.keys(dragons).filter((id) => !entree(fosse, id).owned);
  };
  for (const id of manquants()) modifier(id, { ...dragons[id], owned: true });
  const reprises = armees.some(garnie) && !lireArmees().some(garnie);
  const ecrites = !reprises || ecrireTexte(CLE_ARMEES, JSON.stringify(armees));
  if (ecrites && manquants().length === 0) ecrireTexte(CLE_INVITE, null);
  return true;
}
