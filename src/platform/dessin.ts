import type Svg from 'react-native-svg';

/** A mounted drawing as a PNG in base64. It needs a `viewBox`, or only its corner is drawn. */
export const exporterDessin = (dessin: Svg, width: number, height: number) =>
  new Promise<string>((rendre) => dessin.toDataURL(rendre, { width, height }));
