/*
 * Works out the chance of getting a chosen dragon within a number of pulls, and the average wait
 * for it. The reign comes from the page; the chest, the dragon and the pulls are local state, and
 * calculer derives the rest from them on each render. The sheet lists the dragons of the current
 * chest, so its content follows both the reign and the chest.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { findDragon } from '@/data/dragons';
import { Reponse } from '@/game/article';
import { DragonThumb } from '@/game/DragonThumb';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { deuxPoints } from '@/i18n/typographie';
import { Card, Icon, Pill, Press, Row, Sheet, Txt } from '@/ui';
import { boiteDeChamp } from '@/ui/saisie/Field';
import { useTheme } from '@/ui/theme';
import { calculer, num } from '../calcul';
import { chestOf, KINDS, type Kind, type Reign } from '../chances';
import { Tirages } from './Tirages';

export function Calculateur({ regne }: { regne: Reign }) {
  const { t, locale } = useT();
  const nomDe = useNomDragon();
  const theme = useTheme();
  const [kind, setKind] = useState<Kind>('standard');
  const [choisi, setChoisi] = useState('vhagar');
  const [pulls, setPulls] = useState(50);
  const [ouvert, setOuvert] = useState(false);
  // choisi is what the player picked, cible what the chest can give, and the display uses cible.
  // Pick arrax in reign 3 and switch to premium, which has no rare dragon: the first by name
  // stands in. choisi isn't overwritten, so going back to standard brings arrax back. With the
  // starting values in reign 3, vhagar gets 32.1% in 50 pulls and an average of 130.
  const { candidats, cible, pct, moyenne } = calculer(chestOf(regne, kind), choisi, pulls, nomDe);
  // May find nothing; the picture is then left out and the name still shows.
  const dragon = findDragon(cible);
  const nom = nomDe(cible);

  return (
    <Card or style={styles.carte}>
      <Txt v="h2" accessibilityRole="header">
        {t('coffres.calc.title')}
      </Txt>
      <View accessibilityRole="radiogroup" style={styles.coffres}>
        {KINDS.map((coffre) => (
          <Pill
            key={coffre}
            label={t(`coffres.kind.${coffre}`)}
            actif={coffre === kind}
            accessibilityRole="radio"
            accessibilityState={{ checked: coffre === kind }}
            onPress={() => setKind(coffre)}
          />
        ))}
      </View>
      <Press
        retour="selection"
        echelle={0.985}
        accessibilityLabel={deuxPoints(t('coffres.calc.pick'), nom, locale)}
        onPress={() => setOuvert(true)}
        style={[boiteDeChamp(theme), styles.cible]}
      >
        {dragon && <DragonThumb d={dragon} taille={38} />}
        <View style={styles.textes}>
          <Txt v="caption">{t('coffres.calc.pick')}</Txt>
          <Txt v="bodyB">{nom}</Txt>
        </View>
        <Icon name="chevronB" size={18} color={theme.inkFaint} />
      </Press>
      <Tirages valeur={pulls} onChange={setPulls} />
      <Reponse>
        {t('coffres.calc.result', { pulls, pct: num(pct, locale), dragon: nom, avg: moyenne })}
      </Reponse>
      <Txt v="caption">{t('coffres.calc.note', { reign: regne })}</Txt>

      <Sheet ouvert={ouvert} onClose={() => setOuvert(false)} titre={t('coffres.calc.pick')}>
        {candidats.map((candidat) => (
          <Row
            key={candidat.id}
            titre={nomDe(candidat.id)}
            gauche={<DragonThumb d={candidat} taille={36} />}
            droite={candidat.id === cible && <Icon name="coche" size={20} stroke={2.4} color={theme.gold} />}
            chevron={false}
            onPress={() => {
              // The candidates come from the chest's own pool, so the pick becomes cible at once
              // and stays so until the chest or the reign changes.
              setChoisi(candidat.id);
              setOuvert(false);
            }}
          />
        ))}
      </Sheet>
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 14 },
  coffres: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cible: { gap: 12, paddingVertical: 9 },
  textes: { flex: 1 },
});
