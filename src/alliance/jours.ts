const JOUR_MS = 86_400_000;

/** The UTC date of an instant: "2026-12-25". */
export const jourDe = (instant: number) => new Date(instant).toISOString().slice(0, 10);

/** A day that the calendar has, written as `jourDe` does. */
export function estJour(valeur: unknown): valeur is string {
  if (typeof valeur !== 'string' || !/^[1-9]\d{3}-\d\d-\d\d$/.test(valeur)) return false;
  const instant = Date.parse(valeur);
  return !Number.isNaN(instant) && jourDe(instant) === valeur;
}

export const decaler = (jour: string, jours: number) => jourDe(Date.parse(jour) + jours * JOUR_MS);

/** Both ends count. */
export const joursEntre = (debut: string, fin: string) => (Date.parse(fin) - Date.parse(debut)) / JOUR_MS + 1;

/** A game day runs from 14:00 UTC to 14:00 UTC the next day, and bears the date of its start. */
export const jourDeJeu = (instant: number) => jourDe(instant - 14 * 3_600_000);

/** A date as a heading. Only its first letter is a capital: "Sábado, 26 de dezembro". */
export const enTitre = (date: string) => date.charAt(0).toUpperCase() + date.slice(1);

/** A day in words, the same in every time zone. */
export const ecrireJour = (jour: string, langue: string, format: Intl.DateTimeFormatOptions) =>
  new Date(`${jour}T12:00:00Z`).toLocaleDateString(langue, { ...format, timeZone: 'UTC' });
