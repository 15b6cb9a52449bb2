import { TURNSTILE_SITE_KEY } from '@/core/config';
import type { Locale } from '@/i18n/locale';

/** Whether the forms ask for an anti-robot token. */
export const hasTurnstile = () => TURNSTILE_SITE_KEY !== '';

/** The page that runs the challenge and reports its token; an empty one when it fails or expires. */
export function pageTurnstile(theme: 'light' | 'dark', locale: Locale): string {
  const reglages = {
    sitekey: TURNSTILE_SITE_KEY,
    theme,
    language: locale === 'es-419' ? 'es' : locale.toLowerCase(),
  };
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
  body { margin: 0; overflow: hidden; background: transparent }
  #defi { display: flex; justify-content: center }
</style>
<div id="defi"></div>
<script>
  function dire(valeur) { ReactNativeWebView.postMessage(JSON.stringify(valeur)) }
  function pret() {
    const perdu = () => dire({ jeton: '' });
    turnstile.render('#defi', {
      ...${JSON.stringify(reglages)},
      callback: (jeton) => dire({ jeton }),
      'error-callback': perdu,
      'expired-callback': perdu,
    });
  }
</script>
<script async src="https://challenges.cloudflare.com/turnstile/v0/api.js?render=explicit&onload=pret"></script>`;
}

/** The token in a message of that page. */
export function lireJeton(message: string): string {
  try {
    return String(JSON.parse(message).jeton ?? '');
  } catch {
    return '';
  }
}
