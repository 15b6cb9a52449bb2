import { intlLocale } from './messages';

/** A number as the language writes it. */
export const nombre = (n: number, locale: string, format?: Intl.NumberFormatOptions) =>
  n.toLocaleString(intlLocale(locale), format);
