import { Share, StyleSheet, View } from 'react-native';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Card, Trait, Txt } from '@/ui';
import { alpha, F, R, type Triplet, useTheme } from '@/ui/theme';
import { type ArmeeResultat, POSITIONS } from '../armees';
import { textePartage } from '../partage';
import { phrase } from '../raisons';
import { DragonPlace } from './DragonPlace';
import { BoutonDoux, Puce } from './widgets';

type Props = { army: ArmeeResultat; rank: number };

/** One army that the engine composed: who flies where, with what, how strong it is, and why. */
export function ArmyCard({ army, rank }: Props) {
  const { t, tc } = useT();
  const { sombre } = useTheme();
  const { dragons, troop, troopBenefit, commander, puissance, tenue, reasons = [] } = army;
  return (
    <Card pad={14} style={styles.carte}>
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
      <View style={styles.scores}>
        <Score label={t('armyCard.puissance')} valeur={puissance} couleur="#B8862F" />
        <Score label={t('armyCard.tenue')} valeur={tenue} couleur={sombre ? '#5CC482' : '#2E9E5B'} />
      </View>
      <View style={styles.raisons}>
        <Txt v="eyebrow" c="gold">
          {t('armyCard.why')}
        </Txt>
        {reasons.map((raison) => {
          const texte = phrase(raison, army, { t, tc });
          return <Puce key={texte}>{texte}</Puce>;
        })}
      </View>
      <Trait />
      <ShareArmy army={army} rank={rank} />
    </Card>
  );
}

const OR: Triplet = [184, 134, 47];
const VERT: Triplet = [46, 158, 91];

export function Bulle({ texte, vert = false }: { texte: string; vert?: boolean }) {
  const { hx, sombre } = useTheme();
  const teinte = vert ? VERT : OR;
  return (
    <View
      style={[
        styles.bulle,
        { borderColor: alpha(teinte, 0.35), backgroundColor: alpha(teinte, sombre ? 0.18 : 0.1) },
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
  const { rgb } = useTheme();
  const part = Math.min(100, Math.max(0, Number(valeur) || 0));
  return (
    <View style={styles.score}>
      <View style={styles.ligne}>
        <Txt v="caption" c="dim">
          {label}
        </Txt>
        <Txt v="label" size={14} color={couleur}>
          {valeur}
        </Txt>
      </View>
      <View style={[styles.piste, { backgroundColor: alpha(rgb.ink, 0.08) }]}>
        <View style={[styles.barre, { width: `${part}%`, backgroundColor: couleur }]} />
      </View>
    </View>
  );
}

export function ShareArmy({ army, rank }: Props) {
  const intl = useT();
  const partager = () =>
    Share.share({ title: intl.t('share.title'), message: textePartage(army, rank, intl) }).catch(() => {});
  return (
    <BoutonDoux icone="partager" label={intl.t('share.button')} onPress={partager} style={styles.partager} />
  );
}

const styles = StyleSheet.create({
  carte: { gap: 14 },
  tete: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 6 },
  fin: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  bulle: { paddingHorizontal: 10, paddingVertical: 4, borderWidth: 1, borderRadius: R.pill },
  texteBulle: { fontFamily: F.xb, fontSize: 12, lineHeight: 16 },
  texteVert: { fontFamily: F.b, fontSize: 11.5 },
  places: { flexDirection: 'row', gap: 6 },
  scores: { flexDirection: 'row', gap: 16 },
  score: { flex: 1, gap: 4 },
  ligne: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  piste: { height: 7, borderRadius: 4, overflow: 'hidden' },
  barre: { height: 7, borderRadius: 4 },
  raisons: { gap: 6 },
  partager: { alignSelf: 'flex-end' },
});
