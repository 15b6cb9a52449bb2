import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { SAISON_4, VARIANTES, type VarianteSaison } from '@/data/saisons';
import { jeuFactions } from '@/data/textesOfficiels';
import { useT } from '@/i18n/intl';
import { Badge, Button, Txt } from '@/ui';
import { Para, SousTitre, TitreSerif } from '../article';
import { Depliant } from '../Depliant';
import { CarteFaction } from './CarteFaction';

export type Saison = 1 | 2 | 3 | 4;

/** A season and its factions; the ways that only some servers play it stay folded. */
export function BlocSaison({ saison, mienne }: { saison: Saison; mienne: boolean }) {
  const { t } = useT();
  const s4 = saison === 4;
  const [principale, ...autres] = VARIANTES.filter((v) =>
    s4 ? v.id === SAISON_4.variante : v.saison === saison,
  );
  return (
    <View style={styles.saison}>
      <View style={styles.tete}>
        <TitreSerif taille={24} style={styles.titre}>
          {t(`factions.s${saison}.title`)}
        </TitreSerif>
        {mienne && <Badge label={t('factions.yours')} />}
        {s4 && <Badge ton="braise" label={t('factions.soon')} />}
      </View>
      <Para>{t(`factions.s${saison}.intro`)}</Para>
      {principale && (
        <View style={styles.variante}>
          <SousTitre>{t(`factions.s${saison}.variant`)}</SousTitre>
          <Cartes v={principale} s4={s4} />
        </View>
      )}
      {autres.map((v) => (
        <Variante key={v.id} v={v} />
      ))}
      {s4 && (
        <Button bloc iconeFin="fleche" label={t('factions.s4.cta')} onPress={() => ouvrir('/saison-4')} />
      )}
    </View>
  );
}

function Variante({ v }: { v: VarianteSaison }) {
  const { t, locale } = useT();
  const avecDorne = v.id === 's3x';
  const histoire = avecDorne && jeuFactions(locale).charliex;
  return (
    <Depliant
      entete={
        <View style={styles.annonce}>
          <SousTitre>{t(avecDorne ? 'factions.s3x.variant' : 'factions.s2b.variant')}</SousTitre>
          <Txt v="small" c="dim" style={styles.note}>
            {histoire || t(avecDorne ? 'factions.s3x.note' : 'factions.s2b.note')}
          </Txt>
        </View>
      }
    >
      <View style={styles.pliee}>
        <Cartes v={v} />
      </View>
    </Depliant>
  );
}

function Cartes({ v, s4 }: { v: VarianteSaison; s4?: boolean }) {
  const { t, locale } = useT();
  const cartes = s4 ? [SAISON_4.carte] : v.cartes;
  return (
    <View style={styles.variante}>
      {v.factions.map((f) => (
        <CarteFaction key={f.id} v={v} f={f} jeu={jeuFactions(locale)} complet s4={s4} />
      ))}
      {cartes.length > 0 && (
        <Txt v="caption">
          {t('factions.maps', { maps: cartes.map((carte) => `Westeros_${carte}`).join(' · ') })}
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  saison: { gap: 18 },
  tete: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  titre: { flexShrink: 1 },
  variante: { gap: 10 },
  annonce: { gap: 4 },
  pliee: { paddingTop: 12 },
  note: { fontSize: 14, lineHeight: 21 },
});
