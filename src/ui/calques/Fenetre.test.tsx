import { fireEvent, render, screen } from '@testing-library/react';
import { IntlProvider } from '@/i18n/intl';
import { Press } from '../Press';
import { ThemeProvider } from '../theme';
import { Fenetre } from './Fenetre';

test('a tap beside the window asks to close it and leaves that to its owner; a tap inside does not', () => {
  const onClose = jest.fn();
  const onPress = jest.fn();
  render(
    <ThemeProvider>
      <IntlProvider>
        <Fenetre onClose={onClose}>
          <Press accessibilityLabel="Valider" onPress={onPress} />
        </Fenetre>
      </IntlProvider>
    </ThemeProvider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Valider' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.click(screen.getByRole('button', { name: /Fermer|Close/ }));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Valider' })).toBeTruthy();
});
