import { createElement, Fragment, type ReactNode } from 'react';

export type Rendus = Record<string, (texte: string) => ReactNode>;

/** Cuts a text at its tags, each run drawn by the renderer of its tag. Runs don't nest. */
export function decouper(texte: string, rendus: Rendus): ReactNode[] {
  const morceaux: ReactNode[] = [];
  let fin = 0;
  for (const { 0: tout, 1: balise = '', 2: dedans = '', index } of texte.matchAll(
    /<(\w+)>([\s\S]*?)<\/\1>/g,
  )) {
    if (index > fin) morceaux.push(texte.slice(fin, index));
    morceaux.push(Object.hasOwn(rendus, balise) ? rendus[balise]?.(dedans) : dedans);
    fin = index + tout.length;
  }
  if (fin < texte.length) morceaux.push(texte.slice(fin));
  return morceaux;
}

export const enrichir = (texte: string, rendus?: Rendus): ReactNode =>
  rendus && /<\w+>/.test(texte) ? createElement(Fragment, null, ...decouper(texte, rendus)) : texte;
