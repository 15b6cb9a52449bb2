import { imageSite } from '@/core/config';
import { dansLeDelai, PATIENCE_TRAVAIL } from '@/core/delai';
import { champs, objet } from '@/core/lecture';
import { carteDe } from '@/data/regnes';
import { lirePng } from './imagerie/lirePng';
import { analyserIndex, type CarteTerritoires, type IndexTerritoires } from './imagerie/territoires';
import type { IconesCarte, LibellesSieges } from './lieux';

const promesses = new Map<string, Promise<unknown>>();

/** One load of each file while the app lives, shared by all who ask. One that fails is forgotten. */
function retenir<T>(chemin: string, lire: (reponse: Response) => Promise<T>): Promise<T> {
  const connue = promesses.get(chemin) as Promise<T> | undefined;
  if (connue) return connue;
  const promesse = telecharger(chemin, lire);
  promesses.set(chemin, promesse);
  promesse.catch(() => promesses.delete(chemin));
  return promesse;
}

const telecharger = <T>(chemin: string, lire: (reponse: Response) => Promise<T>) =>
  dansLeDelai(
    async (signal) => {
      const reponse = await fetch(imageSite(chemin), { signal });
      if (!reponse.ok) throw new Error(`HTTP ${reponse.status}`);
      return lire(reponse);
    },
    { patience: PATIENCE_TRAVAIL },
  );

/**
 * A JSON file of the site, as parsed; the path begins with "/". One of another shape, as a network's sign-in page
 * may send, counts as missing. Every reader gets the same record: change none.
 */
export const lire = <T>(chemin: string, conforme: (valeur: unknown) => boolean) =>
  retenir(chemin, async (reponse) => {
    const valeur: unknown = await reponse.json();
    if (!conforme(valeur)) throw new Error(`${chemin} has another shape`);
    return valeur as T;
  });

/** Where the places of a reign lie. */
export const dossierRegne = (regne: number) => (regne === 3 ? '/carte' : `/carte/r${regne}`);

export const nomsSieges = () => lire<LibellesSieges>('/carte/names.json', objet);
export const taillesIcones = () => lire<IconesCarte>('/carte/icons/icons.json', objet);
export const carteRegne = (regne: number) =>
  lire<CarteTerritoires>(`/serveurs/regne${carteDe(regne)}.json`, (carte) =>
    Array.isArray(champs(carte).territoires),
  );

/** Reading the picture holds a phone's script thread for a moment: ask after the screen's first frame. */
export const indexRegne = (regne: number): Promise<IndexTerritoires> =>
  retenir(`/serveurs/regne${carteDe(regne)}.png`, async (reponse) =>
    analyserIndex(lirePng(new Uint8Array(await reponse.arrayBuffer()))),
  );
