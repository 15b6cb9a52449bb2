/** A text in its language's capitals, whatever the device's language is: the Turkish i keeps its dot. */
export const majuscules = (texte: string, locale: string) =>
  (locale === 'tr' ? texte.replaceAll('i', 'İ') : texte).toUpperCase();
