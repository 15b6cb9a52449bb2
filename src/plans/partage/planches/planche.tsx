import { createElement, type ReactElement, type ReactNode } from 'react';
import { Circle, G, Text, type TextProps } from 'react-native-svg';
import { SITE_PUBLIC } from '@/core/config';
import { useLocale } from '@/i18n/intl';
import { majuscules } from '@/i18n/typographie';
import { LIGNE_DE_BASE } from '@/map/widgets/TexteCarte';
import { F } from '@/ui/theme';
import { BLANC, cerneDe, encreSur, OR } from '../../carte/symboles';
import type { ClePlanche } from '../images';
import { titreDe } from '../texteDiscord';
import { type Sujet, sousPhase } from './contenus';
import { ajuster } from './mesure';

/** A drawing of `W` by `H` units, to be exported at `wpx` by `hpx` pixels. */
export type PlanchePlan = {
  cle: ClePlanche;
  nom: string;
  W: number;
  H: number;
  wpx: number;
  hpx: number;
  contenu: ReactElement;
};

const SIGNATURE = SITE_PUBLIC.replace(/^https?:\/\//, '');

/** Shapes in the order in which they are painted. A board is drawn once: they need no keys. */
export const grouper = (formes: ReactNode[]) => createElement(G, null, ...formes);

type PropsTexte = TextProps & { taille: number; police?: keyof typeof F };

/** In the app's own type: a device's may be so much wider than the estimate that lines leave the board. */
export function TextePlanche({ taille, police = 'xb', ...reste }: PropsTexte) {
  // Cinzel has no Cyrillic
  const sansSerif = police === 'serif' && /[а-яё]/i.test(String(reste.children));
  return <Text fontSize={taille} fontFamily={F[sansSerif ? 'xb' : police]} {...reste} />;
}

/** A heading of a board, in the capitals of the player's language. */
export function TitrePlanche({ texte, ...reste }: PropsTexte & { texte: string }) {
  return <TextePlanche {...reste}>{majuscules(texte, useLocale())}</TextePlanche>;
}

/** A text's baseline and its size. */
type Ligne = { y: number; taille: number };
type PropsEntete = { sujet: Sujet; W: number; marge: number; titre: Ligne; sous: Ligne };

/** The plan's title on a dark ground, and under it the server, the time and the phase. */
export function EntetePlanche({ sujet, W, marge, titre, sous }: PropsEntete) {
  return (
    <>
      <TextePlanche
        x={marge}
        y={titre.y}
        fill={BLANC}
        {...ajuster(titreDe(sujet), titre.taille, W - 2 * marge)}
      />
      <TextePlanche x={marge} {...sous} police="b" fill={OR}>
        {sousPhase(sujet)}
      </TextePlanche>
    </>
  );
}

/** The site's name, which ends at `x`. */
export function Signature(props: PropsTexte) {
  return (
    <TextePlanche police="b" textAnchor="end" fill={BLANC} fillOpacity={0.75} {...props}>
      {SIGNATURE}
    </TextePlanche>
  );
}

type PropsNumero = { x: number; y: number; r: number; n: number; couleur: string; cerne: number };

/** An order's number on its colour. */
export function Numero({ x, y, r, n, couleur, cerne }: PropsNumero) {
  const taille = n > 99 ? 0.85 * r : 1.05 * r;
  return (
    <>
      <Circle cx={x} cy={y} r={r} fill={couleur} stroke={cerneDe(couleur)} strokeWidth={cerne} />
      <TextePlanche
        x={x}
        y={y + LIGNE_DE_BASE * taille}
        taille={taille}
        textAnchor="middle"
        fill={encreSur(couleur)}
      >
        {n}
      </TextePlanche>
    </>
  );
}
