import { famille } from '@/i18n/textes';
import type { RareteCommandant, TraitCommandant } from './infosCommandants';
import fr from './locales/fr/commandants';

export interface TexteTalent {
  nom: string;
  /** One paragraph each. */
  texte: readonly string[];
}

/** What the game says of commanders in one language. */
export interface TextesCommandants {
  /** The currency that upgrades talents. */
  honneurs: string;
  traits: Readonly<Record<TraitCommandant, string>>;
  raretes: Readonly<Record<RareteCommandant, string>>;
  /** By talent id. */
  talents: Readonly<Record<string, TexteTalent>>;
}

export const TEXTES_COMMANDANTS = famille<TextesCommandants>({
  fr,
  traductions: {
    en: () => import('./locales/en/commandants'),
    it: () => import('./locales/it/commandants'),
    de: () => import('./locales/de/commandants'),
    es: () => import('./locales/es/commandants'),
    'es-419': () => import('./locales/es-419/commandants'),
    'pt-BR': () => import('./locales/pt-BR/commandants'),
    ru: () => import('./locales/ru/commandants'),
    tr: () => import('./locales/tr/commandants'),
    ja: () => import('./locales/ja/commandants'),
  },
  sinon: 'en',
});

/** French until a browser has fetched the language: a screen waits for it with `useTextes`. */
const textes = (locale: string) => TEXTES_COMMANDANTS.lire(locale).textes ?? fr;

export const talentsTextes = (locale: string) => textes(locale).talents;

/** A trait that the game has added since reads as its key. */
export function traitLabel(trait: string, locale = 'en'): string {
  const { traits } = textes(locale);
  return Object.hasOwn(traits, trait) ? traits[trait as TraitCommandant] : trait;
}

export const rareteLabel = (rarete: RareteCommandant, locale: string) => textes(locale).raretes[rarete];
export const honneurs = (locale: string) => textes(locale).honneurs;
