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
const MODULES: Record<Locale, () => Module> = {
  fr: () => require('./locales/fr/commandants'),
  en: () => require('./locales/en/commandants'),
  it: () => require('./locales/it/commandants'),
  de: () => require('./locales/de/commandants'),
  es: () => require('./locales/es/commandants'),
  'es-419': () => require('./locales/es-419/commandants'),
  'pt-BR': () => require('./locales/pt-BR/commandants'),
  ru: () => require('./locales/ru/commandants'),
  tr: () => require('./locales/tr/commandants'),
  ja: () => require('./locales/ja/commandants'),
};

const textes = (locale: Locale) => MODULES[locale]().commandants;

export const talentsTextes = (locale: Locale) => textes(locale).talents;
export const traitLabel = (trait: TraitCommandant, locale: Locale) => textes(locale).traits[trait];
export const rareteLabel = (rarete: RareteCommandant, locale: Locale) => textes(locale).raretes[rarete];
export const honneurs = (locale: Locale) => textes(locale).honneurs;
