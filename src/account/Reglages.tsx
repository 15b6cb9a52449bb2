import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SITE_PUBLIC } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { LOCALES } from '@/i18n/locale';
import { Group, Row, Screen, Segmented, Txt } from '@/ui';
import { useThemeChoix } from '@/ui/theme';
import { ChoixLangue } from './parts/ChoixLangue';
import { ReglageNotifs } from './parts/ReglageNotifs';

const VERSION = `${nativeApplicationVersion ?? '1.0.0'}${nativeBuildVersion ? ` (${nativeBuildVersion})` : ''}`;

/** What this device keeps for itself: look, language, notifications. */
export function Reglages() {
  const { t, locale } = useT();
  const { choix, setChoix } = useThemeChoix();
  const [ouvert, setOuvert] = useState(false);
  return (
    <Screen title={t('app.reglages.titre')} gap={22}>
      <View style={styles.apparence}>
        <Txt v="eyebrow" accessibilityRole="header" style={styles.titre}>
          {t('app.reglages.apparence')}
        </Txt>
        <Segmented
          value={choix}
          onChange={setChoix}
          options={[
            { value: 'system', label: t('app.theme.system') },
            { value: 'light', label: t('app.theme.light') },
            { value: 'dark', label: t('app.theme.dark') },
          ]}
        />
      </View>
      <Group titre={t('app.reglages.langue')}>
        <Row
          icone="langue"
          titre={LOCALES.find(({ code }) => code === locale)?.label ?? locale}
          sous={t('lang.menuLabel', { count: LOCALES.length })}
          onPress={() => setOuvert(true)}
        />
      </Group>
      <ReglageNotifs />
      <Group titre={t('app.reglages.apropos')}>
        <Row icone="info" titre={t('app.reglages.version')} valeur={VERSION} />
        <Row icone="externe" titre={new URL(SITE_PUBLIC).host} onPress={() => ouvrir(SITE_PUBLIC)} />
      </Group>
      <ChoixLangue ouvert={ouvert} onClose={() => setOuvert(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  apparence: { gap: 8 },
  titre: { marginLeft: 4 },
});
