import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { IconButton, Screen } from '@/ui';
import { CompteInvite } from './parts/CompteInvite';
import { CompteRenseigne } from './parts/CompteRenseigne';

/** The player's account: how complete it is, and what remains to fill in. */
export function Compte() {
  const { t } = useT();
  const { ready, user, profile } = useAuth();
  const invite = ready && !user;
  return (
    <Screen
      title={t(invite ? 'compte.gate.title' : 'compte.title')}
      sous={!invite && profile?.pseudo ? `${t('compte.greetingPrefix')} ${profile.pseudo}` : undefined}
      droite={
        <IconButton
          name="reglages"
          accessibilityLabel={t('app.reglages.titre')}
          onPress={() => ouvrir('/reglages')}
        />
      }
    >
      {invite ? <CompteInvite /> : <CompteRenseigne />}
    </Screen>
  );
}
