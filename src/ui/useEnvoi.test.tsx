import { act, fireEvent, screen } from '@testing-library/react';
import { useIsFocused } from 'expo-router';
import type { ReponseApi } from '@/core/api';
import { Press, ToastHost, Txt } from '@/ui';
import { monter } from './essai';
import { useEnvoi } from './useEnvoi';

jest.mock('expo-router', () => ({ useIsFocused: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: () => ({ user: { id: 'ana' } }), proprietaire: () => 'ana' }));

const appel = jest.fn<Promise<ReponseApi>, []>();
const relire = jest.fn();

function Page({ sansReponse }: { sansReponse: string }) {
  const refus = ({ statut }: ReponseApi) => statut === 409 && 'It is taken.';
  const { occupe, echec, envoyer } = useEnvoi({ sujet: 'NRD', refus, sansReponse, relire });
  return (
    <>
      <Press onPress={() => envoyer(appel)}>
        <Txt>{occupe ? 'Sending' : 'Send'}</Txt>
      </Press>
      <Txt>{echec}</Txt>
      <ToastHost />
    </>
  );
}

test.each([
  ['a refusal in its own words', 409, 'It is taken.', 0],
  ['too many tries', 429, "You've done this a lot: try again later.", 0],
  ['a lost answer, and what may show the write is read again', 0, /^No answer/, 1],
  ['a lost answer in its own words', 0, 'It may have arrived.', 1, 'It may have arrived.'],
])(
  'a form says %s, and a message does for a player who has moved on',
  async (_, statut, mots, relectures, sansReponse = '') => {
    for (const devant of [true, false]) {
      jest.mocked(useIsFocused).mockReturnValue(true);
      const finir: ((reponse: ReponseApi) => void)[] = [];
      appel.mockReset().mockImplementation(() => new Promise((resoudre) => finir.push(resoudre)));
      relire.mockClear();
      const { rerender, unmount } = monter(<Page sansReponse={sansReponse} />);
      const bouton = screen.getByRole('button');
      await act(async () => {
        fireEvent.click(bouton);
        // Before the next drawing, a second press means the same write
        fireEvent.click(bouton);
      });
      expect([bouton.textContent, appel.mock.calls.length]).toEqual(['Sending', 1]);
      jest.mocked(useIsFocused).mockReturnValue(devant);
      rerender(<Page sansReponse={sansReponse} />);
      await act(async () => finir[0]?.({ ok: false, statut, d: null }));
      // It still stands there when the player comes back
      expect(screen.getByText(mots)).toBeTruthy();
      expect(screen.queryAllByText(/^NRD · /)).toHaveLength(devant ? 0 : 1);
      expect(relire).toHaveBeenCalledTimes(relectures);
      unmount();
    }
  },
);
