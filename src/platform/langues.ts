import { getLocales } from 'expo-localization';

/** The languages that the device prefers, best first, and the country that it is set to. */
export function languesAppareil(): { tags: string[]; pays?: string | null } {
  const langues = getLocales();
  return { tags: langues.flatMap(({ languageTag }) => languageTag || []), pays: langues[0]?.regionCode };
}
