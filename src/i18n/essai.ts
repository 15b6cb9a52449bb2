/** For the tests that walk a translation beside its French text. */

/** Every string of a record, by its place: `GUIDE.combats.objectives.bonne-armee.levers.0.name`. */
export function feuilles(valeur: unknown, lieu = ''): [string, string][] {
  if (typeof valeur !== 'object' || valeur === null) return [[lieu, String(valeur)]];
  const membres = Object.entries(valeur);
  if (membres.length === 0) return [[lieu, '']];
  return membres.flatMap(([cle, membre]) => feuilles(membre, `${lieu && `${lieu}.`}${membre?.slug ?? cle}`));
}

/** The numbers that a text writes in digits, whatever parts their thousands. */
export const nombres = (texte: string): string[] =>
  texte
    .replace(/(?<=\d)[\s.,](?=\d{3}(?!\d))/g, '')
    .match(/\d+/g)
    ?.sort() ?? [];

/** Whether a translation has its French text's numbers. Japanese writes in digits what French spells out. */
export function memesNombres(francais: string, traduit: string, locale: string) {
  const [attendus, ecrits] = [nombres(francais), nombres(traduit)];
  return locale === 'ja' ? attendus.every((n) => ecrits.includes(n)) : attendus.join() === ecrits.join();
}
