import { act, screen } from '@testing-library/react';
import { monter } from './essai';
import { partager } from './partager';
import { ToastHost } from './Toast';

test('a browser without a share sheet copies the message and says so', async () => {
  const writeText = jest.fn().mockResolvedValue(undefined);
  Object.assign(navigator, { clipboard: { writeText } });
  monter(<ToastHost />);
  await act(() => partager({ title: 'Mon armée', message: 'Syrax' }, 'Copié'));
  expect(writeText).toHaveBeenCalledWith('Syrax');
  expect(screen.getByText('Copié')).toBeTruthy();
});
