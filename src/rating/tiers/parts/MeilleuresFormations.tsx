import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { Lien, TitreSerif } from '@/game/article';
import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import { Card, EnAttente, Txt } from '@/ui';
import { FORMATIONS } from '../../formations/classement';
import { nommer, nomTroupe } from '../questions';

/** The three best measured formations, and the way to the others. */
export function MeilleuresFormations() {
  const textes = useT();
  const { t, locale } = textes;
  const { textes: donnees, ...attente } = useTextes(FORMATIONS, locale);
  return (
    <Card style={styles.carte}>
      <TitreSerif>{t('tier.formations.title')}</TitreSerif>
      {!donnees && <EnAttente de={attente} />}
      {donnees?.MESUREES.top.slice(0, 3).map(({ ids, troupe }, i) => (
        <View key={ids.join()} style={styles.rangee}>
          <Txt v="bodyB" c="gold" style={styles.place}>
            {`${i + 1}.`}
          </Txt>
          <View style={styles.trio}>
            <Txt v="bodyB">{nommer(ids, textes).join(' · ')}</Txt>
            <Txt v="small" c="dim">
              {nomTroupe(troupe, textes)}
            </Txt>
          </View>
        </View>
      ))}
      <Lien gras label={`${t('tier.formations.link')} →`} onPress={() => ouvrir('/formations')} />
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 10 },
  rangee: { flexDirection: 'row', gap: 10 },
  place: { fontVariant: ['tabular-nums'] },
  trio: { flex: 1 },
});
