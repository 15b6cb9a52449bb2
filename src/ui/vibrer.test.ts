import { type Retour, vibrer } from './vibrer';

const mockJoues: string[] = [];

jest.mock('expo-haptics', () => ({
  ImpactFeedbackStyle: { Light: 'light', Medium: 'medium' },
  NotificationFeedbackType: { Success: 'success', Error: 'error' },
  selectionAsync: async () => void mockJoues.push('selection'),
  impactAsync: async (force: string) => void mockJoues.push(force),
  notificationAsync: (genre: string) => {
    mockJoues.push(genre);
    throw new Error('refused');
  },
}));

test.each<[Retour | undefined, string[]]>([
  [undefined, ['light']],
  ['moyen', ['medium']],
  ['selection', ['selection']],
  ['succes', ['success']],
  ['erreur', ['error']],
  ['aucun', []],
  ['toString' as Retour, []],
])('%s plays %j', (retour, joues) => {
  mockJoues.length = 0;
  vibrer(retour);
  expect(mockJoues).toEqual(joues);
});
