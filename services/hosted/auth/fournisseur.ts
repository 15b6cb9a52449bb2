import { type Demande, type Famille, redirection, type Services } from '../../echange';
import { lireFormulaire } from '../../lecture';
import { echapper, page } from '../../page';
import { compteParEmail, creerCode, creerCompte } from './comptes';
import { lireEmail, lireRetour, refusAuth } from './entrees';

const FOURNISSEURS = new Map([
  ['google', 'Google'],
  ['discord', 'Discord'],
]);

/**
 * Plays the outside provider: asks who comes, and sends them back to the app with a code. Nobody proves here
 * that an address is theirs, so an account that has a password can't be entered this way.
 */
async function autoriser(demande: Demande, services: Services) {
  const { searchParams } = demande.url;
  const { base } = services;
  const fournisseur = searchParams.get('provider') ?? '';
  const nom = FOURNISSEURS.get(fournisseur);
  const defi = searchParams.get('code_challenge');
  if (!nom) return refusAuth(400, 'validation_failed', 'Unsupported provider');
  if (!defi || searchParams.get('code_challenge_method')?.toLowerCase() !== 's256')
    return refusAuth(400, 'validation_failed', 'A code challenge of the kind s256 is needed');
  const retour = lireRetour(services, searchParams.get('redirect_to'));

  if (demande.methode === 'GET') return formulaire(nom, retour);
  const email = lireEmail((await lireFormulaire(demande)).get('email'));
  let compte = await compteParEmail(base, email);
  if (compte?.email_confirmed_at && compte.encrypted_password)
    return formulaire(nom, retour, 'This address has a password: log in with it in the app.');
  if (!compte?.email_confirmed_at) {
    compte = await creerCompte(base, {
      email,
      encrypted_password: null,
      email_confirmed_at: new Date().toISOString(),
      raw_app_meta_data: { provider: fournisseur, providers: [fournisseur] },
      raw_user_meta_data:
        fournisseur === 'discord' ? { custom_claims: { global_name: email.split('@')[0] } } : {},
    });
  }
  retour.searchParams.set('code', await creerCode(base, compte.id, 'pkce', 5, { defi }));
  return redirection(retour.href);
}

function formulaire(nom: string, retour: URL, erreur = '') {
  const refuse = new URL(retour);
  refuse.searchParams.set('error', 'access_denied');
  return page(
    `Continue with ${nom}`,
    `<p>This page stands in for ${nom} on your machine.</p>
${erreur && `<p role="alert">${erreur}</p>`}
<form method="post">
<label for="email">Your e-mail address</label>
<input id="email" name="email" type="email" autocomplete="email" required autofocus>
<button>Continue</button>
</form>
<a href="${echapper(refuse.href)}">Cancel</a>`,
    erreur ? 403 : 200,
  );
}

export const fournisseur: Famille = {
  'GET /auth/v1/authorize': autoriser,
  'POST /auth/v1/authorize': autoriser,
};
