import type { Locale } from '@/i18n/locale';
import type { RareteCommandant, TraitCommandant } from './infosCommandants';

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

type Module = { commandants: TextesCommandants };

// `require` and not `import()`: a screen shows its texts at once, and only a language that is read is evaluated.
const MODULES: Partial<Record<Locale, () => Module>> & { en: () => Module } = {
  fr: () => require('./locales/fr/commandants'),
  en: () => require('./locales/en/commandants'),
};

const textes = (locale: Locale) => (MODULES[locale] ?? MODULES.en)().commandants;

export const talentsTextes = (locale: Locale) => textes(locale).talents;
export const traitLabel = (trait: TraitCommandant, locale: Locale) => textes(locale).traits[trait];
export const rareteLabel = (rarete: RareteCommandant, locale: Locale) => textes(locale).raretes[rarete];
export const honneurs = (locale: Locale) => textes(locale).honneurs;
