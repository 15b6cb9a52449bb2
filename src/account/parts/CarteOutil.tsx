/*
 * Presents the app in a card whose main button opens the army page. Whether onCreer is given
 * decides between two forms: without it the card shows the account's completeness, with it that
 * block gives way to a second button that calls onCreer.
 */
import { StyleSheet } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { Button, Card, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { useTheme } from '@/ui/theme';
import { Completude } from './Completude';

/** What the app does, how far the player's account is, and the way to their army. A guest has `onCreer`. */
export function CarteOutil({ onCreer }: { onCreer?: () => void }) {
  const { t, locale } = useT();
  const { sombre } = useTheme();
  // The last paragraph joins two translations in one Txt, so that they wrap as a single text. JSX
  // drops the line breaks between the expressions, so without espace(locale) the two sentences
  // would touch.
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
        {t('home.tool.subLead')}
        {espace(locale)}
        {t('home.tool.body')}
      </Txt>
      {!onCreer && <Completude />}
      <Button
        bloc
        taille="l"
        iconeFin="fleche"
        label={t('common.cta.composeArmy')}
        onPress={() => ouvrir('/reco')}
      />
      {onCreer && (
        <Button bloc variante="contour" label={t('common.cta.createAccountFree')} onPress={onCreer} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 12 },
  titre: { fontSize: 27, lineHeight: 30 },
  accroche: { fontSize: 15.5, lineHeight: 22 },
});
