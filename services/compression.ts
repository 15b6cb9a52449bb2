import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Reponse } from './echange';

const serrer = promisify(gzip);

// Pictures and woff2 are compressed already
const COMPRESSIBLE = /^(text\/|application\/(json|wasm)|image\/(svg|x-icon)|font\/ttf)/;
/** A shorter body fits one packet as it is. */
const MINIMUM = 1024;

/** The app's own files stay in the memory: every new device asks for the same ones. */
const serres = new WeakMap<Buffer, Promise<Buffer>>();

function serrerUneFois(corps: Buffer) {
  const serre = serres.get(corps) ?? serrer(corps);
  serres.set(corps, serre);
  return serre;
}

const prendGzip = (accepte: string) =>
  accepte.split(',').some((codage) => /^gzip(?!\s*;\s*q=0(\.0*)?$)\s*(;|$)/i.test(codage.trim()));

/** An answer as it travels to a caller that sent `accepte` as its Accept-Encoding. */
export async function compresser(reponse: Reponse, accepte = ''): Promise<Reponse> {
  const { corps, entetes = {} } = reponse;
  if (!corps || corps.length < MINIMUM || !COMPRESSIBLE.test(entetes['content-type'] ?? '')) return reponse;
  const variables = { ...entetes, vary: [entetes.vary, 'accept-encoding'].filter(Boolean).join(', ') };
  if (!prendGzip(accepte)) return { ...reponse, entetes: variables };
  const serre = await (typeof corps === 'string' ? serrer(corps) : serrerUneFois(corps));
  return {
    ...reponse,
    corps: serre,
    entetes: { ...variables, 'content-encoding': 'gzip', 'content-length': String(serre.length) },
  };
}
