/*
 * Checks the timing of `repeter` and the reading of typed text without a component or real time.
 * `horloge` stands in for the clock, so each step happens at an exact, predictable millisecond.
 */
import { borner } from '@/core/borner';
import { lireSaisie, repeter } from './steps';

/** Time that passes only when told to. */
function horloge() {
  let maintenant = 0;
  // One slot is enough, because `repeter` never has more than one step waiting.
  let attente: { a: number; faire: () => void } | undefined;
  return {
    maintenant: () => maintenant,
    dans: (ms: number, faire: () => void) => {
      const celle = { a: maintenant + ms, faire };
      attente = celle;
      return () => {
        // Calls off only its own wait, not a newer one that has taken the slot.
        if (attente === celle) attente = undefined;
      };
    },
    avancer(jusque: number) {
      while (attente && attente.a <= jusque) {
        const { a, faire } = attente;
        // Emptied before the call, since `faire` may put the next step in the slot.
        attente = undefined;
        maintenant = a;
        faire();
      }
      maintenant = jusque;
    },
  };
}

test('a held button steps at once, then faster and faster, and is felt at most every 45 ms', () => {
  const temps = horloge();
  const pas: number[] = [];
  const sentis: number[] = [];
  const arreter = repeter(
    () => pas.push(temps.maintenant()) > 0,
    () => sentis.push(temps.maintenant()),
    temps,
  );
  temps.avancer(750);
  expect(pas).toEqual([0, 110, 210, 300, 380, 450, 510, 560, 600, 635, 670, 705, 740]);
  // 600 comes only 40 ms after 560 and isn't felt; 635 is 75 ms after it and is. At the final pace
  // of 35 ms, every second step is felt.
  expect(sentis).toEqual([0, 110, 210, 300, 380, 450, 510, 560, 635, 705]);

  arreter();
  temps.avancer(2000);
  expect(pas).toHaveLength(13);
});

test('a step that goes nowhere is the last, and is not felt', () => {
  const temps = horloge();
  const sentir = jest.fn();
  let valeur = 3;
  // 3, 2 and 1 count as steps; the fourth call sees 0, returns false and leaves -1.
  repeter(() => valeur-- > 0, sentir, temps);
  temps.avancer(5000);
  expect(valeur).toBe(-1);
  expect(sentir).toHaveBeenCalledTimes(3);
});

test('a step that ends the hold itself is the last', () => {
  const temps = horloge();
  const pas = jest.fn(() => {
    // The first step runs inside `repeter`, before `arreter` has a value, so only a later step may
    // call it.
    if (pas.mock.calls.length === 2) arreter();
    return true;
  });
  const arreter = repeter(pas, () => {}, temps);
  temps.avancer(5000);
  expect(pas).toHaveBeenCalledTimes(2);
});

test.each([
  ['12a', 12],
  ['-3', 0],
  ['600', 60],
  ['1-2', 1],
  ['', null],
  ['-', null],
])('typing %j in a field of 0 to 60 sets %j', (texte, attendu) => {
  // Reading and clamping are separate: "-3" reads as -3 and becomes 0 only through `borner`.
  const lu = lireSaisie(texte);
  expect(lu === null ? null : borner(lu, 0, 60)).toBe(attendu);
});
