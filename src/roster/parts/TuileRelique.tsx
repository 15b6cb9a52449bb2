import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { Jauge } from '@/ui/etats/Jauge';
import { Stepper } from '@/ui/saisie/Stepper';
import { alpha, F, R, useTheme } from '@/ui/theme';

type Props = {
  cle: string;
  titre: string;
  effet: string;
  valeur: number;
  max: number;
  accent: string;
  /** Strengthens the other nodes of its cluster. */
  amplificateur?: boolean;
  setNode: (cle: string, rang: number) => void;
  porte?: () => void;
};

export const TuileRelique = memo(function TuileRelique(props: Props) {
  const { cle, titre, effet, valeur, max, accent, amplificateur = false, setNode, porte } = props;
  const { sombre, rgb, verrePlus } = useTheme();
  const couleur = encreTexte(accent, sombre);
  const bord = valeur >= max ? accent : valeur > 0 ? `${accent}99` : alpha(rgb.ink, 0.12);
  return (
    <View
      style={[
        styles.tuile,
        { borderColor: bord, backgroundColor: amplificateur || valeur > 0 ? `${accent}1a` : verrePlus },
      ]}
    >
      <View style={styles.titre}>
        <Txt v="smallB" color={amplificateur ? couleur : undefined} style={styles.souple}>
          {titre}
        </Txt>
        <Txt c="dim" style={[styles.rang, { backgroundColor: alpha(rgb.ink, 0.06) }]}>
          {valeur}/{max}
        </Txt>
      </View>
      {!!effet && (
        <Txt v="caption" {...(amplificateur ? { c: 'dim' } : { color: couleur })}>
          {effet}
        </Txt>
      )}
      <View style={styles.bas}>
        <Jauge pct={max ? Math.round((valeur / max) * 100) : 0} couleur={accent} h={8} />
        <View style={styles.pas}>
          <Stepper
            size="sm"
            value={valeur}
            min={0}
            max={max}
            accent={accent}
            label={titre}
            porte={porte}
            onChange={(rang) => setNode(cle, rang)}
          />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  tuile: { flex: 1, gap: 4, padding: 12, paddingBottom: 4, borderWidth: 1, borderRadius: R.row },
  titre: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  souple: { flex: 1 },
  rang: {
    fontFamily: F.sb,
    fontSize: 11.5,
    lineHeight: 15,
    borderRadius: R.pill,
    paddingHorizontal: 7,
    paddingVertical: 2,
    overflow: 'hidden',
  },
  bas: { marginTop: 'auto', paddingTop: 6 },
  pas: { alignItems: 'center' },
});
