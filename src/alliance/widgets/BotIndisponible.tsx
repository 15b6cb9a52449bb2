import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { LogoDiscord } from '@/ui/LogoDiscord';

/** In the place of the bot's card where the services have no bot: its checklist could never be finished. */
export function BotIndisponible() {
  const { t } = useT();
  return (
    <Card plat pad={14} style={styles.carte}>
      <LogoDiscord />
      <View style={styles.textes}>
        <Txt v="smallB">{t('bot.site.indisponible')}</Txt>
        <Txt v="caption" c="dim">
          {t('bot.site.sansBot')}
        </Txt>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  textes: { flex: 1, gap: 2 },
});
