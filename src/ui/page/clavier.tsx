import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  type ScrollViewInstance,
  type StyleProp,
  TextInput,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle>; pointerEvents?: 'box-none' | 'auto' };

/**
 * Scrolling closes the keyboard. A browser scrolls by itself to a field that takes the focus, which would lose
 * it again at once.
 */
export const DEFILER_FERME = Platform.OS === 'web' ? 'none' : 'on-drag';

/** Keeps its content above the on-screen keyboard. */
export function AuDessusDuClavier(props: Props) {
  return <KeyboardAvoidingView behavior="padding" {...props} />;
}

/** The height of the on-screen keyboard, 0 while it is hidden. */
export function useHauteurClavier(): number {
  // a sheet may be opened over a keyboard that is already up; a browser tells nothing of it
  const [hauteur, setHauteur] = useState(() => Keyboard.metrics?.()?.height ?? 0);
  useEffect(() => {
    const ecoutes = [
      Keyboard.addListener('keyboardDidShow', (e) => setHauteur(e.endCoordinates?.height ?? 0)),
      Keyboard.addListener('keyboardDidHide', () => setHauteur(0)),
    ];
    return () => {
      for (const ecoute of ecoutes) ecoute.remove();
    };
  }, []);
  return hauteur;
}

/** Where a view begins and ends, down the window. */
type Etendue = { haut: number; bas: number };

const mesurer = (vue: ViewInstance) =>
  new Promise<Etendue>((dire) => {
    vue.measureInWindow((_x, haut, _largeur, hauteur) => dire({ haut, bas: haut + hauteur }));
  });

/**
 * How far a frame's content must be scrolled, from its start, for a field in it to stand clear of the keyboard, which
 * begins at `clavier`; null when it does already.
 */
export function defilementVers(champ: Etendue, cadre: Etendue, contenu: Etendue, clavier: number) {
  const bord = Math.min(cadre.bas, clavier);
  if (champ.bas <= bord - 8) return null;
  return Math.max(0, cadre.haut - contenu.haut + champ.bas + 56 - bord);
}

/** Whether a field stands in this content itself, and not in a window that is opened from it. */
function estDans(contenu: ViewInstance, champ: ViewInstance) {
  let vue = champ.parentElement;
  while (vue && vue !== contenu && vue.nodeName !== 'RN:ModalHostView') vue = vue.parentElement;
  return vue === contenu;
}

/** Scrolls the focused field into view when the keyboard would cover it, while its owner is active. */
export function useChampVisible(defileur: RefObject<ScrollViewInstance | null>, actif = true) {
  const estActif = useRef(actif);
  useEffect(() => {
    estActif.current = actif;
  });
  useEffect(() => {
    let attente: ReturnType<typeof setTimeout>;
    const ecoute = Keyboard.addListener('keyboardDidShow', (e) => {
      const champ = TextInput.State.currentlyFocusedInput();
      const haut = e.endCoordinates?.screenY;
      if (!estActif.current || !champ?.measureInWindow || !Number.isFinite(haut)) return;
      clearTimeout(attente);
      // the keyboard finishes its layout first
      attente = setTimeout(async () => {
        try {
          const page = defileur.current;
          const contenu = page?.getInnerViewRef();
          if (!page || !contenu || !estDans(contenu, champ)) return;
          // the library's own way to a field takes every page to begin at the top of the window
          const y = defilementVers(await mesurer(champ), await mesurer(page), await mesurer(contenu), haut);
          if (y !== null) defileur.current?.scrollTo({ y });
        } catch {
          // the field or the page left meanwhile
        }
      }, 90);
    });
    return () => {
      clearTimeout(attente);
      ecoute.remove();
    };
  }, [defileur]);
}
