import type { ReactNode } from 'react';
import { Circle, G, Rect, TSpan } from 'react-native-svg';
import { deuxPoints } from '@/i18n/typographie';
import { F } from '@/ui/theme';
import { cerneDe, ENCRE, encreSur } from '../../carte/symboles';
import { equipesNommees } from '../../listes';
import { lignesOrdres, type Sujet } from './contenus';
import { abreger, enLignes, enRangees, mes } from './mesure';
import {
  EntetePlanche,
  grouper,
  Numero,
  type PlanchePlan,
  Signature,
  TextePlanche,
  TitrePlanche,
} from './planche';

const W = 1080;
const MARGE = 56;
const LARGEUR = W - 2 * MARGE;
/** Where a text begins beside its disc, and the width left to it. */
const RETRAIT = 114;
const TEXTE = W - MARGE - RETRAIT;
const LIGNE = 42;
const PAPIER = '#F6F1E7';
const GRIS = '#4A443A';

/** Drawn from its own top, at 0. */
type Bloc = { hauteur: number; dessin?: ReactNode };

const lignesEn = (lignes: string[], x: number, y: number, fill: string, taille = 29) =>
  grouper(
    lignes.map((ligne, rang) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: lines may be alike, and never move
      <TextePlanche key={rang} x={x} y={y + LIGNE * rang} taille={taille} police="m" fill={fill}>
        {ligne}
      </TextePlanche>
    )),
  );

const section = (titre: string, hauteur = 40): Bloc => ({
  hauteur,
  dessin: <TitrePlanche x={MARGE} y={22} taille={22} fill="#9A6B1F" texte={titre} />,
});

function consignes({ p, t }: Sujet): Bloc[] {
  if (!p.body.trim()) return [];
  const lignes = enLignes(p.body.trim(), 30, LARGEUR);
  return [
    section(t('plans.instructions'), 34),
    { hauteur: LIGNE * lignes.length + 24, dessin: lignesEn(lignes, MARGE, 30, ENCRE, 30) },
  ];
}

function equipe(
  { tag, nom, joueurs, color }: ReturnType<typeof equipesNommees>[number],
  locale: string,
): Bloc {
  const label = abreger(`[${tag}] ${nom}`, 29, TEXTE - 24);
  const [premiere = '', ...suite] = enLignes(joueurs, 29, TEXTE, TEXTE - mes(label, 29) - 30);
  const dessin = (
    <>
      <Circle cx={76} cy={28} r={18} fill={color} stroke={cerneDe(color)} strokeWidth={3} />
      <TextePlanche x={RETRAIT} y={38} taille={29} fill={ENCRE}>
        {label}
        {!!joueurs && (
          <TSpan fontFamily={F.m} fill={GRIS}>
            {deuxPoints('', premiere, locale)}
          </TSpan>
        )}
      </TextePlanche>
      {lignesEn(suite, RETRAIT, 38 + LIGNE, GRIS)}
    </>
  );
  return { hauteur: 14 + LIGNE * (1 + suite.length), dessin };
}

const bandeau = ({ texte, color }: { texte: string; color: string }): Bloc => ({
  hauteur: 66,
  dessin: (
    <>
      <Rect x={MARGE} y={14} width={LARGEUR} height={46} rx={12} fill={color} stroke="rgba(26,23,18,.12)" />
      <TextePlanche x={74} y={47} taille={27} fill={encreSur(color)}>
        {abreger(texte, 27, LARGEUR - 36)}
      </TextePlanche>
    </>
  ),
});

function ordre({ n, couleur, tags, texte }: ReturnType<typeof lignesOrdres>[number]): Bloc {
  const pilules = enRangees(
    tags.map(({ tag, color }) => {
      const label = abreger(`[${tag}]`, 26, TEXTE - 28);
      return { label, color, largeur: mes(label, 26) + 28 };
    }),
    TEXTE,
  );
  // The text goes on after the last pill, or under it when little room is left
  const { x = 0, largeur = 0, rangee = 0 } = pilules.at(-1) ?? {};
  const pris = x + largeur && x + largeur + 4;
  const [premiere = '', ...suite] = enLignes(texte, 29, TEXTE, TEXTE - pris < 200 ? 0 : TEXTE - pris);
  const hauteur = 18 + LIGNE * (rangee + 1 + suite.length);
  const dessin = (
    <>
      <Numero x={78} y={30} r={22} n={n} couleur={couleur} cerne={2} />
      {pilules.map((pilule) => (
        <G
          key={`${pilule.x} ${pilule.rangee}`}
          transform={`translate(${RETRAIT + pilule.x} ${LIGNE * pilule.rangee})`}
        >
          <Rect
            y={12}
            width={pilule.largeur - 8}
            height={38}
            rx={19}
            fill={pilule.color}
            stroke="rgba(26,23,18,.12)"
          />
          <TextePlanche
            x={pilule.largeur / 2 - 4}
            y={40}
            taille={26}
            textAnchor="middle"
            fill={encreSur(pilule.color)}
          >
            {pilule.label}
          </TextePlanche>
        </G>
      ))}
      {lignesEn([premiere], RETRAIT + pris, 40 + LIGNE * rangee, ENCRE)}
      {lignesEn(suite, RETRAIT, 40 + LIGNE * (rangee + 1), ENCRE)}
      <Rect x={MARGE} y={hauteur - 1} width={LARGEUR} height={2} fill="rgba(26,23,18,.08)" />
    </>
  );
  return { hauteur, dessin };
}

/** The instructions, the teams and every order as a numbered line. */
export function plancheOrdres(sujet: Sujet): PlanchePlan | null {
  const { p, t } = sujet;
  if (p.els.length === 0) return null;
  const equipes = equipesNommees(sujet).map((nommee) => equipe(nommee, sujet.locale));
  const blocs = [
    ...consignes(sujet),
    ...(equipes.length > 0 ? [section(t('plans.equipes.titre')), ...equipes, { hauteur: 20 }] : []),
    section(t('plans.ordres', { n: p.els.length })),
    ...lignesOrdres(sujet).flatMap((ligne) => [
      ...(ligne.entete ? [bandeau(ligne.entete)] : []),
      ordre(ligne),
    ]),
  ];
  let y = 198;
  const corps = blocs.map(({ hauteur, dessin }: Bloc) => {
    y += hauteur;
    return (
      <G key={y} transform={`translate(0 ${y - hauteur})`}>
        {dessin}
      </G>
    );
  });
  const H = y + 80;
  const contenu = (
    <>
      <Rect width={W} height={H} fill={PAPIER} />
      <Rect width={W} height={170} fill={ENCRE} />
      <EntetePlanche
        sujet={sujet}
        W={W}
        marge={MARGE}
        titre={{ y: 84, taille: 52 }}
        sous={{ y: 132, taille: 30 }}
      />
      {corps}
      <Rect y={H - 60} width={W} height={60} fill={ENCRE} />
      <Signature x={1050} y={H - 21} taille={24} />
    </>
  );
  return { cle: 'ordres', nom: t('plans.imageOrdres'), W, H, wpx: W, hpx: H, contenu };
}
