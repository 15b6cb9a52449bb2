/*
 * Joins the map's data, the player's choice and the camera into one object for a screen. The reign
 * picks the data; the data and the choice give the search hits, the counts and the lit territory's
 * other places, which are derived and never stored. A tap comes in from the camera through
 * `toucher`, a place picked by other means through `allerAuLieu`; both go through `choisir`, which
 * also cancels the sheet that an earlier flight was about to open.
 */
import { router } from 'expo-router';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';
import { useParametres } from '@/core/parametres';
import { lireRegne } from '@/core/serveur';
import { REGNE_DEFAUT, REGNES } from '@/data/regnes';
import { useT } from '@/i18n/intl';
import { vibrer } from '@/ui';
import { creerCanal } from './canal';
import { type CategorieLieu, nomDe, type PoiCarte } from './lieux';
import {
  cadrage,
  chercher,
  compter,
  correspond,
  type FiltreCarte,
  filtrer,
  lieuTouche,
  membresDe,
  SANS_CHOIX,
  selectionner,
  siegeDe,
} from './selection';
import { useCadre } from './useCadre';
import { useDonneesCarte } from './useDonneesCarte';
import { DUREE_VOL } from './widgets/camera/mouvements';
import { useCamera } from './widgets/camera/useCamera';

/** The least scale at which a place picked from a list is shown. */
const ECHELLE_LIEU = 2.6;
/** The foot of the window that a place's sheet may hide. */
const HAUTEUR_FICHE = 330;

type Feuille = 'lieu' | 'index' | 'infos';

/** The reign shown. It follows the route's parameter, and the parameter follows the player's choice. */
function useRegneMontre() {
  // Without the parameter this is NaN, which equals no reign, so `demande` stays undefined.
  const parametre = Number(useParametres().regne);
  const demande = REGNES.find((regne) => regne === parametre);
  // The route goes first, then the stored reign, then the default; this is read on the first
  // render only.
  const [regne, setRegne] = useState(() => demande ?? lireRegne() ?? REGNE_DEFAUT);
  useEffect(() => {
    // A parameter that is missing or unknown leaves the reign as it is.
    if (demande) setRegne(demande);
  }, [demande]);
  const changerRegne = (choisi: number) => {
    if (choisi === regne) return;
    router.setParams({ regne: String(choisi) });
    setRegne(choisi);
  };
  return { regne, changerRegne };
}

/** Everything that the map screen holds, and what the player can do to it. */
export function useCarte() {
  const { locale } = useT();
  const fenetre = useWindowDimensions().height;
  const { regne, changerRegne } = useRegneMontre();
  const [essai, setEssai] = useState(0);
  const donnees = useDonneesCarte(regne, essai);
  const { pois, complet, regions, noms } = donnees;

  const [choix, setChoix] = useState(SANS_CHOIX);
  const [ping, setPing] = useState(0);
  const [q, setQ] = useState('');
  const [feuille, setFeuille] = useState<Feuille | null>(null);
  const [regneDuChoix, setRegneDuChoix] = useState(regne);
  // State is set during render, not in an effect, so React renders again before showing anything:
  // the old reign's choice never appears over the new one's places. The index and the information
  // sheet stay open.
  if (regneDuChoix !== regne) {
    setRegneDuChoix(regne);
    setChoix(SANS_CHOIX);
    setQ('');
    if (feuille === 'lieu') setFeuille(null);
  }

  // The identity must hold between renders, or the search below would run again each time.
  const nom = useCallback((lieu: PoiCarte) => nomDe(lieu[4], noms, locale), [noms, locale]);
  const hits = useMemo(() => chercher(q, pois, nom), [q, pois, nom]);
  // The counts stay empty until the list is complete, so partial totals don't show.
  const comptes = useMemo(() => compter(complet ? pois : []), [complet, pois]);
  const { sel, terr } = choix;
  const membres = useMemo(() => membresDe({ pois, regions }, terr, sel), [pois, regions, terr, sel]);
  const siege = sel && siegeDe(sel, regions);

  const mesures = useCadre();
  const { cadre, basBarre } = mesures;
  // The state's initializer makes one channel for the life of the component.
  const [canal] = useState(creerCanal);
  const camera = useCamera({ onVue: canal.envoyer, onTap: toucher });
  const { poserCadre, voler } = camera;
  useEffect(() => {
    if (cadre) poserCadre(cadre);
  }, [cadre, poserCadre]);

  const arrivee = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The sheet's timer must not fire once the screen has gone.
  useEffect(() => () => clearTimeout(arrivee.current), []);

  function choisir(lieu: PoiCarte | null) {
    Keyboard.dismiss();
    // Otherwise the timer of an earlier flight could open the sheet in the middle of this one.
    clearTimeout(arrivee.current);
    setChoix((avant) => selectionner(avant, lieu, regions));
    setPing((avant) => avant + 1);
  }

  function toucher(x: number, y: number, echelle: number, px: number, py: number) {
    const lieu = lieuTouche(donnees, choix, { x, y }, echelle);
    choisir(lieu);
    if (!lieu) return;
    vibrer('selection');
    setFeuille('lieu');
    // In a window 800 high the line is at 470. A place tapped at 600 would be under the sheet, so
    // it flies to 430, or to 60 below the bar if that is lower.
    const ligne = fenetre - HAUTEUR_FICHE;
    if (py > ligne) voler(lieu[0], lieu[1], echelle, px, Math.max(basBarre + 60, ligne - 40));
  }

  function allerAuLieu(lieu: PoiCarte) {
    setQ('');
    setFeuille(null);
    choisir(lieu);
    // The place lands halfway between the bar and the middle of the window, at least 40 below the
    // bar: with a window of 800 and a bar ending at 100, at 250.
    const py = basBarre + Math.max(40, (fenetre / 2 - basBarre) / 2);
    // The camera comes closer if it must, but never draws back from a larger scale.
    voler(lieu[0], lieu[1], Math.max(camera.s.get(), ECHELLE_LIEU), undefined, py);
    // Set after `choisir`, which clears this timer. The sheet waits for the flight to end, and one
    // that the player has opened meanwhile is kept.
    arrivee.current = setTimeout(() => {
      setPing((avant) => avant + 1);
      setFeuille((ouverte) => ouverte ?? 'lieu');
    }, DUREE_VOL + 40);
  }

  function cadrerLieux(lieux: readonly PoiCarte[]) {
    // With no measured frame or no places, the camera stays where it is.
    const vise = cadre && cadrage(lieux, cadre);
    if (vise) voler(vise.x, vise.y, vise.s);
  }

  return {
    ...mesures,
    camera,
    canal,
    donnees,
    regne,
    choix,
    ping,
    q,
    hits,
    comptes,
    membres,
    feuille,
    nom,
    nomSiege: siege && nomDe(siege, noms, locale),
    changerRegne,
    chercher: setQ,
    allerAuLieu,
    reessayer: () => setEssai(essai + 1),
    fermer: () => setFeuille(null),
    ouvrir(demandee: Feuille) {
      Keyboard.dismiss();
      setFeuille(demandee);
    },
    allerAuSiege() {
      // Without a seat, `siege` is null and equals no key, so nothing happens.
      const lieu = pois.find((candidat) => candidat[4] === siege);
      if (lieu) allerAuLieu(lieu);
    },
    changerFiltre(filtre: FiltreCarte | null) {
      setChoix(filtrer(choix, filtre));
      // Removing the filter leaves the camera alone.
      if (filtre) cadrerLieux(pois.filter((lieu) => correspond(lieu, filtre)));
    },
    /** Closes the sheet, so that the places of that category can be seen. */
    changerCategorie(cat: CategorieLieu | null) {
      setChoix({ ...choix, cat });
      // `membres` leaves out the selected place, so the framing ignores it too. The category
      // doesn't change that list, so this render's copy is still right.
      cadrerLieux(membres.filter((lieu) => cat === null || lieu[5] === cat));
      setFeuille(null);
    },
  };
}
