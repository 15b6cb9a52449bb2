import { memo, useMemo } from 'react';
import { Circle, G, Rect } from 'react-native-svg';
import { TexteCarte } from '../../map/widgets/TexteCarte';
import type { Brouillon } from '../edition';
import type { Geo } from '../geometrie';
import { enLigne } from '../modele';
import type { PropsPlan } from '../usePlan';
import { DessinOrdre, Numero, Trace } from './DessinOrdre';
import { type Etiquette, type Loupe, poserEtiquettes, poserOrdres, positionsDe } from './scene';
import { BLANC, ENCRE } from './symboles';
import { courbe, segmentsDe } from './traits';

type Props = PropsPlan & {
  /** For the boards: no selection, no drawing in progress, no alliance filter. */
  propre?: boolean;
  /** How much its host magnifies the map: symbols keep their size on screen. */
  zoom?: number;
};

/** The names and the orders of the general map, inside a drawing whose unit is the index pixel. */
export function CalqueGeneral({ ctl, propre = false, zoom = 1 }: Props) {
  const { geo, nom, alliances, groupes } = ctl;
  const { els, equipes } = ctl.p;
  const s = 1 / Math.max(1, zoom);
  const brouillon = !propre && ctl.niveau === 'general' ? ctl.brouillon : null;
  const choisi = propre ? null : ctl.choisi;
  const recents = propre ? null : ctl.recents;
  const attenue = propre ? ctl.attenuesPropre : ctl.attenues;

  // As a text, so that the names stay as they are while no other territory is used
  const utilises = useMemo(
    () => [...new Set([...els.flatMap(({ pts }) => pts), ...(brouillon?.pts ?? [])])].sort().join(),
    [els, brouillon],
  );
  const etiquettes = useMemo(
    () => (geo ? poserEtiquettes(geo.carte, new Set(utilises.split(',').map(Number)), nom, s) : []),
    [geo, utilises, nom, s],
  );
  const noms = useMemo(
    () => (
      <G>
        {etiquettes.map((etiquette) => (
          <Nom key={etiquette.i} {...etiquette} s={s} />
        ))}
      </G>
    ),
    [etiquettes, s],
  );
  const ordres = useMemo(() => {
    if (!geo) return null;
    const sujet = { geo, els, equipes, alliances, groupes, choisi, recents, attenue };
    const { dessins, loupes } = poserOrdres(sujet, etiquettes, s);
    return (
      <G>
        {dessins.map(({ id, numero, rond, ...dessin }) => (
          <DessinOrdre key={id} {...dessin} s={s} />
        ))}
        {loupes.map((loupe) => (
          <Annonce key={loupe.groupe} {...loupe} s={s} />
        ))}
        {/* over all else: a number that a later arrow crosses must still be read */}
        {dessins.map(({ id, numero, col, pale, fort, rond: { centre, r, points } }) => (
          <Numero
            key={id}
            {...{ numero, col, pale, fort, r, s }}
            x={centre[0]}
            y={centre[1]}
            points={points.join(' ')}
          />
        ))}
      </G>
    );
  }, [geo, els, equipes, alliances, groupes, choisi, recents, attenue, etiquettes, s]);

  if (!geo) return null;
  return (
    <>
      {noms}
      {ordres}
      {brouillon && enLigne(brouillon.k) && <Esquisse geo={geo} brouillon={brouillon} s={s} />}
    </>
  );
}

const Nom = memo(function Nom({ label, x, y, taille, fort, tw, s }: Etiquette & { s: number }) {
  const couleur = fort ? ENCRE : '#4A443A';
  return (
    <TexteCarte
      x={x}
      y={y}
      texte={label}
      taille={taille}
      gras={fort}
      couleur={couleur}
      largeur={tw}
      halo={3 * s}
    />
  );
});

function Annonce({ centre: [x, y], lw, txt, s }: Loupe & { s: number }) {
  return (
    <>
      <Rect
        x={x - lw / 2}
        y={y - 10 * s}
        width={lw}
        height={20 * s}
        rx={10 * s}
        fill={ENCRE}
        stroke={BLANC}
        strokeWidth={1.6 * s}
      />
      <TexteCarte x={x} y={y + 0.5 * s} texte={txt} taille={12.5 * s} couleur={BLANC} />
    </>
  );
}

function Esquisse({ geo, brouillon, s }: { geo: Geo; brouillon: Brouillon; s: number }) {
  const positions = positionsDe(geo, brouillon.pts);
  const trace = courbe(segmentsDe(positions), s, true);
  return (
    <G>
      {trace && <Trace trace={trace} col={ENCRE} act="defense" fort halo={null} s={s} />}
      {positions.map(([x, y], rang) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a route may pass a point twice
        <G key={rang}>
          <Circle cx={x} cy={y} r={8} fill={ENCRE} stroke={BLANC} strokeWidth={2} />
          <TexteCarte x={x} y={y + 0.5} texte={rang || '▶'} taille={9} couleur={BLANC} />
        </G>
      ))}
    </G>
  );
}
