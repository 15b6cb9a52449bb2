import { useEffect, useRef, useState } from 'react';
import {
  annulerCategorie,
  type Categorie,
  demanderPermission,
  type EtatPermission,
  ecrirePrefs,
  etatPermission,
  lirePrefs,
} from '@/core/notifs';
import { useEcranActif } from '@/core/visibilite';

/** Which notifications the player wants, and whether the phone lets them through. */
export function useNotifications() {
  const [prefs, setPrefs] = useState(lirePrefs);
  const dernieres = useRef(prefs);
  const [permission, setPermission] = useState<EtatPermission>('indisponible');
  // the player may come back from the phone's own settings
  const { actif } = useEcranActif();
  useEffect(() => {
    if (actif) void etatPermission().then(setPermission);
  }, [actif]);

  async function activer() {
    const permise = await demanderPermission();
    setPermission(await etatPermission());
    return permise;
  }

  async function basculerCategorie(categorie: Categorie, voulue: boolean) {
    if (voulue && permission !== 'accordee' && !(await activer())) return;
    dernieres.current = { ...dernieres.current, [categorie]: voulue };
    setPrefs(dernieres.current);
    ecrirePrefs(dernieres.current);
    if (!voulue) await annulerCategorie(categorie);
  }

  return { prefs, permission, activer, basculerCategorie };
}
