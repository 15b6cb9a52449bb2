/*
 * Tells the player that the current path leads nowhere, shows that path and offers the way home.
 * Unless the site itself serves the app, a further button opens the same path there.
 */
import { usePathname } from 'expo-router';
import { Platform } from 'react-native';
import { SITE_URL } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { ORIGINE } from '@/platform/origine';
import { Button, Card, Screen, Txt } from '@/ui';

/** In a browser that the site itself serves, its page at this path is this very one. */
const SUR_LE_SITE = Platform.OS === 'web' && SITE_URL === ORIGINE;

export function Introuvable() {
  const { t } = useT();
  // Holds neither groups nor the query: for '/x?a=1' both the text and the button to the site use
  // '/x'.
  const chemin = usePathname();
  return (
    <Screen title={t('common.appName')} retour>
      <Card style={{ gap: 12 }}>
        <Txt v="bodyB">{t(SUR_LE_SITE ? 'app.contenus.introuvable' : 'app.introuvable.texte')}</Txt>
        <Txt c="dim">{chemin}</Txt>
        {!SUR_LE_SITE && (
          <Button
            bloc
            iconeFin="fleche"
            label={t('app.introuvable.site')}
            onPress={() => ouvrir(SITE_URL + chemin)}
          />
        )}
        <Button bloc variante="contour" label={t('header.nav.home')} onPress={() => ouvrir('/')} />
      </Card>
    </Screen>
  );
}
