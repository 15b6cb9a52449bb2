/** No record begins with it. */
const MARQUE = '#';

/** A few characters that stand for a text: its length and two checksums. */
function resumer(texte: string): string {
  let a = 1;
  let b = 1;
  for (let i = 0; i < texte.length; i++) {
    const code = texte.charCodeAt(i);
    a = (a * 65_599 + code) % 4_294_967_291;
    b = (b * 92_821 + code) % 4_294_967_279;
  }
  return MARQUE + [texte.length, a, b].map((n) => n.toString(36)).join('.');
}

/** What is enough to know a text again, in little room. A short text stands for itself. */
export const condenser = (texte: string) => (texte.length > 32 ? resumer(texte) : texte);

/** Whether `trace` is this text, whole or condensed. An absent trace goes with an absent text. */
export const designe = (trace: string | undefined, texte: string | undefined) =>
  trace === texte || (texte !== undefined && trace?.[0] === MARQUE && trace === condenser(texte));
