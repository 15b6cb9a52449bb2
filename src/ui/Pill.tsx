import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from './Icon';
import type { NomIcone } from './icones';
import { Press, type PropsPress } from './Press';
import { relief } from './Surfaces';
import { Txt } from './texte/Txt';
import { F, R, useTheme } from './theme';

type Props = Omit<PropsPress, 'retour'> & {
  label?: string;
  actif?: boolean;
  icone?: NomIcone;
  compte?: number | string;
  children?: ReactNode;
};

/** A chip that can be selected; without `actif`, it only does something. */
export function Pill({ label, actif, icone, compte, children, style, ...reste }: Props) {
  const theme = useTheme();
  const encre = actif ? theme.hx('6E5520') : theme.pillInk;
  const etat = actif
    ? {
        backgroundColor: theme.sombre ? 'rgba(184,134,47,.26)' : 'rgba(184,134,47,.16)',
        borderColor: 'rgba(184,134,47,.75)',
      }
    : { backgroundColor: theme.verrePlus, borderColor: theme.bord };
  return (
    <Press
      accessibilityState={{ selected: actif }}
      {...reste}
      retour="selection"
      style={[styles.pastille, { boxShadow: relief(theme, [2, 8, 0.06]) }, etat, style]}
    >
      {icone && <Icon name={icone} size={15} stroke={2} color={encre} />}
      {!!label && (
        <Txt numberOfLines={1} color={encre} style={[styles.label, actif && styles.labelActif]}>
          {label}
        </Txt>
      )}
      {children}
      {compte !== undefined && (
        <Txt color={actif ? encre : theme.faibleTexte} style={styles.compte}>
          {compte}
        </Txt>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  pastille: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  label: { flexShrink: 1, fontFamily: F.sb, fontSize: 13.5, lineHeight: 19 },
  labelActif: { fontFamily: F.b },
  compte: { fontFamily: F.b, fontSize: 11.5, lineHeight: 16 },
});
