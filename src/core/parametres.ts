import { useLocalSearchParams } from 'expo-router';

/**
 * The parameters of the screen's route: its path's and its query's. Anyone can write a link, and the router
 * makes a list of a parameter that is named twice: such a one counts as absent.
 */
export function useParametres(): Partial<Record<string, string>> {
  const recus = Object.entries(useLocalSearchParams());
  return Object.fromEntries(recus.filter((recu): recu is [string, string] => typeof recu[1] === 'string'));
}
