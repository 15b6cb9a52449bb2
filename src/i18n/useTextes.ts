import { useEffect, useSyncExternalStore } from 'react';
import type { Famille, Lecture } from './textes';

/** Between two tries, while a screen wants a text that could not be fetched. */
const RELANCE = 20_000;

/**
 * A family's text in a language. One that failed is asked for again by the next screen that wants it, when the
 * network is back, and now and then.
 */
export function useTextes<T>(famille: Famille<T>, locale: string): Lecture<T> & { recharger: () => void } {
  const lecture = useSyncExternalStore(famille.ecouter, () => famille.lire(locale));
  const { echec } = lecture;
  useEffect(() => famille.relancer(locale), [famille, locale]);
  useEffect(() => {
    if (!echec) return;
    const relancer = () => famille.relancer(locale);
    const montre = setInterval(relancer, RELANCE);
    globalThis.addEventListener?.('online', relancer);
    return () => {
      clearInterval(montre);
      globalThis.removeEventListener?.('online', relancer);
    };
  }, [famille, locale, echec]);
  return { ...lecture, recharger: () => famille.relancer(locale) };
}
