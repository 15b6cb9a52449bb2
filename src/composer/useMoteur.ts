import { useEffect, useState } from 'react';
import { lire } from '@/core/api';
import { analyser, champs, objet, texte } from '@/core/lecture';
import { lireJson } from '@/core/store';
import { cleResultat, MODELES, type Modele } from './modele';

/** The engine's version as the service told it, and the request for it, shared by the whole process. */
let recue = '';
let demande: Promise<string> | null = null;

function demander(): Promise<string> {
  demande ??= lire('/api/version').then((reponse) => {
    // whoever comes next asks again
    if (!objet(reponse)) demande = null;
    else recue = texte(reponse.moteur);
    return recue;
  });
  return demande;
}

/** The version that the signature of a model's kept result names, or "". */
function moteurGarde(modele: Modele): string {
  const { sig } = champs(lireJson<unknown>(cleResultat(modele), null));
  return texte(champs(analyser(texte(sig))).moteur);
}

/** Without the service, the version that composed a kept result. */
const lireSecours = () => [...MODELES].reverse().map(moteurGarde).find(Boolean) ?? '';

/** The engine's version, and whether the service confirms it. */
export function useMoteur() {
  const [version, setVersion] = useState(recue);
  const [secours] = useState(lireSecours);
  useEffect(() => {
    let present = true;
    demander().then((lue) => present && setVersion(lue));
    return () => {
      present = false;
    };
  }, []);
  return { moteur: version || secours, sur: version !== '' };
}
