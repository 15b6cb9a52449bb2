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
const MODULES: Record<Locale, () => Module> = {
  fr: () => require('./locales/fr/factions'),
  en: () => require('./locales/en/factions'),
  it: () => require('./locales/it/factions'),
  de: () => require('./locales/de/factions'),
  es: () => require('./locales/es/factions'),
  'es-419': () => require('./locales/es-419/factions'),
  'pt-BR': () => require('./locales/pt-BR/factions'),
  ru: () => require('./locales/ru/factions'),
  tr: () => require('./locales/tr/factions'),
  ja: () => require('./locales/ja/factions'),
};

export const jeuFactions = (locale: Locale): TextesOfficiels => MODULES[locale]().factions;

export const texteFaction = (
  jeu: TextesOfficiels,
  variante: VarianteSaison['id'],
  faction: string,
): TexteFaction | undefined => (Object.hasOwn(jeu[variante], faction) ? jeu[variante][faction] : undefined);
