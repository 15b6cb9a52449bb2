/** The interface languages, in the order of the language picker. */
export const LOCALES = [
  { code: 'fr', label: 'Français' },
  { code: 'en', label: 'English' },
  { code: 'it', label: 'Italiano' },
  { code: 'de', label: 'Deutsch' },
  { code: 'es', label: 'Español (España)' },
  { code: 'es-419', label: 'Español (LatAm)' },
  { code: 'pt-BR', label: 'Português (BR)' },
  { code: 'ru', label: 'Русский' },
  { code: 'tr', label: 'Türkçe' },
  { code: 'ja', label: '日本語' },
] as const;

export type Locale = (typeof LOCALES)[number]['code'];

export const estLocale = (code: unknown): code is Locale => LOCALES.some((l) => l.code === code);

const LATIN_AMERICA = new Set('mx ar co cl pe ve ec gt cu bo do hn py sv ni cr pa uy pr 419'.split(' '));

const COUNTRIES: Partial<Record<Locale, string>> = {
  fr: 'FR MC BE LU CI SN CM ML BF NE TD TG BJ GA CG CD MG GN DZ MA TN HT GP MQ RE YT GF NC PF BL MF PM WF',
  es: 'ES GQ',
  'es-419': 'MX AR CO CL PE VE EC GT CU BO DO HN PY SV NI CR PA UY PR',
  'pt-BR': 'BR PT AO MZ',
  it: 'IT SM VA',
  de: 'DE AT CH LI',
  ru: 'RU BY KZ KG',
  tr: 'TR',
  ja: 'JP',
};

export function localeFromCountry(country?: string | null): Locale | undefined {
  if (!country) return undefined;
  const found = Object.entries(COUNTRIES).find(([, list]) => list.split(' ').includes(country.toUpperCase()));
  return found?.[0] as Locale | undefined;
}

export function localeFromTag(tag: string, country?: string | null): Locale | undefined {
  const [language, region = country?.toLowerCase() ?? ''] = tag.trim().toLowerCase().split('-');
  if (language === 'es') return LATIN_AMERICA.has(region) ? 'es-419' : 'es';
  if (language === 'pt') return 'pt-BR';
  return estLocale(language) ? language : undefined;
}

export function localeFromLanguages(tags: readonly string[], country?: string | null): Locale | undefined {
  for (const tag of tags) {
    const locale = localeFromTag(tag, country);
    if (locale) return locale;
  }
  return undefined;
}

export const pickLocale = (
  tags: readonly string[],
  country?: string | null,
  fallback: Locale = 'en',
): Locale => localeFromLanguages(tags, country) ?? localeFromCountry(country) ?? fallback;
