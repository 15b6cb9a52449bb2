import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import type { Reponse } from '../echange';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

// The bundler names these files after their content
const IMMUABLE = /[.-][0-9a-f]{32}[.@]/;

/** Each of them is read once, and so compressed once. */
const lus = new Map<string, Promise<Buffer>>();

function lireContenu(fichier: string) {
  if (!IMMUABLE.test(fichier)) return readFile(fichier);
  const lu = lus.get(fichier) ?? readFile(fichier);
  lus.set(fichier, lu);
  lu.catch(() => lus.delete(fichier));
  return lu;
}

/** A file of a folder, or null when the folder has none under this path. */
export async function lireFichier(dossier: string, chemin: string): Promise<Reponse | null> {
  const fichier = resolve(join(dossier, chemin));
  if (!fichier.startsWith(resolve(dossier) + sep)) return null;
  try {
    return {
      statut: 200,
      corps: await lireContenu(fichier),
      entetes: {
        'content-type': TYPES[extname(fichier)] ?? 'application/octet-stream',
        'cache-control': IMMUABLE.test(fichier) ? 'public, max-age=31536000, immutable' : 'no-cache',
      },
    };
  } catch {
    return null;
  }
}
