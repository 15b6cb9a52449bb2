import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { appel } from '@/core/api';
import { proprietaire, useAuth } from '@/core/auth';
import { dansLeDelai } from '@/core/delai';
import { notifier } from '@/core/notifs';
import { ecouter, REHYDRATE } from '@/core/store';
import { supabase } from '@/core/supabase';
import { useVisible } from '@/core/visibilite';
import { useT } from '@/i18n/intl';
import { useToast } from '@/ui';
import { forces } from '../forces';
import { ecrireMail, lireMail } from '../reglages';
import { useMoteur } from '../useMoteur';
import { creerAtelier } from './atelier';
import type { CreationPresentoir } from './historique';
import { horodater } from './lecture';
import { lireRapport } from './rapport';
import { estFraiche, signer } from './signature';

/** The service gives a player their own rows only. */
async function lireLigne() {
  const { data } = await dansLeDelai((signal) =>
    supabase
      .from('presentoir_resultats')
      .select('cree,sig,niveau50,presentoir')
      .order('cree', { ascending: false })
      .limit(1)
      .abortSignal(signal),
  );
  return data?.[0];
}

export type ReglagesPresentoir = { capitales: readonly string[]; niveau50: boolean };

/** The showcase of the signed-in player, for as long as its screen is open. */
export function usePresentoir({ capitales, niveau50 }: ReglagesPresentoir) {
  const { user, synced, nonLu, saveNow, pullFromCloud } = useAuth();
  const { visible, visibleRef, pause } = useVisible();
  const { t, locale } = useT();
  const toast = useToast();
  const { moteur, sur } = useMoteur();
  const [mail, setMail] = useState(lireMail);
  const [actualise, setActualise] = useState(false);
  const [fin, setFin] = useState(0);
  const compte = user?.id ?? '';

  function annoncer({ date }: CreationPresentoir) {
    if (visibleRef.current) return setFin(date);
    const corps = `${t('composeurs.auto.titre')} · ${t('presentoir.etat.pret', { date: horodater(date, locale) })}`;
    void notifier({ categorie: 'compos', titre: t('mail.parcours.subject'), corps, lien: '/reco?mode=auto' });
  }
  const present = { reglages: { capitales, niveau50, version: moteur, lang: locale }, annoncer };
  // running work reads what holds at that moment
  const presentRef = useRef(present);
  presentRef.current = present;

  // another player starts afresh
  const atelier = useMemo(
    () =>
      creerAtelier({
        compte,
        estChezLui: () => proprietaire() === compte,
        envoyer: (corps) => appel('/api/compose', corps),
        pause,
        lireLigne,
        enregistrer: saveNow,
        reglages: () => presentRef.current.reglages,
        annoncer: (creation) => presentRef.current.annoncer(creation),
      }),
    [compte, pause, saveNow],
  );
  useEffect(() => atelier.fermer, [atelier]);
  useEffect(() => ecouter(REHYDRATE, atelier.relire), [atelier]);
  useEffect(() => {
    if (!visible) return;
    atelier.relire();
    setMail(lireMail());
  }, [atelier, visible]);

  // a history that is written before the account's has been read would take its place
  const compteLu = compte !== '' && synced && !nonLu;
  useEffect(() => {
    if (compteLu) void atelier.ouvrir();
  }, [atelier, compteLu]);

  const { instantane, creations, vue, avance, echec } = useSyncExternalStore(
    atelier.ecouter,
    atelier.lire,
    atelier.lire,
  );
  const { courant, historique } = creations;
  const creation = vue < 0 ? courant : (historique[vue] ?? null);
  const rapport = useMemo(() => creation && lireRapport(creation.presentoir), [creation]);
  const { data, research, heirloom } = instantane;
  const sig = signer({ version: moteur, capitales, niveau50, data });
  const presentes = useMemo(() => forces({ data, research, heirloom }), [data, research, heirloom]);

  return {
    user,
    joueur: { data, research, heirloom },
    possedes: Object.values(data).filter((dragon) => dragon?.owned).length,
    creations,
    /** The current creation was made from other dragons, research, heirlooms or settings. */
    perime: courant !== null && !estFraiche(courant, { sig, forces: presentes, sur }),
    vue,
    setVue: atelier.setVue,
    rapport,
    avance,
    echec,
    /** When the last run ended before the player's eyes; 0 while none has. */
    fin,
    composer: atelier.composer,
    mail,
    choisirMail(oui: boolean) {
      setMail(oui);
      ecrireMail(oui);
    },
    actualise,
    async actualiser() {
      setActualise(true);
      await pullFromCloud(() => toast(t('app.site.erreur.corps'), 'erreur'));
      atelier.relire();
      setActualise(false);
    },
  };
}

export type PresentoirOuvert = ReturnType<typeof usePresentoir>;
