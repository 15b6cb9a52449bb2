import { act, screen } from '@testing-library/react';
import { monter } from '@/ui/essai';
import { ReglageNotifs } from './ReglageNotifs';

jest.mock('@/core/visibilite', () => ({ useEcranActif: () => ({ actif: true }) }));

test('a browser says that it has no notifications, and offers none', async () => {
  localStorage.setItem('kr-locale', 'en');
  await act(async () => monter(<ReglageNotifs />));
  expect(screen.getByText(/only work in the app installed on a phone/)).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Turn on notifications' })).toBeNull();
  expect(screen.getAllByRole('switch').map((bouton) => bouton.ariaDisabled)).toEqual(Array(4).fill('true'));
});
