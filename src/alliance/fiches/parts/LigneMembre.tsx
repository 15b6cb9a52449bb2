import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { Point } from '@/ui/Point';
import { F } from '@/ui/theme';
import { langueDates } from '../../alliance';
import { type MembreAlliance, RANG_EMOJI, STATUT_COULEUR } from '../../membres';
import { Cadre } from '../../parts/Cadre';

export const HAUTEUR_LIGNE = 56;

/** A line that wraps breaks between two details, never within one. */
const dUnSeulTenant = (detail: string) => detail.replaceAll(' ', '\u00a0').replace('-', '-\u2060');

type Props = { m: MembreAlliance; plansSuivis: number; onOuvrir: (m: MembreAlliance) => void };

export const LigneMembre = memo(function LigneMembre({ m, plansSuivis, onOuvrir }: Props) {
  const { t, locale } = useT();
  const rang = t(`gest.rang.${m.rang}`);
  const details = [
    m.groupe,
    m.heures && dUnSeulTenant(`🕐 ${m.heures} UTC`),
    m.bastion_x !== null && dUnSeulTenant(`📍 ${m.bastion_x}, ${m.bastion_y ?? '—'}`),
  ];
  return (
    <Press
      echelle={0.985}
      retour="selection"
      accessibilityLabel={`${m.pseudo}, ${rang}, ${t(`gest.statut.${m.statut}`)}`}
      onPress={() => onOuvrir(m)}
    >
      <Cadre rangee style={styles.ligne}>
        <Point couleur={STATUT_COULEUR[m.statut]} />
        <Txt>{RANG_EMOJI[m.rang]}</Txt>
        <View style={styles.textes}>
          <Txt v="smallB" size={14.5} numberOfLines={1} style={styles.nom}>
            {m.discord ? `${m.pseudo} 🔗` : m.pseudo}
          </Txt>
          <Txt v="caption" c="dim" numberOfLines={2}>
            {details.filter(Boolean).join(' · ') || rang}
          </Txt>
        </View>
        <View style={styles.chiffres}>
          {m.puissance !== null && <Txt v="label">{m.puissance.toLocaleString(langueDates(locale))}</Txt>}
          {plansSuivis > 0 && <Txt v="caption">{`✅ ${m.activite?.presents ?? 0}/${plansSuivis}`}</Txt>}
        </View>
      </Cadre>
    </Press>
  );
});

const styles = StyleSheet.create({
  ligne: { minHeight: HAUTEUR_LIGNE, gap: 8 },
  textes: { flex: 1 },
  nom: { fontFamily: F.xb },
  chiffres: { alignItems: 'flex-end', gap: 2 },
});
