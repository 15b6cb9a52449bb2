import { redirectSystemPath } from '@/core/chemins';
import { prendreLienManque } from '@/platform/lienManque';

/** The route for a link from the system. At the start, one that the router has missed comes first. */
export function lienRecu({ path, initial }: { path: string; initial: boolean }) {
  // taken at every link, so that no later start finds one that was opened already
  const manque = prendreLienManque();
  return redirectSystemPath({ path: (initial && manque) || path, initial });
}
