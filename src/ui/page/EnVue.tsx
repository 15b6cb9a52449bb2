import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef } from 'react';
import {
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BARRE_H, usePlaceEnBas } from './bas';

/** The scrolling page around a view. */
export const PageDefilante = createContext<RefObject<ScrollViewInstance | null> | null>(null);

type Props = {
  /** What it says: each new text brings it into view. */
  texte: string;
  children: ReactNode;
};

/** The ref of a view that the page scrolls to, if it is off the screen, at each new `cle` but null. */
export function useEnVue(cle: string | null) {
  const page = useContext(PageDefilante);
  const vue = useRef<ViewInstance>(null);
  const { height } = useWindowDimensions();
  const bornes = { haut: useSafeAreaInsets().top + BARRE_H, bas: height - usePlaceEnBas().fixe };
  const dernieres = useRef(bornes);
  useEffect(() => {
    dernieres.current = bornes;
  });

  useEffect(() => {
    if (cle === null) return;
    vue.current?.measureInWindow((_x, y, _largeur, hauteur) => {
      const { haut, bas } = dernieres.current;
      const contenu = page?.current?.getInnerViewRef();
      if (!contenu || (y >= haut && y + hauteur <= bas)) return;
      vue.current?.measureLayout(contenu, (_gauche, place) => {
        page?.current?.scrollTo({ y: Math.max(0, place - (haut + bas) / 2), animated: true });
      });
    });
  }, [cle, page]);
  return vue;
}

/** The outcome of an action, which the player must not miss when it appears off the screen. */
export function EnVue({ texte, children }: Props) {
  const vue = useEnVue(texte);
  return (
    <View ref={vue} role="alert" accessibilityLiveRegion="polite" style={styles.vue}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ vue: { gap: 10 } });
