import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { BG } from '@/game/images';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Card, Trait, Txt } from '@/ui';
import { Jauge } from '@/ui/etats/Jauge';
import { Image } from '@/ui/Image';
import { partager } from '@/ui/partager';
import { Puce } from '@/ui/texte/Puce';
import { alpha, F, Nuit, type Triplet, useTheme } from '@/ui/theme';
import { type ArmeeResultat, POSITIONS } from '../../armees';
import { BoutonDoux } from '../../parts/Boutons';
import { OR } from '../../parts/teintes';
import { textePartage } from '../partage';
import { phrase } from '../raisons';
import { DragonPlace } from './DragonPlace';

type Props = { army: ArmeeResultat; rank: number };

/** One army that the engine composed: who flies where, with what, how strong it is, and why. */
export function ArmyCard({ army, rank }: Props) {
  const { t, tc } = useT();
  const { gold, sombre } = useTheme();
  const { puissance, tenue, reasons = [] } = army;
  return (
    <Card pad={0} style={styles.carte}>
      <Nuit>
        <Formation army={army} rank={rank} />
      </Nuit>
      <View style={[styles.corps, { borderTopColor: gold }]}>
        <View style={styles.scores}>
          <Score label={t('armyCard.puissance')} valeur={puissance} couleur="#B8862F" />
          <Score label={t('armyCard.tenue')} valeur={tenue} couleur={sombre ? '#5CC482' : '#2E9E5B'} />
        </View>
        <Txt v="eyebrow" c="gold">
          {t('armyCard.why')}
        </Txt>
        <View style={styles.raisons}>
          {reasons.map((raison) => {
            const texte = phrase(raison, army, { t, tc });
            return (
              <Puce key={texte} taille={13.5}>
                {texte}
              </Puce>
            );
          })}
        </View>
        <Trait />
        <ShareArmy army={army} rank={rank} />
      </View>
    </Card>
  );
}

/** The army as it flies, before a night sky. */
function Formation({ army, rank }: Props) {
  const { t } = useT();
  const { dragons, troop, troopBenefit, commander } = army;
  return (
    <View style={styles.formation}>
      <Image source={BG['dragon-hero-bg']} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={['rgba(11,9,7,.62)', 'rgba(11,9,7,.34)', 'rgba(11,9,7,.86)']}
        locations={[0, 0.35, 0.8]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.tete}>
        <Bulle texte={t('armyCard.army', { rank })} />
        <View style={styles.fin}>
          {commander && (
            <Bulle texte={t('armyCard.commander', { name: t(`cmd.name.${commander.k}` as Cle) })} />
          )}
          <Bulle
            vert
            texte={t('armyCard.troopBenefit', { troop: t(`common.troop.${troop}` as Cle), n: troopBenefit })}
          />
        </View>
      </View>
      <View style={styles.places}>
        {POSITIONS.map((position) => {
          const place = dragons.find((autre) => autre.position === position);
          return place && <DragonPlace key={position} position={position} d={place.d} troop={troop} />;
        })}
      </View>
    </View>
  );
}

const VERT: Triplet = [46, 158, 91];

export function Bulle({ texte, vert = false }: { texte: string; vert?: boolean }) {
  const { hx, sombre } = useTheme();
  const teinte = vert ? VERT : OR;
  return (
    <View
      style={[
        styles.bulle,
        {
          borderColor: alpha(teinte, sombre ? 0.6 : 0.35),
          backgroundColor: alpha(teinte, sombre ? 0.28 : 0.1),
        },
      ]}
    >
      <Txt color={hx(vert ? '2F6B3E' : '7A5A1C')} style={[styles.texteBulle, vert && styles.texteVert]}>
        {texte}
      </Txt>
    </View>
  );
}

/** A score out of 100, as the engine gives it. */
function Score({ label, valeur, couleur }: { label: string; valeur: number | string; couleur: string }) {
  return (
    <View style={styles.score}>
      <View style={styles.ligne}>
        <Txt v="smallB">{label}</Txt>
        <Txt v="num" size={22} color={couleur}>
          {valeur}
        </Txt>
      </View>
      <Jauge pct={Number(valeur)} couleur={couleur} h={7} />
    </View>
  );
}

export function ShareArmy({ army, rank }: Props) {
  const intl = useT();
  const { t } = intl;
  const offrir = () => partager({ title: t('share.title'), message: textePartage(army, rank, intl) }, t);
  return <BoutonDoux icone="partager" label={t('share.button')} onPress={offrir} style={styles.partager} />;
}

const styles = StyleSheet.create({
  carte: { overflow: 'hidden' },
  formation: { gap: 12, paddingHorizontal: 10, paddingTop: 12, paddingBottom: 14 },
  tete: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  fin: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
  bulle: { paddingHorizontal: 10, paddingVertical: 4, borderWidth: 1, borderRadius: 13, flexShrink: 1 },
  texteBulle: { fontFamily: F.xb, fontSize: 12, lineHeight: 16 },
  texteVert: { fontFamily: F.b, fontSize: 11.5 },
  places: { flexDirection: 'row', gap: 4 },
  corps: { gap: 12, padding: 16, borderTopWidth: 2 },
  scores: { flexDirection: 'row', gap: 20 },
  score: { flex: 1, gap: 4 },
  ligne: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  raisons: { gap: 6 },
  partager: { alignSelf: 'flex-end' },
});
