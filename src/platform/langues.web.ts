/** The browser's languages, best first. Its only country is the one that the first of them names. */
export function languesAppareil(): { tags: string[]; pays?: string | null } {
  const tags = [...navigator.languages];
  return { tags, pays: /-([A-Z]{2}|\d{3})\b/.exec(tags[0] ?? '')?.[1] };
}
