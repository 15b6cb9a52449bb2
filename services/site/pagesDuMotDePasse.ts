import type { Cle } from '@/i18n/catalogues';
import type { Demande } from '../echange';
import { echapper, page, textesPour } from '../page';

/** A second tap would spend the link again, and be told that it no longer works. After that while it is another try. */
const UNE_FOIS = 'if (event.timeStamp - this.envoi < 15000) return false; this.envoi = event.timeStamp';

/** The app has no screen that ends a reset: the mail's link leads to these pages, in the browser's language. */
export async function pagesDuMotDePasse(demande: Demande) {
  const { locale, m } = await textesPour(demande);
  const html = (cle: Cle) => echapper(m[cle] ?? '');

  const formulaire = (statut: number, faute?: Cle) =>
    page(
      m['app.connexion.nouveauMotDePasse'] ?? '',
      `${faute ? `<p role="alert"><strong>${html(faute)}</strong></p>` : ''}
<form method="post" onsubmit="${echapper(UNE_FOIS)}">
<label for="password">${html('connexion.field.password')} (${html('connexion.field.passwordPlaceholderSignup')})</label>
<input id="password" name="password" type="password" minlength="8" maxlength="256" autocomplete="new-password" required autofocus>
<button>${html('common.save')}</button>
</form>`,
      statut,
      locale,
    );

  // The password may have been changed by an earlier try, whose answer was lost
  const sansLien = (statut: number, titre: Cle) =>
    page(
      m[titre] ?? '',
      `<p>${html('app.connexion.autreLien')}</p><a href="/connexion?mode=login">${html('connexion.sent.back')}</a>`,
      statut,
      locale,
    );

  return {
    formulaire: formulaire(200),
    // After these two the link is still good
    faible: formulaire(422, 'connexion.err.password'),
    aRefaire: (statut: number) => formulaire(statut, 'connexion.err.generic'),
    perime: sansLien(410, 'unsub.errorTitle'),
    echec: sansLien(502, 'connexion.err.generic'),
  };
}
