import { maybeCompleteAuthSession } from 'expo-web-browser';

/**
 * A provider signs the player in in a window of its own, which ends at an address of the app. It hands that
 * address to the window that opened it and is closed by it. The app must not start there: it would be a guest
 * on the same store.
 */
export function estRetour(): boolean {
  const reponse = new URLSearchParams(location.search);
  if (!window.opener || !(reponse.has('code') || reponse.has('error'))) return false;
  try {
    if (maybeCompleteAuthSession().type !== 'success') return false;
  } catch {
    return false;
  }
  // the other window may be gone meanwhile: then this one becomes the app
  setTimeout(() => location.replace('/'), 3000);
  return true;
}
