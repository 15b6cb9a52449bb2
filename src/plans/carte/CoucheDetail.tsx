/*
 * Draws the open territories in layers, from the tiles up to the order marks. Two kinds of scale
 * meet here: `vue.s`, a plain number, decides what is in view and how thick the lines are, while
 * the shared `s` keeps the marks at a constant size between two views. Borders and order lines go
 * into one drawing in index pixels, cut to the view; seats, places and points are views anchored
 * in the world. The memoised parts count on stable props, so what does not depend on the view is
 * computed apart from it.
 */
import { memo, useMemo } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Svg, { G, Path } from 'react-native-svg';
import type { IndexTerritoires } from '@/map/imagerie/territoires';
import { aspectIcone, type IconesCarte, nivColor } from '@/map/lieux';
import { Ancre, type StyleAncre, useContreEchelle } from '@/map/widgets/Ancre';
import { IconeLieu } from '@/map/widgets/IconeLieu';
import { Tuiles } from '@/map/widgets/Tuiles';
import { TexteCarte } from '../../map/widgets/TexteCarte';
import { type Geo, type LieuCarte, MX, MY } from '../geometrie';
import { enLigne, estLibre, libreVersImage } from '../modele';
import { couleurOrdre } from '../ordres';
import type { PropsPlan } from '../usePlan';
import { largeurLieu, largeurSiege, lieuxMontres, utilisesDe } from './detail';
import { Fenetre, fenetreDe, placeIndex, type Vue } from './Fenetre';
import { Cercle, Jeton, LigneOrdre, MarquesOrdre } from './MarquesOrdre';
import { Peinture } from './Peinture';
import { ENCRE, ICONE_LIEU, iconeSiege, largeurTexte } from './symboles';
import { frontieres, peindreVoile } from './voile';

/** In a larger box, in index pixels, the thin borders would cost more than they tell. */
const BORDS_FINS = 120_000;

type Props = PropsPlan & {
  geo: Geo;
  index: IndexTerritoires;
  vue: Vue;
  /** The live scale: marks keep their size during a pinch, while the rest waits for the next view. */
  s: SharedValue<number>;
};

/** The open territories from close by, in world units. */
export function CoucheDetail({ ctl, geo, index, vue, s }: Props) {
  const { p, ouverts, teintes, brouillon, icones } = ctl;
  // Painted from the index, the open territories and their tints alone, so moving the view does
  // not paint it again.
  const voile = useMemo(() => peindreVoile(index, ouverts, teintes), [index, ouverts, teintes]);
  const place = useMemo(() => placeIndex(index), [index]);
  const boite = fenetreDe(vue, index);
  // Length of a screen pixel in index pixels, each of which spans 4 world units. At s = 0.5 an
  // index pixel covers 2 screen pixels, so px = 0.5, and a stroke of 5 * px comes out 5 screen
  // pixels wide.
  const px = 1 / (4 * vue.s);
  const contreSieges = useContreEchelle(s);
  const contreLieux = useContreEchelle(s);

  const detail = { geo, ouverts, els: p.els, brouillon };
  const utilises = utilisesDe(detail);
  // The largest of the four overshoots past the view's edges, negative inside, brought to screen
  // pixels. The margin keeps marks whose centre has left but whose body still shows: 100 units
  // outside at s = 0.5 makes 50, within the 80 of a seat but beyond the 40 of a place.
  const enVue = (x: number, y: number, marge: number) =>
    Math.max(vue.x0 - MX(x), MX(x) - vue.x1, vue.y0 - MY(y), MY(y) - vue.y1) * vue.s <= marge;

  // The number is the order's rank in the whole list, so orders that get no line or no marks below
  // still count. Without `d` an order is faded, is never drawn strong and shows neither rings nor
  // number.
  const ordres = p.els.map((ordre, rang) => {
    const [vif, pale] = ordre.d ? [1, 0.25] : [0.3, 0.12];
    const col = couleurOrdre(ordre, ctl.alliances, p.equipes);
    const fort = !!ordre.d && ordre.id === ctl.choisi;
    return {
      ordre,
      numero: rang + 1,
      sujet: { geo, pts: ordre.pts, col, fort, opacite: ctl.attenues(ordre) ? pale : vif },
    };
  });
  const esquisse = brouillon && { geo, pts: brouillon.pts, col: ENCRE, fort: true, opacite: 1 };

  // Later children lie over earlier ones: the veil covers the tiles, lines run under the seats,
  // and the marks of the draft come last, above those of the orders.
  return (
    <>
      <Tuiles vue={vue} finesse={Math.min(2, PixelRatio.get())} />
      <Peinture uri={voile} place={place} />
      <Fenetre boite={boite} s={vue.s}>
        <Bords index={index} ouverts={ouverts} {...boite} px={px} />
        {ordres.map(
          ({ ordre: { id, k, d, act }, sujet }) =>
            enLigne(k) && <LigneOrdre key={id} {...sujet} tirets={!!d && act === 'defense'} px={px} />,
        )}
        {esquisse && enLigne(brouillon.k) && <LigneOrdre {...esquisse} tirets px={px} />}
      </Fenetre>
      {geo.carte.territoires.map(
        ({ i, x, y, niv }) =>
          enVue(x, y, 80) && (
            <Siege
              key={i}
              {...{ x, y, niv, icones }}
              nom={ctl.nom(i)}
              ouvert={ouverts.includes(i)}
              utilise={utilises.has(i)}
              contre={contreSieges}
            />
          ),
      )}
      {lieuxMontres(detail, utilises).map(
        (lieu) =>
          enVue(lieu[1], lieu[2], 40) && (
            <Lieu key={lieu[0]} lieu={lieu} icones={icones} contre={contreLieux} />
          ),
      )}
      {[...utilises].filter(estLibre).map((point) => {
        // `utilises` is a set, so a point shared by several orders is drawn once and can serve as
        // the key.
        const [x, y] = libreVersImage(point);
        return enVue(x, y, 40) && <PointLibre key={point} x={x} y={y} contre={contreLieux} />;
      })}
      {ordres.map(
        ({ ordre: { id, k, d }, numero, sujet }) =>
          d && <MarquesOrdre key={id} {...sujet} k={k} numero={numero} s={s} />,
      )}
      {esquisse && <MarquesOrdre {...esquisse} k={brouillon.k} numero={null} s={s} />}
    </>
  );
}

/**
 * The box comes as four numbers and not as an object, because `fenetreDe` builds a new object at
 * each render and would defeat the memo.
 */
type PropsBords = Omit<Vue, 's'> & { index: IndexTerritoires; ouverts: number[]; px: number };

const Bords = memo(function Bords({ index, ouverts, px, x0, y0, x1, y1 }: PropsBords) {
  // Thin borders are asked for up to the limit included: a box of 400 by 300 still has them. `px`
  // is no dependency, as it changes the stroke widths and not the paths.
  const { fort, fin } = useMemo(
    () => frontieres(index, ouverts, { x0, y0, x1, y1 }, (x1 - x0) * (y1 - y0) <= BORDS_FINS),
    [index, ouverts, x0, y0, x1, y1],
  );
  // The strong border is drawn twice, white at 5 pixels and then ink at 2.5, which leaves a white
  // rim of 1.25 on each side.
  return (
    <G fill="none" strokeLinecap="round">
      <Path d={fin} fill="none" stroke="rgba(255,248,230,.75)" strokeWidth={1.2 * px} />
      <Path d={fort} fill="none" stroke="rgba(255,255,255,.9)" strokeWidth={5 * px} />
      <Path d={fort} fill="none" stroke={ENCRE} strokeWidth={2.5 * px} />
    </G>
  );
});

type Pose = { x: number; y: number; contre: StyleAncre };
type PropsSiege = Pose & {
  niv?: number;
  nom: string;
  ouvert: boolean;
  utilise: boolean;
  icones: IconesCarte;
};

const Siege = memo(function Siege({ x, y, niv, nom, ouvert, utilise, icones, contre }: PropsSiege) {
  const [icone, largeur] = [iconeSiege(niv), largeurSiege(ouvert)];
  // A level that is zero or absent leaves the name alone.
  const texte = niv ? `${niv}·${nom}` : nom;
  const taille = ouvert ? 13 : 11.5;
  const tw = largeurTexte(texte, taille, ouvert);
  // Room for the halo of 3.5 around the text: 6 pixels at each end, and a height of 23 for size 13
  // or 20 for size 11.5.
  const [w, h] = [tw + 12, Math.ceil(1.7 * taille)];
  return (
    <Ancre x={MX(x)} y={MY(y)} style={[contre, !ouvert && !utilise && styles.lointain]}>
      <IconeLieu icone={icone} largeur={largeur} aspect={aspectIcone(icone, icones)} />
      <Svg width={w} height={h} style={{ position: 'absolute', left: -w / 2, top: 0.45 * largeur - h / 2 }}>
        <TexteCarte
          x={w / 2}
          y={h / 2}
          {...{ texte, taille }}
          gras={ouvert}
          couleur={ouvert ? ENCRE : '#6B6457'}
          largeur={tw}
          halo={3.5}
        />
      </Svg>
    </Ancre>
  );
});

const Lieu = memo(function Lieu({
  lieu,
  icones,
  contre,
}: {
  lieu: LieuCarte;
  icones: IconesCarte;
  contre: StyleAncre;
}) {
  const [, x, y, categorie, niveau] = lieu;
  // A category without an icon of its own falls back to the town.
  const [icone, largeur] = [ICONE_LIEU[categorie] ?? 'Town', largeurLieu(lieu)];
  return (
    <Ancre x={MX(x)} y={MY(y)} style={contre}>
      <IconeLieu icone={icone} largeur={largeur} aspect={aspectIcone(icone, icones)} />
      {niveau > 0 && (
        <Jeton
          cx={0.42 * largeur}
          cy={-0.55 * largeur}
          r={7.6}
          fond={nivColor(niveau)}
          bord={1.3}
          texte={niveau}
          taille={9.5}
        />
      )}
    </Ancre>
  );
});

const PointLibre = memo(function PointLibre({ x, y, contre }: Pose) {
  // The second circle is a full dot: its side is 2 * 1.5 + 3 = 6, and a border of 3 fills it to
  // the centre.
  return (
    <Ancre x={MX(x)} y={MY(y)} style={contre}>
      <Cercle r={9} w={2.5} couleur={ENCRE} fond="rgba(255,255,255,.95)" />
      <Cercle r={1.5} w={3} couleur={ENCRE} />
    </Ancre>
  );
});

const styles = StyleSheet.create({ lointain: { opacity: 0.55 } });
