/*
 * Draws a block that leads from one dragon to the composer: an introduction, the best measured
 * trio where there is one, hints on partners and breed, and a link that records an event and opens
 * `/reco`. The hints are worked out from the catalogue at each render, while the figures and the
 * trio come from `mesureDe`. No state is kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { track } from '@/core/api';
import { ouvrir } from '@/core/liens';
import { DRAGONS, type DragonCatalogue, findDragon } from '@/data/dragons';
import { NomDePlace } from '@/game/NomDePlace';
import { NomSerre } from '@/game/NomSerre';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { Card, Press, Trait, Txt } from '@/ui';
import { LienOr } from '@/ui/LienOr';
import { Item } from '@/ui/texte/Puce';
import { F, R, useTheme } from '@/ui/theme';
import { METHODE, mesureDe, POSITION_CLE, troupeDe } from '../mesure';

/** What the dragon is worth beside others, and the way to the composer. */
export function DragonNudge({ d }: { d: DragonCatalogue }) {
  const { t, locale } = useT();
  const name = useNomDragon()(d.id);
  // Partners are the other dragons that share at least one `green` troop with this one. If
  // `d.green` holds A and B, a dragon with B and C counts and one with only C doesn't. An empty
  // `green` gives no partner. The hint that states their number is left out below two.
  const partenaires = DRAGONS.filter(
    ({ id, green }) => id !== d.id && green.some((g) => d.green.includes(g)),
  );
  // Ends the title before the body is joined to it. Japanese uses its own full stop with no space
  // after it, so the mark can't be shared by all languages.
  const fin = locale === 'ja' ? '。' : '. ';
  return (
    <View style={styles.bloc}>
      <Trait />
      <View style={styles.titre}>
        <Txt v="eyebrow" c="gold">
          {t('nudge.dragon.eyebrow')}
        </Txt>
        <Txt v="serif" size={21} accessibilityRole="header">
          {t('nudge.dragon.formations', { name })}
        </Txt>
      </View>
      <Txt c="dim">
        {t('nudge.dragon.title', { name })}
        {fin}
        {t('nudge.dragon.body')}
      </Txt>
      <Mesure d={d} />
      {partenaires.length >= 2 && (
        <Indice>
          {t('nudge.dragon.affinity', {
            name,
            troops: d.green.map((troupe) => t(`common.troop.${troupe}`)).join(' · '),
            n: partenaires.length,
          })}
        </Indice>
      )}
      <Indice>
        {d.breed === 'Champion'
          ? t('nudge.dragon.champion')
          : t('nudge.dragon.breed', { breed: t(`common.breed.${d.breed}`) })}
      </Indice>
      <LienOr
        chevron
        taille={15}
        label={t('nudge.dragon.cta', { name })}
        onPress={() => {
          // Recorded before the route changes. The source carries the dragon's id, so openings of
          // the composer can be told apart by dragon.
          track('composeur_murmure', { source: `dragon:${d.id}` });
          ouvrir('/reco');
        }}
      />
      <Txt v="caption" c="faint">
        {t('nudge.sub')}
      </Txt>
    </View>
  );
}

/**
 * Shows the trio as three places of equal width. The dragon's own place is gold, has the role of
 * text and takes neither touches nor tab focus. Another place takes touches only if `findDragon`
 * knows its id. The ids are React keys, so a trio must not name a dragon twice.
 */
function Mesure({ d }: { d: DragonCatalogue }) {
  const { t, locale } = useT();
  const { voile } = useTheme();
  const nom = useNomDragon();
  const mesure = mesureDe(d.id);
  // One test covers two cases: without a measurement the optional chain gives undefined, which
  // also differs from 3. Past this line `mesure` is known to exist and can be taken apart.
  if (mesure?.trio.length !== 3) return null;
  const { tier, rang, total, trio, troupe } = mesure;
  // The conditions of the measurement, quoted in the caption under the trio. They are the same for
  // each dragon, unlike the values above.
  const { trios, level, stars, habits } = METHODE;
  return (
    <Card or style={styles.mesure}>
      <Txt v="eyebrow" c="gold">
        {t('nudge.dragon.measured.title')}
      </Txt>
      <Txt v="bodyB">{t('nudge.dragon.measured.rank', { tier, rank: rang, count: total })}</Txt>
      <Txt v="small">{t('nudge.dragon.measured.best', { troop: t(`common.troop.${troupeDe(troupe)}`) })}</Txt>
      <View style={styles.trio}>
        {trio.map((id, i) => (
          <Press
            key={id}
            retour="selection"
            // a dragon's own place leads nowhere
            pointerEvents={id !== d.id && findDragon(id) ? 'auto' : 'none'}
            tabIndex={id === d.id ? -1 : 0}
            accessibilityRole={id === d.id ? 'text' : 'link'}
            onPress={() => ouvrir(`/dragon/${id}`)}
            style={[styles.place, { backgroundColor: voile }]}
          >
            <NomDePlace c="faint" maxFontSizeMultiplier={1} style={styles.position}>
              {t(POSITION_CLE[i] ?? POSITION_CLE[0])}
            </NomDePlace>
            <NomSerre
              v="smallB"
              size={13.5}
              largeur={10}
              center
              maxFontSizeMultiplier={1.1}
              c={id === d.id ? 'gold' : 'ink'}
            >
              {nom(id)}
            </NomSerre>
          </Press>
        ))}
      </View>
      <Txt v="caption" c="faint">
        {t('nudge.dragon.measured.how', { trios: nombre(trios, locale), level, stars, habits })}
      </Txt>
      <LienOr
        gras
        label={`${t('tier.formations.link')} →`}
        onPress={() => ouvrir(`/formations#equipe-${d.id}`)}
      />
    </Card>
  );
}

/**
 * Wraps a hint as a list item, so that the partner hint and the breed hint look alike whether one
 * or both are shown.
 */
const Indice = ({ children }: { children: ReactNode }) => (
  <Item>
    <Txt v="small" c="dim">
      {children}
    </Txt>
  </Item>
);

const styles = StyleSheet.create({
  bloc: { gap: 10 },
  titre: { gap: 4, marginTop: 10 },
  mesure: { gap: 8 },
  trio: { flexDirection: 'row', gap: 6 },
  place: { flex: 1, gap: 2, paddingVertical: 10, paddingHorizontal: 2, borderRadius: R.tuile },
  position: {
    fontFamily: F.sb,
    fontSize: 9.5,
    lineHeight: 13,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
});
