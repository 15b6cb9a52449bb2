import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { Button } from '../Button';
import { Screen } from '../page/Screen';
import { Card } from '../Surfaces';
import { Txt } from '../texte/Txt';

/** What a button needs to read the account again. */
export function useRelecture(lire: () => Promise<unknown>) {
  const [occupe, setOccupe] = useState(false);
  async function relire() {
    setOccupe(true);
    await lire();
    setOccupe(false);
  }
  return { occupe, onPress: () => void relire() };
}

/** Stands in for the player's records while `useAuth` says `nonLu`: what they typed in would be dropped. */
export function CompteNonLu() {
  const { t } = useT();
  const relecture = useRelecture(useAuth().pullFromCloud);
  return (
    <Card pad={24} style={styles.carte}>
      <Txt v="serif" size={20} center accessibilityRole="header">
        {t('app.nonLu.titre')}
      </Txt>
      <Txt c="dim" center>
        {t('app.nonLu.corps')}
      </Txt>
      <Button label={t('app.reessayer')} {...relecture} style={styles.bouton} />
    </Card>
  );
}

/** The same in place of a whole input screen. */
export const EcranNonLu = (titres: { title: string; eyebrow?: string }) => (
  <Screen {...titres}>
    <CompteNonLu />
  </Screen>
);

const styles = StyleSheet.create({
  carte: { alignItems: 'center', gap: 8 },
  bouton: { alignSelf: 'center', marginTop: 8 },
});
