import { fileURLToPath } from 'node:url';
import sharp, { type Sharp } from 'sharp';
import { DRAGONS, type Look } from './dragon/dragons';
import { bust, portrait } from './dragon/portrait';
import { whole } from './dragon/whole';

/** A phone shows them some 380 points wide. */
const WIDTH = 920;
const POSES = ['soar', 'rear', 'perch'];

/** The official pictures of a dragon, by kind. */
async function official(look: Look, kind: string): Promise<Sharp> {
  const [name = '', number = '1'] = kind.split(/-(?=\d)/);
  switch (name) {
    case 'fullbody':
      return whole(look, POSES[Number(number) - 1] ?? 'soar', WIDTH, Math.round((WIDTH * 293) / 650));
    case 'accueil': {
      const picture = await whole(look, 'greet', WIDTH, Math.round((WIDTH * 1172) / 1979));
      // a veil lies over it on the home screen, which takes its colour
      return picture.modulate({ saturation: 1.35 });
    }
    case 'hero-fg':
      return bust(look, 800);
    case 'portrait-thumb':
      return portrait(look, 256, 'square');
    case 'portrait-round':
      return portrait(look, 512);
    case 'portrait-square':
      return portrait(look, 512, 'square');
    default:
      return scene(look, WIDTH, 540);
  }
}

/** A dragon over a landscape. */
async function scene(look: Look, width: number, height: number): Promise<Sharp> {
  const high = Math.round(height * 0.86);
  const flying = await whole(look, 'soar', Math.round(high * 1.9), high);
  const land = fileURLToPath(new URL('../assets/site/bg/dragon-hero-bg.webp', import.meta.url));
  return sharp(land)
    .resize(width, height, { fit: 'cover' })
    .composite([{ input: await flying.png().toBuffer(), gravity: 'center' }]);
}

async function draw(path: string): Promise<Sharp> {
  const [folder, file = ''] = path.split('/');
  const name = file.replace(/\.\w+$/, '');
  const dragon = name.split('-')[0]!;
  const look = DRAGONS[dragon];
  switch (folder) {
    case 'official':
      return official(look!, name.slice(dragon.length + 1));
    case 'dragons':
      return portrait(look!, 512, 'square');
    default: {
      if (look) return whole(look, 'soar', 1200, 640);
      const width = Number(name.split('-')[1] ?? 1440);
      return scene(DRAGONS.syrax!, width, Math.round(width * 0.42));
    }
  }
}

/** The bytes of one of the site's pictures of dragons. */
export async function drawSiteFile(path: string): Promise<Buffer> {
  const picture = await draw(path);
  return picture.webp({ quality: 84 }).toBuffer();
}
