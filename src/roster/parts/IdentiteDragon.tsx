/*
 * Builds a dragon's identity card, from its breed, speed, order and troop affinities down to the
 * player's own controls. Everything above those controls is read from the catalogue and the same
 * for each player. `Possession` alone receives the whole `Edition`, since it reads the player's
 * record and changes it through `set`, or calls `porte` in place of the ownership change when that
 * is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BREED_ICON, DRAGON_SPEED, type DragonCatalogue, isNewDragon, SPEED_RANK } from '@/data/dragons';
import { affinityOf, COULEUR_AFFINITE, TROUPES } from '@/data/troupes';
import { BREEDS } from '@/game/images';
import { TEXTE_VITESSE } from '@/game/vitesses';
import { jour } from '@/i18n/date';
import { useT } from '@/i18n/intl';
import { Badge, Icon, Notice, Toggle, Trait, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { Image } from '@/ui/Image';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { CarteRarete, type Edition } from './CarteRarete';
import { ETOILES, NIVEAU, Reglage } from './Reglage';

/**
 * Badge tone by rarity. `as const` keeps the literal tone names, which would otherwise widen to
 * plain strings.
 */
const TONS = { Legendary: 'legend', Epic: 'epic', Rare: 'rare' } as const;

export function IdentiteDragon(edition: Edition) {
  const { d } = edition;
  const { t, tc } = useT();
  return (
    <CarteRarete d={d}>
      {isNewDragon(d.id) && <Badge label={t('common.new')} ton={TONS[d.rarity]} style={styles.debut} />}
      <View style={styles.race}>
        <Image
          source={BREEDS[BREED_ICON[d.breed]]}
          accessibilityLabel={t(`common.breed.${d.breed}`)}
          style={styles.icone}
        />
        <Txt style={styles.souple}>
          {t(`breedDesc.${d.breed}`)}
          <Txt c="faint">{t('dragon.statKey', { stat: t(`breedStat.${d.breed}`) })}</Txt>
        </Txt>
      </View>
      <Vitesse d={d} />
      <Trait />
      <View style={styles.groupe}>
        <Txt v="eyebrow">{t('dragon.order.eyebrow')}</Txt>
        <Txt v="h3">{tc(`dragon.${d.id}.ordreName`, d.ordre.name)}</Txt>
        {!!d.ordre.text && (
          <Txt v="small" c="dim">
            {tc(`dragon.${d.id}.ordreText`, d.ordre.text)}
          </Txt>
        )}
        <Txt v="caption">{t('app.dragon.ordres')}</Txt>
      </View>
      <Trait />
      <View style={styles.groupe}>
        <Txt v="eyebrow">{t('dragon.affinities.eyebrow')}</Txt>
        <Affinites d={d} />
      </View>
      <Trait />
      <Possession {...edition} />
    </CarteRarete>
  );
}

/**
 * Draws one bar for each entry of `SPEED_RANK` and fills those whose rank is not above the
 * dragon's: for a dragon of rank 2, bars of rank 1 and 2 are gold and one of rank 3 stays pale.
 * The bars follow the order of the entries, so the ranks must be listed in ascending order for the
 * gold part to be unbroken.
 */
function Vitesse({ d }: { d: DragonCatalogue }) {
  const { t } = useT();
  const { gold, rgb } = useTheme();
  // A dragon without an entry gets no row at all, rather than a gauge with no bar filled.
  const vitesse = DRAGON_SPEED.get(d.id);
  if (!vitesse) return null;
  return (
    <View style={styles.vitesse}>
      <Txt v="small" c="dim">
        {t('dragon.speed.label')}
      </Txt>
      <Txt v="smallB">{t(TEXTE_VITESSE[vitesse])}</Txt>
      <View style={styles.barres}>
        {Object.entries(SPEED_RANK).map(([nom, rang]) => (
          <View
            key={nom}
            style={[
              styles.barre,
              { backgroundColor: rang <= SPEED_RANK[vitesse] ? gold : alpha(rgb.ink, 0.14) },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Gives each troop a pill, neutral ones included, whereas the list row in LigneDragon leaves those
 * out.
 */
function Affinites({ d }: { d: DragonCatalogue }) {
  const { t } = useT();
  const { sombre } = useTheme();
  return (
    <View style={styles.affinites}>
      {TROUPES.map((troupe) => {
        const affinite = affinityOf(d, troupe);
        // Hex digits added to this colour set its alpha: 1a is 26 of 255, about 10 %, for the
        // fill, and 45 is 69 of 255, about 27 %, for the border. The colour must therefore have
        // six digits.
        const couleur = COULEUR_AFFINITE[affinite];
        return (
          <View
            key={troupe}
            style={[styles.pilule, { backgroundColor: `${couleur}1a`, borderColor: `${couleur}45` }]}
          >
            <Txt color={encreTexte(couleur, sombre)} style={styles.textePilule}>
              {t(`common.troop.${troupe}`)} {t(`dragon.affinity.${affinite}`)}
            </Txt>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Until `sorti` is true the controls are dimmed and take no touches, and a notice gives the date
 * if `availableAt` is set. With `porte`, a press on the toggle calls it and leaves the record
 * alone. Otherwise `set` gets a function, so the flip starts from the record handed to it and not
 * from the `s` of this render.
 */
function Possession({ d, s, set, porte, sorti }: Edition) {
  const { t, locale } = useT();
  return (
    <View style={styles.groupe}>
      {d.availableAt && !sorti && (
        <Notice ton="or">{t('dragon.comingSoon', { date: jour(d.availableAt, locale) })}</Notice>
      )}
      <View style={!sorti && styles.aVenir}>
        <Ligne label={t('dragon.own.label')}>
          <Toggle
            label={t('dragon.own.label')}
            value={s.owned}
            onChange={() => (porte ? porte() : set(d.id, ({ owned }) => ({ owned: !owned })))}
          />
        </Ligne>
        <Ligne label={t('dragon.level.label')}>
          <Reglage id={d.id} set={set} s={s} champ={NIVEAU} label={t('dragon.level.label')} porte={porte} />
        </Ligne>
        <Ligne label={t('dragon.stars.label')} etoile>
          <Reglage id={d.id} set={set} s={s} champ={ETOILES} label={t('dragon.stars.label')} porte={porte} />
        </Ligne>
      </View>
    </View>
  );
}

/**
 * Label on the left, control pushed to the right edge by the automatic margin of `fin`, whatever
 * the label's length.
 */
function Ligne({ label, etoile, children }: { label: string; etoile?: boolean; children: ReactNode }) {
  const { gold } = useTheme();
  return (
    <View style={styles.ligne}>
      <Txt v="bodyB">{label}</Txt>
      {etoile && <Icon name="etoile" size={15} color={gold} />}
      <View style={styles.fin}>{children}</View>
    </View>
  );
}

/**
 * `aVenir` both fades and blocks touches, so the look and the behaviour of a dragon that isn't out
 * can't drift apart.
 */
const styles = StyleSheet.create({
  debut: { alignSelf: 'flex-start' },
  race: { flexDirection: 'row', gap: 12 },
  icone: { width: 34, height: 34 },
  souple: { flex: 1 },
  groupe: { gap: 6 },
  vitesse: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  barres: { flexDirection: 'row', gap: 4, marginLeft: 'auto' },
  barre: { width: 18, height: 6, borderRadius: 3 },
  affinites: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 2 },
  pilule: { borderWidth: 1, borderRadius: R.pill, paddingHorizontal: 10, paddingVertical: 4 },
  textePilule: { fontFamily: F.sb, fontSize: 12.5, lineHeight: 16 },
  aVenir: { opacity: 0.45, pointerEvents: 'none' },
  ligne: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 6 },
  fin: { marginLeft: 'auto' },
});
