import { useRef } from 'react';
import { type LayoutChangeEvent, type ListRenderItem, Platform, View } from 'react-native';

type Place = { index: number; offset: number; length: number };

type Rangees<T> = {
  data: readonly T[];
  renderItem: ListRenderItem<T>;
  keyExtractor: (item: T) => string;
  gap: number;
  /** Where the head begins. */
  haut: number;
};

/** Where each row stands, from the heights that the rows had when they were last drawn. */
function placer(cles: readonly string[], hauteurs: ReadonlyMap<string, number>, debut: number, gap: number) {
  const connues = cles.flatMap((cle) => hauteurs.get(cle) ?? []);
  const moyenne = connues.reduce((somme, hauteur) => somme + hauteur, 0) / connues.length;
  // rows that nobody has come to yet take no room: the page ends before them
  const atteinte = cles.findLastIndex((cle) => hauteurs.has(cle));
  let offset = debut;
  return cles.map((cle, index): Place => {
    const ecart = index < cles.length - 1 ? gap : 0;
    const length = index > atteinte ? 0 : (hauteurs.get(cle) ?? moyenne) + ecart;
    const place = { index, offset, length };
    offset += length;
    return place;
  });
}

/**
 * The rows as a list takes them. A phone tells the list whenever a row moves, a browser only when one changes its
 * size: the rows under one that had grown counted as where they were before, and far ones were built in the place
 * of those in view. So there the list is told where they stand.
 */
export function useRangees<T>({ data, renderItem, keyExtractor, gap, haut }: Rangees<T>) {
  const mesures = useRef({ tete: 0, hauteurs: new Map<string, number>() }).current;
  const places = useRef<Place[]>(null);
  // each drawing may bring other rows
  places.current = null;
  if (Platform.OS !== 'web') return { renderItem };

  return {
    mesurerTete({ nativeEvent }: LayoutChangeEvent) {
      mesures.tete = nativeEvent.layout.height;
      places.current = null;
    },
    renderItem(rangee: Parameters<typeof renderItem>[0]) {
      const mesurer = ({ nativeEvent }: LayoutChangeEvent) => {
        mesures.hauteurs.set(keyExtractor(rangee.item), nativeEvent.layout.height);
        places.current = null;
      };
      return <View onLayout={mesurer}>{renderItem(rangee)}</View>;
    },
    getItemLayout(_: unknown, index: number): Place {
      places.current ??= placer(data.map(keyExtractor), mesures.hauteurs, haut + mesures.tete, gap);
      return places.current[index] ?? { index, offset: 0, length: 0 };
    },
  };
}
