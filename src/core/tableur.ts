/** A text that a spreadsheet would run as a formula gets an apostrophe; one that would shift columns, quotes. */
function cellule(valeur: string | number) {
  if (typeof valeur === 'number') return String(valeur);
  const inerte = valeur.replace(/^[=+\-@\t\r]/, "'$&");
  return /[;"\r\n]/.test(inerte) ? `"${inerte.replaceAll('"', '""')}"` : inerte;
}

/** Rows as a CSV file. Its first character tells spreadsheets that it is UTF-8. */
export const tableur = (lignes: readonly (readonly (string | number)[])[]) =>
  `\ufeff${lignes.map((ligne) => ligne.map(cellule).join(';')).join('\n')}`;
