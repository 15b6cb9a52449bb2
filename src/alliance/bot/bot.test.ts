import { lignesDesEchecs, lireCompteRendu } from './compteRendu';
import { etapesDe, lireEtatBot } from './etatBot';
import { ficheRetenue } from './liaison';
import { nomDeSalon } from './salons';

test.each([
  [undefined, 'Bob'],
  ['Cleo', 'Cleo'],
  ['', ''],
  ['Gil', ''],
])('with the choice %j a user is tied to %j: a sheet no longer offered is none', (choix, fiche) => {
  expect(ficheRetenue({ user: '1', nom: 'bobby', pseudo: 'Bob', sur: false }, ['Cleo'], choix)).toBe(fiche);
});

test.each([
  ['Plans de Bataille!', 'plans-de-bataille'],
  [' été_2024 ', 'été-2024'],
  ['-a - b', '-a-b'],
  ['!?', ''],
])('the channel %j is named %j', (saisi, nom) => {
  expect(nomDeSalon(saisi)).toBe(nom);
});

test.each([
  [{ membres: 7, relies: 4 }, false, 10],
  [{ membres: 3, relies: 2, rangBot: false }, true, 11],
  [{}, false, 10],
])('with %j enough players are linked: %s, among %i steps', (etat, fait, total) => {
  const bot = lireEtatBot({ etat });
  const etapes = bot ? etapesDe(bot) : [];
  expect([etapes.find(({ cle }) => cle === 'relies')?.fait, etapes.length]).toEqual([fait, total]);
});

test('a report names ten of those it missed, even when its other lists are absent', () => {
  const cr = lireCompteRendu({ fermes: [...'abcdefghijkl'] });
  expect(lignesDesEchecs(cr, (cle, valeurs) => (valeurs ? `+${valeurs.n}` : cle))).toEqual([
    '🚫 mp.cr.fermes a, b, c, d, e, f, g, h, i, j +2',
  ]);
});
