import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { BRAND } from '@/game/images';
import { useT } from '@/i18n/intl';
import { Button, Press, Sheet, Txt } from '@/ui';

type Props = { ouvert: boolean; onClose: () => void; titre: string; corps: string };

/** Offers the two ways in to a guest who tries to record something. */
export function PorteCompte({ ouvert, onClose, titre, corps }: Props) {
  const { t } = useT();
  const { openAuth } = useAuth();
  const entrer = (mode: string) => () => {
    onClose();
    openAuth(mode);
  };
  return (
    <Sheet ouvert={ouvert} onClose={onClose}>
      <View style={styles.contenu}>
        <Image
          source={BRAND['vozor-logo']}
          contentFit="contain"
          accessibilityLabel="Zave ru Vizuzur: Azizarudad"
          style={styles.logo}
        />
        <Txt v="serif" center accessibilityRole="header">
          {titre}
        </Txt>
        <Txt c="dim" center style={styles.corps}>
          {corps}
        </Txt>
        <Button bloc label={t('common.cta.createAccountFree')} onPress={entrer('signup')} />
        <Press retour="selection" onPress={entrer('login')} style={styles.texte}>
          <Txt v="bodyB" c="gold">
            {t('common.cta.haveAccount')}
          </Txt>
        </Press>
        <Press retour="selection" onPress={onClose} style={styles.texte}>
          <Txt v="small" c="faint">
            {t('common.later')}
          </Txt>
        </Press>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  contenu: { alignItems: 'center' },
  logo: { width: 152, height: 36, marginBottom: 14 },
  corps: { marginTop: 8, marginBottom: 20 },
  texte: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
