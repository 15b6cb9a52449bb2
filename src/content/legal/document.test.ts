import { LOCALES } from '@/i18n/locale';
import { passages } from '@/ui/texte/markdown';
import { type Exploitant, remplir, sansDeuxPoints, type TextesLegaux } from './document';
import { legalDe } from './textesLegaux';

const SANS: Exploitant = {
  editeur: '',
  directeur: '',
  lieu: '',
  siret: '',
  hebergeur: '',
  adresse: '',
  lien: '',
  site: 'https://site.example',
};

test.each([
  [{}, '**Korvane** (site.example) : ?, {email}.'],
  [
    { editeur: 'A $& B', siret: '{lieu}', lien: 'https://hote.example/fr' },
    '**A $& B** (site.example) : {lieu} ([hote.example](https://hote.example/fr)), {email}.',
  ],
])("the operator's details %j are written in", (donnes, attendu) =>
  expect(remplir('**{editeur}** ({site}) : {siret}{lien}, {email}.', { ...SANS, ...donnes }, '?')).toBe(
    attendu,
  ),
);

test.each([
  ['Voir aussi :', 'Voir aussi'],
  ['関連ページ：', '関連ページ'],
])('%j as a title', (label, titre) => expect(sansDeuxPoints(label)).toBe(titre));

/** The documents with each of their texts replaced by what `lire` makes of it. */
const parcourir = <T>({ cgu, confidentialite, mentions }: TextesLegaux, lire: (texte: string) => T) =>
  [cgu, confidentialite, mentions].map(({ sections }) =>
    sections.map(({ b }) =>
      b.map((bloc) => (typeof bloc === 'string' ? lire(bloc) : { liste: bloc.map(lire) })),
    ),
  );

const marques = (texte: string) => [
  ...(texte.match(/\{\w+\}/g) ?? []).sort(),
  ...passages(texte)
    .flatMap((passage) => (passage.type === 'texte' ? [] : 'cible' in passage ? passage.cible : passage.type))
    .sort(),
];

describe.each(LOCALES.map(({ code }) => code))('%s', (locale) => {
  test('has the blocks, links, marks and placeholders of the French', () => {
    expect(parcourir(legalDe(locale), marques)).toEqual(parcourir(legalDe('fr'), marques));
    expect(legalDe(locale).shell.notice === '').toBe(locale === 'fr');
  });

  test('shows no brace or mark, even without any setting', () => {
    parcourir(legalDe(locale), (texte) => {
      for (const passage of passages(remplir(texte, SANS, '?'), true))
        if (passage.type !== 'email') expect(passage.texte).not.toMatch(/[{}*[\]]|\(\)/);
    });
  });
});
