import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import type { VueWebProps } from './VueWeb';

const PATIENCE = 15_000;

/**
 * A plain frame. It never runs the script: app and site can share an origin here, and the script would clear
 * the app's own store.
 */
export function VueWeb({ commandes, adresse, fond, surChargement, surErreur }: VueWebProps) {
  const [tour, setTour] = useState(0);
  useImperativeHandle(commandes, () => ({ reculer() {}, recharger: () => setTour((n) => n + 1) }));
  const echouer = useEffectEvent(surErreur);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn loads anew
  useEffect(() => {
    surChargement(true);
    // A frame tells of no failure, so the site is asked beside it. Another origin hides its status.
    let present = true;
    const arret = new AbortController();
    const horloge = setTimeout(() => arret.abort(), PATIENCE);
    void fetch(adresse, { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal: arret.signal })
      .then(({ status }) => status < 500)
      .catch(() => false)
      .then((repond) => repond || !present || echouer());
    return () => {
      present = false;
      clearTimeout(horloge);
      arret.abort();
    };
  }, [adresse, tour, surChargement]);
  return (
    <iframe
      key={tour}
      title={adresse}
      src={adresse}
      onLoad={() => surChargement(false)}
      style={{ flex: 1, border: 0, backgroundColor: fond }}
    />
  );
}
