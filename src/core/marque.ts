import { uid } from './uid';

export type Marque = ReturnType<typeof creerMarque>;

/**
 * Marks what is sent. A try that failed may have been stored all the same: the same content goes again under the
 * same mark, and is then kept once.
 */
export function creerMarque() {
  let essai = { contenu: '', envoi: '' };
  return {
    pour(contenu: unknown) {
      const texte = JSON.stringify(contenu);
      if (essai.contenu !== texte) essai = { contenu: texte, envoi: uid() };
      return essai.envoi;
    },
    /** It has arrived: the same words again are something new. */
    oublier() {
      essai = { contenu: '', envoi: '' };
    },
  };
}
