export const enPetit = (nom: string) => nom.toLowerCase();
export const memeNom = (a: string, b: string) => enPetit(a) === enPetit(b);

/** A list of players with those of `venus` that it hasn't yet, however their names are written there. */
export function avecNoms(noms: string[], venus: string[]) {
  const petits = new Set(noms.map(enPetit));
  return [...noms, ...venus.filter((nom) => !petits.has(enPetit(nom)))];
}
