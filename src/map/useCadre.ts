import { useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ONGLETS_H, useBasOnglets } from '@/ui';
import type { CadreCamera } from './camera';

/** Measures the map's area, and what its bar, its zoom buttons and the tab bar leave free of it. */
export function useCadre() {
  const onglets = useBasOnglets() + ONGLETS_H;
  const [{ w, h }, setTaille] = useState({ w: 0, h: 0 });
  const [basBarre, setBasBarre] = useState(0);
  const basZoom = onglets + 14;
  return {
    basBarre,
    basZoom,
    /** Null until both are measured. */
    cadre: useMemo<CadreCamera | null>(
      () => (w && basBarre ? { w, h, haut: basBarre + 8, bas: h - onglets - 10 } : null),
      [w, h, basBarre, onglets],
    ),
    boutons: useMemo(() => ({ x: w - 72, y: h - basZoom - 112 }), [w, h, basZoom]),
    mesurerZone: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setTaille({ w: layout.width, h: layout.height }),
    mesurerBarre: (bas: number) => setBasBarre(Math.round(bas)),
  };
}
