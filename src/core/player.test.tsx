import { act, render } from '@testing-library/react';
import { lireFosse, type Modifier, PlayerEcran, PlayerProvider, usePlayer } from './player';

const dessins: string[] = [];
let modifier: Modifier;

function Ecran({ nom }: { nom: string }) {
  const { get, set } = usePlayer();
  modifier = set;
  dessins.push(`${nom} ${get('syrax').level}`);
  return null;
}

test('the screen in front shows a change first, and the one under it follows', () => {
  render(
    <PlayerProvider>
      <PlayerEcran devant={false}>
        <Ecran nom="under" />
      </PlayerEcran>
      <PlayerEcran devant>
        <Ecran nom="front" />
      </PlayerEcran>
    </PlayerProvider>,
  );
  dessins.length = 0;
  act(() => modifier('syrax', { level: 2 }));
  expect(dessins).toEqual(['front 2', 'under 2']);
});

test.each([
  [{ 0: 2, 3: 1 }, [2, 0, 0, 1, 0]],
  ['23', [0, 0, 0, 0, 0]],
  [
    [4, 1],
    [4, 1],
  ],
])('habits stored as %j are read as %j', (habits, lues) => {
  localStorage.setItem('df_player_v1', JSON.stringify({ syrax: { level: 7, habits } }));
  expect(lireFosse()).toEqual({ syrax: { level: 7, habits: lues } });
});
