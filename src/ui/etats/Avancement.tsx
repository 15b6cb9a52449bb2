import { View } from 'react-native';
import { useTheme } from '../theme';
import { Jauge } from './Jauge';

type Props = {
  /** From 0 to 1. */
  part: number;
  /** What a screen reader says. */
  label: string;
  /** Of the move to a new share, in ms. */
  duree?: number;
};

/** How far a job has come. A sliver shows from the start, so that it reads as a bar. */
export function Avancement({ part, label, duree = 600 }: Props) {
  const { gold } = useTheme();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * part)}
    >
      <Jauge pct={Math.max(3, 100 * part)} couleur={gold} duree={duree} />
    </View>
  );
}
