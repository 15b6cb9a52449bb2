import { api, tenter } from '@/core/api';
import { SITE_URL } from '@/core/config';
import { dansLeDelai } from '@/core/delai';
import { champs, parmi } from '@/core/lecture';
import { lireJson, tenterTexte } from '@/core/store';
import { type EtatCodes, extraire, lireRecompenses, type RecompenseCode, valide } from './etat';

const CLE = 'kr-codes-etat-v1';

/** The last record that a source gave on this device. */
export const dernierLu = () => valide(lireJson(CLE, null));

/** A page of the site, asked for with these headers and no other. Null when it can't be had. */
const texteDe = (chemin: string, headers: Record<string, string>) =>
  dansLeDelai(async (signal) => {
    const reponse = await fetch(SITE_URL + chemin, { headers, signal });
    return reponse.ok ? reponse.text() : null;
  }).catch(() => null);

const desechapper = (html: string) => html.replace(/\\(.)/g, '$1');

/** The record of the first source that has one: the page's payload, the endpoint, the page itself. Never fails. */
export async function lireCodes(): Promise<EtatCodes | null> {
  const etat =
    extraire((await texteDe('/codes?_rsc=appli', { RSC: '1' })) ?? '') ??
    valide(await api('/api/codes', { auth: false }).catch(() => null)) ??
    extraire(desechapper((await texteDe('/codes', { Accept: 'text/html' })) ?? ''));
  if (etat) tenterTexte(CLE, JSON.stringify(etat));
  return etat;
}

const VERDICTS = ['ok', 'deja', 'non', 'erreur'] as const;

export type ReponseProposition = { etat: (typeof VERDICTS)[number]; rewards: RecompenseCode[] };

/** Asks the site to check a code. Never fails: whatever isn't a verdict is "erreur". */
export async function proposer(code: string): Promise<ReponseProposition> {
  const { d } = await tenter('/api/codes/proposer', { body: { code }, auth: false });
  const { etat, rewards } = champs(d);
  return { etat: parmi(VERDICTS, etat) ?? 'erreur', rewards: lireRecompenses(rewards) };
}
