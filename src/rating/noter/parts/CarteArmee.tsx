import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DragonCatalogue, findDragon } from '@/data/dragons';
import { affinityOf, COULEUR_AFFINITE, type CodeTroupe } from '@/data/troupes';
import { NomDePlace } from '@/game/NomDePlace';
import { NomSerre } from '@/game/NomSerre';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Card, Press, Txt } from '@/ui';
import { F, R, useTheme } from '@/ui/theme';
import {
  type ArmeeNotee,
  CASES,
  type EtatDragon,
  garnie,
  ICONE_TROUPE,
  POSITIONS,
  type RefEmplacement,
  TROUPES,
} from '../armees';
import type { NoteArmee } from '../notation';
import { Portrait } from './Portrait';
import { Resultat } from './Resultat';

type Props = {
  index: number;
  armee: ArmeeNotee;
  note?: NoteArmee;
  retirable: boolean;
  etatDe: (id: string) => EtatDragon;
  onRetirer: (index: number) => void;
  onEmplacement: (index: number, s: RefEmplacement['s'], rempli: boolean) => void;
  onTroupe: (index: number, troupe: CodeTroupe) => void;
};

export const CarteArmee = memo(function CarteArmee(props: Props) {
  const { index, armee, note, retirable, etatDe, onRetirer, onEmplacement, onTroupe } = props;
  const { t } = useT();
  const titre = t('noter.army', { n: index + 1 });
  const dragons = armee.ids.map((id) => findDragon(id ?? ''));
  return (
    <Card role="group" aria-label={titre} style={styles.carte}>
      <View style={styles.entete}>
        <Txt v="serif" size={19} accessibilityRole="header">
          {titre}
        </Txt>
        {retirable && (
          <Press prudent onPress={() => onRetirer(index)} style={styles.retirer}>
            <Txt v="smallB" c="faint">
              {t('noter.remove')}
            </Txt>
          </Press>
        )}
      </View>
      <View style={styles.cases}>
        {CASES.map((s) => (
          <Emplacement
            key={s}
            s={s}
            d={dragons[s]}
            etatDe={etatDe}
            onPress={() => onEmplacement(index, s, !!dragons[s])}
          />
        ))}
      </View>
      <Txt v="eyebrow">{t('noter.troop')}</Txt>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('noter.troop')} style={styles.troupes}>
        {TROUPES.map((troupe) => (
          <ChoixTroupe
            key={troupe.k}
            troupe={troupe}
            dragons={dragons}
            choisie={armee.troop === troupe.k}
            onPress={() => onTroupe(index, troupe.k)}
          />
        ))}
      </View>
      {garnie(armee) && <Txt v="caption">{t('noter.troopHint')}</Txt>}
      {note && <Resultat note={note} />}
    </Card>
  );
});

type PropsEmplacement = Pick<Props, 'etatDe'> & {
  s: RefEmplacement['s'];
  d?: DragonCatalogue;
  onPress: () => void;
};

function Emplacement({ s, d, etatDe, onPress }: PropsEmplacement) {
  const { t } = useT();
  const { gold, voile } = useTheme();
  const nomDe = useNomDragon();
  const centre = s === 1;
  const max = centre ? 150 : 120;
  const position = t(POSITIONS[s]);
  const nom = d ? nomDe(d.id) : t('noter.pick');
  const etat = d && etatDe(d.id);
  return (
    <Press
      retour="selection"
      accessibilityLabel={`${position} · ${nom}`}
      onPress={onPress}
      style={[styles.case, { flex: centre ? 1.2 : 1 }]}
    >
      <NomDePlace v="eyebrow" c={centre ? 'gold' : 'eyebrow'} size={10} style={styles.position}>
        {position}
      </NomDePlace>
      {/* As high as the centre's circle, so that the three names stand on one line */}
      <View style={[styles.socle, { aspectRatio: centre ? 1 : 1 / 1.2 }]}>
        {d ? (
          <Portrait d={d} max={max} />
        ) : (
          <View style={[styles.vide, { maxWidth: max, borderColor: gold }]}>
            <Txt size={28} color={gold}>
              +
            </Txt>
          </View>
        )}
      </View>
      <NomSerre v="smallB" size={13} c={d ? 'ink' : 'dim'} center numberOfLines={2}>
        {nom}
      </NomSerre>
      {etat && (
        <>
          <View style={[styles.niveau, { backgroundColor: voile }]}>
            <Txt v="caption" c="dim" size={11} center>
              {t('noter.lvl', { n: etat.level })} ·{' '}
              <Txt v="caption" size={11} color={gold}>
                ★
              </Txt>
              {etat.stars}
            </Txt>
          </View>
          <Txt v="label" c="gold">
            {t('noter.edit')}
          </Txt>
        </>
      )}
    </Press>
  );
}

type PropsTroupe = {
  troupe: (typeof TROUPES)[number];
  dragons: (DragonCatalogue | undefined)[];
  choisie: boolean;
  onPress: () => void;
};

function ChoixTroupe({ troupe: { k, site }, dragons, choisie, onPress }: PropsTroupe) {
  const { t } = useT();
  const { gold, orVoile, trait } = useTheme();
  const nom = t(`common.troop.${site}`);
  return (
    <Press
      retour="selection"
      accessibilityRole="radio"
      accessibilityLabel={nom}
      accessibilityState={{ checked: choisie }}
      onPress={onPress}
      style={[
        styles.troupe,
        choisie ? { borderColor: gold, backgroundColor: orVoile } : { borderColor: trait },
      ]}
    >
      <Txt aria-hidden>{ICONE_TROUPE[k]}</Txt>
      <Txt v="smallB" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.78} style={styles.nomTroupe}>
        {nom}
      </Txt>
      <View style={styles.points}>
        {CASES.map((s) => {
          const affinite = dragons[s] ? affinityOf(dragons[s], site) : 'neutral';
          if (affinite === 'neutral') return null;
          return <View key={s} style={[styles.point, { backgroundColor: COULEUR_AFFINITE[affinite] }]} />;
        })}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 12 },
  entete: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  retirer: { minHeight: 44, marginVertical: -12, paddingLeft: 16, justifyContent: 'center' },
  cases: { flexDirection: 'row', gap: 8, marginBottom: 4 },
  case: { alignItems: 'center', gap: 5 },
  position: { fontFamily: F.b, letterSpacing: 0.4 },
  socle: { width: '100%', maxHeight: 150, alignItems: 'center', justifyContent: 'center' },
  vide: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.pill,
    borderWidth: 1.5,
    borderStyle: 'dashed',
  },
  niveau: { maxWidth: '100%', paddingHorizontal: 7, paddingVertical: 2, borderRadius: 10 },
  troupes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  troupe: {
    flexBasis: '40%',
    minWidth: 120,
    flexGrow: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingLeft: 9,
    paddingRight: 4,
    borderRadius: R.row,
    borderWidth: 1,
  },
  nomTroupe: { flex: 1 },
  points: { position: 'absolute', top: 5, right: 8, flexDirection: 'row', gap: 2 },
  point: { width: 7, height: 7, borderRadius: R.pill },
});
