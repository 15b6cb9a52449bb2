export const somme = (valeurs: readonly number[]) => valeurs.reduce((total, valeur) => total + valeur, 0);

/** 0 for no values. */
export const moyenne = (valeurs: readonly number[]) =>
  valeurs.length > 0 ? somme(valeurs) / valeurs.length : 0;
