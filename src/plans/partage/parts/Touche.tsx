/*
 * Draws a pressable label in one of three looks, with the label announced politely to screen
 * readers when it changes.
 */
import { StyleSheet } from 'react-native';
import { Press, Txt } from '@/ui';
import { VIOLET } from '@/ui/LogoDiscord';
import type { PropsPress } from '@/ui/Press';
import { R } from '@/ui/theme';
import { BLANC } from '../../carte/symboles';

/**
 * `ton` is also the name of a style below, so a new look needs an entry there.
 */
type Props = Omit<PropsPress, 'children'> & {
  label: string;
  ton: 'plein' | 'cerne' | 'discret';
  encre?: string;
};

/** A button of the share panel. Its label may wrap: it also tells what came of the press. */
export function Touche({ label, ton, encre = BLANC, style, ...reste }: Props) {
  const discret = ton === 'discret';
  // The caller's props come after `retour` and can replace it. `style` is taken apart and put
  // last, so it adds to the button's own styles instead of erasing them.
  return (
    <Press retour={discret ? 'leger' : 'moyen'} {...reste} style={[styles.touche, styles[ton], style]}>
      <Txt v={discret ? 'label' : 'bodyB'} center color={encre} accessibilityLiveRegion="polite">
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  touche: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: R.row,
  },
  plein: { backgroundColor: VIOLET },
  cerne: { borderWidth: 2, borderColor: VIOLET },
  discret: { flex: 1, minHeight: 44, paddingHorizontal: 4, backgroundColor: 'rgba(255,255,255,.1)' },
});
