/*
 * Draws the factions of one `regne` as a wrapping group of radio pills, and offers the single pill
 * for use on its own. The choice stays with the caller: a press sends an id up through `onChange`,
 * and the pill whose id equals `value` is drawn filled.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FACTIONS } from '@/data/factions';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Point } from '../Point';
import { Press } from '../Press';
import { Txt } from '../texte/Txt';
import { alpha, R, useTheme } from '../theme';

type PropsBoutonFaction = {
  /**
   * Completes the translation key that starts with `faction.`. The cast to `Cle` stops the
   * compiler from checking that key, so a new id needs its own text in the catalogues.
   */
  id: string;
  couleur: string;
  actif?: boolean;
  onPress: () => void;
  disabled?: boolean;
  petit?: boolean;
};

/**
 * A chosen pill is filled with the faction's colour, so its text takes a fixed dark tone there
 * instead of one from the theme.
 */
export function BoutonFaction({ id, couleur, actif = false, onPress, disabled, petit }: PropsBoutonFaction) {
  const theme = useTheme();
  const { t } = useT();
  return (
    <Press
      retour="selection"
      accessibilityRole="radio"
      accessibilityState={{ checked: actif }}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.puce,
        styles.faction,
        petit && styles.petite,
        {
          backgroundColor: actif ? couleur : theme.verrePlus,
          borderColor: actif ? couleur : alpha(theme.rgb.ink, 0.16),
        },
      ]}
    >
      <Point couleur={couleur} />
      <Txt v="label" size={petit ? 12.5 : 13} color={actif ? '#1A1712' : theme.hx('3A352C')}>
        {t(`faction.${id}` as Cle)}
      </Txt>
    </Press>
  );
}

type PropsChoixFaction = {
  /**
   * The index into `FACTIONS`; one that has no entry draws an empty group instead of failing.
   */
  regne: number;
  /**
   * Null, undefined or an id from another `regne` leaves every pill unmarked.
   */
  value?: string | null;
  /** Also called for the chosen faction: clearing the choice is up to the caller. */
  onChange: (id: string) => void;
  disabled?: boolean;
  petit?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ChoixFaction({ regne, value, onChange, disabled, petit, style }: PropsChoixFaction) {
  return (
    <View accessibilityRole="radiogroup" style={[styles.choix, style]}>
      {FACTIONS[regne]?.map(({ id, couleur }) => (
        <BoutonFaction
          key={id}
          id={id}
          couleur={couleur}
          actif={value === id}
          onPress={() => onChange(id)}
          disabled={disabled}
          petit={petit}
        />
      ))}
    </View>
  );
}

/**
 * `petite` only narrows the padding of `puce`, and must come after it in the style array, where
 * the later value wins.
 */
const styles = StyleSheet.create({
  puce: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  faction: { gap: 7 },
  petite: { paddingHorizontal: 10 },
  choix: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
