import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BotDiscord } from '@/alliance/widgets/BotDiscord';
import { BotIndisponible } from '@/alliance/widgets/BotIndisponible';
import { creerMarque } from '@/core/marque';
import { useBrouillon } from '@/core/useBrouillon';
import { useT } from '@/i18n/intl';
import { EnAttente, Screen } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import { useEnVue } from '@/ui/page/EnVue';
import { Onglets } from '@/ui/saisie/OngletsEmoji';
import { OngletCarte } from './carte/OngletCarte';
import { EMOJI_ONGLET } from './onglets';
import { AlliancesPresentes } from './parts/AlliancesPresentes';
import { CarteDuMembre } from './parts/CarteDuMembre';
import { CarteDuVisiteur } from './parts/CarteDuVisiteur';
import { EnteteServeur, LigneRegne } from './parts/EnteteServeur';
import { SectionAlliance } from './parts/SectionAlliance';
import { SectionPlans } from './parts/SectionPlans';
import { ServeurCommentaires } from './parts/ServeurCommentaires';
import { alliancesActuelles } from './plansServeur';
import type { ServeurJeu } from './serveur';
import { useVueServeur, type Vue } from './useVueServeur';

/** One server: the viewer's place on it, then its plans, map, alliances and discussion. */
export function VueServeur({ n }: { n: number }) {
  const { t } = useT();
  const vue = useVueServeur(n);
  const { serveur, donnees, erreur } = vue;
  const { d } = donnees;
  return (
    <Screen title={t('serveurs.n', { n })} gap={14} refreshing={vue.refreshing} onRefresh={vue.actualiser}>
      <EnteteServeur d={d} />
      {serveur ? (
        <>
          {!!erreur && <Erreur>{erreur}</Erreur>}
          <LigneRegne serveur={serveur} />
          {d?.membre ? (
            <CarteDuMembre vue={vue} d={d} regne={serveur.regne} />
          ) : (
            <CarteDuVisiteur n={n} d={d} />
          )}
          {d?.membre && !d.botDispo && <BotIndisponible />}
          {d?.membre && d.botDispo && (
            <BotDiscord
              allianceId={d.adhesion?.id}
              adhesionOk={d.adhesion?.ok === true}
              page={d}
              onOnglet={vue.mener}
            />
          )}
          {d && <AlliancesPresentes alliances={alliancesActuelles(d)} regne={serveur.regne} />}
          <Sections vue={vue} serveur={serveur} />
        </>
      ) : (
        <EnAttente de={{ ...vue.fiche, recharger: vue.actualiser }} message={erreur || t('plans.erreur')} />
      )}
    </Screen>
  );
}

function Sections({ vue, serveur }: { vue: Vue; serveur: ServeurJeu }) {
  const { t } = useT();
  const { n, donnees, actif, choisir, appels } = vue;
  const { d } = donnees;
  // The cards above fill a phone's screen, and have their height once `d` is there
  const cadre = useEnVue(appels > 0 && d ? `${appels}` : null);
  const [brouillon, setBrouillon] = useBrouillon(`avis_${n}`, '');
  const [marque] = useState(() => creerMarque(`avis_${n}`));
  return (
    <View ref={cadre} style={styles.sections}>
      <Onglets
        options={vue.offerts.map((value) => ({
          value,
          emoji: EMOJI_ONGLET[value],
          label: t(`serveurs.onglet.${value}`),
        }))}
        actif={actif}
        onChange={choisir}
      />
      {actif === 'plans' && d && <SectionPlans n={n} d={d} relire={donnees.charger} />}
      {actif === 'carte' && <OngletCarte vue={vue} serveur={serveur} />}
      {actif === 'alliance' && d && (
        <SectionAlliance n={n} regne={serveur.regne} donnees={{ ...donnees, d }} />
      )}
      {actif === 'avis' && (
        <ServeurCommentaires
          n={n}
          lecture={vue.avis}
          marque={marque}
          texte={brouillon}
          onTexte={setBrouillon}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: 14 } });
