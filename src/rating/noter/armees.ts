import { borner } from '@/core/borner';
import { champs, nombre, objet, parmi } from '@/core/lecture';
import type { DragonJoueur } from '@/core/player';
import { lireJson } from '@/core/store';
import { DRAGONS, findDragon, isAvailable, type Rarete, type TypeTroupe } from '@/data/dragons';
import { ARMEES_MAX, ETOILES_MAX, HABITUDE_MAX, NIVEAU_MAX } from '@/data/limites';
import type { CodeTroupe } from '@/data/troupes';

export { COULEUR_RARETE as RC } from '@/data/dragons';
export { POSITION_CLE as POSITIONS } from '@/roster/mesure';

/** A signed-in player's armies; they follow the account. */
export const CLE_ARMEES = 'df_armees_v1';
/** What a guest types in. It stays on the device until an account takes it. */
export const CLE_INVITE = 'df_noter_invite_v1';

/** `ids` goes from the left flank to the right one. */
export type ArmeeNotee = { ids: (string | null)[]; troop: CodeTroupe | null };
export type EtatDragon = Pick<DragonJoueur, 'level' | 'stars' | 'habits'>;
/** The guest has the dragons that have an entry. */
export type SaisieInvite = { dragons: Record<string, EtatDragon>; armees: ArmeeNotee[] };

export const CASES = [0, 1, 2] as const;
/** An army's place in the list, and one of its slots. */
export type RefEmplacement = { a: number; s: (typeof CASES)[number] };

export const TROUPES: readonly { k: CodeTroupe; site: TypeTroupe }[] = [
  { k: 'Cavalry', site: 'cavalerie' },
  { k: 'Range', site: 'arc' },
  { k: 'Spear', site: 'piquier' },
  { k: 'Shield', site: 'bouclier' },
];
export const ICONE_TROUPE: Record<CodeTroupe, string> = {
  Cavalry: '🐎',
  Range: '🏹',
  Spear: '🗡️',
  Shield: '🛡️',
};
export const ORDRE_RARETE: Record<Rarete, number> = { Legendary: 0, Epic: 1, Rare: 2 };
/** How much stronger than the player, in percent, the opponents are at each level of the duels, from 1. */
export const PALIERS_JOUEURS = ['-8', '0', '+8', '+16', '+25'];

export const DEFAUT: EtatDragon = { level: 1, stars: 1, habits: [0, 0, 0, 0, 0] };
export const VIDE = (): ArmeeNotee => ({ ids: [null, null, null], troop: null });

export const disponibles = () => DRAGONS.filter((d) => isAvailable(d));

export const complete = ({ ids, troop }: ArmeeNotee) => troop !== null && ids.every(Boolean);
export const garnie = ({ ids }: ArmeeNotee) => ids.some(Boolean);

/** The armies of a stored list. What isn't a dragon or a troop leaves its place empty. */
export const propres = (liste: unknown): ArmeeNotee[] =>
  (Array.isArray(liste) ? liste.slice(0, ARMEES_MAX) : []).map((armee) => {
    const { ids, troop } = champs(armee);
    return {
      ids: CASES.map((s) => (Array.isArray(ids) && findDragon(ids[s])?.id) || null),
      troop: parmi(
        TROUPES.map(({ k }) => k),
        troop,
      ),
    };
  });

const auMoinsUne = (armees: ArmeeNotee[]) => (armees.length > 0 ? armees : [VIDE()]);

/** A dragon's values, from the roster or a guest's record; what is missing is at its lowest. */
export function lireEtat(dragon: unknown): EtatDragon {
  const { level, stars, habits } = champs(dragon);
  return {
    level: borner(nombre(level), 1, NIVEAU_MAX),
    stars: borner(nombre(stars), 1, ETOILES_MAX),
    habits: DEFAUT.habits.map((_, i) => borner(nombre(Array.isArray(habits) && habits[i]), 0, HABITUDE_MAX)),
  };
}

export const lireArmees = () => auMoinsUne(propres(lireJson(CLE_ARMEES, [])));

export function lireInvite(): SaisieInvite {
  const { dragons, armees } = champs(lireJson(CLE_INVITE, null));
  const siens = Object.entries(champs(dragons)).filter(([id, etat]) => findDragon(id) && objet(etat));
  return {
    dragons: Object.fromEntries(siens.map(([id, etat]) => [id, lireEtat(etat)])),
    armees: auMoinsUne(propres(armees)),
  };
}

/** The other armies stay the same records, so that their cards aren't drawn again. */
export const changerTroupe = (armees: ArmeeNotee[], a: number, troop: CodeTroupe) =>
  armees.map((armee, i) => (i === a ? { ...armee, troop } : armee));

export const placer = (armees: ArmeeNotee[], { a, s }: RefEmplacement, id: string | null) =>
  armees.map((armee, i) =>
    i === a ? { ...armee, ids: armee.ids.map((sien, k) => (k === s ? id : sien)) } : armee,
  );
