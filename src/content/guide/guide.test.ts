import { fondre, type GuideData, lienEtape, trouverObjectif, trouverSituation } from './guide';
import en from './textes/en';
import fr from './textes/fr';

describe('a language over the French guide', () => {
  const { GUIDE, SITUATIONS, GLOSSARY, SOURCE_META } = en;

  test.each<[string, object]>([
    ['no categories', { SITUATIONS, GLOSSARY, SOURCE_META }],
    ['an empty list of them', { ...en, GUIDE: [] }],
    ['something else in their place', { ...en, GUIDE: { length: 1 } }],
  ])('counts for nothing with %s', (_, fichier) => expect(fondre(fichier, fr)).toBe(fr));

  test.each<[string, object, GuideData]>([
    ['all of its tables', en, en],
    ['French for those that it lacks', { GUIDE }, { ...fr, GUIDE }],
    [
      'French for broken ones',
      { GUIDE, SITUATIONS: {}, GLOSSARY: null, SOURCE_META: null },
      { ...fr, GUIDE },
    ],
    ['its empty ones', { ...en, SITUATIONS: [], GLOSSARY: {} }, { ...en, SITUATIONS: [], GLOSSARY: {} }],
  ])('shows %s', (_, fichier, attendu) => expect(fondre(fichier, fr)).toEqual(attendu));
});

describe('in a language that lacks some pages', () => {
  const troue: GuideData = {
    ...en,
    GUIDE: en.GUIDE.slice(1).map((categorie) => ({
      ...categorie,
      objectives: categorie.objectives.slice(1),
    })),
    SITUATIONS: en.SITUATIONS.slice(1),
  };

  test.each([
    ['combats', 'frapper-en-premier', ['Winning my battles', 'Strike first']],
    ['combats', 'frapper-plus-fort', ['Winning my battles', 'Frapper plus fort']],
    ['debuter', 'le-jeu', ['Je débute', 'Comprendre la logique du jeu']],
    ['combats', 'niveau', undefined],
    ['Combats', 'frapper-plus-fort', undefined],
    ['', '', undefined],
  ])('the objective %s/%s reads %j', (cat, obj, titres) => {
    const page = trouverObjectif(troue, fr, cat, obj);
    expect(page && [page.categorie.label, page.objectif.label]).toEqual(titres);
  });

  test.each([
    ['debute', "I'm starting out"],
    ['ecrase', 'Je me fais écraser en combat'],
    ['constructor', undefined],
  ])('the situation %s reads %j', (slug, titre) =>
    expect(trouverSituation(troue, fr, slug)?.label).toBe(titre),
  );

  test.each([
    [
      { cat: 'combats', obj: 'frapper-en-premier' },
      { href: '/guide/combats/frapper-en-premier', label: 'Strike first' },
    ],
    [{ cat: 'debuter', obj: 'le-jeu' }, { href: '/guide/debuter/le-jeu' }],
    [
      { href: '/savoir', label: 'All' },
      { href: '/savoir', label: 'All' },
    ],
    [undefined, undefined],
  ])('a step to %j links to %j', (to, lien) =>
    expect(lienEtape({ text: '', to }, troue.GUIDE)).toEqual(lien),
  );
});
