export type Sortie = {
  id: string;
  /** The day on which it arrives in the game. */
  date?: string;
  /** In English in every language. */
  epithet?: string;
};

/** The dragons added since the game's launch, newest first. */
export const RELEASES: readonly Sortie[] = [
  { id: 'meleys', date: '2026-09-24', epithet: 'The Red Queen' },
  { id: 'smoketail', date: '2026-09-24', epithet: 'The Mistress of Mists' },
  { id: 'vermithor', epithet: 'The Bronze Fury' },
  { id: 'starshower', epithet: 'The Wishkeeper' },
  { id: 'moondancer', epithet: 'The Silver Blade' },
  { id: 'sunfyre', epithet: 'The Golden' },
  { id: 'tairax', epithet: 'The Moonlit Stalker' },
  { id: 'tessarion', epithet: 'The Blue Queen' },
  { id: 'sheepstealer', epithet: 'The Brown Terror' },
  { id: 'vermax' },
];

export const CAMPAIGNS = ['Heirs of the Dragon', 'Shadow of the Greens', "The Dragon's Divide"];

/** When these facts were last checked. */
export const LAST_UPDATED = '2026-10-10';

/** A day begins at midnight UTC. */
export const aVenir = ({ date }: Sortie, maintenant: number) =>
  date !== undefined && maintenant < Date.parse(date);
