import { usePathname } from 'expo-router';
import { SITE_URL } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Card, Screen, Txt } from '@/ui';

export function Introuvable() {
  const { t } = useT();
  const chemin = usePathname();
  return (
    <Screen title={t('common.appName')} retour>
      <Card style={{ gap: 12 }}>
        <Txt c="dim">{chemin}</Txt>
        <Button
          bloc
          iconeFin="fleche"
          label={t('app.introuvable.site')}
          onPress={() => ouvrir(SITE_URL + chemin)}
        />
        <Button bloc variante="contour" label={t('header.nav.home')} onPress={() => ouvrir('/')} />
      </Card>
    </Screen>
  );
}
