import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { EnVue, Txt } from '@/ui';
import { alpha, useTheme } from '@/ui/theme';
import { LABEL, MODELES, type Modele } from '../../modele';
import { Encart } from '../../parts/Encart';
import { Point } from '../../parts/Point';
import { COULEUR_ETAT } from '../../parts/teintes';
import type { EtatSuivi, ParcoursMoteur, Suivi } from '../parcours';

type Props = {
  suivi: Suivi;
  serveur: ParcoursMoteur | null;
  finParcours: 'fini' | 'annule' | null;
  parcoursActif: boolean;
  email?: string;
  style?: StyleProp<ViewStyle>;
};

/** Where the journey is with each model. */
export function SuiviParcours({ suivi, serveur, finParcours, parcoursActif, email, style }: Props) {
  const { t } = useT();
  const titre = finParcours === 'fini' ? 'finished' : finParcours === 'annule' ? 'cancelled' : 'title';
  return (
    <Encart style={[styles.carte, style]}>
      <EnVue texte="">
        <Txt v="bodyB" accessibilityRole="header">
          {t(`reco.parcours.${titre}`)}
        </Txt>
      </EnVue>
      {parcoursActif && (
        <Txt v="small" c="dim">
          {serveur?.mail && email ? t('reco.parcours.serveurMail', { email }) : t('reco.parcours.serveur')}
        </Txt>
      )}
      {finParcours === 'fini' && serveur?.mailEnvoye && !!email && (
        <Txt v="small" c="dim">
          {t('reco.parcours.mailSent', { email })}
        </Txt>
      )}
      {MODELES.map((modele) => (
        <Ligne key={modele} modele={modele} etat={suivi[modele]} tache={serveur?.modeles[modele]} />
      ))}
    </Encart>
  );
}

const ETATS = {
  attente: 'pending',
  file: 'queued',
  encours: 'running',
  fait: 'done',
  saute: 'skipped',
  echec: 'failed',
  annule: 'cancelledOne',
} as const satisfies Record<EtatSuivi, string>;

const COULEURS: Partial<Record<EtatSuivi, string>> = {
  fait: COULEUR_ETAT.pret,
  encours: COULEUR_ETAT.encours,
  annule: COULEUR_ETAT.echec,
  echec: COULEUR_ETAT.echec,
};

type PropsLigne = { modele: Modele; etat: EtatSuivi; tache?: { etape: number; etapes: number } };

function Ligne({ modele, etat, tache }: PropsLigne) {
  const { t } = useT();
  const { rgb } = useTheme();
  const etape =
    etat === 'encours' && tache?.etape
      ? ` ${t('reco.parcours.step', { n: tache.etape, total: tache.etapes || 5 })}`
      : '';
  return (
    <View style={styles.ligne}>
      <Point couleur={COULEURS[etat] ?? alpha(rgb.ink, 0.22)} bat={etat === 'encours'} />
      <Txt v="small" style={styles.texte}>
        <Txt v="smallB">{t(`reco.controls.obj${LABEL[modele]}`)}</Txt>
        {'  '}
        {t(`reco.parcours.${ETATS[etat]}` satisfies Cle)}
        {etape}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 8 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texte: { flex: 1 },
});
