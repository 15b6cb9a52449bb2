import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { F, useTheme } from '@/ui/theme';
import { type AllianceGeree, aRelancer } from '../../alliance';
import { Cadre } from '../../parts/Cadre';

/** Heads the members' answers under the bot's plans. */
export function EnteteReponses({ rep }: { rep: AllianceGeree }) {
  const { t } = useT();
  const { sombre } = useTheme();
  const muets = aRelancer(rep);
  return (
    <View style={styles.entete}>
      <Etiquette>💬 {t('pt.site.reponsesDiscord')}</Etiquette>
      {rep.plansSuivis > 0 ? (
        <Txt v="small" c="dim">
          {t('gest.activite.base', { n: rep.plansSuivis })}
        </Txt>
      ) : (
        <Card plat style={styles.carte}>
          <Txt v="small">{t('gest.activite.vide')}</Txt>
          {!rep.alliance.discord && (
            <Txt v="small" c="dim">
              {t(rep.botDispo ? 'gest.activite.relier' : 'bot.site.indisponible')}
            </Txt>
          )}
        </Card>
      )}
      {muets.length > 0 && (
        <Cadre
          bord="rgba(212,73,31,.35)"
          style={{ backgroundColor: `rgba(212,73,31,${sombre ? 0.12 : 0.05})` }}
        >
          <Txt v="label" size={11.5} c="neg" style={styles.alerte}>
            💤 {t('gest.activite.relancer', { n: muets.length })}
          </Txt>
          <Txt v="small">{muets.map(({ pseudo }) => pseudo).join(', ')}</Txt>
        </Cadre>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entete: { gap: 8, marginTop: 18, marginBottom: 4 },
  carte: { gap: 8 },
  alerte: { fontFamily: F.xb, textTransform: 'uppercase' },
});
