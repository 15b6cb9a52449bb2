export type Bloc =
  | { type: 'p'; texte: string }
  | { type: 'titre'; niveau: number; texte: string }
  | { type: 'liste'; ordonnee: boolean; items: string[]; numeros: string[] }
  | { type: 'tableau'; entete?: string[]; lignes: string[][] }
  | { type: 'code'; lignes: string[] };

export type Passage =
  | { type: 'texte' | 'gras' | 'italique' | 'code' | 'email'; texte: string }
  | { type: 'lien'; texte: string; cible: string };

/** Cuts a text into its blocks. Each line of running text is a paragraph of its own. */
export function analyser(texte: string): Bloc[] {
  const blocs: Bloc[] = [];
  // the list, table or code block that the next line may continue
  let ouvert = null as Bloc | null;
  const ajouter = <B extends Bloc>(bloc: B): B => {
    blocs.push(bloc);
    return bloc;
  };

  for (const brute of texte.split(/\r?\n/)) {
    const ligne = brute.trim();
    const [, numero = '', item] = ligne.match(/^(?:(\d+)[.)]|[-•])\s+(.+)$/) ?? [];

    if (ligne.startsWith('```')) {
      ouvert = ouvert?.type === 'code' ? null : ajouter<Bloc>({ type: 'code', lignes: [] });
    } else if (ouvert?.type === 'code') {
      ouvert.lignes.push(brute);
    } else if (ligne.length > 1 && ligne.startsWith('|') && ligne.endsWith('|')) {
      const cellules = ligne.slice(1, -1).split('|').map(sansBlancs);
      if (ouvert?.type !== 'tableau') ouvert = ajouter({ type: 'tableau', lignes: [cellules] });
      else if (!cellules.every(estTiret)) ouvert.lignes.push(cellules);
      else if (!ouvert.entete && ouvert.lignes.length === 1) ouvert.entete = ouvert.lignes.pop();
    } else if (item) {
      const ordonnee = numero !== '';
      if (ouvert?.type !== 'liste' || ouvert.ordonnee !== ordonnee) {
        ouvert = ajouter({ type: 'liste', ordonnee, items: [], numeros: [] });
      }
      ouvert.items.push(item);
      ouvert.numeros.push(numero);
    } else {
      ouvert = null;
      const [, dieses, titre] = ligne.match(/^(#{1,6})\s+(.+)$/) ?? [];
      if (dieses && titre) ajouter({ type: 'titre', niveau: dieses.length, texte: titre });
      else if (ligne) ajouter({ type: 'p', texte: ligne });
    }
  }
  return blocs;
}

const sansBlancs = (cellule: string) => cellule.trim();
const estTiret = (cellule: string) => /^:?-{2,}:?$/.test(cellule);

const PASSAGES =
  /\*\*([^*]+)\*\*|\*([^*\s][^*]*)\*|`([^`]+)`|\[([^\]]+)\]\(([^)\s]+)\)|<b>(.*?)<\/b>|\{email\}/gs;

/** Cuts one text into its inline runs, which don't nest. `{email}` is a run only where asked for. */
export function passages(texte: string, email = false): Passage[] {
  const liste: Passage[] = [];
  let fin = 0;
  for (const trouve of texte.matchAll(PASSAGES)) {
    const [tout, gras, italique, code, lien, cible, balise] = trouve;
    if (tout === '{email}' && !email) continue;
    if (trouve.index > fin) liste.push({ type: 'texte', texte: texte.slice(fin, trouve.index) });
    fin = trouve.index + tout.length;
    if (lien && cible) liste.push({ type: 'lien', texte: lien, cible });
    else if (italique) liste.push({ type: 'italique', texte: italique });
    else if (code) liste.push({ type: 'code', texte: code });
    else if (tout === '{email}') liste.push({ type: 'email', texte: tout });
    else liste.push({ type: 'gras', texte: gras ?? balise ?? '' });
  }
  if (fin < texte.length) liste.push({ type: 'texte', texte: texte.slice(fin) });
  return liste;
}
