import { texteJeu } from './textes';

export type Rarete = 'Legendary' | 'Epic' | 'Rare';
export type Race = 'Guerrier' | 'Champion' | 'Chasseur' | 'Sentinelle';
export type TypeTroupe = 'cavalerie' | 'arc' | 'piquier' | 'bouclier' | 'siege';
export type VitesseDragon = 'Très lente' | 'Lente' | 'Moyenne' | 'Rapide' | 'Très rapide';

export interface DragonCatalogue {
  id: string;
  nameFr: string;
  nameEn: string;
  rarity: Rarete;
  breed: Race;
  role: string;
  /** Troops that the dragon leads well, in display order. */
  green: readonly TypeTroupe[];
  red: readonly TypeTroupe[];
  /** Release instant (ISO 8601, UTC); without it the dragon has always been there. */
  availableAt?: string;
  ordre: { name: string; text: string };
  habits: readonly string[];
}

type Ligne = readonly [
  id: string,
  nameEn: string,
  rarity: Rarete,
  breed: Race,
  green: readonly TypeTroupe[],
  red: readonly TypeTroupe[],
  vitesse?: VitesseDragon,
];

/** The order is part of the data: lists without a sort of their own follow it, and it settles ties. */
const LIGNES: readonly Ligne[] = [
  ['sheepstealer', 'Sheepstealer', 'Legendary', 'Chasseur', ['cavalerie', 'arc'], [], 'Moyenne'],
  ['syrax', 'Syrax', 'Legendary', 'Sentinelle', ['piquier', 'arc'], ['siege'], 'Très rapide'],
  ['vhagar', 'Vhagar', 'Legendary', 'Guerrier', ['bouclier', 'arc', 'siege'], [], 'Lente'],
  ['caraxes', 'Caraxes', 'Legendary', 'Chasseur', ['piquier', 'cavalerie'], [], 'Moyenne'],
  ['seasmoke', 'Seasmoke', 'Legendary', 'Champion', ['cavalerie', 'arc'], ['siege'], 'Rapide'],
  ['crimson', 'Crimson', 'Legendary', 'Chasseur', ['piquier', 'arc', 'siege'], [], 'Lente'],
  ['kalspire', 'Kalspire', 'Legendary', 'Champion', ['cavalerie', 'bouclier', 'siege'], [], 'Lente'],
  ['malachite', 'Malachite', 'Legendary', 'Sentinelle', ['cavalerie', 'bouclier'], ['siege'], 'Rapide'],
  ['venator', 'Venator', 'Legendary', 'Guerrier', ['piquier', 'bouclier'], [], 'Moyenne'],
  ['vermax', 'Vermax', 'Epic', 'Guerrier', ['cavalerie', 'bouclier'], [], 'Moyenne'],
  ['daemoros', 'Daemoros', 'Epic', 'Guerrier', ['arc'], [], 'Moyenne'],
  ['feskar', 'Feskar', 'Epic', 'Champion', ['cavalerie'], ['siege'], 'Rapide'],
  ['rhysarion', 'Rhysarion', 'Epic', 'Champion', ['piquier', 'bouclier', 'siege'], [], 'Très lente'],
  ['shadowsong', 'Shadowsong', 'Epic', 'Chasseur', ['cavalerie'], [], 'Moyenne'],
  ['tashix', 'Tashix', 'Epic', 'Chasseur', ['arc'], ['siege'], 'Rapide'],
  ['vaeldra', 'Vaeldra', 'Epic', 'Guerrier', ['piquier'], [], 'Moyenne'],
  ['velar', 'Velar', 'Epic', 'Sentinelle', ['bouclier'], [], 'Moyenne'],
  ['zivern', 'Zivern', 'Epic', 'Sentinelle', ['arc', 'siege'], [], 'Lente'],
  ['solstryker', 'Solstryker', 'Rare', 'Champion', ['arc'], [], 'Moyenne'],
  ['antares', 'Antares', 'Rare', 'Chasseur', ['arc'], ['siege'], 'Rapide'],
  ['shimmer', 'Shimmer', 'Rare', 'Sentinelle', ['cavalerie', 'siege'], [], 'Lente'],
  ['jagadrix', 'Jagadrix', 'Rare', 'Chasseur', ['piquier'], [], 'Moyenne'],
  ['bevlorin', 'Bevlorin', 'Rare', 'Champion', ['piquier'], [], 'Moyenne'],
  ['shadowrend', 'Shadowrend', 'Rare', 'Guerrier', ['bouclier', 'siege'], [], 'Lente'],
  ['thunderstrike', 'Thunderstrike', 'Rare', 'Guerrier', ['cavalerie'], [], 'Moyenne'],
  ['vesper', 'Vesper', 'Rare', 'Sentinelle', ['bouclier'], ['siege'], 'Rapide'],
  ['arulix', 'Arulix', 'Rare', 'Champion', ['cavalerie'], [], 'Moyenne'],
  ['nyrena', 'Nyrena', 'Rare', 'Champion', ['bouclier', 'siege'], [], 'Lente'],
  ['dawnseeker', 'Dawnseeker', 'Rare', 'Sentinelle', ['piquier'], ['siege'], 'Très rapide'],
  ['arrax', 'Arrax', 'Rare', 'Guerrier', ['bouclier', 'arc'], [], 'Moyenne'],
  ['vermithor', 'Vermithor', 'Legendary', 'Champion', ['piquier', 'bouclier'], [], 'Moyenne'],
  ['moondancer', 'Moondancer', 'Legendary', 'Guerrier', ['bouclier', 'arc'], ['siege'], 'Rapide'],
  ['starshower', 'Starshower', 'Epic', 'Sentinelle', ['bouclier'], [], 'Moyenne'],
  ['sunfyre', 'Sunfyre', 'Legendary', 'Sentinelle', ['piquier', 'cavalerie'], [], 'Moyenne'],
  ['tairax', 'Tairax', 'Epic', 'Chasseur', ['cavalerie', 'bouclier', 'siege'], [], 'Très lente'],
  ['tessarion', 'Tessarion', 'Epic', 'Champion', ['piquier', 'cavalerie', 'siege'], [], 'Lente'],
  ['meleys', 'Meleys', 'Legendary', 'Guerrier', ['cavalerie', 'arc'], ['siege']],
  ['smoketail', 'Smoketail', 'Epic', 'Chasseur', ['piquier'], []],
];

const ROLES: Record<Race, string> = {
  Guerrier: 'Enhancer',
  Champion: 'Suppressor',
  Chasseur: 'Weakener',
  Sentinelle: 'Support',
};

const SORTIES = new Map([['meleys', '2026-09-24T14:00:00Z']]);

/** Commands that the French catalogue lacks. */
const ORDRES = new Map([
  [
    'vermax',
    {
      name: 'Brasier grandissant',
      text: "Après chaque attaque de base : dégâts physiques à 1 ennemi de la même ligne (+50%). 20% d'octroyer 1 charge de Brasier grandissant (max 10) à un allié tactique : +2.5% dégâts tactiques infligés par charge.",
    },
  ],
  [
    'meleys',
    {
      name: 'Attaque écarlate',
      text: "Manches impaires : physique +135% à l'ennemi ayant l'Initiative la plus élevée, et 1 charge de Lacération (8 max). Chaque charge réduit l'Initiative de la cible de −7% (effet amplifié par la Force). À 2★ : si la cible saigne, 50%→100% selon le rang de la rendre vulnérable 2 manches et d'infliger une charge de plus ; sinon, chance d'augmenter de +12,5% les dégâts physiques qu'elle subit pendant 2 manches, avec une charge de plus.",
    },
  ],
  [
    'smoketail',
    {
      name: 'Voile de feu',
      text: "Manches 2,5,8 : feu +75% à 2 ennemis de la même ligne, et se confère Esquive (10% de chances d'ignorer chaque coup, 20% si un Champion ennemi a été touché). À 10★ : manches 3,6,9, feu +30% à +75% (selon le rang de Fléau du champion) à 3 ennemis de n'importe quelle ligne, triplé sur les Champions.",
    },
  ],
]);

export const DRAGONS: readonly DragonCatalogue[] = LIGNES.map(([id, nameEn, rarity, breed, green, red]) => ({
  id,
  nameFr: texteJeu(`dragon.${id}.name`),
  nameEn,
  rarity,
  breed,
  role: ROLES[breed],
  green,
  red,
  availableAt: SORTIES.get(id),
  ordre: ORDRES.get(id) ?? {
    name: texteJeu(`dragon.${id}.ordreName`),
    text: texteJeu(`dragon.${id}.ordreText`),
  },
  habits: [0, 1, 2, 3, 4].map((n) => texteJeu(`dragon.${id}.habit.${n}`)),
}));

const PAR_ID = new Map(DRAGONS.map((d) => [d.id, d]));

export const findDragon = (id: string): DragonCatalogue | undefined => PAR_ID.get(id);

export const byRarity = (rarity: Rarete) => DRAGONS.filter((d) => d.rarity === rarity);

export const isAvailable = (d: DragonCatalogue, now = Date.now()) =>
  !d.availableAt || now >= Date.parse(d.availableAt);

/** Dragons that wear the badge "new", and dragons whose picture is still to come. */
export const NEW_DRAGONS: ReadonlySet<string> = new Set();
export const NO_OFFICIAL_IMAGE: ReadonlySet<string> = new Set();

export const isNewDragon = (id: string) => NEW_DRAGONS.has(id);
export const hasDragonImage = (id: string) => !NO_OFFICIAL_IMAGE.has(id);

/** The game doesn't tell the speed of Meleys and Smoketail. */
export const DRAGON_SPEED: ReadonlyMap<string, VitesseDragon> = new Map(
  LIGNES.flatMap(([id, , , , , , vitesse]) => (vitesse ? [[id, vitesse] as const] : [])),
);

export const SPEED_RANK: Record<VitesseDragon, number> = {
  'Très lente': 0,
  Lente: 1,
  Moyenne: 2,
  Rapide: 3,
  'Très rapide': 4,
};

/** Key of the breed's icon in the picture table. */
export const BREED_ICON = {
  Guerrier: 'warrior',
  Champion: 'champion',
  Chasseur: 'hunter',
  Sentinelle: 'sentinel',
} as const satisfies Record<Race, string>;

export const COULEUR_RARETE: Record<Rarete, string> = {
  Legendary: '#B8862F',
  Epic: '#7A4FD0',
  Rare: '#3B6FD4',
};

/** Of a dragon as someone else describes it: the service may know rarities that this version doesn't. */
export const couleurRarete = (rarete: string): string =>
  new Map(Object.entries(COULEUR_RARETE)).get(rarete) ?? '#9A9384';

/** The dragon's French name in French, its English one in every other language. */
export function dragonLabel(id: string, locale: string): string {
  const d = findDragon(id);
  return (locale === 'fr' ? d?.nameFr : d?.nameEn) ?? id;
}
