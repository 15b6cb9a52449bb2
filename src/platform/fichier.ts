import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';

export type Fichier = {
  nom: string;
  /** Its media type. */
  type: string;
  /** A text, or bytes when `base64` is set. */
  contenu: string;
  base64?: boolean;
};

async function ecrire({ nom, contenu, base64 }: Fichier) {
  const fichier = new File(Paths.cache, nom);
  fichier.create({ overwrite: true });
  await fichier.write(contenu, { encoding: base64 ? 'base64' : 'utf8' });
  return fichier;
}

/** Hands a file to the player; false on a device that has no share sheet. Fails when it can't be written. */
export async function partagerFichier(fichier: Fichier, titre: string): Promise<boolean> {
  const { uri } = await ecrire(fichier);
  if (!(await isAvailableAsync())) return false;
  await shareAsync(uri, { mimeType: fichier.type, dialogTitle: titre });
  return true;
}

/** Adds a file to a form. Expo's `fetch` reads the bytes from the file itself, and refuses a bare address. */
export async function joindreFichier(formulaire: FormData, champ: string, fichier: Fichier): Promise<void> {
  formulaire.append(champ, await ecrire(fichier));
}
