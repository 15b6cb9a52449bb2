import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { COMMANDANTS } from '@/data/commandants';
import { TEXTES_OFFICIELS } from '@/data/textesOfficiels';
import { Citation, Lien, Para, TitreSerif } from '@/game/article';
import { dateLongue } from '@/i18n/date';
import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import { Button, Card, Screen, Txt } from '@/ui';
import { Puce } from '@/ui/texte/Puce';
import { alpha, useTheme } from '@/ui/theme';
import { BanniereSaison4 } from './parts/BanniereSaison4';
import { CommandantsSaison4 } from './parts/CommandantsSaison4';
import { DragonsSaison4 } from './parts/DragonsSaison4';
import { FactionsSaison4 } from './parts/FactionsSaison4';
import { Partie } from './parts/Partie';
import { CMD_CAPACITE_MAX, DRAGONS_CHANGES, NOUVEAUTES_CARTE, S4_RELEVE } from './saison4';

/** What the game's fourth season brings. */
export function SaisonQuatre() {
  const { t, locale } = useT();
  const { ember, rgb } = useTheme();
  const { textes: jeu } = useTextes(TEXTES_OFFICIELS, locale);
  const annonce = locale === 'en' && jeu?.annonceCommandants.texte[0];

  return (
    <Screen eyebrow={t('s4.eyebrow')} title={t('s4.title')} sous={t('s4.lead')} gap={14}>
      <BanniereSaison4
        chiffres={[
          { n: 4, label: t('s4.stat.factions') },
          { n: COMMANDANTS.length, label: t('s4.stat.cmd') },
          { n: DRAGONS_CHANGES, label: t('s4.stat.dragons') },
        ]}
      />
      <View style={styles.resume}>
        <Citation couleur={ember}>{t('s4.answer')}</Citation>
        <Txt v="caption">{t('s4.source', { date: dateLongue(S4_RELEVE, locale) })}</Txt>
      </View>
      <FactionsSaison4 />
      <Partie titre={t('s4.cmd.title')}>
        <Para>{t('s4.cmd.intro')}</Para>
        {/* Our own words, so without quotation marks */}
        {!!annonce && <Citation italique>{annonce}</Citation>}
        <Para>{t('s4.cmd.rules', { n: CMD_CAPACITE_MAX })}</Para>
        <CommandantsSaison4 />
      </Partie>
      <Partie titre={t('s4.map.title')}>
        {NOUVEAUTES_CARTE.map((n) => (
          <Puce key={n} taille={15}>
            {t(`s4.map.${n}`)}
          </Puce>
        ))}
      </Partie>
      <DragonsSaison4 />
      <Partie titre={t('s4.when.title')}>
        <Para>{t('s4.when.body')}</Para>
      </Partie>
      <Card style={[styles.preparer, { borderColor: alpha(rgb.ember, 0.35) }]}>
        <TitreSerif>{t('s4.prep.title')}</TitreSerif>
        <Para>{t('s4.prep.body')}</Para>
        <Button bloc label={t('s4.prep.cta')} onPress={() => ouvrir('/reco')} />
        <Lien label={t('s4.prep.tier')} style={styles.centre} onPress={() => ouvrir('/tier-list')} />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  resume: { gap: 8 },
  preparer: { gap: 10, marginTop: 22, paddingBottom: 6 },
  centre: { alignSelf: 'center' },
});
