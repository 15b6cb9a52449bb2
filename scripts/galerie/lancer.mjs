// `npm run galerie`: builds the pages that show every widget of the kit, then serves them.
// They are for developers: the app's own build never meets them.
import { spawnSync } from 'node:child_process';
import { readFile, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';

const PORT = Number(process.env.PORT ?? 8200);
const dossier = 'dist/galerie';
const TYPES = { '.js': 'text/javascript', '.png': 'image/png', '.webp': 'image/webp', '.ttf': 'font/ttf' };

/**
 * Waits for the bundle and its assets to be written to the folder that the server reads from.
 */
const { status } = spawnSync(
  'expo',
  [
    ...['export:embed', '--platform', 'web', '--entry-file', 'scripts/galerie/main.tsx', '--dev', 'false'],
    ...['--bundle-output', `${dossier}/main.js`, '--assets-dest', dossier],
  ],
  { stdio: 'inherit' },
);
// Ends with the builder's own code, so a failed build is not served.
if (status) process.exit(status);

/**
 * The script follows #root so that the element exists when it runs, and its path starts with a
 * slash so that it also loads from a page such as /jeu.
 */
const page = `<!doctype html>
<html lang="fr">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Galerie</title>
<style>html, body { height: 100% } body { margin: 0; overflow: hidden } #root { display: flex; height: 100% }</style>
<div id="root"></div>
<script src="/main.js"></script>
</html>
`;
await writeFile(join(dossier, 'index.html'), page);

createServer(async (demande, reponse) => {
  // The base only lets URL parse a bare path, and pathname drops the query: '/jeu?a=1' gives
  // '/jeu'.
  const chemin = normalize(decodeURIComponent(new URL(demande.url, 'http://x').pathname));
  try {
    const corps = await readFile(join(dossier, chemin));
    reponse
      .writeHead(200, { 'content-type': TYPES[extname(chemin)] ?? 'application/octet-stream' })
      .end(corps);
  } catch {
    // A path without a file is taken for a page: '/jeu' gets the HTML, and the bundle's router
    // opens it. A missing image gets the same answer, not a 404.
    reponse.writeHead(200, { 'content-type': 'text/html' }).end(page);
  }
}).listen(PORT, () => console.log(`http://localhost:${PORT}`));
