import { useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';
import { useParametres } from '@/core/parametres';
import { lireServeur } from '@/core/serveur';
import { useStocke } from '@/core/store';
import { useAuRetour } from '@/core/useAuRetour';
import { useChargement } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { EnAttente, Field, Txt } from '@/ui';
import { EcranListe } from '@/ui/page/EcranListe';
import { chercher, lireAnnuaire } from './annuaire';
import { lireDuServeur } from './lireDuServeur';
import { Ambassadeur } from './parts/Ambassadeur';
import { MonServeur } from './parts/MonServeur';
import { RangeeAnnuaire } from './parts/RangeeAnnuaire';
import { useCandidature } from './useCandidature';

/** Every server that a player has named, by reign. */
export function Serveurs() {
  const { t } = useT();
  const lecture = useChargement('serveurs', (signal) =>
    lireDuServeur('', lireAnnuaire, { auth: false, signal }),
  );
  const mien = useStocke(lireServeur);
  const candidature = useCandidature();
  const demande = useParametres()['#'] === 'ambassadeur';
  const [formulaire, setFormulaire] = useState({ ouvert: demande, enHaut: demande });
  const [saisie, setSaisie] = useState('');
  const page = useRef<ScrollViewInstance>(null);
  const tous = lecture.valeur;
  const resume = tous?.find(({ serveur }) => serveur === mien);
  const { rangees, introuvable } = chercher(tous ?? [], saisie);

  useEffect(() => {
    if (!demande) return;
    setFormulaire({ ouvert: true, enHaut: true });
    page.current?.scrollTo({ y: 0 });
  }, [demande]);
  // The player may just have been the first to name theirs
  useAuRetour(() => mien && !resume && lecture.recharger());

  const ambassadeur = (
    <Ambassadeur
      candidature={candidature}
      ouvert={formulaire.ouvert}
      onOuvert={(ouvert) => setFormulaire({ ...formulaire, ouvert })}
    />
  );
  return (
    <EcranListe
      liste={page}
      eyebrow={t('serveurs.eyebrow')}
      title={t('serveurs.title')}
      sous={t('serveurs.intro')}
      refreshing={lecture.enCours && !!tous}
      onRefresh={lecture.recharger}
      entete={
        <>
          <MonServeur
            n={mien}
            sansAmbassadeur={resume?.aAmbassadeur === false}
            onAmbassadeur={() => setFormulaire({ ouvert: true, enHaut: true })}
          />
          {formulaire.enHaut && ambassadeur}
          <Field
            autoCorrect={false}
            autoCapitalize="none"
            returnKeyType="search"
            placeholder={t('serveurs.chercherTag')}
            accessibilityLabel={t('serveurs.chercherTag')}
            aide={`🗺️ ${t('serveurs.legendeCarte')}${mien ? ` · 🏠 ${t('serveurs.tonServeur')}` : ''}`}
            value={saisie}
            onChangeText={setSaisie}
          />
        </>
      }
      data={rangees}
      extraData={mien}
      keyExtractor={({ cle }) => cle}
      renderItem={({ item }) => <RangeeAnnuaire rangee={item} mien={mien} />}
      gap={8}
      lot={12}
      vide={
        <View>
          {!tous && <EnAttente de={lecture} />}
          {tous && (introuvable || tous.length === 0) && (
            <Txt c="dim" center>
              {t(introuvable ? 'serveurs.alliances.introuvable' : 'serveurs.vide')}
            </Txt>
          )}
        </View>
      }
      fin={!formulaire.enHaut && ambassadeur}
    />
  );
}
