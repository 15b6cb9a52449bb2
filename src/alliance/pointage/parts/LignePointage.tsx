import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { pourcentage } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { Cadre } from '../../parts/Cadre';
import { Nom } from '../../parts/Nom';
import { PuceGestion } from '../../parts/PuceGestion';
import { codeDuPointage, type LigneJour, PARTICIPATIONS, type Touche } from '../jour';

type Props = {
  l: LigneJour;
  /** The day's plan asks members to relocate. */
  tele: boolean;
  /** What the member answered the bot. */
  suggestion?: string;
  peutEcrire: boolean;
  onPoser: (l: LigneJour, code: string, tape: { touche: Touche }) => void;
};

export const LignePointage = memo(function LignePointage({
  l,
  tele,
  suggestion,
  peutEcrire,
  onPoser,
}: Props) {
  const { t, locale } = useT();
  const { trait } = useTheme();
  const code = codeDuPointage(l.pointage);
  const { teleporte, participation } =
    l.pointage && !l.pointage.absence ? l.pointage : { teleporte: null, participation: null };
  const genre = !tele ? 'p' : teleporte === false ? 't0' : 't1';
  const puce = (
    touche: Touche,
    label: string,
    on: boolean,
    valeur: string,
    a11y?: string,
    couleur?: string,
  ) => (
    <PuceGestion
      key={label}
      compact
      label={label}
      a11y={a11y}
      on={on}
      couleur={couleur}
      disabled={!peutEcrire}
      onPress={() => onPoser(l, valeur, { touche })}
      style={styles.puce}
    />
  );
  const absences = (
    <>
      <View style={[styles.trait, { backgroundColor: trait }]} />
      {puce('abs', '🚫', code === 'abs', code === 'abs' ? '' : 'abs', t('pt.absent'), '#9A948A')}
      {puce('exc', '🙏', code === 'exc', code === 'exc' ? '' : 'exc', t('pt.excuse'), '#3949AB')}
    </>
  );
  return (
    <Cadre
      role="group"
      aria-label={l.pseudo}
      bord={code ? 'rgba(46,158,91,.4)' : undefined}
      style={styles.ligne}
    >
      <View style={styles.nom}>
        <Nom pseudo={code ? `✔️ ${l.pseudo}` : l.pseudo} groupe={l.groupe} />
        {!!suggestion && !code && (
          <Txt v="caption">{`💡 ${suggestion === 'ok' ? '✅' : suggestion === 'retard' ? '⏳' : '❌'}`}</Txt>
        )}
        {l.pointage && <Txt v="caption" numberOfLines={1} style={styles.auteur}>{`✍️ ${l.pointage.par}`}</Txt>}
      </View>
      {tele && (
        <View style={styles.puces}>
          {puce(
            'teleporte',
            '🏠 ✅',
            teleporte === true,
            `t1-${participation ?? 100}`,
            t('pt.teleporte'),
            '#2E9E5B',
          )}
          {puce(
            'teleporte',
            '🏠 ❌',
            teleporte === false,
            `t0-${participation ?? 0}`,
            t('pt.pasTeleporte'),
            '#D4491F',
          )}
          {absences}
        </View>
      )}
      <View style={styles.puces}>
        {PARTICIPATIONS.map((n) =>
          puce('participation', pourcentage(n, locale, ''), participation === n, `${genre}-${n}`),
        )}
        {!tele && absences}
      </View>
    </Cadre>
  );
});

const styles = StyleSheet.create({
  ligne: { gap: 6, paddingHorizontal: 6, paddingVertical: 8 },
  nom: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24, paddingHorizontal: 6 },
  auteur: { flexShrink: 0, maxWidth: 110 },
  puces: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 2 },
  puce: { flexGrow: 1 },
  trait: { width: 1, height: 22 },
});
