import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { Para, TitreSerif } from '@/game/article';
import { dateLongue } from '@/i18n/date';
import { useT } from '@/i18n/intl';
import { deuxPoints } from '@/i18n/typographie';
import { Group, Row, Screen, Txt } from '@/ui';
import { RangeeSortie } from './parts/RangeeSortie';
import { CAMPAIGNS, LAST_UPDATED, RELEASES } from './sorties';

/** What has come to the game since its launch. */
export function Nouveautes() {
  const { t, locale } = useT();
  return (
    <Screen title={t('news.title')} eyebrow={t('common.gameName')} sous={t('news.intro')}>
      <Txt v="caption">{deuxPoints(t('codes.updatedLabel'), dateLongue(LAST_UPDATED, locale), locale)}</Txt>
      <View style={styles.partie}>
        <TitreSerif>{t('news.dragonsTitle')}</TitreSerif>
        <Group>
          {RELEASES.map((sortie) => (
            <RangeeSortie key={sortie.id} sortie={sortie} />
          ))}
        </Group>
      </View>
      <View style={styles.partie}>
        <TitreSerif>{t('news.campaignsTitle')}</TitreSerif>
        <Para>{t('news.campaignsBody')}</Para>
        <Group>
          {CAMPAIGNS.map((nom, i) => (
            <Row
              key={nom}
              titre={nom}
              gauche={
                <Txt v="bodyB" c="gold" style={styles.rang}>
                  {i + 1}
                </Txt>
              }
            />
          ))}
        </Group>
      </View>
      <Group style={styles.liens}>
        <Row icone="fosse" titre={t('news.allDragons')} onPress={() => ouvrir('/fosse')} />
        <Row icone="trophee" titre={t('header.nav.tierList')} onPress={() => ouvrir('/tier-list')} />
        <Row icone="composer" titre={t('common.cta.composeArmy')} onPress={() => ouvrir('/reco')} />
      </Group>
    </Screen>
  );
}

const styles = StyleSheet.create({
  partie: { gap: 10, marginTop: 8 },
  rang: { fontVariant: ['tabular-nums'] },
  liens: { marginTop: 8 },
});
