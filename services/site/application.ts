import { join } from 'node:path';
import type { Demande, Reponse } from '../echange';
import { page, textesPour } from '../page';
import { lireFichier } from './fichiers';

/**
 * Everything that isn't an endpoint: the exported app, one page for all its paths, and beside it what the builds
 * before it had, for tabs that are still open. Where the app shows the site within itself, a page of the site stands
 * there instead; a deployment has none but the app's.
 */
export async function repondreDuSite(
  demande: Demande,
  application: string,
  deploye: boolean,
): Promise<Reponse> {
  const { url, entetes } = demande;
  const chemin = decodeURIComponent(url.pathname);
  if (/\.\w+$/.test(chemin))
    return (
      (await lireFichier(application, chemin)) ??
      (await lireFichier(join(application, '../older'), chemin)) ??
      page('There is no such file', '', 404)
    );
  if (entetes['sec-fetch-dest'] === 'iframe' || entetes['user-agent']?.endsWith('KorvaneApp/1.0')) {
    if (!deploye)
      return page(
        chemin,
        '<p>This page belongs to the site. The local services show this text in its place.</p>',
      );
    const { locale, m } = await textesPour(demande);
    return page(m['app.contenus.introuvable'] ?? '', '', 404, locale);
  }
  return (
    (await lireFichier(application, 'index.html')) ??
    page('The app is not built yet', '<p>Run <code>npm run web</code>, then load this page again.</p>', 503)
  );
}
