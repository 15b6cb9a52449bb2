import { clearInitialURL, getLinkingURL } from 'expo-linking';

/**
 * The last link that the system handed to the app, once. When Android has ended the app but kept its task, it
 * starts it with the task's old intent and hands the link over before any script runs: React Native drops it,
 * and only this library keeps it.
 */
export function prendreLienManque(): string | null {
  const lien = getLinkingURL();
  clearInitialURL();
  return lien;
}
