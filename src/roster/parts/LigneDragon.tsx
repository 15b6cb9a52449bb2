/*
 * Draws one row for entering a dragon: a picture that links to its page, its traits, an ownership
 * switch and, while it is owned, its settings. The switch sends the new state through `set`, and
 * the changed record comes back as `s`, which mounts or removes `ReglagesDragon`. Redraws are held
 * back twice: the row compares its props with `pareils`, and `Identite` receives only the dragon
 * and its name, so a change of level redraws the settings but not the traits.
 */
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ouvrir } from '@/core/liens';
import type { DragonJoueur, Modifier } from '@/core/player';
import { BREED_ICON, COULEUR_RARETE, type DragonCatalogue, isNewDragon } from '@/data/dragons';
import { affinityOf, COULEUR_AFFINITE, TROUPES } from '@/data/troupes';
import { DragonThumb } from '@/game/DragonThumb';
import { BREEDS } from '@/game/images';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Badge, Card, Press, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { Image } from '@/ui/Image';
import { DUREE, F, R, useTheme } from '@/ui/theme';
import { Bascule } from './Bascule';
import { ReglagesDragon } from './ReglagesDragon';

type Props = {
  d: DragonCatalogue;
  s: DragonJoueur;
  /**
   * Compared by identity, like `d`. The parent must pass the same function at each render, or the
   * memo skips nothing.
   */
  set: Modifier;
};

/** One dragon of the input list. It is drawn again only when its own record changes. */
export const LigneDragon = memo(
  function LigneDragon({ d, s, set }: Props) {
    const { t } = useT();
    // what was there when the list opened doesn't fade in
    const vientDArriver = useRef(false);
    const nom = useNomDragon()(d.id);
    // Used in full for the strip and, with the hex alpha 40 (64 of 255, about 25 %), for the
    // card's border.
    const couleur = COULEUR_RARETE[d.rarity];
    return (
      <Card pad={14} style={[styles.carte, { borderColor: `${couleur}40` }]}>
        <View style={[styles.tranche, { backgroundColor: couleur }]} />
        <View style={[styles.identite, !s.owned && styles.absent]}>
          <Press accessibilityRole="link" accessibilityLabel={nom} onPress={() => ouvrir(`/dragon/${d.id}`)}>
            <DragonThumb d={d} taille={60} />
          </Press>
          <Identite d={d} nom={nom} />
        </View>
        <Press
          retour="selection"
          echelle={1}
          accessibilityRole="switch"
          accessibilityLabel={`${nom} · ${t('composer.row.iOwnIt')}`}
          accessibilityState={{ checked: s.owned }}
          style={styles.possession}
          onPress={() => {
            // Noted before the record changes, while `s` still holds the old state. Switching on
            // stores true, so the settings mounted by the next render fade in; switching off
            // stores false. A ref is enough, as the change of the record already causes the
            // redraw.
            vientDArriver.current = !s.owned;
            set(d.id, { owned: !s.owned });
          }}
        >
          <Bascule on={s.owned} />
          <Txt v="bodyB" c={s.owned ? 'pos' : 'dim'}>
            {t(s.owned ? 'composer.row.owned' : 'composer.row.iOwnIt')}
          </Txt>
        </Press>
        {s.owned && (
          <Animated.View entering={vientDArriver.current ? FadeIn.duration(DUREE.normal) : undefined}>
            <ReglagesDragon d={d} s={s} nom={nom} set={set} />
          </Animated.View>
        )}
      </Card>
    );
  },
  (avant, apres) => avant.d === apres.d && avant.set === apres.set && pareils(avant.s, apres.s),
);

/** A dragon without a record gets a fresh default one at each drawing. */
function pareils(a: DragonJoueur, b: DragonJoueur) {
  // Two separate objects count as equal when neither dragon is owned. By reference alone, each
  // fresh default would look like a change and redraw its row whenever the list is drawn. Other
  // differences between unowned records can be ignored because the row shows nothing of them:
  // level, stars and the rest appear only once `owned` is true.
  return a === b || (!a.owned && !b.owned);
}

/**
 * Takes the name as a plain string, which the memo compares by value, so looking it up again in
 * the row doesn't cause a redraw.
 */
const Identite = memo(function Identite({ d, nom }: { d: DragonCatalogue; nom: string }) {
  const { t } = useT();
  const { sombre } = useTheme();
  const traits = [
    t(`common.rarity.${d.rarity}`),
    t(`common.breed.${d.breed}`),
    t(`common.breedRole.${d.breed}`),
  ];
  return (
    <View style={styles.textes}>
      <View style={styles.nom}>
        <Image source={BREEDS[BREED_ICON[d.breed]]} style={styles.race} />
        <Txt v="h3" accessibilityRole="header" aria-level={2} style={styles.souple}>
          {nom}
        </Txt>
        {isNewDragon(d.id) && <Badge label={t('common.new')} />}
      </View>
      <Txt v="caption" color={encreTexte(COULEUR_RARETE[d.rarity], sombre)}>
        {traits.join(' · ')}
      </Txt>
      <View style={styles.affinites}>
        {TROUPES.map((troupe) => {
          const affinite = affinityOf(d, troupe);
          // Only affinities that make a difference get a pill, which keeps the row short.
          if (affinite === 'neutral') return null;
          const couleur = COULEUR_AFFINITE[affinite];
          return (
            <View key={troupe} style={[styles.affinite, { backgroundColor: `${couleur}1f` }]}>
              <Txt color={encreTexte(couleur, sombre)} style={styles.texteAffinite}>
                {t(`common.troop.${troupe}`)} {t(`dragon.affinity.${affinite}`)}
              </Txt>
            </View>
          );
        })}
      </View>
    </View>
  );
});

/**
 * `overflow: 'hidden'` clips `tranche`, which is laid over the card's left edge from top to
 * bottom, to the outline of the card. Being absolutely placed, the strip takes no room from the
 * content.
 */
const styles = StyleSheet.create({
  carte: { gap: 10, overflow: 'hidden' },
  tranche: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4 },
  identite: { flexDirection: 'row', gap: 12 },
  absent: { opacity: 0.92 },
  textes: { flex: 1, gap: 4 },
  nom: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  souple: { flexShrink: 1 },
  race: { width: 18, height: 18 },
  affinites: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 2 },
  affinite: { borderRadius: R.pill, paddingHorizontal: 8, paddingVertical: 2 },
  texteAffinite: { fontFamily: F.sb, fontSize: 11, lineHeight: 15 },
  possession: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
