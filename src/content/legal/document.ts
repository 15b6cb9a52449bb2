export type CleDocument = 'cgu' | 'confidentialite' | 'mentions';

export type SectionLegale = {
  h: string;
  /** Paragraphs and lists, with the marks of `Riche`, `{email}` and the placeholders of `remplir`. */
  b: readonly (string | readonly string[])[];
};

export type DocumentLegal = {
  metaTitle: string;
  metaDescription: string;
  title: string;
  updated: string;
  sections: readonly SectionLegale[];
};

export type TextesLegaux = Record<CleDocument, DocumentLegal> & {
  shell: Record<CleDocument, string> & {
    eyebrow: string;
    /** With "{date}". */
    updated: string;
    seeAlso: string;
    /** Above every document; empty for none. */
    notice: string;
    /** Stands for a detail of the operator that the build doesn't give. */
    absent: string;
  };
};

export type Exploitant = Record<
  'editeur' | 'directeur' | 'lieu' | 'siret' | 'hebergeur' | 'adresse' | 'lien' | 'site',
  string
>;

const hote = (adresse: string) => adresse.replace(/^\w+:\/\/|\/.*$/g, '');

/** Writes the operator's details into a text. `{lien}` brings its own brackets, and goes when there is none. */
export function remplir(texte: string, exploitant: Exploitant, absent: string): string {
  const { editeur, lien, site } = exploitant;
  const valeurs = { ...exploitant, editeur: editeur || 'Korvane', site: hote(site) };
  return texte.replace(/\{(\w+)\}/g, (marque, nom: keyof Exploitant) => {
    if (nom === 'lien') return lien && ` ([${hote(lien)}](${lien}))`;
    return Object.hasOwn(valeurs, nom) ? valeurs[nom] || absent : marque;
  });
}

/** A label as a title: without its last colon, narrow or wide. */
export const sansDeuxPoints = (label: string) => label.replace(/\s*[:：]\s*$/, '');
