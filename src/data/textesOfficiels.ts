import { propre } from '@/core/lecture';
import { famille } from '@/i18n/textes';
import fr from './locales/fr/factions';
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

export const TEXTES_OFFICIELS = famille<TextesOfficiels>({
  fr,
  traductions: {
    en: () => import('./locales/en/factions'),
    it: () => import('./locales/it/factions'),
    de: () => import('./locales/de/factions'),
    es: () => import('./locales/es/factions'),
    'es-419': () => import('./locales/es-419/factions'),
    'pt-BR': () => import('./locales/pt-BR/factions'),
    ru: () => import('./locales/ru/factions'),
    tr: () => import('./locales/tr/factions'),
    ja: () => import('./locales/ja/factions'),
  },
  sinon: 'en',
});

/** French until a browser has fetched the language: a screen waits for it with `useTextes`. */
export const jeuFactions = (locale: string): TextesOfficiels => TEXTES_OFFICIELS.lire(locale).textes ?? fr;

export function texteFaction(
  jeu: TextesOfficiels,
  variante: VarianteSaison['id'],
  faction: string,
): TexteFaction | undefined {
  const factions = Object.hasOwn(jeu, variante) ? jeu[variante] : {};
  return propre(factions, faction);
}
