import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import type { MembreAlliance } from '../../membres';
import { Cadre } from '../../parts/Cadre';
import { Jauge } from '../../parts/Jauge';
import { Nom } from '../../parts/Nom';
import { type MembreKpi, taux } from '../bilan';

const si = (n: number, texte: string) => (n > 0 ? ` · ${texte}` : '');

export const LigneKpi = memo(function LigneKpi({ m }: { m: MembreKpi }) {
  const { locale } = useT();
  return (
    <Cadre rangee>
      <View style={styles.membre}>
        <Nom pseudo={m.pseudo} groupe={m.groupe} />
        <Jauge part={(m.participation ?? 0) / 100} />
      </View>
      <Txt v="caption" c="dim" style={styles.chiffres}>
        {`⚔️ ${taux(m.participation, locale)}${si(m.teleDemande, `🏠 ${m.teleOk}/${m.teleDemande}`)}\n`}
        {`📅 ${m.jours}${si(m.absences, `🚫 ${m.absences}`)}${si(m.excuses, `🙏 ${m.excuses}`)}`}
      </Txt>
    </Cadre>
  );
});

export const LigneActivite = memo(function LigneActivite({
  m,
  plansSuivis,
}: {
  m: MembreAlliance;
  plansSuivis: number;
}) {
  const { t } = useT();
  const { reponses = 0, presents = 0 } = m.activite ?? {};
  return (
    <Cadre rangee>
      <View style={styles.membre}>
        <Nom pseudo={m.pseudo} />
        <Jauge part={reponses / plansSuivis} />
      </View>
      <Txt v="caption" c="dim" style={styles.chiffres}>
        {t('gest.activite.ligne', { r: reponses, p: plansSuivis, ok: presents })}
      </Txt>
    </Cadre>
  );
});

const styles = StyleSheet.create({
  // Beside the name, a gauge would leave it ten letters on a narrow phone
  membre: { flex: 1, gap: 4 },
  chiffres: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
