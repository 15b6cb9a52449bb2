/*
 * Shows one group of account sections under a heading with a percentage badge. The percentage and
 * the state of each row come from the same progress, which the parent passes in, so nothing is
 * read from storage here. A tap on a row opens that section's own page.
 */
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { pourcentage } from '@/i18n/typographie';
import { Group, Row, Txt } from '@/ui';
import { F, R, useTheme } from '@/ui/theme';
import { type GroupeId, groupPercent, isValidated, SECTIONS, type SectionsValidees } from '../parcours';

/** A group of sections, how much of it is confirmed, and each one's state. */
export function GroupeSections({ groupe, progres }: { groupe: GroupeId; progres: SectionsValidees }) {
  const { t, locale } = useT();
  const { hx } = useTheme();
  const pct = groupPercent(groupe, progres);
  // Ink and background are chosen together, so the pair always matches. Only exactly 100 turns the
  // badge green: a group at 99 still has the gold of unfinished work.
  const [encre, fond] =
    pct === 100 ? [hx('2F6B3E'), 'rgba(46,158,91,.14)'] : [hx('7A5A1C'), 'rgba(184,134,47,.12)'];
  // The filter keeps the order of SECTIONS, so rows are rearranged there and not here. They use
  // the plain href, so the section opens by itself and not as a step of the journey. The heading
  // looks like an h3 but is announced as level 2.
  return (
    <View style={styles.groupe}>
      <View style={styles.tete}>
        <Txt v="h3" accessibilityRole="header" aria-level={2}>
          {t(`compte.group.${groupe}`)}
        </Txt>
        <View style={[styles.pastille, { backgroundColor: fond }]}>
          <Txt v="label" color={encre} style={styles.pct}>
            {pourcentage(pct, locale, '')}
          </Txt>
        </View>
      </View>
      <Group>
        {SECTIONS.filter(({ group }) => group === groupe).map(({ id, href }) => (
          <Row
            key={id}
            titre={t(`compte.section.${id}`)}
            droite={
              isValidated(id, progres) ? (
                <Txt v="small" color={hx('2E7D4F')} style={styles.fait}>
                  {t('compte.section.done')}
                </Txt>
              ) : (
                <Txt v="smallB" color={hx('7A5A1C')}>
                  {t('compte.section.todo')}
                </Txt>
              )
            }
            onPress={() => ouvrir(href)}
          />
        ))}
      </Group>
    </View>
  );
}

/**
 * Digits of equal width keep the badge from changing size between percentages with the same number
 * of digits.
 */
const styles = StyleSheet.create({
  groupe: { gap: 8 },
  tete: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 4 },
  pastille: { borderRadius: R.pill, paddingHorizontal: 9, paddingVertical: 3 },
  pct: { fontVariant: ['tabular-nums'] },
  fait: { fontFamily: F.b },
});
