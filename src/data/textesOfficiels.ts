import type { Locale } from '@/i18n/locale';
import type { VarianteSaison } from './saisons';

export interface TexteFaction {
  nom: string;
  chef: string | null;
  texte: string;
  objectifs: readonly string[];
}

/** What the game says of its seasons and factions in one language: by variant, then by faction. */
export interface TextesOfficiels
  extends Record<VarianteSaison['id'], Readonly<Record<string, TexteFaction>>> {
  /** The option of the game's faction screen; "{0}" is the amount of gold. */
  mercenaire: { nom: string; texte: string };
  /** The story of the variant with four factions. */
  charliex: string;
  entrainement: string;
  lieux: { skagos: string; coldmoat: string; standfast: string };
  annonceCommandants: { titre: string; texte: readonly string[] };
}

type Module = { factions: TextesOfficiels };

// Read like the texts of the commanders: at once, and only in the player's language.
const MODULES: Partial<Record<Locale, () => Module>> & { en: () => Module } = {
  fr: () => require('./locales/fr/factions'),
  en: () => require('./locales/en/factions'),
};

export const jeuFactions = (locale: Locale): TextesOfficiels => (MODULES[locale] ?? MODULES.en)().factions;

export const texteFaction = (
  jeu: TextesOfficiels,
  variante: VarianteSaison['id'],
  faction: string,
): TexteFaction | undefined => (Object.hasOwn(jeu[variante], faction) ? jeu[variante][faction] : undefined);
