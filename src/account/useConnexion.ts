import { useIsFocused, useNavigation, useRouter } from 'expo-router';
import { StackActions } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useState } from 'react';
import { track } from '@/core/api';
import { useAuth } from '@/core/auth';
import { useParametres } from '@/core/parametres';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { vibrer } from '@/ui';
import { useEnvoi } from '@/ui/useEnvoi';
import {
  entrer,
  envoyerLien,
  type Issue,
  inscrire,
  type Mode,
  obstacle,
  SAISIE_VIDE,
  type Saisie,
} from './connexion';
import { entrerAvecCode, entrerPar, type Fournisseur, prendreInterrompu, vientDeNaitre } from './fournisseur';
import { useJeton } from './parts/Turnstile';

/** Takes the screen that calls it off its stack, once, when the player is signed in and looks at it. */
function useFermeture(retenue: boolean) {
  const { ready, user } = useAuth();
  const navigation = useNavigation();
  const router = useRouter();
  const devant = useIsFocused();
  const fini = ready && user !== null && !retenue && devant;
  useEffect(() => {
    if (!fini) return;
    const { key, index } = navigation.getState() ?? {};
    // aimed at this very screen: if it was closed meanwhile, the one below stays
    if (index) navigation.dispatch({ ...StackActions.pop(), target: key });
    else router.replace('/');
  }, [fini, navigation, router]);
}

export function useConnexion(depart: Mode) {
  const { t, locale } = useT();
  const { code, error } = useParametres();
  const [mode, setMode] = useState(depart);
  const [saisie, setSaisie] = useState(SAISIE_VIDE);
  const [fournisseur, setFournisseur] = useState<Fournisseur | null>(null);
  const [info, setInfo] = useState('');
  const [envoye, setEnvoye] = useState(false);
  const [entre, setEntre] = useState(false);
  const { jeton, manque, renouveler, defi } = useJeton();
  const generique = t('connexion.err.generic');
  const envoi = useEnvoi<Issue>({
    sujet: t(`connexion.tab.${mode}`),
    refus: ({ raison }) => raison || generique,
    sansReponse: generique + espace(locale) + t('app.site.erreur.corps'),
  });
  const lien = useEnvoi<Issue>({ sujet: t('connexion.forgot'), refus: () => t('connexion.reset.fail') });
  useFermeture(envoye);

  /** The form has one line for whatever fails. */
  function montrer(raison: string) {
    lien.montrer('');
    envoi.montrer(raison);
  }

  const commencer = (cle: Cle | null) => {
    setInfo('');
    montrer(cle ? t(cle) : '');
    return cle === null;
  };

  async function passerPar(choisi: Fournisseur, entree: () => ReturnType<typeof entrerPar>) {
    montrer('');
    setFournisseur(choisi);
    try {
      const compte = await entree();
      if (compte) {
        if (vientDeNaitre(compte.created_at, Date.now())) track('signup', { heard: choisi });
        vibrer('succes');
        return;
      }
    } catch {
      montrer(t('connexion.oauth.error'));
    }
    setFournisseur(null);
  }

  // a provider's answer is in the route only when the app was ended while it waited for it
  const reprendre = useEffectEvent(() => {
    const interrompu = prendreInterrompu();
    if (interrompu) void passerPar(interrompu, () => entrerAvecCode(code));
  });
  useEffect(() => {
    if (code || error) reprendre();
  }, [code, error]);

  return {
    mode,
    saisie,
    // signed in: the button turns until the account is there and the screen closes
    occupe: envoi.occupe || entre,
    fournisseur,
    erreur: envoi.echec || lien.echec,
    info,
    envoye,
    lienDemande: lien.occupe,
    defi,

    changer: (changements: Partial<Saisie>) => setSaisie((avant) => ({ ...avant, ...changements })),

    choisirMode(nouveau: Mode) {
      setMode(nouveau);
      montrer('');
    },

    revenir() {
      setEnvoye(false);
      setMode('login');
    },

    async soumettre() {
      if (entre || !commencer(obstacle(mode, saisie) ?? (manque ? 'connexion.err.captcha' : null))) return;
      const appel = mode === 'signup' ? inscrire : entrer;
      if (!(await envoi.envoyer(() => appel(saisie, jeton).finally(renouveler)))) return;
      if (mode === 'login') return setEntre(true);
      track('signup', { heard: saisie.heard_from });
      setEnvoye(true);
    },

    async demanderLien() {
      const sansAdresse = saisie.email.trim() ? null : 'connexion.reset.needEmail';
      if (!commencer(sansAdresse ?? (manque ? 'connexion.reset.needCaptcha' : null))) return;
      const parti = await lien.envoyer(() => envoyerLien(saisie, jeton).finally(renouveler));
      if (parti) setInfo(t('connexion.reset.sent'));
    },

    continuerAvec(choisi: Fournisseur) {
      track('connexion_fournisseur', { fournisseur: choisi });
      return passerPar(choisi, () => entrerPar(choisi));
    },
  };
}
