import { alpha, THEMES } from './tokens';

test.each([
  [alpha([26, 23, 18]), 'rgb(26,23,18)'],
  [alpha([26, 23, 18], 0.5), 'rgba(26,23,18,0.5)'],
  [THEMES.light.verrePlus, 'rgba(255,255,255,0.84)'],
  [THEMES.dark.verrePlus, 'rgba(40,36,30,0.72)'],
  [THEMES.dark.bordFin, 'rgba(255,255,255,0.078)'],
  [THEMES.light.hx('8A6418'), '#8A6418'],
  [THEMES.dark.hx('8A6418'), '#DEBD7B'],
  [THEMES.dark.hx('8a6418'), '#8a6418'],
])('%s', (couleur, texte) => expect(couleur).toBe(texte));
