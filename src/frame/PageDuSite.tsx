/*
 * Shows one page of the public site in a web view, under a floating bar with back and refresh. The
 * view is mounted only once useScript has prepared a script from the session, theme, language and
 * bar heights. From then on its callbacks report loading, failure and history, which decide on the
 * spinner, the error panel and what back does. Leaving the screen pulls the player's record from
 * the cloud.
 */
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, BackHandler, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuth } from '@/core/auth';
import { SITE_PUBLIC, SUPABASE_URL } from '@/core/config';
import { dansLeDelai } from '@/core/delai';
import { ouvrir } from '@/core/liens';
import {
  adresseDuSite,
  cleSession,
  origineDe,
  scriptDuSite,
  sessionPourSite,
  suivreLien,
} from '@/core/pageSite';
import { useParametres } from '@/core/parametres';
import { supabase } from '@/core/supabase';
import { useT } from '@/i18n/intl';
import { type CommandesVue, VueWeb } from '@/platform/VueWeb';
import { BARRE_H, BoutonBarre, Button, useBas, usePeutRevenir } from '@/ui';
import { Injoignable } from '@/ui/etats/Injoignable';
import { S, useTheme } from '@/ui/theme';

const ORIGINE = origineDe(SITE_PUBLIC);

/** The script that signs the site's pages in as the player; null until it is ready. */
function useScript() {
  const { mode } = useTheme();
  const { locale } = useT();
  const { user, dirty, saveNow } = useAuth();
  const haut = useSafeAreaInsets().top + BARRE_H;
  const bas = useBas();
  const [script, setScript] = useState<string | null>(null);
  // Kept in a ref so that an edit or a changed inset doesn't run the effect again, which would
  // make a new script for a page already on show.
  const etat = useRef({ dirty, haut, bas });
  etat.current = { dirty, haut, bas };
  const compte = user?.id ?? '';

  useEffect(() => {
    // Each run has its own flag. If the account, theme or language changes during the waits below,
    // the older run finds it lowered and can't put its script over the newer one.
    let actuel = true;
    async function preparer() {
      // The view waits for the script, so a save awaited here is over before the page loads.
      if (compte && etat.current.dirty) await saveNow();
      const lire = () => sessionPourSite(supabase.auth);
      // a renewal that hangs would hold the page back
      const session = compte ? await dansLeDelai(lire).catch(() => null) : null;
      const { haut, bas } = etat.current;
      if (actuel)
        setScript(
          scriptDuSite({
            origine: ORIGINE,
            compte,
            cleSession: cleSession(SUPABASE_URL),
            session,
            mode,
            locale,
            haut,
            bas,
          }),
        );
    }
    void preparer();
    return () => {
      actuel = false;
    };
  }, [compte, mode, locale, saveNow]);
  return script;
}

/** A page of the public site, as if it were one of the app's. */
export function PageDuSite() {
  const { chemin = '/' } = useParametres();
  const { t, locale } = useT();
  const { sombre, bg, gold } = useTheme();
  const { pullFromCloud } = useAuth();
  const { top } = useSafeAreaInsets();
  const bas = useBas();
  const peutRevenir = usePeutRevenir();
  const script = useScript();
  const vue = useRef<CommandesVue>(null);
  const [charge, setCharge] = useState(true);
  const [erreur, setErreur] = useState(false);
  const [historique, setHistorique] = useState(false);
  // a failure takes the view away, and its history with it
  const recul = historique && !erreur;

  // the player may have changed their record on the site
  useEffect(() => () => void pullFromCloud(), [pullFromCloud]);

  // Listens only while this screen has the focus, so that it doesn't take the back button from
  // another one. Without history in the view there is no listener, and the press goes on to the
  // router.
  useFocusEffect(
    useCallback(() => {
      if (!recul) return;
      const ecoute = BackHandler.addEventListener('hardwareBackPress', () => {
        vue.current?.reculer();
        // Marks the press as handled; otherwise the router would leave the screen as well.
        return true;
      });
      return () => ecoute.remove();
    }, [recul]),
  );

  // Goes back by the nearest way: within the view, then within the app, then home if nothing lies
  // behind this screen.
  function revenir() {
    if (recul) vue.current?.reculer();
    else if (peutRevenir) router.back();
    else ouvrir('/');
  }

  // A view on show is told to reload. After a failure there is none to command: clearing erreur
  // mounts a new one, which starts without history, hence the reset of historique too.
  function recharger() {
    if (!erreur) return vue.current?.recharger();
    setErreur(false);
    setHistorique(false);
    setCharge(true);
  }

  // Answers whether the view may load the address itself. On false, the link has already been
  // handed to ouvrir.
  function suivre(adresse: string) {
    const suite = suivreLien(adresse, ORIGINE, chemin);
    if (!suite.dansLaVue) ouvrir(suite.ouvrir);
    return suite.dansLaVue;
  }

  return (
    <View
      style={[
        styles.page,
        { backgroundColor: bg },
        // the script that keeps the page clear of what floats runs on a phone alone
        Platform.OS === 'web' && { paddingTop: BARRE_H, paddingBottom: bas },
      ]}
    >
      {script !== null && !erreur && (
        <VueWeb
          commandes={vue}
          adresse={adresseDuSite(SITE_PUBLIC, locale, chemin)}
          script={script}
          sombre={sombre}
          fond={bg}
          suivre={suivre}
          surChargement={setCharge}
          surErreur={() => setErreur(true)}
          surRecul={setHistorique}
        />
      )}
      {charge && !erreur && (
        <ActivityIndicator color={gold} style={[styles.attente, { top: top + BARRE_H + 40 }]} />
      )}
      {erreur && (
        <View role="alert" style={styles.erreur}>
          <Injoignable titre="h2" />
          <Button label={t('app.reessayer')} style={styles.reessayer} onPress={recharger} />
        </View>
      )}
      <View style={[styles.barre, { top }]}>
        <BoutonBarre icone="chevronG" label={t('dragon.notFoundBack')} onPress={revenir} />
        <BoutonBarre icone="rafraichir" label={t('reco.controls.refresh')} onPress={recharger} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  attente: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
  erreur: { flex: 1, justifyContent: 'center', padding: S.x8, gap: S.x3 },
  reessayer: { alignSelf: 'center', marginTop: S.x2 },
  barre: {
    position: 'absolute',
    left: 12,
    right: 12,
    height: BARRE_H,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});
