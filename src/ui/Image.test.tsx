import { render, screen } from '@testing-library/react';
import { Image } from './Image';

test('a picture without a label is decorative', () => {
  render(
    <>
      <Image source={{ uri: 'fond.webp' }} />
      <Image source={{ uri: 'syrax.webp' }} accessibilityLabel="Syrax" />
    </>,
  );
  expect(screen.getByRole('presentation').getAttribute('src')).toBe('fond.webp');
  expect(screen.getByRole('img', { name: 'Syrax' }).getAttribute('src')).toBe('syrax.webp');
});
