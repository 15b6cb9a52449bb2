/** How hard a password is to guess, from 0 to 4. Advice only. */
export function forceMotDePasse(mot: string): number {
  let points = mot.length >= 8 ? 1 : 0;
  if (/[a-z]/.test(mot) && /[A-Z]/.test(mot)) points++;
  if (/\d/.test(mot)) points++;
  if (/[^A-Za-z\d]/.test(mot)) points++;
  return mot.length >= 12 && points >= 3 ? 4 : points;
}

/** What a new account's password must have. */
export const motDePasseAccepte = (mot: string) => mot.length >= 8 && /[A-Za-z]/.test(mot) && /\d/.test(mot);
