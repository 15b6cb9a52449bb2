import { useEffect, useRef } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useT } from '@/i18n/intl';
import { BoutonBarre } from '@/ui';
import { RESSORT, useTheme } from '@/ui/theme';
import { useTouchable } from '@/ui/useTouchable';
import type { SectionId } from '../parcours';
import { cleValider, useValidation } from '../useValidation';

/** The header button by which a signed-in player confirms a section. */
export function ValiderBarre({ section }: { section: SectionId }) {
  const validation = useValidation(section);
  // another section has its own button, which does not celebrate what was already there
  return validation.visible && <Bouton key={section} {...validation} />;
}

function Bouton(validation: ReturnType<typeof useValidation>) {
  const { done, valider } = validation;
  const { gold, pos } = useTheme();
  const { t } = useT();
  const pointerEvents = useTouchable();
  const echelle = useSharedValue(1);
  const avant = useRef(done);
  useEffect(() => {
    if (done && !avant.current) {
      echelle.set(1.25);
      echelle.set(withSpring(1, RESSORT.rebond));
    }
    avant.current = done;
  }, [done, echelle]);
  const anime = useAnimatedStyle(() => ({ transform: [{ scale: echelle.get() }] }));
  return (
    <Animated.View style={[anime, { pointerEvents }]}>
      <BoutonBarre
        icone="coche"
        couleur={done ? pos : gold}
        label={t(cleValider(validation))}
        onPress={valider}
      />
    </Animated.View>
  );
}
