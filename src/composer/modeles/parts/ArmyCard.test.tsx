import { fireEvent, screen } from '@testing-library/react';
import { Share } from 'react-native';
import { ouvrir } from '@/core/liens';
import { monter } from '@/ui/essai';
import { type ArmeeResultat, lireArmee } from '../../armees';
import { ArmyCard } from './ArmyCard';

jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));

const place = (position: string, id: string, rarity = 'Epic') => ({
  position,
  d: { id, nameFr: id, rarity, breed: 'Champion', green: ['siege'], red: ['arc'] },
});
const armee = (autres = {}) =>
  lireArmee({
    dragons: [
      place('Flanc droit', 'syrax'),
      place('Réserve', 'arrax'),
      place('Centre', 'meleys', 'Mythique'),
      place('Flanc gauche', 'vhagar'),
    ],
    troop: 'arc',
    troopBenefit: 0,
    puissance: 130,
    tenue: 'abc',
    reasons: [
      null,
      { params: {} },
      { key: 3 },
      { key: 'reco.why.dealer', params: { dragon: 'syrax', pct: 45 } },
    ],
    ...autres,
  }) as ArmeeResultat;

beforeEach(() => localStorage.setItem('kr-locale', 'en'));

test('the dragons stand in their order, and lead to their pages', () => {
  monter(<ArmyCard army={armee()} rank={2} />);
  const dragons = screen.getAllByRole('button', { name: /Vhagar|Meleys|Syrax|Arrax/ });
  expect(dragons.map((d) => d.getAttribute('aria-label'))).toEqual(['Vhagar', 'Meleys', 'Syrax']);
  // the game doesn't tell the speed of Meleys
  expect(dragons[1]?.textContent).toMatch(/Suppressor\s· —/);
  fireEvent.click(dragons[1] as HTMLElement);
  expect(ouvrir).toHaveBeenCalledWith('/dragon/meleys');
});

test('scores show as they came, and only sound reasons are told', () => {
  monter(<ArmyCard army={armee()} rank={2} />);
  for (const texte of ['Army 2', 'Archers · 0/3', '130', 'abc']) expect(screen.getByText(texte)).toBeTruthy();
  expect(screen.getByText("Syrax deals 45% of the army's damage.")).toBeTruthy();
  expect(screen.queryByText(/Commander/)).toBeNull();
});

test('a share sheet that fails says nothing', async () => {
  Object.assign(navigator, { share: jest.fn() });
  const partager = jest.spyOn(Share, 'share').mockRejectedValue(new Error('refused'));
  monter(<ArmyCard army={armee()} rank={2} />);
  fireEvent.click(screen.getByText('Share'));
  expect(partager).toHaveBeenCalledWith({
    title: expect.any(String),
    message: expect.stringContaining('Meleys (Center) · Vhagar · Syrax'),
  });
  await partager.mock.results[0]?.value.catch(() => {});
});
