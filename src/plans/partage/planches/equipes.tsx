/*
 * Draws the order of battle as one tall SVG, from the armies that `bataille` gives. Each piece is
 * drawn around its own origin, then placed by `poser`, which moves a running height down the page.
 * The total height is known only once the last piece is placed, so the body is built before the
 * background and the frame that need it. Heights come from `hauteurDe`, which both the card and
 * the layout use.
 */
import type { ReactNode } from 'react';
import { Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { couper } from '@/core/texte';
import { useLocale } from '@/i18n/intl';
import { majuscules } from '@/i18n/typographie';
import { clairCol, ENCRE, largeurTexte, OR } from '../../carte/symboles';
import { sousTitre, titreDe } from '../texteDiscord';
import { bataille, type Sujet } from './contenus';
import { Decor } from './Decor';
import { abreger, ajuster } from './mesure';
import { type PlanchePlan, Signature, TextePlanche, TitrePlanche } from './planche';

/**
 * The width in drawing units. The content runs from 60 to 1020, and those bounds are written out
 * in the shapes below.
 */
const W = 1080;
const CREME = '#F6EAD2';
const LISERE = 'rgba(255,240,210,.85)';
/** The opacity and the width of the three strokes that make a card glow. */
const HALOS = [
  [0.05, 26],
  [0.08, 14],
  [0.12, 6],
];
/** The serif type writes in capitals, which are wider than the estimate. */
const CAPITALES = 1.12;

type Armee = NonNullable<ReturnType<typeof bataille>>[number];
type Equipe = Armee['equipes'][number];

/**
 * Dark ink on a light colour, cream on the others, so that text stays legible on a colour chosen
 * by the players.
 */
const sur = (couleur: string) => (clairCol(couleur) ? ENCRE : '#FFF8EA');
/**
 * Three players to a row of 40: seven take three rows, hence 216. An empty team still has one row,
 * 136 in all, for its dash.
 */
const hauteurDe = ({ joueurs }: Equipe) => 96 + 40 * Math.max(1, Math.ceil(joueurs.length / 3));

/**
 * Its fill refers to the gradient `filet`, which the board defines once for all these lines.
 */
function Filet() {
  return (
    <>
      <Rect x={60} y={-0.75} width={960} height={1.5} fill="url(#filet)" />
      <Path d="M540 -7.07L547.07 0L540 7.07L532.93 0z" fill={OR} />
    </>
  );
}

function Blason({ tag, name, color }: Armee) {
  // The shield has room for a short form of the tag; the full one is written beside it.
  const sigle = couper(tag, 4);
  return (
    <>
      <Path
        d="M64 -16H108V9.3Q108 25.8 86 33.5Q64 25.8 64 9.3z"
        fill={color}
        stroke={LISERE}
        strokeWidth={1.6}
      />
      <TextePlanche x={86} y={12} textAnchor="middle" fill={sur(color)} {...ajuster(sigle, 14, 40)} />
      <TextePlanche
        x={126}
        y={18}
        police="serif"
        fill={CREME}
        {...ajuster(`[${tag}]\u00a0 ${name ?? ''}`.trim(), 36, 894 / CAPITALES)}
      />
    </>
  );
}

/**
 * `id` names the ribbon's gradient and must differ from card to card, or ribbons would refer to
 * the same name and could take another team's colour.
 */
function Carte({ id, equipe }: { id: string; equipe: Equipe }) {
  const { color, joueurs, chef } = equipe;
  // Shared by the three halos and the frame itself, so that they stay aligned.
  const cadre = { x: 60, width: 960, height: hauteurDe(equipe), rx: 14, stroke: color };
  const nom = majuscules(equipe.nom, useLocale());
  const longueur = largeurTexte(nom, 30, true) * CAPITALES;
  // The ribbon leaves 90 around the name, up to 920. A name of 200 gets a ribbon of 290 and keeps
  // its length; one of 900 gets 920 and is tightened to 876, which ends at 958, just where the
  // ribbon's notch begins.
  const ruban = Math.min(920, longueur + 90);
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={14} x2={0} y2={62}>
          <Stop offset={0} stopColor={color} />
          <Stop offset={1} stopColor={color} stopOpacity={0.8} />
        </LinearGradient>
      </Defs>
      {HALOS.map(([opacite, largeur]) => (
        <Rect key={largeur} {...cadre} fill="none" strokeOpacity={opacite} strokeWidth={largeur} />
      ))}
      <Rect {...cadre} fill="rgba(255,255,255,.035)" strokeWidth={2} />
      <Path
        d={`M50 14H${60 + ruban}l-22 24l22 24H50z`}
        fill={`url(#${id})`}
        stroke="rgba(255,240,210,.7)"
        strokeWidth={1.5}
      />
      <Path d="M50 62L60 72V62z" fill="rgba(0,0,0,.45)" />
      <TextePlanche
        x={82}
        y={49}
        taille={30}
        police="serif"
        fill={sur(color)}
        textLength={Math.min(longueur, ruban - 44)}
        lengthAdjust="spacing"
      >
        {nom}
      </TextePlanche>
      {joueurs.length === 0 && (
        <TextePlanche x={92} y={104} taille={22} police="m" fill={CREME} fillOpacity={0.45}>
          —
        </TextePlanche>
      )}
      {joueurs.map((joueur, rang) => {
        // Players fill the rows from left to right: the fifth, at rank 4, stands in the second
        // column of the second row, at 396 and 144.
        const place = `translate(${92 + 304 * (rang % 3)} ${104 + 40 * Math.floor(rang / 3)})`;
        // The leader is recognised by name, and has a crown where the others have a shield.
        const meneur = joueur === chef;
        return (
          <G key={place} transform={place}>
            {meneur ? (
              <TextePlanche x={9} y={-1} taille={22} textAnchor="middle">
                👑
              </TextePlanche>
            ) : (
              <Path
                d="M1 -18H17V-8.8Q17 -2.8 9 0Q1 -2.8 1 -8.8z"
                fill={color}
                stroke={LISERE}
                strokeWidth={1.6}
              />
            )}
            <TextePlanche x={28} taille={25} police={meneur ? 'xb' : 'sb'} fill={meneur ? '#F2C76B' : CREME}>
              {abreger(joueur, 25, 264)}
            </TextePlanche>
          </G>
        );
      })}
    </>
  );
}

/** The order of battle: every alliance with its teams and their players. */
export function plancheEquipes(sujet: Sujet): PlanchePlan | null {
  // Null while no team has a player: there is then no board to offer.
  const armees = bataille(sujet);
  if (!armees) return null;
  const nom = sujet.t('plans.equipes.bataille');

  // The first free height under the title and subtitle. One alliance with a single team of three
  // players brings it from 212 to 524, for a board 574 high.
  let y = 212;
  const corps: ReactNode[] = [];
  // Draws at the current height, then moves past the piece. The calls must therefore follow the
  // order on the page, and as heights are positive, `y` is a unique key.
  function poser(dessin: ReactNode, hauteur: number) {
    corps.push(
      <G key={y} transform={`translate(0 ${y})`}>
        {dessin}
      </G>,
    );
    y += hauteur;
  }
  poser(<Filet />, 40);
  for (const armee of armees) {
    poser(<Blason {...armee} />, 56);
    // The id is read before `poser` moves `y`, so each card gets its own. The 22 added is the gap
    // under the card.
    for (const equipe of armee.equipes)
      poser(<Carte id={`ruban${y}`} equipe={equipe} />, hauteurDe(equipe) + 22);
    y += 18;
    poser(<Filet />, 40);
  }
  // Leaves room under the last line for the signature and the double frame.
  const H = y + 50;

  const contenu = (
    <>
      <Defs>
        <LinearGradient id="filet" gradientUnits="userSpaceOnUse" x1={60} y1={0} x2={1020} y2={0}>
          <Stop offset={0} stopColor={OR} stopOpacity={0} />
          <Stop offset={0.5} stopColor={OR} stopOpacity={0.9} />
          <Stop offset={1} stopColor={OR} stopOpacity={0} />
        </LinearGradient>
        <LinearGradient id="dorure" gradientUnits="userSpaceOnUse" x1={0} y1={82} x2={0} y2={142}>
          <Stop offset={0} stopColor="#FFE7B0" />
          <Stop offset={1} stopColor="#C98F2E" />
        </LinearGradient>
      </Defs>
      <Decor W={W} H={H} />
      <TitrePlanche
        x={540}
        y={72}
        taille={26}
        police="serif"
        textAnchor="middle"
        fill={OR}
        texte={`⚔\u00a0 ${nom}\u00a0 ⚔`}
      />
      <TextePlanche
        x={540}
        y={134}
        police="serif"
        textAnchor="middle"
        fill="url(#dorure)"
        {...ajuster(titreDe(sujet), 54, 960 / CAPITALES)}
      />
      <TextePlanche
        x={540}
        y={176}
        taille={24}
        police="sb"
        textAnchor="middle"
        fill={CREME}
        fillOpacity={0.75}
      >
        {sousTitre(sujet)}
      </TextePlanche>
      {corps}
      <Signature x={1020} y={y + 6} taille={20} fill={OR} fillOpacity={0.8} />
    </>
  );
  // The image has two pixels for each drawing unit, so it is 2160 wide.
  return { cle: 'equipes', nom, W, H, wpx: 2 * W, hpx: 2 * H, contenu };
}
