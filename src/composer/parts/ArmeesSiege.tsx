import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { pourcentage } from '@/i18n/typographie';
import { Badge, Card, EnAttente, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import type { DonneesJoueur } from '../instantane';
import { armeesSiege, type CibleSiege, coups, degats, type GroupeSiege, pvDe } from '../siege';
import { useSiege } from '../useSiege';
import { Choix } from './Choix';
import { ChoixCible } from './ChoixCible';

type Props = DonneesJoueur & {
  /** The main armies: their dragons stay at home unless the player wants them too. */
  principales: readonly { dragons: readonly { d: { id: string } }[] }[];
  regne: number;
  style?: StyleProp<ViewStyle>;
};

const BONUS = [0, 15, 30, 60];

/** Armies for sieges, where troops count and dragons' levels don't, and how often they have to hit. */
export const ArmeesSiege = (props: Props) => (props.principales.length > 0 ? <Siege {...props} /> : null);

function Siege({ principales, regne, style, ...joueur }: Props) {
  const { t, locale } = useT();
  const { data } = joueur;
  const { troupes, lieux, noms, sieges } = useSiege(joueur, regne);
  const [cible, setCible] = useState<CibleSiege>({ k: 'bastion' });
  const [tous, setTous] = useState(false);
  const [bonus, setBonus] = useState(0);
  const groupes = useMemo(() => {
    const pris = tous ? [] : principales.flatMap(({ dragons }) => dragons.map(({ d }) => d.id));
    return troupes.valeur && armeesSiege(data, troupes.valeur, new Set(pris));
  }, [data, troupes.valeur, principales, tous]);
  const pv = pvDe(cible, regne, lieux, sieges.valeur ?? []);

  return (
    <Card style={[styles.carte, style]}>
      <View style={styles.groupe}>
        <Txt v="serif" size={18} accessibilityRole="header">
          {`🏰 ${t('reco.siege.titre2')}`}
        </Txt>
        <Txt v="small" c="dim">
          {t('reco.siege.texte2')}
        </Txt>
      </View>
      <ChoixCible cible={cible} sieges={sieges} noms={noms} onChoisir={setCible} />
      <View accessibilityRole="radiogroup" style={styles.choix}>
        <Choix encre label={t('reco.siege.restants')} actif={!tous} onPress={() => setTous(false)} />
        <Choix encre label={t('reco.siege.tous')} actif={tous} onPress={() => setTous(true)} />
      </View>
      <View style={styles.groupe}>
        <Txt v="smallB">{t('reco.siege.bonus')}</Txt>
        <View style={styles.choix}>
          {BONUS.map((n) => (
            <Choix
              encre
              key={n}
              label={pourcentage(n ? `+${n}` : 0, locale)}
              actif={n === bonus}
              onPress={() => setBonus(n)}
            />
          ))}
        </View>
      </View>
      {groupes?.map((groupe, i) => (
        <Armee key={groupe.ids.join()} n={i + 1} groupe={groupe} bonus={bonus} pv={pv} />
      ))}
      {!groupes?.length &&
        (troupes.echec ? (
          <EnAttente de={troupes} />
        ) : (
          <Txt v="small" c="dim">
            {t(groupes ? 'reco.siege.aucune' : 'common.loading')}
          </Txt>
        ))}
      <Txt v="caption">{t('reco.siege.limites2')}</Txt>
    </Card>
  );
}

type PropsArmee = { n: number; groupe: GroupeSiege; bonus: number; pv: readonly number[] };

function Armee({ n, groupe: { ids, troupes }, bonus, pv }: PropsArmee) {
  const { t, locale } = useT();
  const { verrePlus, trait } = useTheme();
  const nomDe = useNomDragon();
  const ecrire = (valeur: number) => nombre(Math.round(valeur), locale);
  const coup = degats(troupes, 'siege', bonus);
  const coupAutre = degats(troupes, 'autre', bonus);
  return (
    <View style={[styles.armee, { backgroundColor: verrePlus, borderColor: trait }]}>
      <View style={styles.tete}>
        <Txt v="bodyB">{t('reco.siege.armee', { n })}</Txt>
        <Badge label={t('reco.siege.troupeSiege')} />
      </View>
      <Txt v="smallB">{ids.map(nomDe).join(' · ')}</Txt>
      <Txt v="small" c="dim">
        {t('reco.siege.chiffres', { troupes: ecrire(troupes), coup: ecrire(coup) })}
      </Txt>
      {pv.map((points) => (
        <View key={points} style={styles.coups}>
          <Txt v="smallB">{t('reco.siege.coups', { n: coups(points, coup), pv: ecrire(points) })}</Txt>
          <Txt v="small" c="faint">
            {t('reco.siege.sinonAutre', { n: coups(points, coupAutre) })}
          </Txt>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 16 },
  groupe: { gap: 8 },
  choix: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  armee: { gap: 4, padding: 12, borderWidth: 1, borderRadius: R.row },
  coups: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  tete: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
