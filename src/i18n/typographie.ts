import { intlLocale } from './messages';

/** A text in its language's capitals, whatever the device's language is: the Turkish i keeps its dot. */
export const majuscules = (texte: string, locale: string) =>
  (locale === 'tr' ? texte.replaceAll('i', 'İ') : texte).toUpperCase();

/** A label as it stands inside a sentence: German nouns keep their capital, and the Turkish I has no dot. */
export function enPhrase(libelle: string, locale: string) {
  if (locale === 'de') return libelle;
  return (locale === 'tr' ? libelle.replaceAll('I', 'ı').replaceAll('İ', 'i') : libelle).toLowerCase();
}

/** What stands between two sentences, or after a label's colon: Japanese signs carry their own blank. */
export const espace = (locale: string) => (locale === 'ja' ? '' : ' ');

/** Names one after the other, with the language's comma. */
export const lister = (noms: readonly (string | number)[], locale: string) =>
  noms.join(locale === 'ja' ? '、' : ', ');

/** Joins names as the player's language does: "a, b et c". */
export function enumerer(noms: readonly string[], locale: string): string {
  try {
    return new Intl.ListFormat(intlLocale(locale), { type: 'conjunction' }).format(noms);
  } catch {
    return lister(noms, locale);
  }
}

/** A text, then a detail in the language's brackets. */
export const parentheses = (texte: string, detail: string | number, locale: string) =>
  locale === 'ja' ? `${texte}（${detail}）` : `${texte} (${detail})`;

/** A label, its colon as the language sets it, and what follows. */
export function deuxPoints(libelle: string, suite: string, locale: string) {
  const signe = locale === 'fr' ? '\u00a0: ' : locale === 'ja' ? '：' : ': ';
  return libelle + signe + suite;
}

/** French sets a space before ": ; ? ! %" and inside « »: there a line may not break. */
export const ponctuer = (texte: string) => texte.replace(/ (?=[:;?!»%])|(?<=«) /g, '\u00a0');

/** Where a language sets a space between a figure and its %, the sign never starts a line. */
export const lierPourcent = (texte: string) => texte.replace(/(\d) %/g, '$1\u00a0%');

/**
 * A figure, signed or not, with its percent sign: "+%5" in Turkish, "+5%" in English and Japanese.
 * The other languages set `blanc` between the two.
 */
export function pourcentage(valeur: number | string, locale: string, blanc: '' | ' ' | '\u00a0' = ' ') {
  if (locale === 'tr') return `${valeur}`.replace(/^[+−-]?/, '$&%');
  return `${valeur}${locale === 'en' || locale === 'ja' ? '' : blanc}%`;
}

/** How many letters a line must hold for no word of a text to break. Japanese breaks anywhere. */
export const plusLongMot = (texte: string) =>
  Math.max(1, ...texte.split(/[\s\u3000-\uffef]|(?<=-)/).map((mot) => mot.length));

/** A short Japanese label that a line must not break, as it may between any two signs. Others stay as they are. */
export const motEntier = (texte: string) =>
  /[\u3040-\u9fff]/.test(texte) ? [...texte].join('\u2060') : texte;

const AU_POINT = ['fr', 'en', 'ja'];

/** One of the engine's measures, with a comma where a point would be read as the mark of the thousands. */
export const decimale = (valeur: number | string, locale: string) =>
  AU_POINT.includes(locale) ? `${valeur}` : `${valeur}`.replace('.', ',');
