import { useWindowDimensions } from 'react-native';
import { LARGEUR_MAX, MARGE } from '../tokens';

/** The page's width as its texts find it: large letters make it narrower. */
export function useLargeurUtile() {
  const { width, fontScale } = useWindowDimensions();
  return (Math.min(width, LARGEUR_MAX) - 2 * MARGE) / Math.min(fontScale, 1.25);
}
