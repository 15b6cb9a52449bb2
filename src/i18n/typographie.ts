/** A text in its language's capitals, whatever the device's language is: the Turkish i keeps its dot. */
export const majuscules = (texte: string, locale: string) =>
  (locale === 'tr' ? texte.replaceAll('i', 'İ') : texte).toUpperCase();

/** A label, its colon as the language sets it, and what follows. */
export function deuxPoints(libelle: string, suite: string, locale: string) {
  const signe = locale === 'fr' ? '\u00a0: ' : locale === 'ja' ? '：' : ': ';
  return libelle + signe + suite;
}
