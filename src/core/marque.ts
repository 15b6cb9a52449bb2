import { champs, texte } from './lecture';
import { lireJson, tenterTexte } from './store';
import { uid } from './uid';

export type Marque = ReturnType<typeof creerMarque>;

/**
 * Marks what is sent. A try that failed may have been stored all the same: the same content goes again under the
 * same mark, and is then kept once. What outlives its screen (`useBrouillon`) needs a mark that does too: its `nom`.
 */
export function creerMarque(nom?: string) {
  const cle = `df_marque_${nom}`;
  const garde = nom ? champs(lireJson(cle, null)) : {};
  let essai = { contenu: texte(garde.contenu), envoi: texte(garde.envoi) };
  const garder = (json: string | null) => nom && tenterTexte(cle, json);
  return {
    pour(contenu: unknown) {
      const json = JSON.stringify(contenu);
      if (essai.contenu !== json) essai = { contenu: json, envoi: uid() };
      garder(JSON.stringify(essai));
      return essai.envoi;
    },
    /** It has arrived: the same words again are something new. */
    oublier() {
      essai = { contenu: '', envoi: '' };
      garder(null);
    },
  };
}
