import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import { ErreurApi, tenter } from '@/core/api';
import { echecDe } from '@/core/echec';
import { useParametres } from '@/core/parametres';
import { useAuRetour } from '@/core/useAuRetour';
import { useChargementDuCompte } from '@/core/useChargement';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { useToast, vibrer } from '@/ui';
import { lireDiscussion } from './avis';
import { lireDuServeur } from './lireDuServeur';
import { ONGLETS, type Onglet } from './onglets';
import { posterAlliance } from './posterAlliance';
import { attribuer, type EtatTerritoires, lireServeurJeu } from './serveur';
import { useServeurPlans } from './useServeurPlans';

export type Vue = ReturnType<typeof useVueServeur>;

/** A tab that isn't offered yet stays chosen: the viewer may turn out to be a member. */
function useOnglet(membre: boolean) {
  const navigation = useNavigation<{ setParams(params: { onglet: Onglet }): void }>();
  const { onglet } = useParametres();
  const demande = ONGLETS.find((connu) => connu === onglet);
  const [choisi, setChoisi] = useState(demande);
  const [appels, setAppels] = useState(demande ? 1 : 0);
  useEffect(() => {
    if (demande) setChoisi(demande);
  }, [demande]);
  const offerts: readonly Onglet[] = membre ? ONGLETS : ['carte', 'avis'];
  function choisir(suivant: Onglet) {
    setChoisi(suivant);
    navigation.setParams({ onglet: suivant });
  }
  return {
    offerts,
    actif: offerts.find((offert) => offert === choisi) ?? (membre ? 'plans' : 'carte'),
    choisir,
    /** How often a link or a button has led to a tab, which the page then has to bring into view. */
    appels,
    mener(suivant: Onglet) {
      choisir(suivant);
      setAppels(appels + 1);
    },
  };
}

export function useVueServeur(n: number) {
  const { t } = useT();
  const toast = useToast();
  const donnees = useServeurPlans(n);
  const [refus, setRefus] = useState<Cle | null>(null);
  const fiche = useChargementDuCompte(`${n}`, async (signal) => {
    const lue = await lireDuServeur(`/${n}`, lireServeurJeu, { signal });
    if (!signal.aborted) setRefus(null);
    return lue;
  });
  const onglet = useOnglet(donnees.d?.membre ?? false);
  const avis = useChargementDuCompte(onglet.actif === 'avis' ? `${n}` : null, (signal) =>
    lireDuServeur(`/${n}/commentaires`, lireDiscussion, { signal }),
  );
  const [refreshing, setRefreshing] = useState(false);
  const [regneAVoir, voirRegne] = useState<number | null>(null);
  const [passe, setPasse] = useState<{ jour: number; etat: EtatTerritoires; regne: number | null } | null>(
    null,
  );
  const [confirmation, setConfirmation] = useState<'repos' | 'envoi' | 'fait'>('repos');
  const serveur = fiche.valeur;
  const regne = serveur?.regne ?? null;

  const relire = () => Promise.all([fiche.recharger(), donnees.charger(), avis.recharger()]);
  useAuRetour(relire);

  const inconnu = fiche.erreur instanceof ErreurApi && fiche.erreur.status === 404;
  const echec: Cle | null = inconnu
    ? 'serveurs.inconnu'
    : fiche.echec || donnees.echec
      ? 'plans.erreur'
      : null;

  return {
    n,
    serveur,
    fiche,
    donnees,
    avis,
    erreur: refus ?? echec,
    ...onglet,

    refreshing,
    async actualiser() {
      setRefreshing(true);
      await relire();
      setRefreshing(false);
    },

    /** The server's reign, or while it has none the one that the viewer wants to see. */
    regneMontre: regne ?? regneAVoir,
    voirRegne,

    passe: serveur?.aAmbassadeur && passe?.regne === regne ? passe : null,
    montrerJour: (jour: number | null, etat: EtatTerritoires | null) =>
      setPasse(jour && etat ? { jour, etat, regne } : null),

    async changer(is: number[], faction: string | null) {
      const { ok, statut } = await tenter(`/api/serveurs/${n}/territoire`, { body: { is, faction, regne } });
      const echec = echecDe(statut, 'serveurs.carte.refus');
      setRefus(ok ? null : echec);
      if (ok) {
        const at = new Date().toISOString();
        vibrer('succes');
        fiche.poser((avant) => attribuer(avant, is, faction, at));
      } else {
        // The error line stands far above the buttons that were pressed
        toast(t(echec), 'erreur');
        // Without an answer the map may tell whether it has changed; after a conflict it is another reign's
        if (!statut || statut === 409) fiche.recharger();
      }
      return ok;
    },

    confirmation,
    async confirmer() {
      setConfirmation('envoi');
      const { ok, statut } = await tenter(`/api/serveurs/${n}/carte-ok`, { body: { regne } });
      if (ok) vibrer('succes');
      else {
        toast(t(echecDe(statut)), 'erreur');
        fiche.recharger();
      }
      setConfirmation(ok ? 'fait' : 'repos');
    },

    async poserFaction(id: number, faction: string) {
      const { ok, statut } = await posterAlliance(n, { action: 'faction', id, faction });
      setRefus(ok ? null : echecDe(statut));
      if (ok || !statut) await donnees.charger();
    },
  };
}
