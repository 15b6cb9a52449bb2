import { intlLocale } from '@/i18n/messages';

const JOUR = 86_400;

/** The largest first, each with its seconds and its short French name. */
const UNITES = [
  ['year', 360 * JOUR, 'an(s)'],
  ['month', 30 * JOUR, 'mois'],
  ['day', JOUR, 'j'],
  ['hour', 3600, 'h'],
  ['minute', 60, 'min'],
] as const;

/** "now", "5 min. ago", "yesterday". */
export function timeAgo(instant: string, locale = 'fr', maintenant = Date.now()): string {
  const age = (maintenant - Date.parse(instant)) / 1000;
  const [unite = 'second', secondes, abrege] = UNITES.find(([, duree]) => age >= duree) ?? [];
  const n = secondes ? Math.floor(age / secondes) : 0;
  try {
    return new Intl.RelativeTimeFormat(intlLocale(locale), { numeric: 'auto', style: 'short' }).format(
      -n,
      unite,
    );
  } catch {
    return abrege ? `il y a ${n} ${abrege}` : "à l'instant";
  }
}
