/*
 * Joins the map of a reign with its selection, its search, the change of holder and the balance of
 * power. Taps, search hits and the checkbox all pass through the pure functions of `selection`,
 * and the resulting list drives both the names on the map and the panel below it. A change of
 * holder goes out through `onChange`, and the new holders come back as `etat`. The picture, the
 * index and the names travel together as `dessin`, which the map and the image sharing both use.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useChargement } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { indexRegne } from '@/map/fichiers';
import { FRONT } from '@/map/imagerie/couleurs';
import { poserNoms } from '@/map/imagerie/noms';
import type { CarteTerritoires } from '@/map/imagerie/territoires';
import { type LibellesSieges, nomDe } from '@/map/lieux';
import { Field, Pill } from '@/ui';
import { Case } from '@/ui/saisie/Case';
import { alpha } from '@/ui/theme';
import { styles } from '../parts/styles';
import type { EtatTerritoires } from '../serveur';
import { BoiteCarte } from './BoiteCarte';
import { CarteSelection } from './CarteSelection';
import { forcesDe } from './forces';
import { PartageImage } from './PartageImage';
import { RapportDeForces } from './RapportDeForces';
import { AUCUNE, apresChangement, basculer, toucher, trouver } from './selection';
import { usePeinture } from './usePeinture';

type Props = {
  regne: number;
  carte: CarteTerritoires;
  /**
   * Keep the same object while nothing changes: a new one restarts the wait in `usePeinture` and
   * leads to another painting.
   */
  etat: EtatTerritoires;
  /** How many days ago it stood so. */
  jour?: number;
  /**
   * Governs both the means to set a holder and the checkbox for choosing several territories.
   */
  peutModifier: boolean;
  noms: LibellesSieges | null;
  serveur: number;
  /** A change is under way. */
  occupe: boolean;
  /** True when the services have taken the change. */
  onChange: (is: number[], faction: string | null) => Promise<boolean>;
  bandeau?: ReactNode;
};

/** Who holds what, and for the ambassador the means to change it. */
export function ServeurCarte(props: Props) {
  const { regne, carte, etat, jour, peutModifier, noms, serveur, occupe, onChange, bandeau } = props;
  const { t, locale } = useT();
  const lecture = useChargement(`${regne}`, () => indexRegne(regne));
  const [selection, setSelection] = useState(AUCUNE);
  const [fronts, setFronts] = useState(false);
  const { choisis } = selection;
  const index = lecture.valeur;
  // Undefined until the first painting. After that the previous picture stays until the next is
  // ready, so it can lag behind `etat` for a moment, while `forces` below follows at once.
  const image = usePeinture(index, regne, etat, fronts);
  const nom = (siege: string) => nomDe(siege, noms, locale);
  // The callback calls `nomDe` itself instead of `nom`, which is a new function at each render and
  // would defeat the memo as a dependency. `choisis` is one because the last callback marks the
  // chosen names.
  const liste = useMemo(
    () =>
      poserNoms(
        carte,
        (siege) => nomDe(siege, noms, locale),
        (i) => choisis.includes(i),
      ),
    [carte, noms, locale, choisis],
  );
  const forces = forcesDe(regne, carte, etat);
  const dessin = index && image ? { index, image, choisis, liste } : null;

  // The selection changes only once the change is taken, so a refusal leaves it ready for another
  // try. The updater works on the selection of that later moment: if 3 and 7 were sent and 9 was
  // tapped meanwhile, 9 stays chosen.
  async function poser(faction: string | null) {
    if (await onChange(choisis, faction)) setSelection((actuelle) => apresChangement(actuelle, choisis));
  }

  // The chosen territories keep the order of picking, and a number that the map doesn't know is
  // dropped. Without the right to edit, `onPoser` is undefined.
  return (
    <>
      {bandeau}
      <View style={[styles.rang, styles.ecarte]}>
        <Case
          label={t('serveurs.front')}
          couleur={alpha(FRONT)}
          avant={<View style={propres.front} />}
          value={fronts}
          onChange={setFronts}
        />
        <PartageImage regne={regne} serveur={serveur} dessin={dessin} forces={forces} jour={jour} />
      </View>
      <BoiteCarte
        carte={carte}
        dessin={dessin}
        lecture={lecture}
        onToucher={(i) => setSelection(toucher(selection, i))}
      />
      <CarteSelection
        regne={regne}
        territoires={choisis.flatMap((choisi) => carte.territoires.find(({ i }) => i === choisi) ?? [])}
        multiple={selection.multiple}
        etat={etat}
        nom={nom}
        occupe={occupe}
        onPoser={peutModifier ? poser : undefined}
        onVider={() => setSelection({ ...selection, choisis: [] })}
      />
      {peutModifier && (
        <Case
          label={t('serveurs.carte.multi')}
          value={selection.multiple}
          onChange={(oui) => setSelection(basculer(selection, oui))}
        />
      )}
      <Recherche carte={carte} nom={nom} onTrouve={(i) => setSelection(trouver(selection, i))} />
      <RapportDeForces forces={forces} carte={carte} etat={etat} />
    </>
  );
}

type PropsRecherche = {
  carte: CarteTerritoires;
  nom: (siege: string) => string;
  onTrouve: (i: number) => void;
};

/**
 * Searches the names as displayed, whatever their case, from two characters on. At most eight hits
 * are offered, in the map's order.
 */
function Recherche({ carte, nom, onTrouve }: PropsRecherche) {
  const { t } = useT();
  const [saisie, setSaisie] = useState('');
  const cherche = saisie.trim().toLowerCase();
  const trouves =
    cherche.length < 2
      ? []
      : carte.territoires.filter(({ siege }) => nom(siege).toLowerCase().includes(cherche));
  return (
    <>
      <Field
        autoCorrect={false}
        returnKeyType="search"
        placeholder={t('serveurs.carte.chercher')}
        accessibilityLabel={t('serveurs.carte.chercher')}
        value={saisie}
        onChangeText={setSaisie}
      />
      {trouves.length > 0 && (
        <View style={styles.rang}>
          {trouves.slice(0, 8).map(({ i, siege }) => (
            <Pill
              key={i}
              label={nom(siege)}
              onPress={() => {
                // Goes through `trouver`, so a hit that is already chosen stays chosen.
                onTrouve(i);
                // An empty entry is under two characters, which closes the list of hits.
                setSaisie('');
              }}
            />
          ))}
        </View>
      )}
    </>
  );
}

const propres = StyleSheet.create({
  front: { width: 12, height: 3, borderRadius: 2, backgroundColor: alpha(FRONT) },
});
