import type { Locale } from '@/i18n/locale';
import { intlLocale } from '@/i18n/messages';
import { heureDe } from './temps';

/** "sam. 26 déc.", in UTC. */
export const jourUTC = (date: Date, locale: Locale) =>
  date.toLocaleDateString(intlLocale(locale), {
    weekday: 'short',
    day: 'numeric',
    month: 'short',
    timeZone: 'UTC',
  });

/** "sam. 26 déc. · 20:00 UTC": the game's own time. Empty without a time that can be read. */
export function heureUTC(at: string | null | undefined, locale: Locale) {
  const date = new Date(at || Number.NaN);
  if (Number.isNaN(date.getTime())) return '';
  return `${jourUTC(date, locale)} · ${heureDe(date.getTime())} UTC`;
}
