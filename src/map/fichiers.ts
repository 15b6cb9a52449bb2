import { imageSite } from '@/core/config';
import { carteDe } from '@/data/regnes';
import { lirePng } from './imagerie/lirePng';
import { analyserIndex, type CarteTerritoires, type IndexTerritoires } from './imagerie/territoires';
import type { IconesCarte, LibellesSieges } from './lieux';

/** One load for each key while the app lives, shared by all who ask. One that fails is forgotten. */
function retenir<Cle, T>(charger: (cle: Cle) => Promise<T>) {
  const promesses = new Map<Cle, Promise<T>>();
  return (cle: Cle): Promise<T> => {
    const connue = promesses.get(cle);
    if (connue) return connue;
    const promesse = charger(cle);
    promesses.set(cle, promesse);
    promesse.catch(() => promesses.delete(cle));
    return promesse;
  };
}

async function telecharger(chemin: string): Promise<Response> {
  const reponse = await fetch(imageSite(chemin));
  if (!reponse.ok) throw new Error(`HTTP ${reponse.status}`);
  return reponse;
}

const lireJson = retenir(async (chemin: string): Promise<unknown> => (await telecharger(chemin)).json());

/** A JSON file of the site, as parsed; the path begins with "/". Every reader gets the same record: change none. */
export const lire = <T = unknown>(chemin: string) => lireJson(chemin) as Promise<T>;

/** Where the places of a reign lie. */
export const dossierRegne = (regne: number) => (regne === 3 ? '/carte' : `/carte/r${regne}`);

export const nomsSieges = () => lire<LibellesSieges>('/carte/names.json');
export const taillesIcones = () => lire<IconesCarte>('/carte/icons/icons.json');
export const carteRegne = (regne: number) => lire<CarteTerritoires>(`/serveurs/regne${carteDe(regne)}.json`);

const indexCarte = retenir(async (carte: number) => {
  const reponse = await telecharger(`/serveurs/regne${carte}.png`);
  return analyserIndex(lirePng(new Uint8Array(await reponse.arrayBuffer())));
});

/** Reading the picture holds a phone's script thread for a moment: ask after the screen's first frame. */
export const indexRegne = (regne: number): Promise<IndexTerritoires> => indexCarte(carteDe(regne));
