import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Card, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';

export function CarteInvite() {
  const { t } = useT();
  const { gold } = useTheme();
  const { openAuth } = useAuth();
  return (
    <Card style={styles.carte}>
      <View style={[styles.barre, { backgroundColor: gold }]} />
      <Txt v="bodyB">{t('noter.guest.title')}</Txt>
      <Txt v="small" c="dim">
        {t('app.noter.guest.body')}
      </Txt>
      <Button
        taille="s"
        label={t('noter.guest.cta')}
        onPress={() => openAuth('signup')}
        style={styles.bouton}
      />
    </Card>
  );
}

export function CarteComposeur() {
  const { t } = useT();
  return (
    <Card pad={20} style={styles.carte}>
      <Halo />
      <Txt v="serif" size={19} accessibilityRole="header">
        {t('noter.upsell.title')}
      </Txt>
      <Txt v="small" c="dim">
        {t('noter.upsell.body')}
      </Txt>
      <Button label={t('noter.upsell.cta')} onPress={() => ouvrir('/reco')} style={styles.bouton} />
    </Card>
  );
}

function Halo() {
  const { gold } = useTheme();
  const id = useId();
  return (
    <View style={styles.halo}>
      <Svg width={220} height={220}>
        <Defs>
          <RadialGradient id={id}>
            <Stop offset={0} stopColor={gold} stopOpacity={0.2} />
            <Stop offset={1} stopColor={gold} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={110} cy={110} r={110} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 6, overflow: 'hidden' },
  barre: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4 },
  bouton: { marginTop: 6 },
  halo: { position: 'absolute', top: -80, right: -80, pointerEvents: 'none' },
});
