import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { FACTIONS } from '@/data/factions';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Press } from './Press';
import { relief } from './Surfaces';
import { Txt } from './Txt';
import { alpha, F, R, useTheme } from './theme';

/** A coloured dot, ringed where its colour may be the background's. */
export function Point({
  couleur,
  taille = 10,
  cerne,
}: {
  couleur: string;
  taille?: number;
  cerne?: boolean;
}) {
  const { bord } = useTheme();
  return (
    <View
      style={[
        { width: taille, height: taille, borderRadius: taille / 2, backgroundColor: couleur },
        cerne && { borderWidth: 1, borderColor: bord },
      ]}
    />
  );
}

type PropsBoutonFaction = {
  id: string;
  couleur: string;
  actif?: boolean;
  onPress: () => void;
  disabled?: boolean;
  petit?: boolean;
};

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
  regne: number;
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

/** A small caption in capitals. */
export function Etiquette({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) {
  return (
    <Txt c="faint" style={[styles.etiquette, style]}>
      {children}
    </Txt>
  );
}

/** A gold-tinted box for what is good to know. */
export function Encart({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const theme = useTheme();
  return (
    <View
      style={[styles.encart, { backgroundColor: `rgba(184,134,47,${theme.sombre ? 0.14 : 0.08})` }, style]}
    >
      {typeof children === 'string' ? (
        <Txt color={theme.hx('7A5A1C')} style={styles.texteEncart}>
          {children}
        </Txt>
      ) : (
        children
      )}
    </View>
  );
}

type PropsLienOr = { label: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function LienOr({ label, onPress, style }: PropsLienOr) {
  return (
    <Press retour="selection" accessibilityRole="link" onPress={onPress} style={[styles.lien, style]}>
      <Txt c="gold" style={styles.texteLien}>
        {label}
      </Txt>
    </Press>
  );
}

export function Erreur({ children }: { children: ReactNode }) {
  return (
    <Txt c="neg" style={styles.erreur}>
      {children}
    </Txt>
  );
}

type PropsOnglets<V> = {
  options: readonly { value: V; emoji: string; label: string }[];
  actif: V;
  onChange: (value: V) => void;
};

export function Onglets<V extends string | number>({ options, actif, onChange }: PropsOnglets<V>) {
  const theme = useTheme();
  return (
    <View
      accessibilityRole="tablist"
      style={[
        styles.onglets,
        {
          backgroundColor: theme.verre,
          borderColor: theme.bord,
          boxShadow: relief(theme),
        },
      ]}
    >
      {options.map(({ value, emoji, label }) => {
        const choisi = value === actif;
        return (
          <Press
            key={value}
            echelle={0.96}
            retour="selection"
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityState={{ selected: choisi }}
            onPress={() => {
              if (!choisi) onChange(value);
            }}
            style={[styles.onglet, choisi && { backgroundColor: theme.ink }]}
          >
            <Txt style={styles.emoji}>{emoji}</Txt>
            <Txt numberOfLines={1} color={choisi ? theme.bg : theme.inkDim} style={styles.texteOnglet}>
              {label}
            </Txt>
          </Press>
        );
      })}
    </View>
  );
}

type PropsCase = {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
  couleur?: string;
  /** Between the box and the label. */
  avant?: ReactNode;
};

export function Case({ label, value, onChange, couleur = '#B8862F', avant }: PropsCase) {
  const theme = useTheme();
  return (
    <Press
      retour="selection"
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: value }}
      onPress={() => onChange(!value)}
      style={[styles.puce, styles.case, { backgroundColor: theme.verrePlus, borderColor: theme.bord }]}
    >
      <View
        style={[
          styles.boite,
          value
            ? { borderColor: couleur, backgroundColor: couleur }
            : { borderColor: alpha(theme.rgb.ink, 0.35) },
        ]}
      >
        {value && (
          <Txt c="blanc" maxFontSizeMultiplier={1} style={styles.coche}>
            ✓
          </Txt>
        )}
      </View>
      {avant}
      <Txt v="label" size={13}>
        {label}
      </Txt>
    </Press>
  );
}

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
  etiquette: {
    fontFamily: F.b,
    fontSize: 11.5,
    lineHeight: 15,
    letterSpacing: 1.4,
    textTransform: 'uppercase',
  },
  encart: {
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 11,
    borderRadius: R.row,
    borderWidth: 1,
    borderColor: 'rgba(184,134,47,.4)',
  },
  texteEncart: { fontSize: 14, lineHeight: 21 },
  lien: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start' },
  texteLien: { fontFamily: F.sb, fontSize: 13.5, lineHeight: 18 },
  erreur: { fontFamily: F.sb, fontSize: 12.5, lineHeight: 17 },
  onglets: { flexDirection: 'row', gap: 4, padding: 4, borderRadius: 16, borderWidth: 1 },
  onglet: {
    flex: 1,
    minHeight: 50,
    gap: 2,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 12,
  },
  emoji: { fontSize: 17, lineHeight: 21 },
  texteOnglet: { fontFamily: F.xb, fontSize: 12, lineHeight: 15 },
  case: { gap: 8, alignSelf: 'flex-start' },
  boite: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 1.5,
  },
  coche: { fontFamily: F.xb, fontSize: 10, lineHeight: 12 },
});
