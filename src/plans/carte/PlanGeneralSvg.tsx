import { G, Image } from 'react-native-svg';
import type { PropsPlan } from '../usePlan';
import { CalqueGeneral } from './CalqueGeneral';
import { useFondPlan } from './useFondPlan';

type Props = PropsPlan & { propre?: boolean; zoom?: number; onPret?: () => void };

/** The whole general map as one group of a drawing, in index pixels. `onPret` tells that its background shows. */
export function PlanGeneralSvg({ ctl, propre, zoom, onPret }: Props) {
  const fond = useFondPlan(ctl, propre);
  if (!ctl.carte || !fond) return null;
  return (
    <G>
      <Image
        href={fond}
        width={ctl.carte.w}
        height={ctl.carte.h}
        preserveAspectRatio="none"
        onLoad={onPret}
      />
      <CalqueGeneral ctl={ctl} propre={propre} zoom={zoom} />
    </G>
  );
}
