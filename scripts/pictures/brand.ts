/*
 * Draws the logo as letters cut out of a sheet of gold. `line` renders each text to its own PNG,
 * whose measured width `logo` needs to centre it. Both lines and two ornaments are flattened into
 * one transparent picture, and only its opacity survives the last step.
 */
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const fonts = new URL('../../node_modules/@expo-google-fonts/cinzel/', import.meta.url);

/** A line of the logo as a mask, `height` pixels high at the capitals. */
function line(text: string, weight: '700Bold' | '600SemiBold', size: number, spacing: number) {
  // Pango counts letter spacing in 1024ths of a point, and at 72 dpi a point is a pixel, so a
  // `spacing` of 15 means 15 pixels. `fontfile` loads the font from its package, without it being
  // installed.
  return sharp({
    text: {
      text: `<span letter_spacing="${spacing * 1024}">${text}</span>`,
      font: `Cinzel ${weight === '700Bold' ? 'Bold' : 'Semi-Bold'} ${size}`,
      fontfile: fileURLToPath(new URL(`${weight}/Cinzel_${weight}.ttf`, fonts)),
      dpi: 72,
      rgba: true,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
}

/** The game's logo: its name in two lines, in a gold that reads on the light and on the dark theme. */
export async function logo() {
  const width = 900;
  const height = 264;
  const name = await line('Zave ru Vizuzur', '700Bold', 104, 0);
  const title = await line('Azizarudad', '600SemiBold', 58, 15);
  const middle = (w: number) => Math.round((width - w) / 2);
  const letters = await sharp({ create: { width, height, channels: 4, background: '#0000' } })
    .composite([
      { input: name.data, left: middle(name.info.width), top: 26 },
      { input: title.data, left: middle(title.info.width), top: 168 },
      {
        input: Buffer.from(
          `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><path d="M${middle(title.info.width) - 34} 194l-150 -5l-14 5l14 5zM${width - middle(title.info.width) + 34} 194l150 -5l14 5l-14 5z"/></svg>`,
        ),
      },
    ])
    .png()
    .toBuffer();
  const gold = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><linearGradient id="g" x2="0" y2="1"><stop offset=".08" stop-color="#e0b45c"/><stop offset=".3" stop-color="#b8862f"/><stop offset=".47" stop-color="#8f611d"/><stop offset=".5" stop-color="#c4913a"/><stop offset="1" stop-color="#a37425"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#g)"/></svg>`;
  // `dest-in` keeps the gold where the letters are opaque and fades it along their soft edges. The
  // result is not encoded yet, so the caller chooses the format.
  return sharp(Buffer.from(gold)).composite([{ input: letters, blend: 'dest-in' }]);
}
