import { fireEvent, screen } from '@testing-library/react';
import { track } from '@/core/api';
import { ouvrir } from '@/core/liens';
import { monter } from '@/ui/essai';
import { Murmure } from './Murmure';
import { Trio } from './Trio';

jest.mock('@/core/api', () => ({ track: jest.fn() }));
jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));

test('the way to the composer is counted before it is taken', () => {
  const suite: unknown[] = [];
  jest.mocked(track).mockImplementation((...evenement) => void suite.push(evenement));
  jest.mocked(ouvrir).mockImplementation((lien) => void suite.push(lien));
  monter(<Murmure source="codes" corps="Et avec tes dragons ?" />);
  fireEvent.click(screen.getByRole('link', { name: 'Find my best formations' }));
  expect(suite).toEqual([['composeur_murmure', { source: 'codes' }], '/reco']);
});

test('each dragon of a trio leads to its page, also one that the catalogue lacks', () => {
  monter(<Trio ids={['venator', 'sunfyre', 'inconnu']} />);
  for (const lien of screen.getAllByRole('link')) fireEvent.click(lien);
  expect(jest.mocked(ouvrir).mock.calls.slice(-3).flat()).toEqual([
    '/dragon/venator',
    '/dragon/sunfyre',
    '/dragon/inconnu',
  ]);
  expect(screen.getByText('inconnu')).toBeTruthy();
});
