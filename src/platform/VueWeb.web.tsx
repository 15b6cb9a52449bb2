import { useEffect, useImperativeHandle, useState } from 'react';
import type { VueWebProps } from './VueWeb';

/**
 * A plain frame. It never runs the script: app and site can share an origin here, and the script would clear
 * the app's own store.
 */
export function VueWeb({ commandes, adresse, fond, surChargement }: VueWebProps) {
  const [tour, setTour] = useState(0);
  useImperativeHandle(commandes, () => ({ reculer() {}, recharger: () => setTour((n) => n + 1) }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn loads anew
  useEffect(() => surChargement(true), [adresse, tour, surChargement]);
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
