import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { DRAGONS } from '@/data/dragons';
import { Faq, Lien, Para, Reponse, Titre, TitreSerif } from '@/game/article';
import { BlocTier, CaseDragon } from '@/game/BlocTier';
import { Murmure } from '@/game/Murmure';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { lister } from '@/i18n/typographie';
import { Card, Screen, Txt } from '@/ui';
import { Puce } from '@/ui/texte/Puce';
import { byTier, rankedDragons, TIERLIST_METHOD, TIERS } from './classement';
import { MeilleuresFormations } from './parts/MeilleuresFormations';
import { TierPerso } from './parts/TierPerso';
import { questions } from './questions';

const METHODE = ['fights', 'equal', 'topten', 'tiers'] as const;

/** Every dragon ranked on an account where all are equal, then the player's own. */
export function TierList() {
  const { t, locale } = useT();
  const nom = useNomDragon();
  const colonnes = useWindowDimensions().width >= 600 ? 5 : 3;
  const classes = rankedDragons();
  const tiers = byTier();
  const count = DRAGONS.length;
  const top = lister(
    classes.slice(0, 3).map(({ d }) => nom(d.id)),
    locale,
  );

  return (
    <Screen title={t('tier.title')} eyebrow={t('common.gameName')} sous={t('tier.intro', { count })} gap={24}>
      <View>
        <Reponse>{t('tier.answer', { top, count, trios: nombre(TIERLIST_METHOD.trios, locale) })}</Reponse>
        <Lien label={t('tier.combosLink')} onPress={() => ouvrir('/formations')} style={styles.combos} />
      </View>

      <View style={styles.general}>
        <Titre taille={24} sous={t('tier.generalSub')}>
          {t('tier.generalTitle')}
        </Titre>
        {TIERS.map((tier) => (
          <BlocTier key={tier} tier={tier}>
            {tiers[tier].map(({ d }) => (
              <CaseDragon key={d.id} d={d} colonnes={colonnes} />
            ))}
          </BlocTier>
        ))}
      </View>

      <MeilleuresFormations />
      <TierPerso colonnes={colonnes} />
      <Murmure source="tier-list" titre={t('nudge.tier.title')} corps={t('nudge.tier.body')} />

      <Card style={styles.methode}>
        <TitreSerif>{t('tier.method.title')}</TitreSerif>
        <Para>{t('tier.method.intro')}</Para>
        {METHODE.map((cle) => (
          <Puce key={cle}>{t(`tier.method.${cle}`)}</Puce>
        ))}
        <Txt v="small" c="faint">
          {t('tier.method.note')}
        </Txt>
        <Lien label={t('common.cta.composeArmy')} onPress={() => ouvrir('/reco')} />
      </Card>

      <Faq titre={t('tier.faq.title')} qa={questions(classes, t, nom)} />
    </Screen>
  );
}

const styles = StyleSheet.create({ combos: { marginTop: 8 }, general: { gap: 14 }, methode: { gap: 10 } });
