import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Icon, Press, Txt } from '@/ui';
import { relief } from '@/ui/Surfaces';
import { F, R, useTheme } from '@/ui/theme';

const RACCOURCIS = [
  { href: '/fosse', icone: 'fosse', cle: 'tabbar.fosse' },
  { href: '/tier-list', icone: 'trophee', cle: 'header.nav.tierList' },
  { href: '/minuteurs', icone: 'horloge', cle: 'header.nav.minuteurs' },
  { href: '/codes', icone: 'cadeau', cle: 'header.nav.codes' },
] as const;

export function Raccourcis() {
  const { t } = useT();
  const theme = useTheme();
  const disque = {
    backgroundColor: theme.verre,
    borderColor: theme.bord,
    boxShadow: relief(theme, [6, 16, theme.ombreA]),
  };
  return (
    <View style={styles.rangee}>
      {RACCOURCIS.map(({ href, icone, cle }) => (
        <Press key={href} echelle={0.94} style={styles.raccourci} onPress={() => ouvrir(href)}>
          <View style={[styles.disque, disque]}>
            <Icon name={icone} size={25} color={theme.hx('7A5A1C')} />
          </View>
          <Txt center c="dim" numberOfLines={1} style={styles.label}>
            {t(cle)}
          </Txt>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', justifyContent: 'space-between' },
  // a long word widens its column: the short ones beside it leave the room
  raccourci: { minWidth: '23%', flexShrink: 1, alignItems: 'center', gap: 8 },
  disque: {
    width: 58,
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.pill,
    borderWidth: 1,
  },
  label: { fontFamily: F.sb, fontSize: 12, lineHeight: 16 },
});
