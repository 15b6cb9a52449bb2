import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { somme } from '@/core/somme';
import { COMMANDANTS } from '@/data/commandants';
import { INFOS, RARETE_COMMANDANT, type TraitCommandant } from '@/data/infosCommandants';
import { honneurs, rareteLabel, traitLabel } from '@/data/textesCommandants';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { lister } from '@/i18n/typographie';
import { Group, Icon, Press, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { F, R, useTheme } from '@/ui/theme';
import { Para, TitreSerif } from '../article';
import { TeteDragon } from '../TeteDragon';
import { useNomDragon } from '../useNomDragon';

/** What the game says of commanders in figures, and the dragons that wake their talents. */
export function CommandantsInfos() {
  return (
    <>
      <Essentiel />
      <Traits />
    </>
  );
}

const { maxRank, troopBonus, talentPower, talentRankCost, slots, rarityByRank } = INFOS;
const COUT_TOTAL = somme(talentRankCost);

function Essentiel() {
  const { t, locale } = useT();
  const { sombre } = useTheme();
  const ecrire = (n = 0) => nombre(n, locale);
  const pct = (part = 0) => ecrire(100 * part);
  return (
    <View style={styles.groupe}>
      <TitreSerif>{t('commandants.facts.title')}</TitreSerif>
      <Group>
        <Fait chiffre={ecrire(maxRank)}>{t('commandants.facts.rank', { max: maxRank })}</Fait>
        <Fait chiffre={`+${nombre(troopBonus.at(-1) ?? 0, locale, { style: 'percent' })}`}>
          {t('commandants.facts.troop', {
            min: pct(troopBonus[0]),
            max: pct(troopBonus.at(-1)),
            rank: troopBonus.length,
          })}
        </Fait>
        <Fait chiffre={ecrire(talentPower.at(-1))}>
          {t('commandants.facts.power', { p1: ecrire(talentPower[0]), p20: ecrire(talentPower.at(-1)) })}
        </Fait>
        <Fait chiffre={ecrire(COUT_TOTAL)}>
          {t('commandants.facts.cost', {
            cur: honneurs(locale),
            r2: ecrire(talentRankCost[1]),
            max: ecrire(talentRankCost.at(-1)),
            total: ecrire(COUT_TOTAL),
          })}
        </Fait>
        <Fait chiffre={ecrire(slots)}>{t('commandants.facts.slots', { n: slots })}</Fait>
        <Fait>{t('commandants.facts.stamina')}</Fait>
      </Group>
      <Txt v="smallB">{t('commandants.facts.rarity')}</Txt>
      <View style={styles.puces}>
        {rarityByRank.map(({ rarity, from, to }) => (
          <View key={rarity} style={[styles.puce, { borderColor: RARETE_COMMANDANT[rarity] }]}>
            <Txt v="label" color={encreTexte(RARETE_COMMANDANT[rarity], sombre)}>
              {rareteLabel(rarity, locale)}
            </Txt>
            <Txt v="caption">{t('commandants.facts.rarityRange', { from, to })}</Txt>
          </View>
        ))}
      </View>
    </View>
  );
}

/** A fact, led by its figure; one of time has none. */
function Fait({ chiffre, children }: { chiffre?: string; children: ReactNode }) {
  const { gold } = useTheme();
  return (
    <View style={styles.fait}>
      <View style={styles.repere}>
        {chiffre ? (
          <Txt c="gold" numberOfLines={1} maxFontSizeMultiplier={1.05} style={styles.chiffre}>
            {chiffre}
          </Txt>
        ) : (
          <Icon name="horloge" size={22} stroke={2} color={gold} />
        )}
      </View>
      <Txt v="small" c="dim" style={styles.texte}>
        {children}
      </Txt>
    </View>
  );
}

function Traits() {
  const { t } = useT();
  return (
    <View style={styles.groupe}>
      <TitreSerif>{t('commandants.traits.title')}</TitreSerif>
      <Para>{t('commandants.traits.intro')}</Para>
      <Group>
        {(Object.keys(INFOS.traits) as TraitCommandant[]).map((trait) => (
          <TraitDragons key={trait} trait={trait} />
        ))}
      </Group>
    </View>
  );
}

function TraitDragons({ trait }: { trait: TraitCommandant }) {
  const nomDe = useNomDragon();
  const { t, locale } = useT();
  const { hx, voile } = useTheme();
  const noms = COMMANDANTS.filter(({ k }) => INFOS.commanders[k].traits.includes(trait)).map(({ k }) =>
    t(`cmd.name.${k}`),
  );
  return (
    <View style={styles.trait}>
      <Txt v="serif" accessibilityRole="header" style={styles.nomTrait}>
        {traitLabel(trait, locale)}
      </Txt>
      <Txt v="small" color={hx('7A5A1C')}>
        {t('commandants.traits.usedBy', { names: lister(noms, locale) })}
      </Txt>
      <View style={styles.puces}>
        {INFOS.traits[trait].map((id) => (
          <Press
            key={id}
            accessibilityRole="link"
            style={[styles.dragon, { backgroundColor: voile }]}
            onPress={() => ouvrir(`/dragon/${id}`)}
          >
            <TeteDragon id={id} taille={26} rond />
            <Txt v="smallB">{nomDe(id)}</Txt>
          </Press>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  groupe: { gap: 12 },
  fait: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  repere: { width: 76 },
  chiffre: { fontFamily: F.xb, fontSize: 18, lineHeight: 24, fontVariant: ['tabular-nums'] },
  texte: { flex: 1 },
  puces: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  puce: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  trait: { gap: 8, padding: 16 },
  nomTrait: { fontSize: 18, lineHeight: 23 },
  dragon: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 5,
    paddingRight: 12,
    borderRadius: R.pill,
  },
});
