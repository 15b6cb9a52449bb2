import { act, fireEvent, screen, within } from '@testing-library/react';
import { tenter } from '@/core/api';
import { monter } from '@/ui/essai';
import { lireDiscussion } from '../avis';
import { ServeurCommentaires } from './ServeurCommentaires';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/api', () => ({ tenter: jest.fn(() => new Promise(() => {})) }));
let mockUser: { id: string } | null = { id: 'ana' };
jest.mock('@/core/auth', () => ({ useAuth: () => ({ user: mockUser }), proprietaire: () => 'ana' }));

test('a comment can be deleted while the deletion of another is still under way', async () => {
  const commentaires = [1, 2].map((id) => ({ id, at: '2026-12-01T10:00:00Z', body: `${id}`, mien: true }));
  const lecture = { valeur: lireDiscussion({ commentaires }) } as never;
  monter(<ServeurCommentaires n={12} lecture={lecture} texte="" onTexte={jest.fn()} marque={{} as never} />);
  for (const i of [0, 1]) {
    await act(async () => fireEvent.click(screen.getAllByRole('button', { name: 'Delete' })[i] as Element));
    const feuille = within(screen.getByRole('dialog'));
    await act(async () => fireEvent.click(feuille.getByRole('button', { name: 'Delete' })));
  }
  const envoyes = jest.mocked(tenter).mock.calls.map(([, options]) => options?.body);
  expect(envoyes).toEqual([1, 2].map((id) => ({ action: 'supprimer', id })));
});

test('who was writing when their session ended may empty the field and begin anew', () => {
  mockUser = null;
  const page = (texte: string) => (
    <ServeurCommentaires
      n={12}
      lecture={{} as never}
      texte={texte}
      onTexte={jest.fn()}
      marque={{} as never}
    />
  );
  const { rerender } = monter(page(''));
  const champs = ['', 'Calme', ''].map((texte) => {
    rerender(page(texte));
    return screen.queryAllByRole('textbox').length;
  });
  expect(champs).toEqual([0, 1, 1]);
});
