import { intlLocale } from './messages';

/** A number as the language writes it. */
export const nombre = (n: number, locale: string) => n.toLocaleString(intlLocale(locale));
