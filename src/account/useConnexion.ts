import { useIsFocused, useNavigation, useRouter } from 'expo-router';
import { StackActions } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { track } from '@/core/api';
import { useAuth } from '@/core/auth';
import { useParametres } from '@/core/parametres';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { vibrer } from '@/ui';
import {
  entrer,
  envoyerLien,
  inscrire,
  lisible,
  type Mode,
  obstacle,
  SAISIE_VIDE,
  type Saisie,
  sansReponse,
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
  const [occupe, setOccupe] = useState(false);
  const [fournisseur, setFournisseur] = useState<Fournisseur | null>(null);
  const [erreur, setErreur] = useState('');
  const [info, setInfo] = useState('');
  const [envoye, setEnvoye] = useState(false);
  const [lienDemande, setLienDemande] = useState(false);
  const { jeton, manque, renouveler, defi } = useJeton();
  // a key and a button can ask for the same thing before the next drawing
  const enCours = useRef({ envoi: false, lien: false });
  useFermeture(envoye);

  const echec = (texte: string) => {
    setErreur(texte);
    vibrer('erreur');
  };

  const commencer = (cle: Cle | null) => {
    setInfo('');
    setErreur(cle ? t(cle) : '');
    return cle === null;
  };

  async function passerPar(choisi: Fournisseur, entree: () => ReturnType<typeof entrerPar>) {
    setErreur('');
    setFournisseur(choisi);
    try {
      const compte = await entree();
      if (compte) {
        if (vientDeNaitre(compte.created_at, Date.now())) track('signup', { heard: choisi });
        vibrer('succes');
        return;
      }
    } catch {
      echec(t('connexion.oauth.error'));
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
    occupe,
    fournisseur,
    erreur,
    info,
    envoye,
    lienDemande,
    defi,

    changer: (changements: Partial<Saisie>) => setSaisie((avant) => ({ ...avant, ...changements })),

    choisirMode(nouveau: Mode) {
      setMode(nouveau);
      setErreur('');
    },

    revenir() {
      setEnvoye(false);
      setMode('login');
    },

    async soumettre() {
      if (enCours.current.envoi) return;
      if (!commencer(obstacle(mode, saisie) ?? (manque ? 'connexion.err.captcha' : null))) return;
      enCours.current.envoi = true;
      setOccupe(true);
      let entre = false;
      try {
        if (mode === 'signup') {
          await inscrire(saisie, jeton);
          track('signup', { heard: saisie.heard_from });
          setEnvoye(true);
        } else {
          await entrer(saisie, jeton);
          entre = true;
        }
        vibrer('succes');
      } catch (e) {
        const generique = t('connexion.err.generic');
        echec(
          sansReponse(e) ? generique + espace(locale) + t('app.site.erreur.corps') : lisible(e) || generique,
        );
      }
      renouveler();
      // signed in: the button turns until the account is there and the screen closes
      if (entre) return;
      enCours.current.envoi = false;
      setOccupe(false);
    },

    async demanderLien() {
      if (enCours.current.lien) return;
      const sansAdresse = saisie.email.trim() ? null : 'connexion.reset.needEmail';
      if (!commencer(sansAdresse ?? (manque ? 'connexion.reset.needCaptcha' : null))) return;
      enCours.current.lien = true;
      setLienDemande(true);
      try {
        await envoyerLien(saisie, jeton);
        setInfo(t('connexion.reset.sent'));
      } catch (e) {
        setErreur(t(sansReponse(e) ? 'app.sansReponse' : 'connexion.reset.fail'));
      }
      enCours.current.lien = false;
      setLienDemande(false);
      renouveler();
    },

    continuerAvec(choisi: Fournisseur) {
      track('connexion_fournisseur', { fournisseur: choisi });
      return passerPar(choisi, () => entrerPar(choisi));
    },
  };
}
