import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { useTheme } from '@/ui/theme';
import type { MembreAlliance } from '../membres';

/** Who may fill in the attendance in the chat. */
export function Pointeurs({ membres }: { membres: readonly MembreAlliance[] }) {
  const { t } = useT();
  const { hx, sombre } = useTheme();
  const pointeurs = membres.filter(({ pointeur }) => pointeur);
  const backgroundColor = `rgba(46,158,91,${sombre ? 0.2 : 0.12})`;
  return (
    <Card style={styles.carte}>
      <Etiquette>🖊️ {t('pt.site.pointeurs')}</Etiquette>
      <Txt v="small" c="dim">
        {t('pt.site.pointeursAide')}
      </Txt>
      <Rang>
        {pointeurs.map(({ id, pseudo, discord }) => (
          <Txt key={id} v="label" color={hx('2F6B3E')} style={[styles.pastille, { backgroundColor }]}>
            {`🖊️ ${pseudo}${discord ? ' 🔗' : ''}`}
          </Txt>
        ))}
        {pointeurs.length === 0 && <Txt c="faint">—</Txt>}
      </Rang>
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 8 },
  pastille: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 14, overflow: 'hidden' },
});
