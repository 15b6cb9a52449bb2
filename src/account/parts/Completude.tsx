/*
 * Reads the stored progress and shows it as a ring beside a short text, in a row that can be
 * tapped. The same progress gives the percentage and the next section to fill in, so ring, text
 * and destination agree within a render.
 */
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useStocke } from '@/core/store';
import { useT } from '@/i18n/intl';
import { Icon, Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { lienParcours, nextSection, overallPercent, readProgress } from '../parcours';
import { Anneau } from './Anneau';

/** How much of the account is filled in; a tap goes on with the rest. */
export function Completude() {
  const { t } = useT();
  const { hx, orVoile, orBord, inkFaint } = useTheme();
  const progres = useStocke(readProgress);
  // With nothing left to fill in there is no next section: the text then says so, and the tap
  // opens the account page.
  const suivante = nextSection(progres);
  // This return comes after the other hooks, since React needs the same hooks in the same order on
  // each render.
  if (useAuth().nonLu) return null;
  return (
    <Press
      retour="selection"
      echelle={0.99}
      style={[styles.rangee, { backgroundColor: orVoile, borderColor: orBord }]}
      onPress={() => ouvrir(suivante ? lienParcours(suivante) : '/compte')}
    >
      <Anneau pct={overallPercent(progres)} taille={56} />
      <View style={styles.textes}>
        <Txt v="eyebrow" color={hx('7A5A1C')}>
          {t('compte.completeness.label')}
        </Txt>
        <Txt v="small" c="dim">
          {t(suivante ? 'compte.completeness.todo' : 'compte.completeness.done')}
        </Txt>
      </View>
      <Icon name="chevronD" size={16} color={inkFaint} />
    </Press>
  );
}

const styles = StyleSheet.create({
  rangee: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: R.row,
    borderWidth: 1,
  },
  textes: { flex: 1, gap: 2 },
});
