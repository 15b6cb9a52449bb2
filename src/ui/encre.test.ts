import { encre } from './encre';

test.each([
  ['#B8862F', true, 'rgb(214,185,134)'],
  ['#e61eff', true, 'rgb(241,125,255)'],
  ['#FFF', true, '#FFF'],
  ['rgb(0,0,0)', true, 'rgb(0,0,0)'],
  ['#B8862F', false, '#B8862F'],
])('the ink of %s, dark: %s', (couleur, sombre, attendue) => {
  expect(encre(couleur, sombre)).toBe(attendue);
});
