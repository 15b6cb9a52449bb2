import { DRAGONS } from '@/data/dragons';
import { allNodes, TREES } from '@/data/recherche';
import { catalogue } from '@/i18n/catalogues';
import { LOCALES, type Locale } from '@/i18n/locale';
import { feuilles, memesNombres } from '../../i18n/essai';
import { ARTICLES } from '../kb/articles';
import { chercherMotCle, indexer } from '../kb/consultation';
import { findObjectiveIn, type GuideData, objectiveCount } from './guide';
import { TEXTES_GUIDE } from './langues';
import fr from './textes/fr';

const objectifs = ({ GUIDE }: GuideData) => GUIDE.flatMap(({ objectives }) => objectives);
const options = (guide: GuideData) => objectifs(guide).flatMap(({ refine }) => refine?.options ?? []);
const leviers = (guide: GuideData) =>
  [...objectifs(guide), ...options(guide)].flatMap(({ levers }) => levers);
const slugs = (liste: readonly { slug: string }[]) => liste.map(({ slug }) => slug);
const distincts = (liste: readonly string[]) => [...new Set(liste)].sort();

/** What a player reads; everything else is the same in every language. */
const estTexte = (lieu: string) =>
  /\.(label|blurb|intro|name|effect|where|question|hook|text|note|term|what)$/.test(lieu);
const textes = (guide: GuideData) => feuilles(guide).filter(([lieu]) => estTexte(lieu));
const squelette = (guide: GuideData) =>
  feuilles(guide).map(([lieu, valeur]) => [lieu, estTexte(lieu) || valeur]);
const FRANCAIS = new Map(textes(fr));

/** A name of the game as the guide writes it: a research goes without its numeral. */
function nom(locale: Locale, cle: string) {
  const { m, c } = catalogue(locale);
  // Some languages have two names for a tree, and the player only sees that of the research screen
  const affiche = m[cle.replace('research.branch.', 'ameliorations.branch.')];
  return (affiche ?? c[cle] ?? cle).replace(/\s*[IV]+$/, '');
}
const RECHERCHES = allNodes().map(({ id }) => `research.node.${id}.label`);
const BRANCHES = Object.keys(TREES).map((branche) => `research.branch.${branche}`);
const NOMS = [...DRAGONS.map(({ id }) => `dragon.${id}.name`), ...RECHERCHES, ...BRANCHES];

describe('the French guide', () => {
  test('has its 28 objectives, 113 levers, 7 situations and 506 texts', () => {
    expect(fr.GUIDE.map(({ objectives }) => objectives.length)).toEqual([3, 5, 5, 2, 2, 3, 2, 3, 3]);
    expect(fr.SITUATIONS.map(({ steps }) => steps.length)).toEqual([5, 4, 4, 4, 4, 5, 3]);
    expect([objectiveCount(fr), leviers(fr).length, FRANCAIS.size]).toEqual([28, 113, 506]);
  });

  test('has slugs that are fit for an address, and none twice', () => {
    for (const liste of [
      ['situation', ...slugs(fr.GUIDE)],
      ...[objectifs(fr), options(fr), fr.SITUATIONS].map(slugs),
    ]) {
      expect(liste.filter((slug) => !/^[a-z\d]+(-[a-z\d]+)*$/.test(slug))).toEqual([]);
      expect([...liste].sort()).toEqual(distincts(liste));
    }
  });

  test('lists the direct levers first, and only those in an option', () => {
    const sortes = ({ slug, levers }: ReturnType<typeof options>[number]) =>
      `${slug}:${levers.map(({ kind }) => ` ${kind}`).join('')}`;
    for (const objectif of objectifs(fr)) expect(sortes(objectif)).toMatch(/:( direct)+( bonus)*$/);
    for (const option of options(fr)) expect(sortes(option)).toMatch(/:( direct)+$/);
  });

  test('uses every source and every term, and no other', () => {
    expect(distincts(leviers(fr).map(({ source }) => source))).toEqual(Object.keys(fr.SOURCE_META).sort());
    expect(distincts(objectifs(fr).flatMap(({ terms }) => terms ?? []))).toEqual(
      Object.keys(fr.GLOSSARY).sort(),
    );
  });

  test('leads every step to a page', () => {
    const perdues = fr.SITUATIONS.flatMap(({ steps }) => steps).filter(
      ({ to }) => !to || ('href' in to ? to.href !== '/savoir' : !findObjectiveIn(fr.GUIDE, to.cat, to.obj)),
    );
    expect(perdues).toEqual([]);
  });

  test('quotes only research that exists, and sends the player to its tree', () => {
    const branches = new Map(
      Object.entries(TREES).flatMap(([branche, paliers]) =>
        paliers
          .flatMap(({ nodes }) => nodes)
          .map(({ id }) => [nom('fr', `research.node.${id}.label`), nom('fr', `research.branch.${branche}`)]),
      ),
    );
    const egares = leviers(fr).filter(({ effect, where }) => {
      const [, citee] = effect.match(/« (.+?) »/) ?? [];
      if (!citee) return false;
      return (
        !branches.has(citee) || !(where.startsWith('Voir') || where === `Forteresse › ${branches.get(citee)}`)
      );
    });
    expect(egares).toEqual([]);
  });

  test.each(['piquier', 'arc', 'cavalerie', 'bouclier'] as const)(
    'offers for %s only green dragons, of the rarity that it says',
    (troupe) => {
      const phrases =
        options(fr)
          .find(({ slug }) => slug === troupe)
          ?.levers[1]?.effect.split('. ') ?? [];
      const exemples = phrases.map((phrase) =>
        distincts(
          DRAGONS.filter(({ nameFr }) => phrase.includes(nameFr)).map(({ nameFr, green, rarity }) =>
            green.includes(troupe) ? rarity : nameFr,
          ),
        ),
      );
      expect(exemples).toEqual([['Legendary'], ['Epic'], ['Rare']]);
    },
  );
});

describe.each(LOCALES.map(({ code }) => code))('the guide in %s', (locale) => {
  let guide: GuideData;
  beforeAll(async () => {
    guide = await TEXTES_GUIDE.charger(locale);
  });

  /** The texts of which `fautif` holds, each after its place. */
  const fautes = (fautif: (texte: string, francais: string, lieu: string) => boolean) =>
    textes(guide).filter(([lieu, texte]) => fautif(texte, FRANCAIS.get(lieu) ?? '', lieu));
  const rendu = (francais: string) => textes(guide).find(([lieu]) => FRANCAIS.get(lieu) === francais)?.[1];
  const gras = (texte: string) => texte.match(/\*\*[^*]+\*\*/g)?.length;
  // Russian declines a name
  const radical = (mot: string) => (locale === 'ru' ? mot.replace(/[аеийоыьюя]+$/, '') : mot);

  test('differs from the French one in its texts alone', () =>
    expect(squelette(guide)).toEqual(squelette(fr)));

  test.each<[string, Parameters<typeof fautes>[0]]>([
    ['is empty, padded or of several lines', (texte) => !/^\S(.*\S)?$/.test(texte)],
    [
      'holds a mark that would show as written',
      (texte, _, lieu) =>
        /[*`[\]<>{}|]/.test(lieu.endsWith('.intro') ? texte.replace(/\*\*[^*]+\*\*/g, '') : texte),
    ],
    ['has other bold runs than the French', (texte, francais) => gras(texte) !== gras(francais)],
    ['has other numbers than the French', (texte, francais) => !memesNombres(francais, texte, locale)],
    [
      'is a sentence left in French',
      (texte, francais) => locale !== 'fr' && texte === francais && francais.includes(' '),
    ],
    ['renders a French text in a second way', (texte, francais) => texte !== rendu(francais)],
    [
      'names a dragon or a research otherwise than the catalogue',
      (texte, francais) =>
        NOMS.some((cle) => francais.includes(nom('fr', cle)) && !texte.includes(radical(nom(locale, cle)))),
    ],
  ])('has no text that %s', (_, fautif) => expect(fautes(fautif)).toEqual([]));

  test('quotes the label of the page that a place refers to', () => {
    const titres = [...fr.GUIDE, ...objectifs(fr)].map(({ label }) => label);
    const renvois = fautes((_, francais, lieu) => lieu.endsWith('.where') && francais.startsWith('Voir'));
    const cibles = renvois.map(([lieu]) =>
      titres.find((titre) => FRANCAIS.get(lieu) === `Voir « ${titre} »`),
    );
    expect(renvois).toHaveLength(6);
    expect(renvois).toEqual(
      renvois.map(([lieu], i) => [
        lieu,
        expect.stringContaining(rendu(cibles[i] ?? '') ?? 'a page that exists'),
      ]),
    );
  });

  test('finds an article for every keyword', async () => {
    const [index, francais] = [
      indexer(await ARTICLES.charger(locale)),
      indexer(await ARTICLES.charger('fr')),
    ];
    const mots = distincts(objectifs(guide).flatMap(({ tags }) => tags ?? []));
    expect(mots).toHaveLength(80);
    expect(mots.filter((mot) => chercherMotCle(index, francais, mot).length === 0)).toEqual([]);
  });
});
