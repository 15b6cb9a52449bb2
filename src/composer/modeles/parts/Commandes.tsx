import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Card, Toggle, Txt } from '@/ui';
import { LABEL, MODELES, type Modele } from '../../modele';
import { BoutonDoux, BoutonOr } from '../../parts/Boutons';
import { Choix } from '../../parts/Choix';
import { Encart } from '../../parts/Encart';
import { NouvelleSaison } from '../../parts/NouvelleSaison';
import { ReglagesCommuns } from '../../parts/ReglagesCommuns';
import { Repli } from '../../parts/Repli';
import { COULEUR_ETAT } from '../../parts/teintes';
import { NOMBRES_ARMEES } from '../etat';
import { TEXTE_PEREMPTION } from '../resultats';
import type { ComposeurOuvert } from '../useComposeur';
import { ChoixModele } from './ChoixModele';
import { SuiviParcours } from './SuiviParcours';

type Props = {
  composeur: ComposeurOuvert;
  /** Starts engine work, once nothing stands in its way. */
  lancer: (action: () => void) => void;
};

/** What the engine is to compose, and with what. */
export function Commandes({ composeur, lancer }: Props) {
  const { t } = useT();
  const { objective, garde, recoLoading, parcoursActif } = composeur;

  function choisir(modele: Modele) {
    if (modele !== objective || composeur.finParcours) garde(() => composeur.setObjective(modele));
  }

  return (
    <>
      <NouvelleSaison />
      <Reglages composeur={composeur} />
      <View style={styles.groupe}>
        <Txt v="bodyB">4 · {t('reco.controls.objective')}</Txt>
        <ChoixModele
          objective={objective}
          etatDe={composeur.etatDe}
          raisonDe={composeur.raisonDe}
          enCours={composeur.enCours}
          onChoisir={choisir}
        />
        <Txt v="caption">{t(`reco.controls.obj${LABEL[objective]}Tip`)}</Txt>
      </View>
      <Parcours composeur={composeur} lancer={lancer} />
      {composeur.suivi && (
        <SuiviParcours
          suivi={composeur.suivi}
          serveur={composeur.serveur}
          finParcours={composeur.finParcours}
          parcoursActif={parcoursActif}
          email={composeur.user?.email}
        />
      )}
      {composeur.stale && !recoLoading && !parcoursActif && (
        <Encart ton="orange" style={styles.groupe}>
          <Txt v="small">{t(TEXTE_PEREMPTION[composeur.stale])}</Txt>
          <BoutonOr
            couleur={COULEUR_ETAT.perime}
            label={t('reco.state.regenerate')}
            onPress={() => lancer(composeur.regenerer)}
          />
        </Encart>
      )}
      <View style={styles.ligne}>
        <BoutonDoux
          icone="rafraichir"
          label={t(composeur.pulling || recoLoading ? 'reco.controls.syncing' : 'reco.controls.refresh')}
          occupe={composeur.pulling}
          onPress={() => garde(composeur.refresh)}
        />
        {!!composeur.stamp && (
          <Txt v="caption" style={styles.texte}>
            {t('reco.controls.stampSynced', { stamp: composeur.stamp })}
          </Txt>
        )}
      </View>
    </>
  );
}

/** Folded once there is a result to look at. */
function Reglages({ composeur }: Pick<Props, 'composeur'>) {
  const { t } = useT();
  const { reglages, garde, nArmies } = composeur;
  const [choisi, setChoisi] = useState<boolean | null>(null);
  const ouvert = choisi ?? MODELES.every((modele) => composeur.etatDe(modele) === 'none');
  const resume = [
    t('regne.n', { n: reglages.regne }),
    t('presentoir.resumeCapitales', { n: reglages.capitales.length }),
    t('presentoir.resumeNiveau50', { v: t(reglages.niveau50 ? 'presentoir.oui' : 'presentoir.non') }),
  ];
  return (
    <Card style={styles.repli}>
      <Repli
        titre={t('presentoir.reglages')}
        resume={resume.join(' · ')}
        ouvert={ouvert}
        onToggle={() => setChoisi(!ouvert)}
      >
        <View style={styles.reglages}>
          <ReglagesCommuns numerote classique r={reglages} garde={garde} />
          <View style={styles.groupe}>
            <Txt v="bodyB">3 · {t('reco.controls.howMany')}</Txt>
            <View style={styles.nombres}>
              {NOMBRES_ARMEES.map((n) => (
                <Choix
                  rond
                  key={n}
                  label={String(n)}
                  actif={n === nArmies}
                  onPress={() => garde(() => composeur.setNArmies(n))}
                />
              ))}
            </View>
          </View>
        </View>
      </Repli>
    </Card>
  );
}

/** All three models in turn, on the service's side. */
function Parcours({ composeur, lancer }: Props) {
  const { t } = useT();
  const { parcoursActif, user } = composeur;
  return (
    <View style={styles.groupe}>
      <BoutonDoux
        bloc
        disabled={parcoursActif}
        label={t(parcoursActif ? 'reco.controls.parcoursEnCours' : 'reco.controls.parcours')}
        onPress={() => lancer(composeur.toutComposer)}
      />
      {!parcoursActif && (
        <View style={styles.ligne}>
          <View style={styles.texte}>
            <Txt v="small">{t('reco.controls.parcoursMail')}</Txt>
            {!!user?.email && (
              <Txt v="caption" numberOfLines={1}>
                {user.email}
              </Txt>
            )}
          </View>
          <Toggle
            label={t('reco.controls.parcoursMail')}
            value={composeur.mailOptin}
            onChange={composeur.choisirMail}
          />
        </View>
      )}
      <Txt v="caption">{t('reco.controls.parcoursWhy')}</Txt>
      <BoutonDoux bloc label={t('reco.controls.presentoir')} onPress={() => ouvrir('/reco?mode=auto')} />
    </View>
  );
}

const styles = StyleSheet.create({
  groupe: { gap: 10 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  nombres: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  texte: { flex: 1 },
  repli: { paddingVertical: 6 },
  reglages: { gap: 20, paddingTop: 6, paddingBottom: 12 },
});
