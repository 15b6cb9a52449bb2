import { memo, useEffect, useState } from 'react';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { IconButton, Screen } from '@/ui';
import { BanniereSaison } from './parts/BanniereSaison';
import { CarteOutil } from './parts/CarteOutil';
import { Legendaires } from './parts/Legendaires';
import { Raccourcis } from './parts/Raccourcis';

/** The first screen of the app: what it does for the player, and the way in. */
export function Accueil() {
  const { t } = useT();
  const { user, profile, openAuth } = useAuth();
  const pseudo = user && profile?.pseudo;
  return (
    <Screen
      eyebrow={pseudo ? `${t('compte.greetingPrefix')} ${pseudo}` : t('common.gameName')}
      title={t('common.appName')}
      gap={20}
      droite={
        user ? (
          <IconButton
            name="moi"
            accessibilityLabel={t('header.nav.account')}
            onPress={() => ouvrir('/compte')}
          />
        ) : (
          <IconButton
            name="sortie"
            accessibilityLabel={t('header.account.login')}
            onPress={() => openAuth('login')}
          />
        )
      }
    >
      <Blocs />
    </Screen>
  );
}

/** Each block reads what it needs itself: news of the account doesn't draw them all again. */
const Blocs = memo(() => (
  <>
    <BanniereSaison />
    <CarteOutil />
    <Raccourcis />
    <Suite />
  </>
));

/** What lies below the first screenful is drawn once that stands. */
function Suite() {
  const [suite, setSuite] = useState(false);
  useEffect(() => {
    const attente = setTimeout(() => setSuite(true));
    return () => clearTimeout(attente);
  }, []);
  return suite && <Legendaires />;
}
