/*
 * Checks the header's values before, inside and past each ramp, for a threshold of 44: at 55 the
 * title stands at (55 - 44) / 22 = 0.5.
 */
import { replier } from './replier';

test.each([
  [-200, { fond: 0, titre: 0, montee: 6, etirement: 1.07 }],
  [-45, { fond: 0, titre: 0, montee: 6, etirement: 1.035 }],
  [0, { fond: 0, titre: 0, montee: 6, etirement: 1 }],
  [14, { fond: 0.5, titre: 0, montee: 6, etirement: 1 }],
  [55, { fond: 1, titre: 0.5, montee: 3, etirement: 1 }],
  [900, { fond: 1, titre: 1, montee: 0, etirement: 1 }],
])('scrolled to %d', (y, attendu) => {
  const vu = replier(y, 44);
  for (const [nom, valeur] of Object.entries(attendu)) expect(vu).toHaveProperty(nom, expect.closeTo(valeur));
});
