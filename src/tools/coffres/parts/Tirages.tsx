/*
 * Shows a pull count as a number field between two buttons that step by ten. The parent owns the
 * number; the only local state is the text being typed, which covers the parent's value until it
 * goes back to null. Typing and both buttons go through one setter, so what reaches `onChange` has
 * passed the same bounds, 1 to `TIRAGES_MAX`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borner } from '@/core/borner';
import { chiffresDe } from '@/core/texte';
import { useT } from '@/i18n/intl';
import { Field, Press, Txt } from '@/ui';
import { F, useTheme } from '@/ui/theme';
import { TIRAGES_MAX } from '../calcul';

/** The number of pulls, typed or moved by tens. */
export function Tirages({ valeur, onChange }: { valeur: number; onChange: (valeur: number) => void }) {
  const { t } = useT();
  const { verrePlus, trait } = useTheme();
  // what is being typed may lie outside the bounds: it shows until the field is left
  const [saisie, setSaisie] = useState<string | null>(null);

  // The buttons leave out `chiffres`, which resets the typed text to null and lets the field show
  // the parent's number again.
  function poser(tirages: number, chiffres: string | null = null) {
    setSaisie(chiffres);
    onChange(borner(tirages, 1, TIRAGES_MAX));
  }

  const pas = (label: string, bloque: boolean, vers: number) => (
    <Press
      retour="selection"
      accessibilityLabel={label}
      disabled={bloque}
      onPress={() => poser(vers)}
      style={[styles.pas, { backgroundColor: verrePlus, borderColor: trait }]}
    >
      <Txt v="smallB">{label}</Txt>
    </Press>
  );

  // From below 10 the plus button lands on 10 rather than on 11 or 14, so the steps run 1, 10, 20.
  // On the way down 10 gives 0, which the bounds raise to 1.
  return (
    <View style={styles.rangee}>
      {pas('−10', valeur <= 1, valeur - 10)}
      <Field
        accessibilityLabel={t('coffres.calc.pulls')}
        value={saisie ?? String(valeur)}
        keyboardType="number-pad"
        maxLength={4}
        selectTextOnFocus
        onChangeText={(saisi) => {
          // An empty string of digits counts as 0 and is reported as 1, yet the field stays empty,
          // because `??` falls back on null but not on ''.
          const chiffres = chiffresDe(saisi);
          poser(Number(chiffres), chiffres);
        }}
        onBlur={() => setSaisie(null)}
        conteneur={styles.champ}
        style={styles.nombre}
      />
      {pas('+10', valeur >= TIRAGES_MAX, valeur < 10 ? 10 : valeur + 10)}
      <Txt c="dim" style={styles.unite}>
        {t('coffres.calc.pulls')}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pas: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    borderWidth: 1,
  },
  champ: { width: 88 },
  nombre: { fontFamily: F.b, textAlign: 'center' },
  unite: { flex: 1 },
});
