/*
 * Shows when the battle takes place and, for an editor, lets the day and the time be set
 * separately. Both are parts of one ISO text in UTC, `at`, which is null while nothing is set.
 * Every control turns the former `at` into a new one through `modifier`, and the display is worked
 * out again from the plan that results.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { alpha, R, useTheme } from '@/ui/theme';
import { heureUTC, jourUTC } from '../heureUTC';
import { aLHeure, auJour, dateUTC, decaler, rebours } from '../temps';
import type { PropsPlan } from '../usePlan';
import { ChampHeure } from '../widgets/ChampHeure';
import { PucePlan } from '../widgets/PucePlan';

export function HeurePlan({ ctl }: PropsPlan) {
  const { t, locale, edit } = ctl;
  const { at } = ctl.p;
  // The countdown is computed while drawing, so it is only as fresh as the last drawing.
  return (
    <View style={styles.bloc}>
      <Etiquette>{t('plans.heurePlan')}</Etiquette>
      {edit && <ChoixHeure ctl={ctl} />}
      {edit && at && <Txt v="smallB" c="gold">{`⏱ ${rebours(at, locale)}`}</Txt>}
      {!edit && (
        <Txt v="bodyB">
          {heureUTC(at, locale) || '—'}
          {at && <Txt v="bodyB" c="gold">{` · ${rebours(at, locale)}`}</Txt>}
        </Txt>
      )}
      <Txt v="caption">{t('plans.horloge', { h: ctl.horloge })}</Txt>
    </View>
  );
}

/**
 * The order matters: the index of each key is its distance in days from today, 0 then 1, and is
 * what `dateUTC` receives.
 */
const PROCHES = ['plans.aujourdhui', 'plans.demain'] as const;

function ChoixHeure({ ctl: { t, locale, p, modifier } }: PropsPlan) {
  const theme = useTheme();
  // Nothing sets it back to false, so the day arrows, once opened, stay for as long as this
  // component is mounted.
  const [autreDate, setAutreDate] = useState(false);
  // `changer` gets the `at` of the content being modified, not the `p.at` of this drawing, so a
  // change builds on the one before it.
  const regler = (changer: (at: string | null) => string | null) =>
    modifier((avant) => ({ ...avant, at: changer(avant.at) }));
  const pas = (jours: 1 | -1) => (
    <Press
      retour="selection"
      accessibilityLabel={t(jours < 0 ? 'app.plans.jourAvant' : 'app.plans.jourApres')}
      onPress={() => regler((at) => decaler(at, jours))}
      style={styles.pas}
    >
      <Icon name={jours < 0 ? 'chevronG' : 'chevronD'} size={16} color={theme.inkDim} />
    </Press>
  );
  // The day is compared with the start of `at`, and the time cut out of it:
  // "2030-05-04T18:30:00.000Z" gives "18:30". Both need the UTC form that `aLaMinute` writes. An
  // empty time from the field is ignored; only the ✕ sets `at` to null.
  return (
    <Rang>
      {PROCHES.map((cle, jours) => (
        <PucePlan
          key={cle}
          label={t(cle)}
          actif={p.at?.startsWith(dateUTC(jours))}
          onPress={() => regler((at) => auJour(at, dateUTC(jours)))}
        />
      ))}
      {autreDate ? (
        <View style={[styles.ligne, styles.jours, { backgroundColor: alpha(theme.rgb.ink, 0.05) }]}>
          {pas(-1)}
          <Txt v="label" center style={styles.jour}>
            {p.at ? jourUTC(new Date(p.at), locale) : '—'}
          </Txt>
          {pas(1)}
        </View>
      ) : (
        <PucePlan label="📅" accessibilityLabel={t('plans.autreDate')} onPress={() => setAutreDate(true)} />
      )}
      {autreDate && p.at && (
        <PucePlan label="✕" accessibilityLabel={t('plans.annuler')} onPress={() => regler(() => null)} />
      )}
      <View style={[styles.ligne, styles.heure]}>
        <ChampHeure
          valeur={p.at?.slice(11, 16) ?? null}
          label={t('plans.heurePlan')}
          onChange={(heure) => heure && regler((at) => aLHeure(at, heure))}
        />
        <Txt v="label" c="faint">
          UTC
        </Txt>
      </View>
    </Rang>
  );
}

/**
 * The minimum width of `jour` keeps the arrows in place under the finger while shorter dates go
 * by.
 */
const styles = StyleSheet.create({
  bloc: { gap: 8 },
  ligne: { flexDirection: 'row', alignItems: 'center' },
  jours: { borderRadius: R.pill },
  pas: { width: 36, height: 34, alignItems: 'center', justifyContent: 'center' },
  jour: { minWidth: 92 },
  heure: { gap: 6 },
});
