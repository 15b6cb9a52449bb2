import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { LogoDuJeu } from '@/game/LogoDuJeu';
import { useT } from '@/i18n/intl';
import { Button, Sheet, Txt } from '@/ui';
import { LienTexte } from '../parts/LienTexte';

type Props = { ouvert: boolean; onClose: () => void; titre: string; corps: string };

/** Offers a guest who wants to record something the two ways in. */
export function PorteCompte({ ouvert, onClose, titre, corps }: Props) {
  const { t } = useT();
  const { openAuth } = useAuth();
  // closed first: the player comes back to the screen, not to the sheet
  const entrer = (mode: string) => () => {
    onClose();
    openAuth(mode);
  };
  return (
    <Sheet ouvert={ouvert} onClose={onClose}>
      <View style={styles.colonne}>
        <LogoDuJeu />
        <Txt v="serif" size={22} center accessibilityRole="header">
          {titre}
        </Txt>
        <Txt c="dim" center style={styles.corps}>
          {corps}
        </Txt>
        <Button bloc taille="l" label={t('common.cta.createAccountFree')} onPress={entrer('signup')} />
        <View>
          <LienTexte role="button" label={t('common.cta.haveAccount')} onPress={entrer('login')} />
          <LienTexte role="button" c="faint" label={t('common.later')} onPress={onClose} />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  colonne: { alignItems: 'center', gap: 10, paddingTop: 4 },
  corps: { marginBottom: 8 },
});
