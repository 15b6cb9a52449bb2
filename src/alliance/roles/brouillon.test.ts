import { apresLecture, brouillonDe, changements, confier } from './brouillon';
import { lireRolesAlliance, type RolesAlliance } from './rolesAlliance';
import type { Charge } from './vocabulaire';

const lus = (charges: Charge[]) =>
  lireRolesAlliance({ membres: [{ id: 1, pseudo: 'Ana', charges }] }) as RolesAlliance;

test('a duty that another leader has given since stays beside the unsaved one, and only that one is sent', () => {
  const saisi = confier(brouillonDe(lus(['moral'])), [1], 'charges', 'heraut', true);
  const relu = apresLecture(saisi, lus(['moral', 'guerre']));
  expect(relu.membres[0]?.charges).toEqual(['moral', 'guerre', 'heraut']);
  expect(changements(relu).maj).toEqual([
    { id: 1, charges: ['moral', 'guerre', 'heraut'], avant: { charges: ['moral', 'guerre'] } },
  ]);
});
