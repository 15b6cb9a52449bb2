import { StyleSheet, View } from 'react-native';
import { imageSite } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { SAISON_4, VARIANTES } from '@/data/saisons';
import { TEXTES_OFFICIELS } from '@/data/textesOfficiels';
import { Lien, Para, SousTitre } from '@/game/article';
import { CarteFaction } from '@/game/factions/CarteFaction';
import { DISTANTS } from '@/game/images';
import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import { EnAttente, Press, Txt } from '@/ui';
import { Image } from '@/ui/Image';
import { useTheme } from '@/ui/theme';
import { Partie } from './Partie';

export function FactionsSaison4() {
  const { t, locale } = useT();
  const { trait, voile } = useTheme();
  const { textes: jeu, ...attente } = useTextes(TEXTES_OFFICIELS, locale);
  const variante = VARIANTES.find(({ id }) => id === SAISON_4.variante);
  const fichier = `carte-${locale}.webp`;
  const carte = imageSite(`saison4/${DISTANTS.saison4.includes(fichier) ? fichier : 'carte-en.webp'}`);

  return (
    <Partie titre={t('s4.factions.title')}>
      <Para>{t('s4.factions.intro')}</Para>
      {jeu ? (
        variante?.factions.map((faction) => (
          <CarteFaction key={faction.id} v={variante} f={faction} jeu={jeu} s4 />
        ))
      ) : (
        <EnAttente de={attente} />
      )}
      <View style={styles.departs}>
        <SousTitre>{t('s4.mapimg.title')}</SousTitre>
        <Para>{t('s4.mapimg.intro')}</Para>
        <Press
          echelle={0.99}
          accessibilityLabel={t('s4.mapimg.alt')}
          style={[styles.cadre, { borderColor: trait, backgroundColor: voile }]}
          onPress={() => ouvrir(carte)}
        >
          <Image source={carte} contentFit="cover" transition={220} style={styles.carte} />
        </Press>
        <Txt v="caption">{t('s4.mapimg.note')}</Txt>
        <Lien label={t('s4.mapimg.open')} onPress={() => ouvrir(carte)} />
      </View>
      <SousTitre>{t('factions.dorneTitle')}</SousTitre>
      <Para>{t('factions.dorneBody')}</Para>
      <Lien label={t('s4.factions.link')} onPress={() => ouvrir('/factions')} />
    </Partie>
  );
}

const styles = StyleSheet.create({
  departs: { gap: 8, marginTop: 10 },
  cadre: { borderRadius: 18, borderWidth: 1, overflow: 'hidden' },
  carte: { width: '100%', aspectRatio: 2069 / 2193 },
});
