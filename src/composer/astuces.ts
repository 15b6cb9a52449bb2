import { liste, objet, texte } from '@/core/lecture';

export type AstuceServeur = { id: string; title: string; body: string };

/** The tips of the service's answer; null when there was none. */
export function lireAstuces(reponse: unknown): AstuceServeur[] | null {
  if (reponse === null || reponse === undefined) return null;
  return liste(objet(reponse) ? reponse.tips : null, (astuce) => {
    if (!objet(astuce)) return null;
    return { id: String(astuce.id), title: texte(astuce.title), body: texte(astuce.body) };
  });
}

/** A paragraph, or a list with the marks of its items. */
type BlocAstuce = { type: 'p'; texte: string } | { type: 'ol' | 'ul'; items: string[] };

/** Cuts a tip into its blocks. Tips know lists and bold words, and no other marks. */
export function blocs(body: string): BlocAstuce[] {
  const faits: BlocAstuce[] = [];
  let ouverte = null as Extract<BlocAstuce, { items: string[] }> | null;
  for (const ligne of body.split('\n').map((brute) => brute.trim())) {
    const [, numero, item] = ligne.match(/^(?:(\d+)[.)]|[-•])\s+(.*)$/) ?? [];
    if (item === undefined) {
      ouverte = null;
      if (ligne) faits.push({ type: 'p', texte: ligne });
      continue;
    }
    const type = numero ? 'ol' : 'ul';
    if (ouverte?.type !== type) {
      ouverte = { type, items: [] };
      faits.push(ouverte);
    }
    ouverte.items.push(item);
  }
  return faits;
}

/** Cuts a line into plain and bold runs. */
export const enLigne = (ligne: string) =>
  ligne
    .split(/(\*\*[^*]+\*\*)/)
    .filter(Boolean)
    .map((morceau) => {
      const gras = /^\*\*.+\*\*$/.test(morceau);
      return { gras, texte: gras ? morceau.slice(2, -2) : morceau };
    });
