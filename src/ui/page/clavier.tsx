import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  type ScrollViewInstance,
  type StyleProp,
  TextInput,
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
          const bas = await new Promise<number>((mesure) => {
            champ.measureInWindow((_x, y, _largeur, hauteur) => mesure(y + hauteur));
          });
          if (bas > haut - 8) defileur.current?.scrollResponderScrollNativeHandleToKeyboard(champ, 56, true);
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
