import { useCallback } from 'react';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { majuscules } from '@/i18n/typographie';
import type { Point } from '../camera';
import type { Canal } from '../canal';
import type { DonneesCarte } from '../donnees';
import type { Choix, NomLieu } from '../selection';
import { useContreEchelle } from '../widgets/Ancre';
import type { CameraCarte } from '../widgets/camera/useCamera';
import { useVue } from '../widgets/camera/useVue';
import { PlanMonde } from '../widgets/PlanMonde';
import { Tuiles } from '../widgets/Tuiles';
import { Lieux } from './Lieux';
import { Royaumes } from './Royaumes';
import { Selection } from './Selection';

type Props = {
  camera: CameraCarte;
  canal: Canal;
  donnees: DonneesCarte;
  choix: Choix;
  ping: number;
  nomDe: NomLieu;
  /** The top left corner of the zoom buttons, which no kingdom's name may run under. */
  boutons: Point;
};

/** The map itself. It is laid out at view reports; between them the camera's styles alone move and size it. */
export function Monde({ camera: { tx, ty, s }, canal, donnees, choix, ping, nomDe, boutons }: Props) {
  const { t, locale } = useT();
  const vue = useVue(canal);
  const contre = useContreEchelle(s);
  const nomRoyaume = useCallback(
    (cle: string) => majuscules(t(`carte.kingdom.${cle}` as Cle), locale),
    [t, locale],
  );
  if (!vue) return null;
  const { pois, icones, regions, royaumes } = donnees;
  return (
    <PlanMonde tx={tx} ty={ty} s={s}>
      <Tuiles vue={vue} />
      <Royaumes vue={vue} royaumes={royaumes} nomRoyaume={nomRoyaume} boutons={boutons} s={s} />
      <Lieux
        vue={vue}
        pois={pois}
        icones={icones}
        regions={regions}
        choix={choix}
        nomDe={nomDe}
        s={s}
        contre={contre}
      />
      {choix.sel && (
        <Selection p={choix.sel} nom={nomDe(choix.sel)} style={contre} ping={ping} icones={icones} s={s} />
      )}
    </PlanMonde>
  );
}
