/*
 * Draws a short invitation beside a gold rule: an optional title, a text, a link to the composer
 * and an optional closing line. A tap on the link records which page it came from and then opens
 * the composer.
 */
import { StyleSheet, View } from 'react-native';
import { track } from '@/core/api';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Icon, Press, Txt } from '@/ui';
import { F, useTheme } from '@/ui/theme';

type Props = {
  /** The page that it stands on, for the analytics. */
  source: 'codes' | 'coffres' | 'savoir' | 'tier-list';
  /**
   * Its presence also changes the body, which becomes dimmer and slightly smaller beneath it;
   * alone, the body takes the full ink.
   */
  titre?: string;
  corps: string;
  sous?: string;
};

/** Leads from a page about the game to the composer. */
export function Murmure({ source, titre, corps, sous }: Props) {
  const { gold } = useTheme();
  const { t } = useT();
  return (
    <View style={[styles.murmure, { borderLeftColor: gold }]}>
      {!!titre && (
        <Txt v="serif" accessibilityRole="header" style={styles.titre}>
          {titre}
        </Txt>
      )}
      <Txt c={titre ? 'dim' : 'ink'} style={[styles.corps, !!titre && styles.sousTitre]}>
        {corps}
      </Txt>
      <Press
        retour="selection"
        accessibilityRole="link"
        style={styles.lien}
        onPress={() => {
          // Sent before the navigation, while this page is still the current one.
          track('composeur_murmure', { source });
          ouvrir('/reco');
        }}
      >
        <Txt c="gold" style={styles.texteLien}>
          {t('nudge.cta')}
        </Txt>
        <Icon name="chevronD" size={14} stroke={2.2} color={gold} />
      </Press>
      {!!sous && (
        <Txt v="small" c="faint" style={styles.sous}>
          {sous}
        </Txt>
      )}
    </View>
  );
}

/**
 * `sousTitre` follows `corps` in the style list, so it lowers the font from 15 to 14.5 and leaves
 * the line height at 22. The link is 44 high to be easy to tap, and `alignSelf` keeps its
 * pressable area from spanning the whole width.
 */
const styles = StyleSheet.create({
  murmure: { borderLeftWidth: 2, paddingLeft: 16 },
  titre: { marginBottom: 6, fontSize: 20, lineHeight: 25 },
  corps: { fontSize: 15, lineHeight: 22 },
  sousTitre: { fontSize: 14.5 },
  lien: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  texteLien: {
    flexShrink: 1,
    fontFamily: F.sb,
    fontSize: 15,
    lineHeight: 21,
    textDecorationLine: 'underline',
    textDecorationColor: 'rgba(184,134,47,.35)',
  },
  sous: { fontSize: 13, lineHeight: 18 },
});
