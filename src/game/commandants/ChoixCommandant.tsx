import { StyleSheet, View } from 'react-native';
import { type CleCommandant, COMMANDANTS, type RangsCommandants } from '@/data/commandants';
import { useT } from '@/i18n/intl';
import { Icon, Press, Txt } from '@/ui';
import { TRACES } from '@/ui/icones';
import { F, useTheme } from '@/ui/theme';
import { Embleme } from '../Embleme';

/** The colour of each commander's house, and its sign. */
const ARMES: Record<CleCommandant, readonly [couleur: string, signe: string]> = {
  youngrhaenyra: ['#B83F2E', TRACES.couronne],
  corlys: ['#2F8FA3', 'M3 8c3-3.6 6-3.6 9 0s6 3.6 9 0M3 15.5c3-3.6 6-3.6 9 0s6 3.6 9 0'],
  daemon: ['#4A3A44', TRACES.flamme],
  criston: ['#87909B', TRACES.bouclier],
  youngalicent: ['#3F8A54', TRACES.etoile],
};

type Props = {
  value: CleCommandant;
  onChange: (k: CleCommandant) => void;
  /** The player's own are marked. */
  rangs: RangsCommandants;
};

/** The commanders side by side: one of them is looked at. */
export function ChoixCommandant({ value, onChange, rangs }: Props) {
  const { t } = useT();
  const { gold, bg, pos } = useTheme();
  return (
    <View accessibilityRole="tablist" style={styles.rangee}>
      {COMMANDANTS.map(({ k }) => {
        const [couleur, signe] = ARMES[k];
        const actif = k === value;
        const nom = t(`cmd.name.${k}`);
        return (
          <Press
            key={k}
            echelle={0.94}
            retour="selection"
            accessibilityRole="tab"
            accessibilityLabel={nom}
            accessibilityState={{ selected: actif }}
            style={styles.place}
            onPress={() => onChange(k)}
          >
            <View style={[styles.anneau, actif && { borderColor: gold }]}>
              <Embleme couleur={couleur} signe={signe} taille={50} />
              {rangs[k] && (
                <View style={[styles.possede, { backgroundColor: pos, borderColor: bg }]}>
                  <Icon name="coche" size={11} stroke={3.4} color="#FFFFFF" />
                </View>
              )}
            </View>
            <Txt center numberOfLines={1} c={actif ? 'ink' : 'faint'} style={styles.prenom}>
              {nom.split(/[\s・]/)[0]}
            </Txt>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', justifyContent: 'space-between' },
  place: { flex: 1, alignItems: 'center', gap: 5 },
  anneau: { padding: 3, borderRadius: 30, borderWidth: 2, borderColor: 'transparent' },
  possede: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
  },
  prenom: { fontFamily: F.sb, fontSize: 12, lineHeight: 16 },
});
