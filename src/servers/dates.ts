/*
 * Writes a time or a date in the reader's language, in one of a few named forms.
 */
import { intlLocale } from '@/i18n/messages';

const HEURE = { hour: '2-digit', minute: '2-digit' } as const;

/**
 * Forms without a `timeZone` use the device's own. The history's need UTC, or a day's last
 * millisecond could show as the next day east of it.
 */
const FORMES = {
  miseAJour: { day: 'numeric', month: 'long', ...HEURE },
  avis: { day: 'numeric', month: 'short', ...HEURE },
  affiche: { day: 'numeric', month: 'long', year: 'numeric' },
  // The history's days end in UTC
  affichePassee: { day: 'numeric', month: 'long', year: 'numeric', timeZone: 'UTC' },
  jourPasse: { day: 'numeric', month: 'long', timeZone: 'UTC' },
  journee: { weekday: 'long', day: 'numeric', month: 'long', timeZone: 'UTC' },
} satisfies Record<string, Intl.DateTimeFormatOptions>;

export const ecrireDate = (at: string | number, forme: keyof typeof FORMES, locale: string) =>
  new Date(at).toLocaleString(intlLocale(locale), FORMES[forme]);
