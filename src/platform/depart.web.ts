/** An address typed in the browser leads where the same link leads on a phone. */
export function depart(routeDe: (lien: string) => string): URL | undefined {
  const { origin, pathname, search, hash } = location;
  return new URL(routeDe(pathname + search + hash), origin);
}
