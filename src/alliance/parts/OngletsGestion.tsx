/*
 * Draws a horizontal strip of tabs, each with an emoji, an optional count and a label, and reports
 * the one pressed. The active tab belongs to the parent. All that is held here is a handle on the
 * scroll view, used to bring the last tab into sight once the content has been measured.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Press, Txt } from '@/ui';
import { alpha, F, R, useTheme } from '@/ui/theme';

type Props<V> = {
  /**
   * A count of 0 shows no badge, as if it were missing. alerte colours only the badge, so it
   * changes nothing on a tab without a count.
   */
  options: readonly { value: V; emoji: string; label: string; n?: number; alerte?: boolean }[];
  actif: V;
  onChange: (value: V) => void;
};

/** The tabs fill the strip, and scroll when their words are too long for it. */
export function OngletsGestion<V extends string>({ options, actif, onChange }: Props<V>) {
  const { ink, inkDim, bg, neg, verre, trait, rgb } = useTheme();
  // Scrolling to the end follows a change of content size, not a change of tab, because the strip
  // has no width to scroll before it is laid out.
  const bande = useRef<ScrollViewInstance>(null);
  return (
    <View accessibilityRole="tablist" style={[styles.cadre, { backgroundColor: verre, borderColor: trait }]}>
      <ScrollView
        ref={bande}
        horizontal
        // A link may have chosen the last tab, which then lies beyond the edge
        onContentSizeChange={() =>
          actif === options.at(-1)?.value && bande.current?.scrollToEnd({ animated: false })
        }
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.bande}
      >
        {options.map(({ value, emoji, label, n, alerte }) => {
          // It also guards the press: the tab already shown doesn't call onChange again.
          const choisi = value === actif;
          // Badge fill and text colour are picked as a pair. Being active wins over the alert,
          // since the active tab is itself filled with ink and its badge must stand out against
          // that.
          const [fond, encre] = choisi
            ? [alpha(rgb.bg, 0.2), bg]
            : alerte
              ? ['rgba(212,73,31,.14)', neg]
              : [alpha(rgb.ink, 0.07), inkDim];
          return (
            <Press
              key={value}
              retour="selection"
              echelle={0.96}
              accessibilityRole="tab"
              accessibilityState={{ selected: choisi }}
              onPress={() => !choisi && onChange(value)}
              style={[styles.onglet, choisi && { backgroundColor: ink }]}
            >
              <View style={styles.signes}>
                <Txt size={17}>{emoji}</Txt>
                {!!n && (
                  <Txt v="label" size={10.5} color={encre} style={[styles.badge, { backgroundColor: fond }]}>
                    {n}
                  </Txt>
                )}
              </View>
              <Txt v="label" size={11.5} numberOfLines={1} color={choisi ? bg : inkDim} style={styles.nom}>
                {label}
              </Txt>
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow is needed on both the content and each tab: on the content alone, the spare width would
 * stay empty after the last tab.
 */
const styles = StyleSheet.create({
  cadre: { borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
  bande: { flexGrow: 1, gap: 2, padding: 4 },
  onglet: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 52,
    minHeight: 52,
    paddingHorizontal: 6,
    borderRadius: R.tuile,
  },
  signes: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  nom: { fontFamily: F.xb },
  badge: { paddingHorizontal: 5, paddingVertical: 1, borderRadius: 8, overflow: 'hidden', fontFamily: F.xb },
});
