/*
 * Shows a card of three numbered steps for redeeming a code, with a button below them that opens
 * REDEEM_URL. It keeps no state: its one prop picks the wording of the first step, and the rest is
 * the same for every caller.
 */
import { StyleSheet, View } from 'react-native';
import { REDEEM_URL } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { TitreSerif } from '@/game/article';
import { useT } from '@/i18n/intl';
import { Button, Card, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';

/** How a code is redeemed: on the publisher's page, not in the game. */
export function ModeDEmploi({ sousUneListe }: { sousUneListe: boolean }) {
  const { t } = useT();
  const { gold } = useTheme();
  // The order here is the order on screen: each disc shows the index plus one, so 1 to 3. The
  // strings double as React keys, so they must stay distinct.
  const etapes = [sousUneListe ? 'codes.step1' : 'codes.step1Own', 'codes.step2', 'codes.step3'] as const;
  return (
    <Card style={styles.carte}>
      <View style={[styles.filet, { backgroundColor: gold }]} />
      <TitreSerif taille={19}>{t('codes.redeemTitle')}</TitreSerif>
      {etapes.map((etape, rang) => (
        <View key={etape} style={styles.etape}>
          <View style={[styles.disque, { backgroundColor: gold }]}>
            <Txt v="label" c="surOr">
              {rang + 1}
            </Txt>
          </View>
          <Txt c="dim" style={styles.texte}>
            {t(etape)}
          </Txt>
        </View>
      ))}
      <Button bloc iconeFin="externe" label={t('codes.redeemBtn')} onPress={() => ouvrir(REDEEM_URL)} />
    </Card>
  );
}

/**
 * filet is taken out of the flow, so it takes no share of the gap.
 */
const styles = StyleSheet.create({
  carte: { gap: 14, paddingTop: 20, overflow: 'hidden' },
  filet: { position: 'absolute', top: 0, left: 0, right: 0, height: 3 },
  etape: { flexDirection: 'row', gap: 12 },
  disque: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  texte: { flex: 1 },
});
