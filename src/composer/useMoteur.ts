import { useEffect, useState } from 'react';
import { lire } from '@/core/api';
import { objet, texte } from '@/core/lecture';
import { MODELES } from './modeles/modeles';
import { lireCache, moteurDe } from './modeles/resultats';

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

/** Without the service, the version that composed a kept result. */
const lireSecours = () =>
  [...MODELES]
    .reverse()
    .map((m) => moteurDe(lireCache(m)?.sig))
    .find(Boolean) ?? '';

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
