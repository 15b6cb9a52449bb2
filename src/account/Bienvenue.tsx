import { usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Card, Sheet, Txt } from '@/ui';
import { F, useTheme } from '@/ui/theme';
import { JOURNEY, lienParcours, overallPercent } from './parcours';

/** Pages where a player is busy with what the sheet proposes, or has come for something else. */
const AILLEURS =
  /^\/(?:compte$|fosse\/composer|reliques|ameliorations|connexion|site|p\/|desabonnement|discord\/)/;

/** The player has put it off: it doesn't come back before the next start. */
let ecartee = false;

/** Invites players whose account is still empty to fill it in. */
export function Bienvenue() {
  const { ready, user, fusionne } = useAuth();
  const chemin = usePathname();
  const [ouvert, setOuvert] = useState(false);
  useEffect(() => {
    // an account that could not be read may hold everything
    const arrive = ready && user !== null && fusionne;
    setOuvert(arrive && !ecartee && overallPercent() === 0 && !AILLEURS.test(chemin));
  }, [ready, user, fusionne, chemin]);

  function ecarter() {
    ecartee = true;
    setOuvert(false);
  }
  function commencer() {
    ecarter();
    ouvrir(lienParcours(JOURNEY[0]));
  }
  return (
    <Sheet ouvert={ouvert} onClose={ecarter} pied={<Choix onStart={commencer} onLater={ecarter} />}>
      <Invitation />
    </Sheet>
  );
}

function Choix({ onStart, onLater }: { onStart: () => void; onLater: () => void }) {
  const { t } = useT();
  return (
    <View style={styles.choix}>
      <Button bloc taille="l" label={t('onboarding.start')} onPress={onStart} />
      <Button bloc variante="contour" label={t('common.later')} onPress={onLater} />
    </View>
  );
}

function Invitation() {
  const { t, rich } = useT();
  const { hx } = useTheme();
  return (
    <View style={styles.invitation}>
      <Txt v="eyebrow" color={hx('7A5A1C')}>
        {t('onboarding.eyebrow')}
      </Txt>
      <Txt v="serif" accessibilityRole="header" style={styles.titre}>
        {t('onboarding.title')}
      </Txt>
      <Txt c="dim" size={14.5}>
        {rich('onboarding.lead', {
          b: (texte) => (
            <Txt v="bodyB" size={14.5} style={styles.gras}>
              {texte}
            </Txt>
          ),
        })}
      </Txt>
      <Card or plat style={styles.promesse}>
        <Txt v="smallB" center color={hx('7A5A1C')}>
          {t('onboarding.guided')}
        </Txt>
        <Txt v="num" style={styles.duree}>
          {t('onboarding.duration')}
        </Txt>
        <Txt v="small" c="dim" center>
          {t('onboarding.payoff')}
        </Txt>
      </Card>
      <Txt v="caption" center>
        {rich('onboarding.resume', {
          b: (texte) => (
            <Txt v="caption" c="dim" style={styles.gras}>
              {texte}
            </Txt>
          ),
        })}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  invitation: { gap: 10 },
  titre: { fontSize: 25, lineHeight: 30 },
  gras: { fontFamily: F.b },
  promesse: { alignItems: 'center', gap: 4 },
  duree: { fontSize: 24, lineHeight: 28, fontVariant: [] },
  choix: { gap: 8 },
});
