import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { BREED_ICON, DRAGON_SPEED } from '@/data/dragons';
import { affinityOf, COULEUR_AFFINITE, TROUPES } from '@/data/troupes';
import { DragonThumb } from '@/game/DragonThumb';
import { BREEDS } from '@/game/images';
import { NomSerre } from '@/game/NomSerre';
import { TEXTE_VITESSE } from '@/game/vitesses';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { motEntier } from '@/i18n/typographie';
import { Press, Txt } from '@/ui';
import { Image } from '@/ui/Image';
import { F, R, useTheme } from '@/ui/theme';
import type { DragonArmee, PositionArmee } from '../../armees';
import { GLOW } from '../../parts/teintes';
import { nomDe, TEXTE_POSITION } from '../raisons';

const ANNEAUX = new Map(Object.entries(GLOW));
const ICONES = new Map<string, string>(Object.entries(BREED_ICON));

type Props = { position: PositionArmee; d: DragonArmee; troop: string };

/** A dragon in its place of the army; the centre's stands out. */
export function DragonPlace({ position, d, troop }: Props) {
  const intl = useT();
  const { t } = intl;
  const centre = position === 'Centre';
  const nom = nomDe(d, intl);
  const vitesse = DRAGON_SPEED.get(d.id);
  const anneau = ANNEAUX.get(d.rarity) ?? '#9A9384';
  return (
    <Press
      retour="selection"
      accessibilityLabel={nom}
      onPress={() => ouvrir(`/dragon/${d.id}`)}
      style={[styles.place, centre && styles.centre]}
    >
      <View style={styles.portrait}>
        <Txt v="eyebrow" c={centre ? 'gold' : 'dim'} center style={styles.position}>
          {t(TEXTE_POSITION[position])}
        </Txt>
        <View
          style={[
            styles.anneau,
            centre && styles.grand,
            { borderColor: anneau, boxShadow: `0 0 ${centre ? 26 : 14}px ${anneau}66` },
          ]}
        >
          <DragonThumb d={d} />
        </View>
      </View>
      <NomSerre center style={[styles.nom, centre && styles.nomCentre]}>
        {nom}
      </NomSerre>
      <View style={styles.race}>
        <Image
          source={BREEDS[ICONES.get(d.breed) ?? '']}
          accessibilityLabel={t(`common.breed.${d.breed}` as Cle)}
          style={styles.icone}
        />
        <Txt v="caption" c="dim" center style={styles.role}>
          {t(`common.breedRole.${d.breed}` as Cle)}
          {/* breaks after the dot only */}
          {`\u00a0· ${vitesse ? motEntier(t(TEXTE_VITESSE[vitesse])).replaceAll(' ', '\u00a0') : '—'}`}
        </Txt>
      </View>
      <View style={styles.affinites}>
        {TROUPES.map((troupe) => {
          const affinite = affinityOf(d, troupe);
          return (
            affinite !== 'neutral' && (
              <Affinite key={troupe} troupe={troupe} affinite={affinite} menee={troupe === troop} />
            )
          );
        })}
      </View>
    </Press>
  );
}

type PropsAffinite = { troupe: string; affinite: 'green' | 'red'; menee: boolean };

/** `menee`: the troop that the army leads. */
function Affinite({ troupe, affinite, menee }: PropsAffinite) {
  const { t } = useT();
  const { sombre } = useTheme();
  const vert = affinite === 'green';
  const couleur = COULEUR_AFFINITE[affinite];
  const encre = sombre ? (vert ? '#5CC482' : '#F0734A') : couleur;
  return (
    <View style={[styles.affinite, { backgroundColor: `${couleur}1A` }, menee && styles.menee]}>
      <Txt center color={encre} style={styles.texteAffinite}>
        {t(`common.troop.${troupe}` as Cle)} {t(`dragon.affinity.${affinite}`)}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', gap: 6 },
  centre: { flex: 1.3 },
  // level with each other, whatever their size
  portrait: { height: 128, alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  position: { fontSize: 9.5, letterSpacing: 0.8 },
  anneau: { width: 74, height: 74, padding: 2, borderWidth: 2, borderRadius: 37 },
  grand: { width: 104, height: 104, borderRadius: 52, borderWidth: 3 },
  nom: { fontFamily: F.b, fontSize: 13, lineHeight: 18 },
  nomCentre: { fontSize: 16 },
  race: { alignItems: 'center', gap: 3 },
  icone: { width: 18, height: 18 },
  role: { fontSize: 10.5, lineHeight: 14 },
  affinites: { alignItems: 'center', gap: 3 },
  affinite: {
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: R.pill,
  },
  menee: { borderColor: COULEUR_AFFINITE.green },
  texteAffinite: { fontFamily: F.sb, fontSize: 9.5, lineHeight: 13 },
});
