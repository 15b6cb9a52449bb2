import { largeurTexte } from '../../carte/symboles';

/** A board is laid out before it is drawn, so every width is an estimate, with a little to spare. */
export const mes = (texte: string, taille: number, gras = true) => largeurTexte(texte, taille, gras) * 1.04;

/** As many whole characters as fit the width, and never fewer than `moins`. */
export function tronquer(texte: string, taille: number, largeur: number, gras = true, moins = 4): string {
  let [garde, occupe, signes] = ['', 0, 0];
  for (const signe of texte) {
    occupe += mes(signe, taille, gras);
    if (++signes > moins && occupe > largeur) break;
    garde += signe;
  }
  return garde;
}

/** The text, or what fits of it before an ellipsis. */
export const abreger = (texte: string, taille: number, largeur: number) =>
  mes(texte, taille) <= largeur
    ? texte
    : `${tronquer(texte, taille, largeur - mes('…', taille), true, 3).trimEnd()}…`;

/** A title gets smaller, to three fifths of its size, before it loses its end. */
export function ajuster(texte: string, taille: number, largeur: number) {
  const reduite = Math.max(0.6 * taille, Math.min(taille, Math.floor(largeur / mes(texte, 1))));
  return { children: abreger(texte, reduite, largeur), taille: reduite };
}

/** A text in lines, of which the first may be shorter. A word wider than a line is broken: Japanese has no blanks. */
export function enLignes(texte: string, taille: number, largeur: number, premiere = largeur): string[] {
  const lignes: string[] = [];
  const place = () => (lignes.length === 0 ? premiere : largeur);
  for (const paragraphe of texte.split('\n')) {
    let ligne = '';
    // Coordinates stay together, and so do a time and its zone
    for (const mot of paragraphe.match(/\(\d+, \d+\)\S*|\d\d:\d\d UTC\S*|\S+/g) ?? []) {
      const allongee = ligne ? `${ligne} ${mot}` : mot;
      if (mes(allongee, taille, false) > place() && mes(mot, taille, false) <= largeur) {
        lignes.push(ligne);
        ligne = mot;
      } else ligne = allongee;
      while (mes(ligne, taille, false) > place()) {
        const debut = tronquer(ligne, taille, place(), false, 1);
        lignes.push(debut.trimEnd());
        ligne = ligne.slice(debut.length).trimStart();
      }
    }
    lignes.push(ligne);
  }
  return lignes;
}

/** Things of these widths side by side, in as many rows as it takes. */
export function enRangees<T extends { largeur: number }>(choses: T[], largeur: number) {
  let [x, rangee] = [0, 0];
  return choses.map((chose) => {
    if (x > 0 && x + chose.largeur > largeur) [x, rangee] = [0, rangee + 1];
    x += chose.largeur;
    return { ...chose, x: x - chose.largeur, rangee };
  });
}
