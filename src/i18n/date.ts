import { intlLocale } from './messages';

/** The day and month of an instant (ISO 8601), in UTC. */
export const jour = (instant: string, locale: string) =>
  new Date(instant).toLocaleDateString(intlLocale(locale), {
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });

/** A day (ISO 8601) in full, with its year: the same day wherever the player is. */
export function dateLongue(iso: string, locale: string) {
  try {
    return new Date(iso).toLocaleDateString(intlLocale(locale), {
      day: 'numeric',
      month: 'long',
      year: 'numeric',
      timeZone: 'UTC',
    });
  } catch {
    return iso;
  }
}
