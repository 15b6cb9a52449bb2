import { CATALOGUES } from '@/i18n/catalogues';
import { pickLocale } from '@/i18n/locale';
import type { Demande, Reponse } from './echange';

const ENTITES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

export const echapper = (texte: string) => texte.replace(/[&<>"]/g, (signe) => ENTITES[signe] as string);

/** The app's texts in the language of the browser that asks. */
export async function textesPour({ entetes }: Demande) {
  const locale = pickLocale(entetes['accept-language']?.replace(/;[^,]*/g, '').split(',') ?? []);
  return { locale, m: (await CATALOGUES.charger(locale)).m };
}

/** A small page of the site's own. `contenu` is HTML: escape what comes from outside. */
export const page = (titre: string, contenu: string, statut = 200, langue = 'en'): Reponse => ({
  statut,
  entetes: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
  corps: `<!doctype html>
<html lang="${langue}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta name="referrer" content="same-origin">
<title>${echapper(titre)}</title>
<style>
  :root { color-scheme: light dark; --encre: #2b2118; --fond: #f4f1ea; --or: #8a6420; --sur-or: #fff }
  :root[data-theme=dark] { --encre: #efe6d6; --fond: #15130f; --or: #d9b068; --sur-or: #15130f }
  @media (prefers-color-scheme: dark) {
    :root:not([data-theme=light]) { --encre: #efe6d6; --fond: #15130f; --or: #d9b068; --sur-or: #15130f }
  }
  body { margin: 0; padding: 24px; font: 16px/1.5 system-ui, sans-serif; color: var(--encre); background: var(--fond) }
  main { max-width: 480px; margin: 0 auto }
  h1 { font: 600 26px/1.25 Georgia, serif; overflow-wrap: anywhere }
  a { color: var(--or) }
  label { display: block; margin: 16px 0 6px }
  input, button { box-sizing: border-box; width: 100%; min-height: 48px; padding: 0 16px; border-radius: 12px; font: inherit }
  input { border: 1px solid var(--or); color: inherit; background: transparent }
  button { margin: 16px 0; border: 0; font-weight: 600; color: var(--sur-or); background: var(--or) }
</style>
<main>
<h1>${echapper(titre)}</h1>
${contenu}
</main>
</html>`,
});
