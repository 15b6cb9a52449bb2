/*
 * Covers how initials are made from a name, and the choice between picture and medallion.
 */
import { screen } from '@testing-library/react';
import { findDragon } from '@/data/dragons';
import { monter } from '@/ui/essai';
import { DragonThumb } from './DragonThumb';
import { initiales } from './initiales';

// The first two words count, even a small one like "de"; a single word gives its first two
// letters, and brackets are skipped.
test.each([
  ['Voleur-de-Mouton', 'VD'],
  ["Questeuse de l'Aube", 'QD'],
  ['Fumée-des-Mers', 'FD'],
  ['Syrax', 'SY'],
  ['(é) ombre', 'ÉO'],
  ['X', 'X'],
])('the initials of %s are %s', (nom, attendu) => {
  expect(initiales(nom)).toBe(attendu);
});

// Both copies share name and label, so a count of one proves that each text comes from one branch.
test('a dragon without a picture shows its initials instead', () => {
  const syrax = findDragon('syrax');
  if (!syrax) throw new Error('no Syrax');
  monter(
    <>
      <DragonThumb d={syrax} taille={40} label />
      <DragonThumb d={{ ...syrax, id: 'inconnu' }} taille={40} label />
    </>,
  );
  expect(screen.getAllByAltText('Syrax')).toHaveLength(1);
  expect(screen.getAllByText('SY')).toHaveLength(1);
  expect(screen.getAllByText('Image coming soon')).toHaveLength(1);
});
