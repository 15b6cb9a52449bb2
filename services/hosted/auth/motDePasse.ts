import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { auPlus } from '../../affluence';

const TAILLE = 32;

/** In signs. Nobody may choose a longer one. */
export const MOT_DE_PASSE_MAXIMAL = 256;

/** Two at a time: of the four threads that do this, two stay free to read files. */
const deriver = (motDePasse: string, sel: Buffer, adresse: string) =>
  auPlus(
    2,
    'passwords',
    adresse,
    () =>
      new Promise<Buffer>((resoudre, rejeter) => {
        scrypt(motDePasse.normalize('NFKC'), sel, TAILLE, (erreur, cle) =>
          erreur ? rejeter(erreur) : resoudre(cle),
        );
      }),
  );

/** What an account keeps of its password. The work counts for the address that asks. */
export async function hacherMotDePasse(motDePasse: string, adresse: string) {
  const sel = randomBytes(16);
  return `${sel.toString('base64')}:${(await deriver(motDePasse, sel, adresse)).toString('base64')}`;
}

/** Takes as long for an account that doesn't exist or has no password, so that nobody learns which do. */
export async function verifierMotDePasse(
  motDePasse: string,
  garde: string | null | undefined,
  adresse: string,
) {
  // Many thousand accents on one letter take seconds to sort, while nobody else is answered
  if (motDePasse.length > MOT_DE_PASSE_MAXIMAL) return false;
  const [sel = '', cle = ''] = (garde ?? '').split(':');
  const attendue = cle ? Buffer.from(cle, 'base64') : randomBytes(TAILLE);
  return timingSafeEqual(await deriver(motDePasse, Buffer.from(sel, 'base64'), adresse), attendue);
}
