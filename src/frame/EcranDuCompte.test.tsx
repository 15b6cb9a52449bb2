/*
 * Types one letter into an input inside EcranDuCompte, plays a series of accounts through a mocked
 * useAuth, then checks whether the letter is still there. The input is uncontrolled, so its text
 * lives only as long as its DOM node: an empty box proves a remount.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useAuth } from '@/core/auth';
import { EcranDuCompte } from './EcranDuCompte';

jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));

const ecran = () => (
  <EcranDuCompte>
    <input />
  </EcranDuCompte>
);

// For [null, 'ana', null, 'bob'], releves stays 0 until 'bob' makes it 1.
test.each([
  ['a guest who signs in', [null, 'ana'], 'a'],
  ['a player whose session had ended', ['ana', null, 'ana'], 'a'],
  ['another account', ['ana', 'bob'], ''],
  ['another account after a while', ['ana', null, 'bob'], ''],
  ['another account that follows a guest who signed in', [null, 'ana', null, 'bob'], ''],
])('what was typed on a screen, for %s', (_, comptes, reste) => {
  const etre = (id?: string | null) =>
    jest.mocked(useAuth).mockReturnValue({ user: id ? { id } : null } as ReturnType<typeof useAuth>);
  etre(comptes[0]);
  const { rerender } = render(ecran());
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'a' } });
  for (const compte of comptes.slice(1)) {
    etre(compte);
    rerender(ecran());
  }
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe(reste);
});
