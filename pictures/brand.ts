import sharp from 'sharp';
import { loadFonts } from './fonts';

/** The game's logo: its name in two lines, in a gold that reads on the light and on the dark theme. */
export async function logo() {
  await loadFonts();
  return sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="900" height="264" viewBox="0 0 900 264">
<defs><linearGradient id="a" gradientUnits="userSpaceOnUse" x2="0" y1="30" y2="140"><stop offset=".1" stop-color="#e0b45c"/><stop offset=".62" stop-color="#b8862f"/><stop offset="1" stop-color="#8f611d"/></linearGradient>
<linearGradient id="b" gradientUnits="userSpaceOnUse" x2="0" y1="176" y2="226"><stop offset="0" stop-color="#cf9c46"/><stop offset="1" stop-color="#9c6d22"/></linearGradient></defs>
<g font-family="Cinzel" text-anchor="middle"><text x="450" y="132" font-size="104" font-weight="700" fill="url(#a)">Zave ru Vizuzur</text>
<text x="457" y="224" font-size="60" font-weight="600" letter-spacing="14" fill="url(#b)">Azizarudad</text></g>
<path d="M160 203l-146 -5l-8 5l8 5zM740 203l146 -5l8 5l-8 5z" fill="url(#b)"/></svg>`),
  );
}
