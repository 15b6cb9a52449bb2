import { intlLocale } from './messages';

/** A number as the language writes it. */
export const nombre = (n: number, locale: string, format?: Intl.NumberFormatOptions) =>
  n.toLocaleString(intlLocale(locale), format);

/** The day and month of an instant (ISO 8601), in UTC. */
export const jour = (instant: string, locale: string) =>
  new Date(instant).toLocaleDateString(intlLocale(locale), {
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });
