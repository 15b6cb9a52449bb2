import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Press, Txt } from '@/ui';
import type { PropsPress } from '@/ui/Press';
import { alpha, F, type Jetons, R, useTheme } from '@/ui/theme';

/** "sombre" stands on a dark surface. */
type Ton = 'encre' | 'or' | 'sombre';

type Props = Omit<PropsPress, 'children'> & {
  label?: string;
  /** Left out where the chip only does something. */
  actif?: boolean;
  ton?: Ton;
  avant?: ReactNode;
  taille?: number;
  /** The look of a chip that adds something. */
  tirets?: boolean;
};

function habiller(ton: Ton | 'tirets', actif: boolean | undefined, theme: Jetons): [ViewStyle, string] {
  const repos = alpha(theme.rgb.ink, 0.05);
  switch (ton) {
    case 'tirets':
      return [
        { borderWidth: 1, borderStyle: 'dashed', borderColor: alpha(theme.rgb.ink, 0.25) },
        theme.inkDim,
      ];
    case 'sombre':
      return [{ backgroundColor: actif ? '#FFFFFF' : 'rgba(255,255,255,.1)' }, actif ? '#1A1712' : '#FFFFFF'];
    case 'or':
      return actif
        ? [{ backgroundColor: 'rgba(184,134,47,.18)', borderWidth: 2, borderColor: theme.gold }, theme.ink]
        : [{ backgroundColor: repos, borderWidth: 2, borderColor: 'transparent' }, theme.inkDim];
    default:
      return actif ? [{ backgroundColor: theme.ink }, theme.bg] : [{ backgroundColor: repos }, theme.inkDim];
  }
}

/** A chip of a plan's screen: one of a few choices, or a small action. */
export function PucePlan({
  label,
  actif,
  ton = 'encre',
  avant,
  taille = 12.5,
  tirets,
  style,
  ...reste
}: Props) {
  const [forme, encre] = habiller(tirets ? 'tirets' : ton, actif, useTheme());
  return (
    <Press
      retour="selection"
      hitSlop={4}
      accessibilityLabel={label}
      accessibilityState={{ selected: actif }}
      {...reste}
      style={[styles.puce, forme, style]}
    >
      {avant}
      {!!label && (
        <Txt
          color={encre}
          style={[styles.texte, { fontSize: taille, lineHeight: Math.round(taille * 1.35) }]}
        >
          {label}
        </Txt>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  puce: {
    minHeight: 34,
    minWidth: 34,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 11,
    paddingVertical: 4,
    borderRadius: R.pill,
  },
  texte: { fontFamily: F.b, flexShrink: 1 },
});
