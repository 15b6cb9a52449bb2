/*
 * Shows an alliance's tag beside a link to its server's page, opened on the alliance tab. The link
 * uses dismissTo, which closes the screens stacked above that page instead of pushing a second
 * copy of it.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/intl';
import { TagAlliance } from '@/servers/widgets/TagAlliance';
import { LienOr } from '@/ui/LienOr';
import { Rang } from '@/ui/Rang';
import type { AllianceGeree } from '../alliance';

export function RetourServeur({ alliance }: Pick<AllianceGeree, 'alliance'>) {
  const { t } = useT();
  return (
    <Rang style={styles.rang}>
      <Rang>
        <TagAlliance a={alliance} />
      </Rang>
      <LienOr
        label={`‹ ${t('serveurs.n', { n: alliance.serveur })} · ${t('serveurs.onglet.alliance')}`}
        onPress={() => router.dismissTo(`/serveurs/${alliance.serveur}?onglet=alliance`)}
      />
    </Rang>
  );
}

const styles = StyleSheet.create({ rang: { columnGap: 12, marginVertical: -8 } });
