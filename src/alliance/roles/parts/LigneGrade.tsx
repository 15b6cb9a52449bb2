import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { pourcentage } from '@/i18n/typographie';
import { Press, Txt } from '@/ui';
import { alpha, useTheme } from '@/ui/theme';
import { Cadre } from '../../parts/Cadre';
import { Coche } from '../../parts/Coche';
import type { MembreRoles, PropositionGrade } from '../rolesAlliance';
import { GRADES, type Grade } from '../vocabulaire';
import { Blason } from './Blason';

function fleche({ propose, actuel = propose }: PropositionGrade) {
  if (propose === actuel) return '';
  return GRADES.indexOf(propose) < GRADES.indexOf(actuel) ? ' ▲' : ' ▼';
}

type Props = {
  m: MembreRoles;
  p?: PropositionGrade;
  coche: boolean;
  lecture: boolean;
  onCocher: (id: number) => void;
  onGrade: (id: number, grade: Grade) => void;
};

export const LigneGrade = memo(function LigneGrade({ m, p, coche, lecture, onCocher, onGrade }: Props) {
  const { t, locale } = useT();
  const { ink, gold, rgb, sombre } = useTheme();
  return (
    <Cadre rangee bord={coche ? gold : undefined}>
      {!lecture && <Coche label={m.pseudo} value={coche} onChange={() => onCocher(m.id)} />}
      <View style={styles.textes}>
        <Txt v="label" size={14} numberOfLines={1}>
          {m.pseudo}
        </Txt>
        {p && (
          <Txt v="smallB" size={11.5} c="faint" numberOfLines={1}>
            {p.participation === undefined
              ? t('roles.pasPointe')
              : `${pourcentage(p.participation, locale)} · ${t('roles.jours', { n: p.jours })}`}
            {fleche(p)}
          </Txt>
        )}
      </View>
      <View role="radiogroup" aria-label={m.pseudo} style={styles.grades}>
        {GRADES.map((grade) => {
          const checked = grade === (m.grade ?? 'membre');
          return (
            <Press
              key={grade}
              retour="selection"
              disabled={lecture}
              accessibilityRole="radio"
              accessibilityLabel={t(`role.${grade}`)}
              accessibilityState={{ checked }}
              onPress={() => onGrade(m.id, grade)}
              style={[styles.grade, { backgroundColor: checked ? ink : alpha(rgb.ink, sombre ? 0.1 : 0.05) }]}
            >
              <Blason k={grade} taille={17} />
            </Press>
          );
        })}
      </View>
    </Cadre>
  );
});

const styles = StyleSheet.create({
  textes: { flex: 1 },
  grades: { flexDirection: 'row', gap: 4 },
  grade: { alignItems: 'center', justifyContent: 'center', width: 44, height: 36, borderRadius: 18 },
});
