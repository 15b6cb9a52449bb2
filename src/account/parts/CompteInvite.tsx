/*
 * Offers a visitor two ways into the same authentication dialogue, one for signing in and one for
 * signing up. The settings row stands below in a group of its own, so settings can be reached
 * without an account.
 */
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { Button, Card, Group, Txt } from '@/ui';
import { RangeeReglages } from './RangeeReglages';

/** What a visitor finds in place of an account. */
export function CompteInvite() {
  const { t } = useT();
  // The argument picks the mode in which the dialogue opens, so the two buttons differ only in it.
  const { openAuth } = useAuth();
  return (
    <>
      <Card pad={20} style={styles.carte}>
        <Txt center c="dim">
          {t('compte.gate.body')}
        </Txt>
        <Button bloc label={t('compte.gate.login')} style={styles.entrer} onPress={() => openAuth('login')} />
        <Button
          variante="texte"
          taille="s"
          label={t('compte.gate.signup')}
          style={styles.creer}
          onPress={() => openAuth('signup')}
        />
      </Card>
      <Group>
        <RangeeReglages />
      </Group>
    </>
  );
}

const styles = StyleSheet.create({
  carte: { alignItems: 'center', gap: 8 },
  entrer: { marginTop: 8 },
  creer: { alignSelf: 'center' },
});
