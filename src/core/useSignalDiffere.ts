import { useEffect, useMemo } from 'react';
import { signaler } from './store';

/** Tells the other holders of the store when a burst of edits is over, or at once when the editor closes. */
export function useSignalDiffere(delai = 400) {
  const { differer, envoyer } = useMemo(() => signalDiffere(delai), [delai]);
  useEffect(() => envoyer, [envoyer]);
  return differer;
}

function signalDiffere(delai: number) {
  let attente: ReturnType<typeof setTimeout> | undefined;
  const envoyer = () => {
    if (attente === undefined) return;
    clearTimeout(attente);
    attente = undefined;
    signaler();
  };
  const differer = () => {
    clearTimeout(attente);
    attente = setTimeout(envoyer, delai);
  };
  return { differer, envoyer };
}
