import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { imageSite } from '@/core/config';
import { BG } from '@/game/images';
import { Txt, useLargeurUtile } from '@/ui';
import { Image } from '@/ui/Image';
import { F, R } from '@/ui/theme';

export function BanniereSaison4({ chiffres }: { chiffres: readonly { n: number; label: string }[] }) {
  const etroit = useLargeurUtile() < 320;
  return (
    <View style={styles.banniere}>
      <Image
        source={BG['dragon-hero-bg']}
        contentFit="cover"
        style={[StyleSheet.absoluteFill, styles.fond]}
      />
      <LinearGradient
        colors={['rgba(212,73,31,.4)', 'rgba(212,73,31,0)', 'rgba(184,134,47,.3)']}
        locations={[0, 0.55, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={['rgba(20,17,13,0)', 'rgba(20,17,13,.85)']} style={StyleSheet.absoluteFill} />
      <Image
        source={imageSite('official/moondancer-accueil.webp')}
        contentFit="contain"
        transition={220}
        accessibilityLabel="Moondancer"
        style={styles.dragon}
      />
      <View style={[styles.chiffres, !etroit && styles.rangee]}>
        {chiffres.map(({ n, label }) => (
          <View key={label} style={[styles.tuile, etroit ? styles.couchee : styles.debout]}>
            <Txt v="num" color="#FF9A5C">
              {n}
            </Txt>
            <Txt v="caption" color="#F1E9D8" style={styles.label}>
              {label}
            </Txt>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banniere: { borderRadius: R.card, overflow: 'hidden', backgroundColor: '#14110D' },
  fond: { opacity: 0.6 },
  dragon: { width: '100%', aspectRatio: 1979 / 1172 },
  chiffres: { gap: 6, padding: 8 },
  rangee: { flexDirection: 'row' },
  tuile: {
    paddingLeft: 8,
    paddingRight: 2,
    borderRadius: R.row,
    backgroundColor: 'rgba(255,255,255,.09)',
  },
  debout: { flex: 1, gap: 2, paddingVertical: 10 },
  couchee: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 4 },
  label: { flexShrink: 1, fontFamily: F.sb, fontSize: 11, lineHeight: 15 },
});
