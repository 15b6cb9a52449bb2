import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Card, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { useTheme } from '@/ui/theme';
import { Completude } from './Completude';

/** What the app does, how far the player's account is, and the way to their army. */
export function CarteOutil() {
  const { t } = useT();
  const { user, openAuth } = useAuth();
  const { sombre } = useTheme();
  return (
    <Card style={styles.carte}>
      <Txt v="eyebrow" color={encreTexte('#B86A2F', sombre)}>
        {t('home.tool.eyebrow')}
      </Txt>
      <Txt v="h1" accessibilityRole="header" aria-level={2} style={styles.titre}>
        {t('home.tool.titlePrefix')}
        <Txt v="h1" c="gold" style={styles.titre}>
          {t('home.tool.titleHighlight')}
        </Txt>
      </Txt>
      <Txt v="bodyB" style={styles.accroche}>
        {t('home.tool.lead')}
      </Txt>
      <Txt v="small" c="dim">
        {t('home.tool.subLead')} {t('home.tool.body')}
      </Txt>
      {user && <Completude />}
      <Button
        bloc
        taille="l"
        iconeFin="fleche"
        label={t('common.cta.composeArmy')}
        onPress={() => ouvrir('/reco')}
      />
      {!user && (
        <Button
          bloc
          variante="contour"
          label={t('common.cta.createAccountFree')}
          onPress={() => openAuth('signup')}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 12 },
  titre: { fontSize: 27, lineHeight: 30 },
  accroche: { fontSize: 15.5, lineHeight: 22 },
});
