import { tableur } from '@/core/tableur';
import { CATALOGUES, FRANCAIS } from '@/i18n/catalogues';
import { pickLocale } from '@/i18n/locale';
import { nomDe } from '@/map/lieux';
import type { Famille } from '../echange';
import { carteDuRegne, nomsDesSieges } from '../royaume/carte';
import { exigerServeur, refuser } from './droits';
import { etatDe } from './serveurs';

/** A browser fetches it without a token: it holds only what every visitor sees, in that browser's language. */
export const exportDeLaCarte: Famille = {
  'GET /api/serveurs/:n/export': async (demande, { base }) => {
    const serveur = await exigerServeur(base, demande);
    if (!serveur.regne) throw refuser(404, 'regne');
    const locale = pickLocale(demande.entetes['accept-language']?.split(/[,;]/) ?? []);
    const { m } = await CATALOGUES.charger(locale);
    const t = (cle: string) => m[cle] ?? FRANCAIS.m[cle] ?? cle;
    const noms = await nomsDesSieges();
    const { territoires } = await carteDuRegne(serveur.regne);
    const etat = await etatDe(base, serveur);
    const lignes = [...territoires.values()].map(({ i, siege, niv, cap, gx, gy }) => {
      const { f, at = '' } = etat[i] ?? {};
      const tenue = f ? [t(`faction.${f}`), at.slice(0, 16).replace('T', ' ')] : ['', ''];
      return [i, nomDe(siege, noms, locale), niv, cap ? '✓' : '', gx, gy, ...tenue];
    });
    return {
      statut: 200,
      corps: tableur([t('serveurs.export.colonnes').split(';'), ...lignes]),
      entetes: {
        'content-type': 'text/csv; charset=utf-8',
        'content-disposition': `attachment; filename="serveur-${serveur.serveur}.csv"`,
      },
    };
  },
};
