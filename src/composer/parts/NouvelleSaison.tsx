/*
 * Shows one card with two faces, chosen by the stored season record. With no record for the
 * current season it asks whether to reset or keep the stats; once there is one it confirms the
 * choice and offers the undo while that is allowed. An answer passes through `demander`, then
 * `decider`, which writes the record and reads it back, then `finir`, which shows the outcome,
 * tracks it and saves the account. The undo goes to `finir` directly, if `annulerRemise` reports
 * success.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { track } from '@/core/api';
import { useAuth } from '@/core/auth';
import { usePlayer } from '@/core/player';
import {
  annulerRemise,
  garderSaison,
  lireSaison,
  peutAnnuler,
  remiseSaison,
  SAISON_DEBUT,
  SAISON_ID,
} from '@/core/saison';
import { useStocke } from '@/core/store';
import { useT } from '@/i18n/intl';
import { intlLocale } from '@/i18n/messages';
import { espace } from '@/i18n/typographie';
import { Button, Txt } from '@/ui';
import { useServeur } from '../useServeur';
import { BoutonDoux } from './Boutons';
import { Encart } from './Encart';

type Issue = 'fait' | 'garde' | 'annule';
/**
 * Tracking gets these words, while the state names also build the translation keys: `garde` shows
 * `saison.garde` but is reported as `non`.
 */
const CHOIX = { fait: 'oui', garde: 'non', annule: 'annule' };

/** Asks once per season whether the app follows the game's reset, which can be undone for some days. */
export function NouvelleSaison({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t, locale } = useT();
  const { user, saveNow } = useAuth();
  const { data, ready } = usePlayer();
  const { demander, element } = useServeur();
  // the record is read again at each drawing: keeping the stats tells nobody
  useStocke(lireSaison);
  // The answer given since this card was mounted. It keeps the confirmation on screen even when
  // nothing can be undone; after a new mount it is null and the record alone decides.
  const [issue, setIssue] = useState<Issue | null>(null);

  // The hooks stand above this return because React needs the same ones at each render.
  if (!user || !ready || Date.now() < Date.parse(SAISON_DEBUT)) return null;

  function finir(nouvelle: Issue) {
    setIssue(nouvelle);
    track('saison_remise', { choix: CHOIX[nouvelle] });
    void saveNow();
  }

  const choix = lireSaison();
  if (choix?.saison === SAISON_ID) {
    const annulable = peutAnnuler(choix);
    if (!issue && !annulable) return null;
    const date = new Date(choix.date).toLocaleDateString(intlLocale(locale));
    return (
      <Encart ton="vert" style={[styles.carte, style]}>
        <Txt v="smallB" accessibilityLiveRegion="polite">
          {issue ? t(`saison.${issue}`) : t('saison.faitLe', { date })}
        </Txt>
        {(issue ? issue === 'fait' : annulable) && (
          <Txt v="small" c="dim">
            {t('saison.conseil')}
          </Txt>
        )}
        {annulable && (
          <BoutonDoux label={t('saison.annuler')} onPress={() => annulerRemise() && finir('annule')} />
        )}
        {element}
      </Encart>
    );
  }

  // a younger account's stats were all typed in after the game's reset
  const plusJeune = Date.parse(user.created_at) >= Date.parse(SAISON_DEBUT);
  // A `created_at` that cannot be parsed gives NaN and a false comparison, so such an account is
  // still asked. With no owned dragon there are no stats to reset.
  if (plusJeune || !Object.values(data).some((dragon) => dragon?.owned)) return null;

  // `agir` writes the record and `finir` follows only if it can be read back, so a failed write is
  // not shown, tracked or saved as an answer.
  function decider(agir: () => void, nouvelle: Issue) {
    agir();
    // a full store leaves the season undecided
    if (lireSaison()?.saison === SAISON_ID) finir(nouvelle);
  }
  return (
    <Encart style={[styles.carte, style]}>
      <Txt v="serif" size={18} accessibilityRole="header">
        {t('saison.titre')}
      </Txt>
      <Txt v="small" c="dim">
        {t('saison.corps')}
      </Txt>
      <Txt v="small">
        <Txt v="smallB">{t('saison.changeTitre')}</Txt>
        {espace(locale)}
        {t('saison.change')}
      </Txt>
      <Txt v="small">
        <Txt v="smallB">{t('saison.resteTitre')}</Txt>
        {espace(locale)}
        {t('saison.reste')}
      </Txt>
      <View style={styles.actions}>
        <Button
          bloc
          label={t('saison.oui')}
          onPress={() => demander(() => decider(remiseSaison, 'fait'), true)}
        />
        <Button
          bloc
          variante="contour"
          label={t('saison.non')}
          onPress={() => demander(() => decider(garderSaison, 'garde'))}
        />
      </View>
      <Txt v="caption">
        {t('saison.copie')}
        {espace(locale)}
        {t('saison.conseil')}
      </Txt>
      {element}
    </Encart>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 10 },
  actions: { gap: 8, marginTop: 4 },
});
