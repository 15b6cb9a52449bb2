import type { Ref } from 'react';
import { PixelRatio } from 'react-native';
import Svg, { G, Image, Rect, Text as SvgText } from 'react-native-svg';
import { SITE_PUBLIC } from '@/core/config';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { ecrireDate } from '../dates';
import { Calques, type Dessin, POLICE } from './Calques';
import { type Forces, pourcent } from './forces';
import { finDuJour } from './historique';

export type SujetAffiche = {
  regne: number;
  serveur: number;
  dessin: Dessin;
  forces: Forces;
  /** Days back of the map shown. */
  jour?: number;
};

const ENCRE = '#1A1712';
/** The width for which margins and type sizes are given. */
const LARGEUR = 1038;
const TETE = 110;
const MARGE = 26;
const RANGEE = 44;
const PISTE = LARGEUR - 2 * MARGE;

/** In pixels: twice the map's own. */
export function tailleAffiche({ dessin: { index }, forces }: SujetAffiche) {
  const k = (2 * index.w) / LARGEUR;
  return {
    k,
    w: 2 * index.w,
    h: Math.round(2 * index.h + (TETE + 90 + RANGEE * forces.factions.length) * k),
  };
}

type Props = { sujet: SujetAffiche; ref: Ref<Svg>; onCarte: () => void };

/** The poster of a server's map. `onCarte` tells that its painted map has loaded. */
export function Affiche({ sujet, ref, onCarte }: Props) {
  const { t, locale } = useT();
  const { regne, serveur, dessin, forces, jour } = sujet;
  const { k, w, h } = tailleAffiche(sujet);
  const date = jour
    ? ecrireDate(finDuJour(jour), 'affichePassee', locale)
    : ecrireDate(Date.now(), 'affiche', locale);
  const pied = TETE + (2 * dessin.index.h) / k;
  return (
    // As many pixels as the file will have, whatever the screen's density
    <Svg ref={ref} width={w / PixelRatio.get()} height={h / PixelRatio.get()} viewBox={`0 0 ${w} ${h}`}>
      <Rect width={w} height={h} fill={ENCRE} />
      <G transform={`translate(0 ${TETE * k}) scale(2)`}>
        <Image
          href={dessin.image}
          width={dessin.index.w}
          height={dessin.index.h}
          preserveAspectRatio="none"
          onLoad={onCarte}
        />
        <Calques dessin={dessin} />
      </G>
      <G transform={`scale(${k})`} fontFamily={POLICE} fontWeight="700" fontSize={20}>
        <SvgText x={MARGE} y={56} fontSize={40} fontWeight="800" fill="#FFFFFF">
          {t('serveurs.n', { n: serveur })}
        </SvgText>
        <SvgText x={MARGE} y={92} fontSize={24} fill="#D9A441">
          {`${t('regne.n', { n: regne })} · ${date}`}
        </SvgText>
        {forces.classees.map(({ id, couleur, part, compte, capitales }, rang) => {
          const y = pied + 34 + RANGEE * rang;
          const detail = t('serveurs.forces.detail', { n: compte, cap: capitales });
          const texte = `${t(`faction.${id}` as Cle)} · ${pourcent(part, locale)} · ${detail}`;
          return (
            <G key={id}>
              <Rect x={MARGE} y={y} width={PISTE} height={26} fill="rgba(255,255,255,.12)" />
              <Rect x={MARGE} y={y} width={PISTE * Math.min(1, part)} height={26} fill={couleur} />
              {/* White alone can't be read on a yellow faction */}
              <SvgText
                x={34}
                y={y + 20}
                stroke={ENCRE}
                strokeOpacity={0.6}
                strokeWidth={3}
                strokeLinejoin="round"
              >
                {texte}
              </SvgText>
              <SvgText x={34} y={y + 20} fill="#FFFFFF">
                {texte}
              </SvgText>
            </G>
          );
        })}
        <SvgText x={LARGEUR - MARGE} y={h / k - 22} textAnchor="end" fill="rgba(255,255,255,.7)">
          {SITE_PUBLIC.replace(/^https?:\/\/|:\d+$/g, '')}
        </SvgText>
      </G>
    </Svg>
  );
}
