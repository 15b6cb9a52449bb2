/*
 * Shows a floating pill with the most pressing news about the player's cloud save, and often a
 * button that answers it. At each render the account's flags are matched against the ordered table
 * of notices, and the first that applies becomes `due`. It springs in; once nothing is due it
 * fades out, while `dernier` and `cedees` keep its wording, and the content is removed after the
 * fade. As long as it is drawn, the bar reports its height through `annoncerBarre`, so that pages
 * can leave room for it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type Compte, useAuth } from '@/core/auth';
import { propre } from '@/core/lecture';
import { useT } from '@/i18n/intl';
import { lister } from '@/i18n/typographie';
import { Button } from '../Button';
import { useRelecture } from '../etats/CompteNonLu';
import { Glass } from '../Surfaces';
import { Txt } from '../texte/Txt';
import { F, RESSORT, useTheme } from '../theme';
import { annoncerBarre, useBas } from './bas';

/**
 * Each `etat` of `AVIS` is read as `compte[etat]`, so a new notice needs its field in this list
 * too.
 */
type Props = Pick<
  Compte,
  | 'user'
  | 'nonLu'
  | 'dirty'
  | 'saving'
  | 'flash'
  | 'pulled'
  | 'echec'
  | 'refus'
  | 'cedees'
  | 'finie'
  | 'reste'
  | 'openAuth'
  | 'saveNow'
  | 'pullFromCloud'
  | 'oublierCedees'
>;

/** A pill, whose ends stay clear of a text that needs more than two lines. */
const RAYON = 26;

const BORDS = { ok: 'rgba(110,154,78,.5)', attente: 'rgba(184,134,47,.4)', erreur: 'rgba(194,69,49,.5)' };

/** What the bar can say, the most pressing first. */
const AVIS = [
  { etat: 'refus', ton: 'erreur', texte: 'app.sauvegarde.refus', bouton: null },
  { etat: 'cedees', ton: 'erreur', texte: 'app.sauvegarde.cedees', bouton: 'carte.close' },
  { etat: 'nonLu', ton: 'erreur', texte: 'app.nonLu.titre', bouton: 'app.reessayer' },
  { etat: 'echec', ton: 'erreur', texte: 'app.sauvegarde.echec', bouton: 'app.reessayer' },
  { etat: 'flash', ton: 'ok', texte: 'savebar.saved', bouton: null },
  { etat: 'pulled', ton: 'ok', texte: 'savebar.pulled', bouton: null },
  { etat: 'reste', ton: 'erreur', texte: 'app.sessionFinie.reste', bouton: 'compte.gate.login' },
  { etat: 'finie', ton: 'erreur', texte: 'app.sessionFinie', bouton: 'compte.gate.login' },
  { etat: 'dirty', ton: 'attente', texte: 'savebar.dirty', bouton: 'savebar.save' },
] as const;

/** What a guest is told too: the others tell of an account. */
const SANS_COMPTE = ['refus', 'reste', 'finie'];

/** Where the player knows a record from. */
const NOMS = {
  df_player_v1: 'compte.group.dragons',
  df_heirloom_v1: 'compte.group.reliques',
  df_research_v1: 'compte.group.ameliorations',
  df_commandants_v1: 'reco.cmd.title',
  df_armees_v1: 'menu.armees',
  df_composeur_sauvegardes_v1: 'menu.armees',
  df_serveur_v1: 'compte.serveur',
} as const;

/** Tells signed-in players what of theirs is not in the cloud yet, and when it is. */
export function SaveBar() {
  return <BarreSauvegarde {...useAuth()} />;
}

export function BarreSauvegarde(compte: Props) {
  const { hx, neg, inkDim } = useTheme();
  const { t, locale } = useT();
  // Not `usePlaceEnBas`: its `fixe` counts this very bar, whose own height would then push it up.
  const bas = useBas();
  const relecture = useRelecture(compte.pullFromCloud);
  // The result is an entry of the constant table, so it keeps its identity between renders and the
  // effect below runs again only when the notice changes. With `echec` and `dirty` both set,
  // `echec` wins; a guest with `dirty` alone gets nothing.
  const due = AVIS.find(({ etat }) => compte[etat] && (compte.user || SANS_COMPTE.includes(etat))) ?? null;
  // what fades away keeps its last content
  const [dernier, setDernier] = useState(due);
  const [cedees, setCedees] = useState(compte.cedees);
  // Keeps the last list that had something in it, for the text that fades out after the account's
  // own list has emptied. The comparison ends the extra render that setting state here causes.
  if (compte.cedees && compte.cedees !== cedees) setCedees(compte.cedees);
  const montre = due ?? dernier;
  const p = useSharedValue(0);
  useEffect(() => {
    if (due) {
      setDernier(due);
      p.set(withSpring(1, RESSORT.rebond));
      return;
    }
    // The end of the fade is reported from the UI thread and arrives here a little later. If a
    // notice has come back in between, the cleanup has set this flag and the bar stays.
    let revenue = false;
    const demonter = () => {
      if (!revenue) setDernier(null);
    };
    p.set(
      withTiming(0, { duration: 180 }, (fini) => {
        // False when the spring of a new notice interrupts the fade.
        if (fini) scheduleOnRN(demonter);
      }),
    );
    return () => {
      revenue = true;
    };
  }, [due, p]);
  const anime = useAnimatedStyle(() => ({
    opacity: p.get(),
    transform: [{ translateY: (1 - p.get()) * 20 }],
  }));

  const [hauteur, setHauteur] = useState(0);
  const presente = montre !== null;
  // Runs until the fade has ended, not just until nothing is due. Before the first layout the
  // height is 0, which `annoncerBarre` raises to its minimum of 60; a measured 70 becomes 78 with
  // the gap. The cleanup gives the room back.
  useEffect(() => {
    if (!presente) return;
    annoncerBarre(hauteur);
    return () => annoncerBarre(null);
  }, [presente, hauteur]);

  if (!montre) return null;
  const { etat, ton, texte, bouton } = montre;
  // Two records may share a name, as `df_armees_v1` and `df_composeur_sauvegardes_v1` do, and the
  // set keeps it once. A key without a name here falls back to the account's title.
  const noms = new Set(cedees.split(',').map((cle) => t(propre(NOMS, cle) ?? 'compte.title')));
  const phrase = t(texte, { quoi: lister([...noms], locale) });
  // Saving answers `echec` and `dirty`; the other notices with a button replace it below.
  let action: { occupe: boolean; onPress(): void } = {
    occupe: compte.saving,
    onPress: () => void compte.saveNow(),
  };
  if (etat === 'nonLu') action = relecture;
  if (etat === 'cedees') action = { occupe: false, onPress: compte.oublierCedees };
  if (etat === 'reste' || etat === 'finie')
    action = { occupe: false, onPress: () => compte.openAuth('login') };
  return (
    <View
      style={[styles.calque, { bottom: bas - 8 }]}
      onLayout={(e) => setHauteur(e.nativeEvent.layout.height)}
    >
      <Animated.View style={[styles.barre, anime]}>
        <Glass modal radius={RAYON} style={{ borderColor: BORDS[ton] }}>
          <View style={[styles.rangee, bouton ? styles.avecBouton : styles.avecNote]}>
            {ton === 'ok' ? (
              <Txt role="status" color={hx('2F6B3E')} style={styles.note}>
                {phrase}
              </Txt>
            ) : (
              <Txt
                v="small"
                role={ton === 'erreur' ? 'alert' : undefined}
                color={ton === 'erreur' ? neg : inkDim}
                style={styles.texte}
              >
                {phrase}
              </Txt>
            )}
            {/* each has its own: a button that stays may still do its former action at the next tap */}
            {bouton && <Button key={etat} taille="s" label={t(bouton)} {...action} style={styles.bouton} />}
          </View>
        </Glass>
      </Animated.View>
    </View>
  );
}

/**
 * The outer layer spans the screen, so `box-none` leaves the page beside the pill open to touches.
 */
const styles = StyleSheet.create({
  calque: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  barre: { maxWidth: '100%' },
  rangee: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 18,
    paddingVertical: 6,
  },
  avecNote: { paddingRight: 18 },
  avecBouton: { paddingRight: 6 },
  note: { fontFamily: F.b, fontSize: 13.5, lineHeight: 19 },
  texte: { flexShrink: 1, fontFamily: F.m },
  bouton: { alignSelf: 'center' },
});
