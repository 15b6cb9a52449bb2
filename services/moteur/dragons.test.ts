/*
 * Guards against a dragon that was added to the main list but forgotten elsewhere. Each table is
 * paired with a check that takes a dragon's id, and one test runs every check on every dragon. The
 * translated catalogues get their checks from the list of locales, so a new locale is covered
 * without a change here.
 */
import { vanguardOf } from '@/data/avantGardes';
import { DRAGONS, findDragon, hasDragonImage } from '@/data/dragons';
import { thumbImg, thumbIsHead } from '@/data/imagesDragon';
import { INFOS } from '@/data/infosCommandants';
import { DISTANTS, HEADS } from '@/game/images';
import { catalogue } from '@/i18n/catalogues';
import { LOCALES, type Locale } from '@/i18n/locale';
import { MESUREES } from '@/rating/formations/donnees';
import { DRAGONS as APPARENCES } from '../../pictures/dragon/dragons';
import { HABITUDES } from './combat/habitudes';
import { ORDRES } from './combat/ordres';

/**
 * A check may return whatever it finds: any truthy value means that the table holds the dragon.
 */
type Table = readonly [fichier: string, tient: (id: string) => unknown];

const TEXTES = ['name', 'ordreName', 'ordreText', 'habit.0', 'habit.1', 'habit.2', 'habit.3', 'habit.4'];
/**
 * French has its own check, since its texts may stand outside the catalogue.
 */
const LANGUES = LOCALES.map(({ code }) => code).filter((code) => code !== 'fr' && code !== 'es-419');
const CARACTERES = new Set(Object.values(INFOS.traits).flat());
const PORTRAITS = new Set<string>(DISTANTS.official.map((fichier) => `/official/${fichier}`));

/** French may keep an order in the dragons' own table. */
function enFrancais(id: string) {
  // The ids tested come from DRAGONS itself, so the lookup is expected to succeed.
  const { nameFr, ordre, habits } = findDragon(id)!;
  return [nameFr, ordre.name, ordre.text, ...habits].every(Boolean);
}

function langue(code: Locale): Table {
  const { m, c } = catalogue(code);
  // Each text may come from either part of the catalogue. An empty one counts as missing.
  const complet = (id: string) =>
    TEXTES.every((texte) => m[`dragon.${id}.${texte}`] || c[`dragon.${id}.${texte}`]);
  return [`src/i18n/catalogues/${code}`, complet];
}

/** What each table must hold of every dragon. The measured table may lack one: nobody has rated it yet. */
const TABLES: readonly Table[] = [
  ['src/data/avantGardes.ts', vanguardOf],
  ['src/data/infosCommandants.ts: traits', (id) => CARACTERES.has(id)],
  ['src/game/images.ts: HEADS', (id) => HEADS[id] || !hasDragonImage(id)],
  ['src/game/distants.ts: OFFICIAL', (id) => thumbIsHead(id) || PORTRAITS.has(thumbImg(id))],
  ['pictures/dragon/dragons.ts', (id) => APPARENCES[id]],
  ['services/moteur/combat/ordres.ts', (id) => ORDRES[id]],
  ['services/moteur/combat/habitudes.ts', (id) => HABITUDES[id]?.length === 5],
  ['src/rating/formations/releve.ts (npm run formations)', (id) => MESUREES.parDragon[id]],
  ['src/i18n/catalogues/fr', enFrancais],
  ...LANGUES.map(langue),
];

test('every table holds every dragon', () => {
  // Gathers every gap before failing, so that one run names all the dragons and tables to
  // complete.
  const manques = TABLES.flatMap(([table, tient]) =>
    DRAGONS.filter(({ id }) => !tient(id)).map(({ id }) => `${id} is missing from ${table}`),
  );
  expect(manques).toEqual([]);
});
