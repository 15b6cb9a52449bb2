import { routeRecue } from '@/core/chemins';

/** An address typed in the browser leads where the same link leads on a phone. */
export function depart(): URL | undefined {
  const { origin, pathname, search, hash } = location;
  return new URL(routeRecue(pathname + search + hash), origin);
}
