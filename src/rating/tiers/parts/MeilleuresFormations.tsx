import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { Lien, TitreSerif } from '@/game/article';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import { Card, EnAttente, Txt } from '@/ui';
import { FORMATIONS } from '../../formations/classement';
import { nomTroupe, trioTexte } from '../../formations/questions';
import { TIERLIST_METHOD } from '../classement';

/** The three best measured formations, and the way to the others. */
export function MeilleuresFormations() {
  const { t } = useT();
  const nom = useNomDragon();
  const { level, stars } = TIERLIST_METHOD;
  const { textes: donnees, ...attente } = useTextes(FORMATIONS, 'fr');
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
            <Txt v="bodyB">{trioTexte(ids, nom)}</Txt>
            <Txt v="small" c="dim">
              {nomTroupe(t, troupe)}
            </Txt>
          </View>
        </View>
      ))}
      <Txt v="caption">{t('tier.formations.mesure', { level, stars })}</Txt>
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
