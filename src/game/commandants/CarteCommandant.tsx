import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import {
  basculer,
  type Commandant,
  poserRang,
  type RangsCommandants,
  rankOf,
  troopBonus,
} from '@/data/commandants';
import { INFOS, RARETE_COMMANDANT, rareteAuRang } from '@/data/infosCommandants';
import { type TexteTalent, talentsTextes, traitLabel } from '@/data/textesCommandants';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { lister } from '@/i18n/typographie';
import { Card, Press, Toggle, Trait, Txt } from '@/ui';
import { Jauge } from '@/ui/etats/Jauge';
import { Stepper } from '@/ui/saisie/Stepper';
import { useTheme } from '@/ui/theme';
import { Depliant } from '../Depliant';

type Props = {
  commandant: Commandant;
  value: RangsCommandants;
  onChange: (value: RangsCommandants) => void;
};

/** Who a commander is, what its talents do, and how far the player has brought them. */
export function CarteCommandant({ commandant, value, onChange }: Props) {
  const { k, role, ids, talents } = commandant;
  const { t, locale } = useT();
  const { hx } = useTheme();
  const rangs = value[k];
  const rang = rankOf(rangs ?? []);
  const couleur = RARETE_COMMANDANT[rareteAuRang(rang) ?? 'common'];
  const textes = talentsTextes(locale);
  const { traits, obtain } = INFOS.commanders[k];
  const nom = t(`cmd.name.${k}`);
  const basculerLe = () => onChange(basculer(value, k));
  const possession = t(rangs ? 'composer.row.owned' : 'composer.row.iOwnIt');

  return (
    <Card style={[styles.carte, rangs && styles.possede]}>
      <View>
        <Txt v="serif" accessibilityRole="header" style={styles.nom}>
          {nom}
        </Txt>
        <Txt v="small" c="faint">
          {t(`cmd.role.${role}`)}
        </Txt>
      </View>
      <View>
        <Txt v="smallB" color={hx('7A5A1C')}>
          {t('commandants.card.traits', {
            traits: lister(
              traits.map((trait) => traitLabel(trait, locale)),
              locale,
            ),
          })}
        </Txt>
        <Txt v="small" c="dim">
          {t('commandants.card.obtain', { how: t(`commandants.obtain.${obtain}`) })}
        </Txt>
      </View>
      <Press conteneur prudent echelle={1} retour="aucun" style={styles.possession} onPress={basculerLe}>
        <Toggle prudent value={!!rangs} label={`${nom} · ${possession}`} onChange={basculerLe} />
        <Txt v="bodyB" c={rangs ? 'ink' : 'dim'}>
          {possession}
        </Txt>
      </Press>
      {rangs && (
        <Animated.View entering={FadeIn.duration(200)} style={styles.rang}>
          <Jauge pct={(100 * rang) / INFOS.maxRank} couleur={couleur} />
          <Txt v="small" c="dim">
            {t('reco.cmd.summary', { n: rang, pct: nombre(100 * troopBonus(k, rangs), locale) })}
          </Txt>
        </Animated.View>
      )}
      <Txt v="caption">{t('app.commandants.chiffres')}</Txt>
      {ids.map((id, i) => {
        const talent = textes[id] ?? { nom: talents[i] ?? id, texte: [t(`cmd.desc.${k}.${i}` as Cle)] };
        const rangTalent = rangs?.[i] ?? 0;
        return (
          <View key={id} style={styles.talent}>
            <Trait />
            <Talent {...talent} />
            {rangs && (
              <View style={styles.saisie}>
                <Txt v="smallB" color={rangTalent ? hx('7A5A1C') : hx('8B8371')}>
                  {rangTalent ? t('reco.cmd.rank', { n: rangTalent }) : t('reco.cmd.notLearned')}
                </Txt>
                <Stepper
                  value={rangTalent}
                  min={0}
                  max={INFOS.maxTalentRank}
                  label={talent.nom}
                  onChange={(n) => onChange(poserRang(value, k, i, n))}
                />
              </View>
            )}
          </View>
        );
      })}
    </Card>
  );
}

/** A talent's name and first effect; the rest of its text is folded. */
function Talent({ nom, texte: [effet, ...details] }: TexteTalent) {
  const entete = (
    <View>
      <Txt v="smallB">{nom}</Txt>
      <Txt v="small" c="dim">
        {effet}
      </Txt>
    </View>
  );
  if (!details.length) return entete;
  return (
    <Depliant entete={entete}>
      <View style={styles.details}>
        {details.map((paragraphe) => (
          <Txt key={paragraphe} v="small" c="dim">
            {paragraphe}
          </Txt>
        ))}
      </View>
    </Depliant>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 12 },
  possede: { borderColor: 'rgba(184,134,47,.55)' },
  nom: { fontSize: 20, lineHeight: 25 },
  possession: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 12 },
  rang: { gap: 6 },
  talent: { gap: 10 },
  details: { gap: 8, paddingTop: 8 },
  saisie: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
