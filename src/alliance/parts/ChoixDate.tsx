/*
 * Picks a calendar day, or none, from a month grid in a sheet, behind the same field as the list
 * picker. Days travel as text such as 2024-03-31, so comparing two of them is plain string
 * equality. The month on show also decides whether the sheet is open: null is closed, and the
 * first day of a month is open on that month. Choosing or clearing a day resets it to null before
 * the parent is told.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/intl';
import { IconButton, Press, Sheet, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { langueDates } from '../alliance';
import { decaler, ecrireJour, enTitre, jourDe } from '../jours';
import { ChampChoix } from './Choix';
import { PuceGestion } from './PuceGestion';

type Props = {
  valeur?: string | null;
  onChange: (jour: string | null) => void;
  titre?: string;
  /**
   * Offers a chip that sends null, but only while a day is held.
   */
  effacable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** "20 de dez. de 2026", "20 дек. 2026 г." and "2026年12月20日" are wider than a field that shares its row. */
const formatDuChamp = (locale: string): Intl.DateTimeFormatOptions =>
  ['pt-BR', 'ru', 'ja'].includes(locale)
    ? { day: '2-digit', month: '2-digit', year: 'numeric' }
    : { day: 'numeric', month: 'short', year: 'numeric' };

/**
 * Keeps the year and month with their dashes and adds 01: 2024-03-31 gives 2024-03-01. Two days
 * share a month exactly when this gives the same text for both, which is how the grid leaves its
 * neighbours' days blank.
 */
const premierDe = (jour: string) => `${jour.slice(0, 8)}01`;
/**
 * Seven days in a row from the one given; they run from Monday only because the callers pass one.
 * The heading row passes 2024-01-01, a Monday, just to get the weekday letters.
 */
const semaineDe = (lundi: string) => Array.from({ length: 7 }, (_, i) => decaler(lundi, i));

/** A month's weeks, from Monday to Sunday. */
function semainesDe(premier: string) {
  // getUTCDay counts from Sunday as 0, so adding 6 modulo 7 gives the days since Monday. A date
  // without a time is read as UTC, and a local getter could slip to the day before. 2024-03-01 is
  // a Friday: (5 + 6) % 7 = 4, and the grid starts on 2024-02-26.
  const debut = decaler(premier, -((new Date(premier).getUTCDay() + 6) % 7));
  // Five rows would not always do: a month of 31 days that begins on a Sunday has 6 blank cells
  // before it, and 6 + 31 = 37 is more than 35.
  return Array.from({ length: 6 }, (_, i) => semaineDe(decaler(debut, 7 * i)));
}

export function ChoixDate({ valeur, onChange, titre, effacable, style }: Props) {
  const { locale } = useT();
  const { ink, bg, gold } = useTheme();
  // Read once at mount, so the ring stays on that day for as long as the component lives.
  const [aujourdhui] = useState(() => jourDe(Date.now()));
  // The arrows step from the first of the month, so 31 days on is in the next month whatever the
  // length: 2024-02-01 gives 2024-03-03, cut back to 2024-03-01. One day back lands in the month
  // before.
  const [mois, setMois] = useState<string | null>(null);
  const ecrire = (jour: string, format: Intl.DateTimeFormatOptions) =>
    ecrireJour(jour, langueDates(locale), format);
  const choisir = (jour: string | null) => {
    setMois(null);
    // Choosing the day already held closes the sheet and tells the parent nothing.
    if (jour !== valeur) onChange(jour);
  };
  return (
    <>
      <ChampChoix
        titre={titre}
        style={style}
        label={valeur ? ecrire(valeur, formatDuChamp(locale)) : '—'}
        onPress={() => setMois(premierDe(valeur ?? aujourdhui))}
      />
      <Sheet ouvert={mois !== null} titre={titre} onClose={() => setMois(null)}>
        {mois && (
          <View>
            <View style={styles.rang}>
              <IconButton
                name="chevronG"
                accessibilityLabel="◀"
                onPress={() => setMois(premierDe(decaler(mois, -1)))}
              />
              <Txt v="h3" size={15} center style={styles.mois}>
                {enTitre(ecrire(mois, { month: 'long', year: 'numeric' }))}
              </Txt>
              <IconButton
                name="chevronD"
                accessibilityLabel="▶"
                onPress={() => setMois(premierDe(decaler(mois, 31)))}
              />
            </View>
            <View style={styles.rang}>
              {semaineDe('2024-01-01').map((jour) => (
                <View key={jour} style={styles.case}>
                  <Txt v="caption">{ecrire(jour, { weekday: 'narrow' }).toUpperCase()}</Txt>
                </View>
              ))}
            </View>
            {/* Always six rows, so that the arrows stay under the finger from month to month */}
            {semainesDe(mois).map((semaine) => (
              <View key={semaine[0]} style={styles.rang}>
                {semaine.map((jour) => (
                  <View key={jour} style={styles.case}>
                    {premierDe(jour) === mois && (
                      <Press
                        retour="selection"
                        hitSlop={3}
                        accessibilityLabel={ecrire(jour, { day: 'numeric', month: 'long' })}
                        accessibilityState={{ selected: jour === valeur }}
                        onPress={() => choisir(jour)}
                        style={[
                          styles.rond,
                          jour === valeur
                            ? { backgroundColor: ink }
                            : jour === aujourdhui && { borderWidth: 1.5, borderColor: gold },
                        ]}
                      >
                        <Txt v="smallB" size={14} color={jour === valeur ? bg : ink}>
                          {Number(jour.slice(8))}
                        </Txt>
                      </Press>
                    )}
                  </View>
                ))}
              </View>
            ))}
            {effacable && !!valeur && (
              <PuceGestion label="—" onPress={() => choisir(null)} style={styles.effacer} />
            )}
          </View>
        )}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  rang: { flexDirection: 'row', alignItems: 'center' },
  mois: { flex: 1 },
  case: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 44 },
  rond: { alignItems: 'center', justifyContent: 'center', width: 38, height: 38, borderRadius: 19 },
  effacer: { alignSelf: 'center', minWidth: 64 },
});
