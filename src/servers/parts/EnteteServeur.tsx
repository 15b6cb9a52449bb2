/*
 * Draws the top of a server's page: a badge telling home from visit, the way back to the
 * directory, and a line of facts about the server. The badge needs both a signed-in user and
 * loaded data, while the way back is there from the start.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { LienOr } from '@/ui/LienOr';
import { R, useTheme } from '@/ui/theme';
import { ecrireDate } from '../dates';
import type { PlansServeur } from '../plansServeur';
import type { ServeurJeu } from '../serveur';

/** Closes what was opened above the directory. */
export const versAnnuaire = () => router.dismissTo('/serveurs');

/**
 * The outer `View` around the badge stays even when empty: with `space-between`, a lone link would
 * move to the left.
 */
export function EnteteServeur({ d }: { d: PlansServeur | null }) {
  const { t } = useT();
  const { user } = useAuth();
  const { hx, orVoile, voile, inkDim } = useTheme();
  return (
    <View style={styles.entete}>
      <View>
        {d && user && (
          <View style={[styles.badge, { backgroundColor: d.membre ? orVoile : voile }]}>
            <Txt v="label" color={d.membre ? hx('6E5520') : inkDim}>
              {d.membre ? `🏠 ${t('serveurs.tonServeur')}` : `👁️ ${t('serveurs.visite')}`}
            </Txt>
          </View>
        )}
      </View>
      <LienOr label={`‹ ${t('serveurs.retour')}`} onPress={versAnnuaire} />
    </View>
  );
}

/**
 * The date of the last update is given only along with an ambassador, even if `maj` is set without
 * one.
 */
export function LigneRegne({ serveur: { regne, aAmbassadeur, maj } }: { serveur: ServeurJeu }) {
  const { t, locale } = useT();
  // Facts that don't apply leave a falsy entry, which the filter removes before joining, so no
  // stray separator is left.
  const faits = [
    regne ? t('regne.n', { n: regne }) : t('serveurs.regneInconnu'),
    aAmbassadeur && t('serveurs.carteTenue'),
    aAmbassadeur && maj && t('serveurs.majLe', { date: ecrireDate(maj, 'miseAJour', locale) }),
  ];
  return (
    <Txt v="small" c="dim">
      {faits.filter(Boolean).join(' · ')}
    </Txt>
  );
}

/**
 * The negative margin takes back some of the space around the row.
 */
const styles = StyleSheet.create({
  entete: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: -8 },
  badge: { paddingHorizontal: 11, paddingVertical: 6, borderRadius: R.pill },
});
