import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { passer } from './affluence';
import type { Reponse } from './echange';
import { RESTE } from './tours';

const serrer = promisify(gzip);
/** In bytes, what the threads hand back at a time: each piece waits for a turn of the process. */
const MORCEAU = 1e6;

// Pictures and woff2 are compressed already
const COMPRESSIBLE = /^(text\/|application\/(json|wasm)|image\/(svg|x-icon)|font\/ttf)/;
/** A shorter body fits one packet as it is. */
const MINIMUM = 1024;

/** A fifth of the usual time for a few bytes more: the threads that do it read everybody's files too. */
const RAPIDE = 4;

/** In bytes: a shorter answer takes a thread for a moment only, and fifty people behind one address would wait for each other. */
const LONGUE = 64e3;

/** What several are answered with, the app's own files above all: every new device asks for the same ones. */
const partages = new WeakMap<Buffer, Promise<Buffer>>();

function serrerUneFois(corps: Buffer) {
  const serre = partages.get(corps) ?? serrer(corps, { level: 9 });
  partages.set(corps, serre);
  return serre;
}

const prendGzip = (accepte: string) =>
  accepte.split(',').some((codage) => /^gzip(?!\s*;\s*q=0(\.0*)?$)\s*(;|$)/i.test(codage.trim()));

/** An answer as it travels to a caller that sent `accepte` as its Accept-Encoding, unless they have left. */
export async function compresser(
  reponse: Reponse,
  accepte = '',
  { qui, depart } = { qui: '', depart: RESTE },
): Promise<Reponse> {
  const { corps, partage, entetes = {} } = reponse;
  if (!corps || corps.length < MINIMUM || !COMPRESSIBLE.test(entetes['content-type'] ?? '')) return reponse;
  const variables = { ...entetes, vary: [entetes.vary, 'accept-encoding'].filter(Boolean).join(', ') };
  if (!prendGzip(accepte)) return { ...reponse, entetes: variables };
  const serrerVite = () => serrer(corps, { level: RAPIDE, chunkSize: Math.min(corps.length, MORCEAU) });
  const serre = await (partage && typeof corps !== 'string'
    ? serrerUneFois(corps)
    : corps.length < LONGUE
      ? serrerVite()
      : // One after the other: whoever asks for much would have all of those threads
        passer(`compression for ${qui}`, 1, 1, serrerVite, depart));
  return {
    ...reponse,
    corps: serre,
    entetes: { ...variables, 'content-encoding': 'gzip', 'content-length': String(serre.length) },
  };
}
