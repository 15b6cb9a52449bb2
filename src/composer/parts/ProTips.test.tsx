/*
 * Checks which answer `ProTips` keeps when the player changes while requests are still open, and
 * what an unusable answer does to the tips on screen.
 */
import { act, screen } from '@testing-library/react';
import { appel } from '@/core/api';
import { useAuth } from '@/core/auth';
import { monter } from '@/ui/essai';
import { ProTips } from './ProTips';

jest.mock('@/core/api', () => ({ appel: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));

/**
 * Holds the resolver of each call to `appel`, in call order, so that request 1 can be answered
 * before request 0.
 */
const reponses: ((reponse: unknown) => void)[] = [];
const repondre = (n: number, reponse: unknown) => act(async () => reponses[n]?.(reponse));
const astuce = (title: string) => ({ tips: [{ id: 'a', title, body: 'b' }] });
const joueur = (id: string | null) =>
  jest.mocked(useAuth).mockReturnValue({ user: id && { id } } as unknown as ReturnType<typeof useAuth>);

test('the tips are those of the last answer for the present player', async () => {
  jest.mocked(appel).mockImplementation(() => new Promise((fini) => reponses.push(fini)));
  joueur(null);
  const { rerender, container } = monter(<ProTips />);
  expect(container.textContent).toBe('');
  joueur('u');
  rerender(<ProTips />);
  await repondre(1, astuce('Pour toi'));
  // Request 0 was made before the player was known, so its late answer must not replace the newer
  // one.
  await repondre(0, astuce('Pour tous'));
  expect(screen.getByText('Pour toi')).toBeTruthy();

  joueur(null);
  rerender(<ProTips />);
  await repondre(2, null);
  expect(screen.getByText('Pour toi')).toBeTruthy();
  joueur('v');
  rerender(<ProTips />);
  // Unlike the null answer above, an object without tips clears the list.
  await repondre(3, { error: 'x' });
  expect(container.textContent).toBe('');
});
