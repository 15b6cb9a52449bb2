/*
 * Edits one number by typing or with a minus and a plus button. The tile doesn't own the number:
 * both ways go through `poser`, which bounds it and reports it to the parent, and the new `valeur`
 * comes back as a prop. A held button repeats its step on an interval until it is released or
 * reaches a bound.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { borner } from '@/core/borner';
import { chiffresDe } from '@/core/texte';
import { Icon, Press, Txt } from '@/ui';
import { useLarges } from '@/ui/saisie/useLarges';
import { F, R, useTheme } from '@/ui/theme';

type Props = { unite: string; valeur: number; max: number; onChange: (valeur: number) => void };

export function TuileDuree({ unite, valeur, max, onChange }: Props) {
  const { ink, gold, trait, verrePlus } = useTheme();
  const [actif, setActif] = useState(false);
  // The callback names `poser`, which is declared on the next line, so it must not be called
  // during this render.
  const { saisie, quitter } = useLarges(String(valeur), (saisi) => poser(Number(chiffresDe(saisi))));
  // With a `max` of 23, a typed 45 is reported as 23.
  const poser = (voulue: number) => onChange(borner(voulue, 0, max));
  return (
    <View style={[styles.tuile, { borderColor: actif ? gold : trait, backgroundColor: verrePlus }]}>
      <Txt v="eyebrow" center numberOfLines={1} style={styles.unite}>
        {unite}
      </Txt>
      <TextInput
        accessibilityLabel={unite}
        {...saisie}
        keyboardType="number-pad"
        maxLength={2}
        selectTextOnFocus
        selectionColor={gold}
        maxFontSizeMultiplier={1.25}
        onFocus={() => setActif(true)}
        onBlur={() => {
          setActif(false);
          quitter();
        }}
        style={[styles.valeur, { color: ink }]}
      />
      <View style={styles.boutons}>
        <BoutonPas icone="moins" label={`${unite} −`} bloque={valeur <= 0} onPas={() => poser(valeur - 1)} />
        <BoutonPas
          icone="ajouter"
          label={`${unite} +`}
          bloque={valeur >= max}
          onPas={() => poser(valeur + 1)}
        />
      </View>
    </View>
  );
}

type PropsPas = { icone: 'moins' | 'ajouter'; label: string; bloque: boolean; onPas: () => void };

/** A tap steps once; held, it goes on stepping. */
function BoutonPas({ icone, label, bloque, onPas }: PropsPas) {
  const { ink, orTexte, orVoile, voile } = useTheme();
  const [tenu, setTenu] = useState(false);
  // a button that is disabled under the finger may never hear it lift
  if (tenu && bloque) setTenu(false);
  // The interval outlives the render that started it. Calling that render's `onPas` directly would
  // compute the same step each time: from 8 it would report 9 again and again.
  const pas = useRef(onPas);
  // No dependency list: it runs after every render, so the next step starts from the newest value.
  useEffect(() => {
    pas.current = onPas;
  });
  useEffect(() => {
    if (!tenu) return;
    // About eleven steps a second. The cleanup stops it on release, at a bound, where `tenu` falls
    // back to false, and on unmount.
    const repetition = setInterval(() => pas.current(), 90);
    return () => clearInterval(repetition);
  }, [tenu]);

  const plus = icone === 'ajouter';
  // The 3 points added on each side meet halfway across the 6-point gap between the two buttons,
  // so their touch areas don't overlap.
  return (
    <Press
      retour="selection"
      accessibilityLabel={label}
      hitSlop={{ top: 6, bottom: 8, left: 3, right: 3 }}
      disabled={bloque}
      delayLongPress={350}
      onPress={() => onPas()}
      onLongPress={() => setTenu(true)}
      onPressOut={() => setTenu(false)}
      style={[styles.pas, { backgroundColor: plus ? orVoile : voile }]}
    >
      <Icon name={icone} size={16} stroke={2.2} color={plus ? orTexte : ink} />
    </Press>
  );
}

const styles = StyleSheet.create({
  tuile: { flex: 1, paddingHorizontal: 4, paddingVertical: 10, borderRadius: R.row, borderWidth: 1 },
  unite: { letterSpacing: 0.6 },
  valeur: {
    width: '100%',
    height: 48,
    padding: 0,
    fontFamily: F.xb,
    fontSize: 28,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    // the tile shows the focus
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  boutons: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  pas: {
    flexShrink: 1,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
});
