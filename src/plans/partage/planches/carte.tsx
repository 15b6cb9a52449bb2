import { Circle, G, Rect, TSpan } from 'react-native-svg';
import { PlanGeneralSvg } from '../../carte/PlanGeneralSvg';
import { BLANC, ENCRE, OR } from '../../carte/symboles';
import { type NumeroLegende, numerosLegende } from '../../listes';
import type { Controleur } from '../../usePlan';
import { legende } from './contenus';
import { abreger, enRangees, mes } from './mesure';
import {
  EntetePlanche,
  grouper,
  Numero,
  type PlanchePlan,
  Signature,
  TextePlanche,
  TitrePlanche,
} from './planche';

const ECHELLE = 3;
/** Names and symbols are smaller than on a phone's page, or they would hide each other; more so with many orders. */
const ZOOM = { leger: 1.35, charge: 1.8 };
const TETE = 180;
const MARGE = 42;
/** The height of a numbered order, and of a row of the legend. */
const PAS = 99;
const RANGEE = 66;
/** Under the map, for the orders that find no room beside it. */
const COLONNES = 3;

function ordre({ n, color, emoji, label, qui }: NumeroLegende, x: number, y: number, largeur: number) {
  // Long names give way, the time never
  const [, porteurs = '', heure = ''] = /^(.*?)((?: · )?\d\d:\d\d UTC)?$/s.exec(qui) ?? [];
  return (
    <>
      <Numero x={x + 27} y={y} r={25.5} n={n} couleur={color} cerne={3.75} />
      <TextePlanche x={x + 72} y={y + (qui ? -1.62 : 11.88)} taille={33} police="b" fill={BLANC}>
        {abreger(`${emoji} ${label}`, 33, largeur)}
      </TextePlanche>
      {!!qui && (
        <TextePlanche x={x + 72} y={y + 31.68} taille={25.5} police="sb" fill={BLANC} fillOpacity={0.65}>
          {abreger(porteurs, 25.5, largeur - mes(heure, 25.5)) + heure}
        </TextePlanche>
      )}
    </>
  );
}

/** The numbered orders, beside a map of `M` by `N`. `sous` is the height that they take under it. */
function numeros(ctl: Controleur, M: number, N: number) {
  const tous = numerosLegende(ctl, 'general');
  if (tous.length === 0) return { colonne: 0, sous: 0, dessin: null };
  const colonne = Math.round(0.46 * M);
  const aCote = Math.floor((N - 144) / PAS);
  const rangees = Math.ceil(Math.max(0, tous.length - aCote) / COLONNES);
  const dessin = grouper([
    <TitrePlanche
      key="titre"
      x={M + 45}
      y={258}
      taille={33}
      fill={OR}
      texte={ctl.t('plans.legende.numeros')}
    />,
    ...tous.map((numero, rang) => {
      if (rang < aCote) return ordre(numero, M + 45, 354 + PAS * rang, colonne - 135);
      const x = MARGE + (Math.floor((rang - aCote) / rangees) * (M + 45 - MARGE)) / (COLONNES - 1);
      return ordre(numero, x, TETE + N + 84 + PAS * ((rang - aCote) % rangees), colonne - 135);
    }),
  ]);
  return { colonne, sous: rangees && 54 + PAS * rangees, dessin };
}

function alliances(ctl: Controleur, W: number, haut: number) {
  const place = W - 2 * MARGE;
  const entrees = enRangees(
    legende(ctl).map(({ tag, name, color }) => {
      const nom = abreger(name, 36, place - 60 - mes('[XXXXXX] ', 36));
      return { tag, nom, color, largeur: 81 + mes(`[${tag}] ${nom}`.trim(), 36) };
    }),
    place,
  );
  const derniere = entrees.at(-1);
  if (!derniere) return { hauteur: 0, dessin: null };
  const dessin = (
    <>
      <TitrePlanche x={MARGE} y={haut + 57} taille={30} fill={OR} texte={ctl.t('plans.legende')} />
      {entrees.map(({ tag, nom, color, x, rangee }) => (
        <G key={`${x} ${rangee}`} transform={`translate(${MARGE + x} ${haut + 111 + RANGEE * rangee})`}>
          <Circle cx={15} r={15} fill={color} stroke={BLANC} strokeWidth={3} />
          <TextePlanche x={42} y={12.96} taille={36} police="b" fill={BLANC}>
            {`[${tag}]`}
            <TSpan dx={10} fillOpacity={0.7}>
              {nom}
            </TSpan>
          </TextePlanche>
        </G>
      ))}
    </>
  );
  return { hauteur: 87 + RANGEE * (derniere.rangee + 1), dessin };
}

/** The plan on the kingdom, with its numbers and its legend. `onPret` tells that the map's background shows. */
export function plancheCarte(ctl: Controleur, onPret: () => void): PlanchePlan | null {
  if (!ctl.carte || !ctl.index) return null;
  const [M, N] = [ECHELLE * ctl.carte.w, ECHELLE * ctl.carte.h];
  const ordres = numeros(ctl, M, N);
  const W = M + ordres.colonne;
  const pied = alliances(ctl, W, TETE + N + ordres.sous);
  const H = TETE + N + ordres.sous + pied.hauteur + 69;
  const contenu = (
    <>
      <Rect width={W} height={H} fill={ENCRE} />
      <G transform={`translate(0 ${TETE}) scale(${ECHELLE})`}>
        <PlanGeneralSvg ctl={ctl} propre zoom={ordres.sous ? ZOOM.charge : ZOOM.leger} onPret={onPret} />
      </G>
      {ordres.dessin}
      {pied.dessin}
      <EntetePlanche
        sujet={ctl}
        W={W}
        marge={MARGE}
        titre={{ y: 90, taille: 66 }}
        sous={{ y: 150, taille: 39 }}
      />
      <Signature x={W - 36} y={H - 22.5} taille={33} />
    </>
  );
  return { cle: 'carte', nom: ctl.t('plans.imageCarte'), W, H, wpx: W, hpx: H, contenu };
}
