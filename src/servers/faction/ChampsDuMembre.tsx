/*
 * The fields in which a member tells their power, days, hours, time zone, play styles and a note.
 * They keep no state: what they show comes from `fiche`, and each edit leaves through `changer`
 * with just the field that changed. Hours are chosen and kept in the member's local time; only the
 * preview under the time zone turns them into UTC.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { chiffresDe, couper } from '@/core/texte';
import { useT } from '@/i18n/intl';
import { Field, Notice, Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { VIOLET } from '@/ui/LogoDiscord';
import { Pas } from '@/ui/saisie/Pas';
import { alpha, R, useTheme } from '@/ui/theme';
import { bornerFuseau, deuxChiffres, type Fiche, heuresUtc, JOURS, STYLES } from './acces';
import { VOILE_VIOLET } from './Grand';

/**
 * Frames a control with its title and, when there is one, a line of help.
 */
export function Champ({ label, aide, children }: { label: string; aide?: string; children: ReactNode }) {
  return (
    <View style={styles.champ}>
      <Etiquette>{label}</Etiquette>
      {aide && <Txt v="caption">{aide}</Txt>}
      {children}
    </View>
  );
}

/**
 * A pill that is ticked or not, announced as a checkbox since several can be on together. It holds
 * no state: `on` has to change in answer to `onPress`.
 */
function Pastille({
  label,
  on,
  petit,
  onPress,
}: {
  label: string;
  on: boolean;
  /**
   * Small pills share the width of their row equally; the others are as wide as their label.
   */
  petit?: boolean;
  onPress: () => void;
}) {
  const { rgb } = useTheme();
  return (
    <Press
      retour="selection"
      accessibilityRole="checkbox"
      accessibilityState={{ checked: on }}
      onPress={onPress}
      style={[
        styles.pastille,
        petit ? styles.petite : styles.large,
        on ? styles.choisie : { borderColor: alpha(rgb.ink, 0.2) },
      ]}
    >
      <Txt v="smallB" size={petit ? 12.5 : undefined} c={on ? 'blanc' : 'dim'} style={styles.chiffres}>
        {label}
      </Txt>
    </Press>
  );
}

/**
 * Returns a new list and leaves the one in `fiche` untouched. An added value goes to the end, so
 * the order is that of the taps: 20 then 8 gives [20, 8], and tapping 20 again leaves [8]. Values
 * are compared by identity, which suits the strings and numbers used here.
 */
const basculer = <T,>(choisis: T[], un: T) =>
  choisis.includes(un) ? choisis.filter((autre) => autre !== un) : [...choisis, un];

/** What a member tells beyond their name. */
export function ChampsDuMembre({
  fiche,
  changer,
}: {
  fiche: Fiche;
  /**
   * Receives only the fields that change, so the caller has to lay them over the rest of the
   * record.
   */
  changer: (changes: Partial<Fiche>) => void;
}) {
  const { t } = useT();
  // `hoursLocal` holds whole hours from 0 to 23 and doesn't move when `tzOffset` changes: the same
  // local hours then give other hours in the preview.
  const { days, hoursLocal, tzOffset, playstyles } = fiche;
  // The power remains a string, cut to 8 characters after `chiffresDe` has been through it. The
  // hours stand in four rows of six: the one that starts at 12 runs to 17. The time zone moves by
  // whole hours, and both buttons pass through `bornerFuseau`, so a step can't leave its range. A
  // plus is written from zero up, while a negative number brings its own sign: 0 reads UTC+0 and
  // -3 reads UTC-3. The preview appears only once an hour is chosen.
  return (
    <>
      <Champ label={t('faction.powerLabel')} aide={t('faction.powerHint')}>
        <Field
          keyboardType="number-pad"
          accessibilityLabel={t('faction.powerLabel')}
          placeholder={t('faction.powerPh')}
          value={fiche.power}
          onChangeText={(saisi) => changer({ power: chiffresDe(saisi).slice(0, 8) })}
        />
      </Champ>
      <Champ label={t('faction.daysLabel')}>
        <View style={styles.rang}>
          {JOURS.map((jour) => (
            <Pastille
              key={jour}
              label={t(`faction.day.${jour}`)}
              on={days.includes(jour)}
              onPress={() => changer({ days: basculer(days, jour) })}
            />
          ))}
        </View>
      </Champ>
      <Champ label={t('faction.hoursLabel')}>
        {[0, 6, 12, 18].map((debut) => (
          <View key={debut} style={styles.rang}>
            {Array.from({ length: 6 }, (_, i) => debut + i).map((heure) => (
              <Pastille
                key={heure}
                petit
                label={deuxChiffres(heure)}
                on={hoursLocal.includes(heure)}
                onPress={() => changer({ hoursLocal: basculer(hoursLocal, heure) })}
              />
            ))}
          </View>
        ))}
      </Champ>
      <Champ label={t('faction.tzLabel')} aide={t('faction.tzHint')}>
        <Pas
          largeur={84}
          label={`UTC${tzOffset >= 0 ? '+' : ''}${tzOffset}`}
          onMoins={() => changer({ tzOffset: bornerFuseau(tzOffset - 1) })}
          onPlus={() => changer({ tzOffset: bornerFuseau(tzOffset + 1) })}
        />
        {hoursLocal.length > 0 && (
          <Notice style={styles.apercu}>
            {t('faction.gameTimePreview', {
              hours: heuresUtc(fiche)
                .map((heure) => t('faction.hour', { h: deuxChiffres(heure) }))
                .join(' · '),
            })}
          </Notice>
        )}
      </Champ>
      <Champ label={t('faction.styleLabel')}>
        <View style={styles.rang}>
          {STYLES.map((style) => (
            <Pastille
              key={style}
              label={t(`faction.style.${style}`)}
              on={playstyles.includes(style)}
              onPress={() => changer({ playstyles: basculer(playstyles, style) })}
            />
          ))}
        </View>
      </Champ>
      <Champ label={t('faction.noteLabel')}>
        <Field
          multiline
          textAlignVertical="top"
          accessibilityLabel={t('faction.noteLabel')}
          placeholder={t('faction.notePh')}
          value={fiche.note}
          onChangeText={(saisi) => changer({ note: couper(saisi, 300) })}
          style={styles.note}
        />
      </Champ>
    </>
  );
}

/**
 * The border of a pill that is off comes from the theme, so it is set where the pill is drawn.
 * `chiffres` gives all digits one width, which keeps the hours even.
 */
const styles = StyleSheet.create({
  champ: { gap: 6, marginTop: 6 },
  rang: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  pastille: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.pill,
    borderWidth: 1,
  },
  large: { paddingHorizontal: 14 },
  petite: { flex: 1 },
  choisie: { backgroundColor: VIOLET, borderColor: VIOLET },
  chiffres: { fontVariant: ['tabular-nums'] },
  apercu: { backgroundColor: VOILE_VIOLET },
  note: { minHeight: 84 },
});
