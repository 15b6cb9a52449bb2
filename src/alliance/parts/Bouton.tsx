import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Press, Txt } from '@/ui';
import { VIOLET } from '@/ui/LogoDiscord';
import { MONO } from '@/ui/texte/Riche';
import { useTheme } from '@/ui/theme';

type Props = {
  label: string;
  onPress: () => void;
  ton?: 'encre' | 'discord' | 'vert' | 'contour' | 'rouge';
  occupe?: boolean;
  disabled?: boolean;
  prudent?: boolean;
  bloc?: boolean;
  /** The label is a command to type. */
  mono?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Bouton({
  label,
  onPress,
  ton = 'encre',
  occupe,
  disabled,
  prudent,
  bloc,
  mono,
  style,
}: Props) {
  const theme = useTheme();
  const { encre, ...forme } = {
    encre: { encre: theme.bg, backgroundColor: theme.ink },
    discord: { encre: '#FFFFFF', backgroundColor: VIOLET },
    vert: { encre: '#FFFFFF', backgroundColor: '#2F6B3E' },
    contour: { encre: theme.ink, backgroundColor: theme.verrePlus, borderWidth: 1, borderColor: theme.trait },
    rouge: { encre: theme.neg, paddingHorizontal: 8 },
  }[ton];
  return (
    <Press
      onPress={onPress}
      disabled={disabled || occupe}
      prudent={prudent}
      accessibilityLabel={label}
      accessibilityState={{ busy: occupe }}
      style={[styles.bouton, bloc && styles.bloc, forme, style]}
    >
      <Txt v="label" size={13} center color={encre} style={mono && styles.mono}>
        {occupe ? '…' : label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  bouton: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 20,
  },
  bloc: { alignSelf: 'stretch' },
  mono: { fontFamily: MONO },
});
