import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/intl';
import { BoutonBarre, Field, Glass, Icon, Press, Trait } from '@/ui';
import { alpha, LARGEUR_MAX, R, useTheme } from '@/ui/theme';
import { largeur } from '../dessin/scene';
import type { PoiCarte } from '../lieux';
import type { NomLieu } from '../selection';
import { Filtres, type PropsFiltres, Rangee } from './Filtres';
import { LigneLieu } from './LigneLieu';
import { type PropsRegnes, Regnes } from './Regnes';

type PropsRecherche = { q: string; onQ: (texte: string) => void; onValider: () => void };

function Recherche({ q, onQ, onValider }: PropsRecherche) {
  const { t } = useT();
  const theme = useTheme();
  const [place, setPlace] = useState(0);
  const invite = t('carte.search');
  const effacer = (
    <Press
      retour="selection"
      hitSlop={10}
      accessibilityLabel={t('app.carte.effacer')}
      onPress={() => onQ('')}
      style={[styles.effacer, { backgroundColor: theme.trait }]}
    >
      <Icon name="fermer" size={14} stroke={2.4} color={theme.inkDim} />
    </Press>
  );
  return (
    <Field
      value={q}
      onChangeText={onQ}
      onSubmitEditing={onValider}
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.width)}
      placeholder={largeur(invite, 15, 0.52) <= place ? invite : t('app.carte.chercherCourt')}
      accessibilityLabel={invite}
      returnKeyType="search"
      autoCorrect={false}
      autoCapitalize="none"
      droite={q ? effacer : <Icon name="recherche" size={18} color={theme.inkFaint} />}
      conteneur={[
        styles.champ,
        { backgroundColor: theme.surface, boxShadow: `0 6px 18px ${alpha(theme.rgb.shadow, 0.16)}` },
      ]}
      style={styles.saisie}
    />
  );
}

type Props = PropsRegnes &
  PropsFiltres & {
    retour: boolean;
    onRetour: () => void;
    q: string;
    onQ: (texte: string) => void;
    hits: readonly PoiCarte[];
    onHit: (lieu: PoiCarte) => void;
    nomDe: NomLieu;
    onIndex: () => void;
    onInfos: () => void;
    /** Tells how far down the screen the bar reaches. */
    onHaut: (bas: number) => void;
  };

/** The controls over the top of the map, which stays usable between them. */
export function Barre(props: Props) {
  const { hits, onHit, nomDe } = props;
  const { t } = useT();
  const { rgb } = useTheme();
  const { top } = useSafeAreaInsets();
  const haut = top + 6;
  const [premier] = hits;
  return (
    <>
      {/* what the status bar's signs are read against */}
      {top > 0 && (
        <LinearGradient
          colors={[alpha(rgb.bg2, 0.97), alpha(rgb.bg2, 0.7), alpha(rgb.bg2, 0)]}
          locations={[0, 0.55, 1]}
          style={[styles.fondu, { height: top + 44 }]}
        />
      )}
      <View
        style={[styles.barre, { top: haut }]}
        onLayout={({ nativeEvent }) => props.onHaut(haut + nativeEvent.layout.height)}
      >
        <View style={styles.recherche}>
          {props.retour && (
            <BoutonBarre icone="chevronG" label={t('dragon.notFoundBack')} onPress={props.onRetour} />
          )}
          <Recherche q={props.q} onQ={props.onQ} onValider={() => premier && onHit(premier)} />
          <BoutonBarre icone="liste" label={t('carte.index')} onPress={props.onIndex} />
        </View>
        {/* under the results it keeps its place, so that the camera's frame stays */}
        <View aria-hidden={!!premier} style={premier ? styles.cache : styles.groupe}>
          <View style={styles.regnes}>
            <Rangee>
              <Regnes regne={props.regne} monRegne={props.monRegne} onRegne={props.onRegne} />
            </Rangee>
            <BoutonBarre icone="info" label={t('app.carte.infos')} onPress={props.onInfos} />
          </View>
          <Filtres comptes={props.comptes} filtre={props.filtre} onFiltre={props.onFiltre} />
        </View>
      </View>
      {premier && (
        <View style={[styles.barre, { top: haut + 56 }]}>
          <Glass modal style={styles.resultats}>
            {hits.map((lieu, rang) => (
              <Fragment key={`${lieu[0]}/${lieu[1]}/${lieu[4]}`}>
                {rang > 0 && <Trait retrait={16} />}
                <LigneLieu lieu={lieu} nom={nomDe(lieu)} onPick={onHit} />
              </Fragment>
            ))}
          </Glass>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fondu: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  barre: {
    position: 'absolute',
    alignSelf: 'center',
    width: '100%',
    maxWidth: LARGEUR_MAX,
    gap: 4,
    pointerEvents: 'box-none',
  },
  recherche: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  champ: { flex: 1, borderRadius: R.row },
  saisie: { fontSize: 15 },
  effacer: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  groupe: { pointerEvents: 'box-none' },
  cache: { opacity: 0, pointerEvents: 'none' },
  regnes: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 12,
    pointerEvents: 'box-none',
  },
  resultats: { marginHorizontal: 12 },
});
