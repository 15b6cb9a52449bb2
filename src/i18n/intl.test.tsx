import italien from './catalogues/it';
import { traduction } from './intl';

test('a percent sign stays on the line of its figure, written or filled in', () => {
  const { t } = traduction('it', italien);
  expect(t('season.bonus.archer')).toBe('Arcieri +5\u00a0%');
  expect(t('prio.gain', { pct: 12 })).toBe('+12\u00a0%');
});
