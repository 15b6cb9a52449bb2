import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut, SlideInRight } from 'react-native-reanimated';
import { Txt } from '@/ui';
import { Encart } from '../../parts/Encart';
import type { Lecture } from '../lecture';
import type { ArmeePresentoir } from '../rapport';
import { ArmeeCarte } from './ArmeeCarte';
import { BoutonVariantes } from './BoutonVariantes';

export type Panneau = {
  /** The key of the block that it follows. */
  apres: string;
  titre: string;
  lignes: { armee: ArmeePresentoir; phrase: string }[];
};

type Props = { panneau: Panneau; lecture: Lecture; onFermer: () => void };

export function PanneauVariantes({ panneau: { titre, lignes }, lecture, onFermer }: Props) {
  return (
    <Animated.View
      entering={SlideInRight.springify().damping(26).stiffness(230).mass(1)}
      exiting={FadeOut.duration(140)}
    >
      <Encart compact style={styles.panneau}>
        <View style={styles.entete}>
          <Txt v="serif" size={17} accessibilityRole="header" style={styles.titre}>
            {titre}
          </Txt>
          <BoutonVariantes label={lecture.t('presentoir.var.fermer')} onPress={onFermer} />
        </View>
        {lignes.map(({ armee, phrase }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: one army can stand in several variants of a set
          <View key={i} style={styles.ligne}>
            {!!phrase && <Txt v="smallB">{phrase}</Txt>}
            <ArmeeCarte armee={armee} lecture={lecture} />
          </View>
        ))}
      </Encart>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panneau: { gap: 16, paddingVertical: 14 },
  entete: { flexDirection: 'row', gap: 12 },
  titre: { flex: 1 },
  ligne: { gap: 8 },
});
