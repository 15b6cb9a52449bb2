import { useRef, useState } from 'react';
import { Modal, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, Press, Txt } from '@/ui';
import { AuDessusDuClavier, useChampVisible } from '@/ui/page/clavier';
import { LARGEUR_MAX, R, useTheme } from '@/ui/theme';
import { BandeauAide } from '../barres/BandeauAide';
import { BarreOutils, BoutonAnnuler } from '../barres/BarreOutils';
import { BarrePhases } from '../barres/BarrePhases';
import { OngletsNiveau } from '../barres/Niveaux';
import { BoutonCarte, BoutonTerminer, OMBRE, ToastTrace } from '../carte/boutons';
import { CarteMobile } from '../carte/CarteMobile';
import { PucesOuverts } from '../carte/PucesOuverts';
import { FicheOrdre } from '../fiche/FicheOrdre';
import { numerosLegende } from '../listes';
import { echecDeSauvegarde, sauvegardeEnCours } from '../sauvegarde';
import type { PropsPlan } from '../usePlan';
import { Conflit } from './Conflit';
import { PlanLegende } from './PlanLegende';

const VOLET_LISIBLE = 280;

/** Where the drawing is done: the map over the whole screen, under its bars. */
export function PleinEcran({ ctl }: PropsPlan) {
  const { surface } = useTheme();
  const { top } = useSafeAreaInsets();
  const [hauteur, setHauteur] = useState(0);
  // An order that is being drawn anew needs the map, and the button that ends its drawing
  const fiche = ctl.el !== null && !ctl.retouche;
  return (
    <Modal
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => void ctl.fermerPlein()}
    >
      {/* a modal window is outside the app's own root for gestures */}
      <GestureHandlerRootView style={[styles.tout, { backgroundColor: surface, paddingTop: top }]}>
        <AuDessusDuClavier style={styles.tout}>
          <Entete ctl={ctl} />
          <View style={styles.tout} onLayout={({ nativeEvent }) => setHauteur(nativeEvent.layout.height)}>
            <Conflit ctl={ctl} plein />
            <View style={styles.onglets}>
              <OngletsNiveau ctl={ctl} />
            </View>
            <BarreOutils ctl={ctl} plein />
            <BarrePhases ctl={ctl} plein />
            <BandeauAide ctl={ctl} plein />
            {ctl.enDetail && <PucesOuverts ctl={ctl} plein />}
            <CarteMobile ctl={ctl}>{!fiche && <Commandes ctl={ctl} />}</CarteMobile>
            {fiche && <Volet ctl={ctl} place={hauteur} />}
          </View>
        </AuDessusDuClavier>
      </GestureHandlerRootView>
    </Modal>
  );
}

function Entete({ ctl }: PropsPlan) {
  const { t, p, edit, sauve } = ctl;
  const theme = useTheme();
  const enCours = sauvegardeEnCours(ctl);
  const echec = echecDeSauvegarde(ctl);
  return (
    <View style={[styles.entete, { borderColor: theme.trait }]}>
      <Press
        hitSlop={4}
        onPress={() => ctl.fermerPlein()}
        style={[styles.fermer, { backgroundColor: theme.voile }]}
      >
        <Icon name="fermer" size={16} color={theme.ink} />
        <Txt v="label">{t('plans.fermer')}</Txt>
      </Press>
      <View style={styles.tout}>
        <Txt v="bodyB" size={14} numberOfLines={1}>
          {p.title || t('plans.sansTitre')}
        </Txt>
        {echec && (
          <Txt v="caption" size={10.5} c="neg" numberOfLines={2} role="alert">
            {t(echec)}
          </Txt>
        )}
      </View>
      {edit && (enCours || sauve === 'ok') && (
        <Txt v="label" c="faint" aria-label={t(enCours ? 'plans.enregistrement' : 'plans.enregistre')}>
          {enCours ? '…' : '✓'}
        </Txt>
      )}
      {edit && <BoutonAnnuler ctl={ctl} />}
    </View>
  );
}

/** What floats over the foot of the map. */
function Commandes({ ctl }: PropsPlan) {
  const { t, legendeOuverte } = ctl;
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {legendeOuverte && (
        <View
          style={[
            styles.legende,
            { bottom: 64 + bottom, backgroundColor: theme.surface, borderColor: theme.trait },
          ]}
        >
          <ScrollView contentContainerStyle={styles.corpsLegende}>
            <PlanLegende
              niveau={ctl.niveau}
              numeros={numerosLegende(ctl, ctl.enDetail ? 'detail' : 'general')}
            />
          </ScrollView>
        </View>
      )}
      <View style={[styles.coin, { bottom: 12 + bottom }]}>
        <BoutonCarte label={t('plans.legende.titre')} onPress={() => ctl.setLegendeOuverte(!legendeOuverte)}>
          <Icon name={legendeOuverte ? 'fermer' : 'info'} size={20} color={theme.ink} />
        </BoutonCarte>
      </View>
      <View style={[styles.bas, ctl.toast && styles.basLarge, { bottom: 12 + bottom }]}>
        <ToastTrace ctl={ctl} />
        <BoutonTerminer ctl={ctl} />
      </View>
    </>
  );
}

/** Leaves most of its `place` to the map; where a keyboard has taken that, it covers the bars instead. */
function Volet({ ctl, place }: PropsPlan & { place: number }) {
  const { surface, ink } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const corps = useRef<ScrollViewInstance>(null);
  useChampVisible(corps, true);
  const maxHeight = Math.max(0.48 * place, Math.min(place, VOLET_LISIBLE));
  return (
    <View style={[styles.volet, { maxHeight, backgroundColor: surface }]}>
      <View style={[styles.poignee, { backgroundColor: ink }]} />
      <ScrollView
        ref={corps}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.corps, { paddingBottom: 20 + bottom }]}
      >
        <FicheOrdre ctl={ctl} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tout: { flex: 1 },
  entete: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
  },
  fermer: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingLeft: 9,
    paddingRight: 12,
    borderRadius: R.pill,
  },
  onglets: { paddingHorizontal: 8, paddingVertical: 6 },
  legende: {
    position: 'absolute',
    left: 8,
    width: '85%',
    maxWidth: 300,
    maxHeight: '70%',
    borderWidth: 1,
    borderRadius: R.row,
    boxShadow: OMBRE,
  },
  corpsLegende: { padding: 12 },
  coin: { position: 'absolute', left: 8 },
  bas: { position: 'absolute', left: 60, right: 60, alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
  basLarge: { right: 8 },
  volet: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: LARGEUR_MAX,
    borderTopLeftRadius: 22,
    borderTopRightRadius: 22,
    boxShadow: '0 -4px 20px rgba(0,0,0,.3)',
  },
  poignee: { alignSelf: 'center', width: 40, height: 4, marginVertical: 8, borderRadius: 2, opacity: 0.18 },
  corps: { paddingHorizontal: 16 },
});
