import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { borne, type VueCarte } from '../camera';
import { aspectIcone, type IconesCarte, iconSize, type PoiCarte, type RegionsCarte } from '../lieux';
import type { Choix, NomLieu } from '../selection';
import { Ancre, type StyleAncre } from '../widgets/Ancre';
import { Dense } from './Dense';
import { Lots } from './Lots';
import { Marqueur, MarqueurRetenu } from './Marqueur';
import { classer, SEUIL_DENSE } from './scene';
import { TexteCerne } from './TexteCerne';

type PropsLibelle = { lieu: PoiCarte; texte: string; taille: number; style: StyleAncre };

const Libelle = memo(function Libelle({ lieu, texte, taille, style }: PropsLibelle) {
  return (
    <Ancre x={lieu[0]} y={lieu[1]} style={style}>
      <TexteCerne
        texte={texte}
        taille={taille}
        graisse="700"
        couleur={lieu[5] === 'capital' ? '#FFF7E4' : '#E9E2D0'}
        cerne="rgba(16,14,10,.92)"
        epaisseur={3.5}
        ligne={0.95 * taille}
      />
    </Ancre>
  );
});

const tailleLibelle = (lieu: PoiCarte, s: number) =>
  Math.round(lieu[5] === 'capital' ? borne(15 * s ** 0.3, 13, 21) : borne(11 * s ** 0.3, 11, 15));

type Props = {
  vue: VueCarte;
  pois: readonly PoiCarte[];
  icones: IconesCarte | null;
  regions: RegionsCarte | null;
  choix: Choix;
  nomDe: NomLieu;
  s: SharedValue<number>;
  contre: StyleAncre;
};

/** The markers, over them the matches of the filter, over all the names. */
export const Lieux = memo(function Lieux({ vue, pois, icones, regions, choix, nomDe, s, contre }: Props) {
  const { ordinaires, retenus, libelles, plusieurs, chiffre } = classer(vue, pois, regions, choix);
  const mesures = (lieu: PoiCarte) => ({
    lieu,
    aspect: aspectIcone(lieu[2], icones),
    px: iconSize(lieu[5], vue.s),
  });
  return (
    <>
      <Lots
        lieux={ordinaires}
        s={s}
        dessiner={({ i, lieu, eclat }, style) => (
          <Marqueur key={i} {...mesures(lieu)} eclat={eclat} style={style} />
        )}
      />
      {retenus.length > SEUIL_DENSE ? (
        <Dense vue={vue} retenus={retenus} plusieurs={plusieurs} />
      ) : (
        <Lots
          lieux={retenus}
          s={s}
          dessiner={({ i, lieu }, style) => (
            <MarqueurRetenu
              key={i}
              {...mesures(lieu)}
              plusieurs={plusieurs}
              chiffre={chiffre}
              style={style}
            />
          )}
        />
      )}
      {libelles.map(({ i, lieu }) => (
        <Libelle key={i} lieu={lieu} texte={nomDe(lieu)} taille={tailleLibelle(lieu, vue.s)} style={contre} />
      ))}
    </>
  );
});
