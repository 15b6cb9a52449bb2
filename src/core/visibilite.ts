import { useIsFocused } from 'expo-router';
import { useEffect, useMemo, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { dormir } from './delai';

/** Tells whether the screen is in front of the player, and lets a loop sleep until it is. */
export function useVisible() {
  const [active, setActive] = useState(
    () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive',
  );
  const visible = useIsFocused() && active;
  const visibleRef = useRef(visible);
  visibleRef.current = visible;

  const { attendre, pause, reveiller } = useMemo(() => {
    let endormis: (() => void)[] = [];
    const attendre = () =>
      visibleRef.current ? Promise.resolve() : new Promise<void>((fini) => endormis.push(fini));
    return {
      attendre,
      pause: (ms: number) => dormir(ms).then(attendre),
      reveiller() {
        const tous = endormis;
        endormis = [];
        for (const fini of tous) fini();
      },
    };
  }, []);

  useEffect(() => {
    const suivi = AppState.addEventListener('change', (etat) => setActive(etat === 'active'));
    return () => {
      suivi.remove();
      // a loop that waits on a closed screen wakes up and can see that it must stop
      reveiller();
    };
  }, [reveiller]);

  useEffect(() => {
    if (visible) reveiller();
  }, [visible, reveiller]);

  return { visible, visibleRef, attendre, pause };
}

/** Tells whether the screen's clocks should run, and counts the app's returns to the foreground. */
export function useEcranActif() {
  const [devant, setDevant] = useState(() => AppState.currentState !== 'background');
  const [reveil, setReveil] = useState(0);
  useEffect(() => {
    const suivi = AppState.addEventListener('change', (etat) => {
      setDevant(etat !== 'background');
      if (etat === 'active') setReveil((n) => n + 1);
    });
    return () => suivi.remove();
  }, []);
  return { actif: useIsFocused() && devant, reveil };
}

/** Whether the player still looks at a form, for what is to be said when its request has ended. */
export function useRegarde(ouvert = true) {
  const montre = useIsFocused() && ouvert;
  const regarde = useRef(montre);
  useEffect(() => {
    regarde.current = montre;
    return () => {
      regarde.current = false;
    };
  }, [montre]);
  return regarde;
}
