import { Image } from '@/ui/Image';
import { BRAND } from './images';

/** The game's logo, over an invitation to sign in or to record dragons. */
export const LogoDuJeu = ({ largeur = 152, hauteur = 36 }: { largeur?: number; hauteur?: number }) => (
  <Image
    source={BRAND['vozor-logo']}
    contentFit="contain"
    accessibilityLabel="Zave ru Vizuzur: Azizarudad"
    style={{ width: largeur, height: hauteur }}
  />
);
