import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import type { NomIcone } from './icones';
import { Press } from './Press';
import { Txt } from './texte/Txt';
import { F, useTheme } from './theme';

type Props = {
  titre: string;
  sous?: string;
  /** In a round badge at the left; `teinte` colours it. */
  icone?: NomIcone;
  teinte?: string;
  /** Takes the badge's place. */
  gauche?: ReactNode;
  valeur?: string;
  droite?: ReactNode;
  /** By default a row that can be pressed has one. */
  chevron?: boolean;
  onPress?: () => void;
  danger?: boolean;
  disabled?: boolean;
};

export function Row({
  titre,
  sous,
  icone,
  teinte,
  gauche,
  valeur,
  droite,
  chevron,
  onPress,
  danger = false,
  disabled,
}: Props) {
  const { ink, inkFaint, neg, orVoile, hx } = useTheme();
  const contenu = (
    <>
      {gauche ??
        (icone && (
          <View style={[styles.badge, { backgroundColor: danger ? 'rgba(194,69,49,.12)' : orVoile }]}>
            <Icon name={icone} size={18} stroke={1.9} color={danger ? neg : (teinte ?? hx('7A5A1C'))} />
          </View>
        ))}
      <View style={styles.textes}>
        <Txt color={danger ? neg : ink} style={styles.titre}>
          {titre}
        </Txt>
        {!!sous && (
          <Txt v="small" c="faint" style={styles.sous}>
            {sous}
          </Txt>
        )}
      </View>
      {!!valeur && (
        <Txt v="small" c="dim" numberOfLines={1} style={styles.valeur}>
          {valeur}
        </Txt>
      )}
      {droite}
      {!droite && (chevron ?? !!onPress) && <Icon name="chevronD" size={16} stroke={2.2} color={inkFaint} />}
    </>
  );
  if (!onPress) return <View style={styles.rangee}>{contenu}</View>;
  return (
    <Press
      echelle={0.985}
      voile={0.7}
      retour="selection"
      disabled={disabled}
      style={[styles.rangee, styles.appuyable]}
      onPress={onPress}
    >
      {contenu}
    </Press>
  );
}

const styles = StyleSheet.create({
  rangee: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  // a browser's focus ring stays inside the card, which clips it
  appuyable: { borderRadius: 16, outlineOffset: -4 },
  badge: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  textes: { flex: 1, gap: 1 },
  titre: { fontFamily: F.sb, lineHeight: 20 },
  sous: { fontSize: 12.5, lineHeight: 17 },
  valeur: { maxWidth: '42%' },
});
