import { app } from './catalogues/fr/app';
import { content } from './catalogues/fr/content';
import { general } from './catalogues/fr/general';
import type { Locale } from './locale';

/** Every key of an interface text: French has them all. */
export type Cle = keyof typeof general | keyof typeof app;

type Textes = Record<string, string>;
/** The texts of a locale: `m` the interface, `c` the game's content. */
export type Catalogue = { m: Textes; c: Textes };

export const FRANCAIS: Catalogue = { m: { ...general, ...app }, c: content };

// `require` and not `import()`: the first render in a language already shows its texts, and only a language
// that is chosen is evaluated.
const modules: Partial<Record<Locale, () => [{ general: Textes }, { app: Textes }, { content: Textes }]>> = {
  en: () => [
    require('./catalogues/en/general'),
    require('./catalogues/en/app'),
    require('./catalogues/en/content'),
  ],
};

const charges = new Map<Locale, Catalogue>([['fr', FRANCAIS]]);

export function catalogue(locale: Locale): Catalogue {
  let textes = charges.get(locale);
  if (!textes) {
    const charger = modules[locale];
    if (!charger) return catalogue('en');
    const [g, a, c] = charger();
    textes = { m: { ...g.general, ...a.app }, c: c.content };
    charges.set(locale, textes);
  }
  return textes;
}
