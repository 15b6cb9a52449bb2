/*
 * Lets someone pick one value from a list: a pill-shaped field shows the current label, and a
 * press on it opens a sheet of options. The field is exported by itself, so another picker can put
 * its own sheet behind it. Whether the sheet is open is held here, while the chosen value belongs
 * to the parent, which hears of a change through onChange and must pass the new value back.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, Press, Sheet, Txt } from '@/ui';
import { alpha, R, useTheme } from '@/ui/theme';

type PropsChamp = { titre?: string; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** The field that shows a choice and opens its sheet. */
export function ChampChoix({
  label,
  titre,
  style,
  ...reste
}: PropsChamp & { label: string; onPress: () => void }) {
  const { trait, verrePlus, inkDim } = useTheme();
  return (
    <Press
      retour="selection"
      accessibilityLabel={titre ? `${titre} ${label}` : label}
      style={[styles.champ, { borderColor: trait, backgroundColor: verrePlus }, style]}
      {...reste}
    >
      <Txt v="smallB" size={14} numberOfLines={1} style={styles.texte}>
        {label}
      </Txt>
      <Icon name="chevronB" size={16} color={inkDim} />
    </Press>
  );
}

type Props<V> = PropsChamp & {
  valeur: V;
  /**
   * Each v is also the React key of its row, so no two options may share one.
   */
  options: readonly { v: V; label: string }[];
  onChange: (v: V) => void;
};

export function Choix<V extends string | number>({ valeur, options, onChange, ...champ }: Props<V>) {
  const { gold, rgb } = useTheme();
  const [ouvert, setOuvert] = useState(false);
  // A value that matches no option shows the first option's label, though no row is then ticked in
  // the sheet. An empty list shows a dash.
  const courante = options.find(({ v }) => v === valeur) ?? options[0];
  return (
    <>
      <ChampChoix {...champ} label={courante?.label ?? '—'} onPress={() => setOuvert(true)} />
      <Sheet ouvert={ouvert} titre={champ.titre} onClose={() => setOuvert(false)}>
        {ouvert &&
          options.map(({ v, label }) => (
            <Press
              key={v}
              retour="selection"
              accessibilityRole="radio"
              accessibilityState={{ checked: v === valeur }}
              onPress={() => {
                setOuvert(false);
                // A tap on the option already chosen just closes the sheet, so the parent hears
                // only of real changes.
                if (v !== valeur) onChange(v);
              }}
              style={[styles.option, v === valeur && { backgroundColor: alpha(rgb.ink, 0.07) }]}
            >
              <Txt v={v === valeur ? 'bodyB' : 'body'} size={14.5} style={styles.texte}>
                {label}
              </Txt>
              {v === valeur && <Icon name="coche" size={18} color={gold} />}
            </Press>
          ))}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  champ: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: R.pill,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 46,
    paddingHorizontal: 12,
    borderRadius: R.tuile,
  },
  texte: { flexGrow: 1, flexShrink: 1 },
});
