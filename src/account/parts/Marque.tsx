import Svg, { Path } from 'react-native-svg';
import { TRACE_DISCORD, VIOLET } from '@/ui/LogoDiscord';
import { useTheme } from '@/ui/theme';
import type { Fournisseur } from '../fournisseur';

type Forme = { d: string; fill?: string };

/** The providers' own marks; a shape without a colour takes the ink's. */
export const MARQUES_OAUTH: Record<Fournisseur, { boite: number; formes: Forme[] }> = {
  google: {
    boite: 48,
    formes: [
      {
        fill: '#FFC107',
        d: 'M6.31 14.69A20 20 0 0 0 6.2 33.08L12.72 28.05A12 12 0 0 1 12.88 19.51Z',
      },
      {
        fill: '#FF3D00',
        d: 'M37.62 9.38A20 20 0 0 0 6.31 14.69L12.88 19.51A12 12 0 0 1 31.96 15.04Z',
      },
      {
        fill: '#4CAF50',
        d: 'M6.2 33.08A20 20 0 0 0 37.41 38.81L31.22 33.57A12 12 0 0 1 12.72 28.05Z',
      },
      {
        fill: '#1976D2',
        d: 'M43.61 20H24V28H35.3A12 12 0 0 1 31.22 33.57L37.41 38.81A20 20 0 0 0 43.61 20Z',
      },
    ],
  },
  discord: {
    boite: 24,
    formes: [
      {
        fill: VIOLET,
        d: TRACE_DISCORD,
      },
    ],
  },
  apple: {
    boite: 24,
    formes: [
      {
        d: 'M12.152 6.896c-.948 0-2.415-1.078-3.96-1.04-2.04.027-3.91 1.183-4.961 3.014-2.117 3.675-.546 9.103 1.519 12.09 1.013 1.454 2.208 3.09 3.792 3.039 1.52-.065 2.09-.987 3.935-.987 1.831 0 2.35.987 3.96.948 1.637-.026 2.676-1.48 3.676-2.948 1.156-1.688 1.636-3.325 1.662-3.415-.039-.013-3.182-1.221-3.22-4.857-.026-3.04 2.48-4.494 2.597-4.559-1.429-2.09-3.623-2.324-4.39-2.376-2-.156-3.675 1.09-4.61 1.09zM15.53 3.83c.843-1.012 1.4-2.427 1.245-3.83-1.207.052-2.662.805-3.532 1.818-.78.896-1.454 2.338-1.273 3.714 1.338.104 2.715-.688 3.559-1.701',
      },
    ],
  },
};

export function Marque({ de }: { de: Fournisseur }) {
  const { ink } = useTheme();
  const { boite, formes } = MARQUES_OAUTH[de];
  return (
    <Svg width={20} height={20} viewBox={`0 0 ${boite} ${boite}`}>
      {formes.map(({ d, fill = ink }) => (
        <Path key={d} d={d} fill={fill} />
      ))}
    </Svg>
  );
}
