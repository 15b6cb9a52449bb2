import type * as Telephone from './fichier';

const enBlob = ({ type, contenu, base64 }: Telephone.Fichier) =>
  new Blob([base64 ? Uint8Array.from(atob(contenu), (octet) => octet.charCodeAt(0)) : contenu], { type });

/** A browser downloads the file. */
export const partagerFichier: typeof Telephone.partagerFichier = async (fichier) => {
  const href = URL.createObjectURL(enBlob(fichier));
  Object.assign(document.createElement('a'), { href, download: fichier.nom }).click();
  // the download begins a moment after the click
  setTimeout(() => URL.revokeObjectURL(href), 10_000);
  return true;
};

export const joindreFichier: typeof Telephone.joindreFichier = async (formulaire, champ, fichier) =>
  formulaire.append(champ, enBlob(fichier), fichier.nom);
