/*
 * Tests the choice of armies on made-up rosters, for its cost and for its result. The armies come
 * from plain dragon strengths, and reading their places is counted, so a choice that searches too
 * much throws. Nine dragons are few enough to try everything, and there the totals must match an
 * exhaustive search.
 */
import { type ArmeeNotee, parNote } from '../arene/mesure';
import { TROUPES } from '../combat/combattant';
import { hasard } from '../hasard';
import { choisir, meilleurLot, suivreRegle } from './modeles';

/** Every army of dragons of these strengths, best first. Each look at one counts, up to a limit. */
function armeesDe(forces: readonly number[], limite = Infinity) {
  const entier = hasard(forces.length);
  let vues = 0;
  const armees = forces.flatMap((a, i) =>
    forces.slice(i + 1).flatMap((b, j) =>
      forces.slice(i + j + 2).map((c, k): ArmeeNotee => {
        // j and k count from the start of their slices, so the offsets turn them back into roster
        // indices: i = 0, j = 1, k = 0 gives dragons 0, 2 and 3.
        const places = [i, i + j + 1, i + j + k + 2] as const;
        const note = ((a + b + c) * entier(90, 110)) / 100;
        const armee = { places, troupe: TROUPES[entier(0, 3)]!, note, detruit: note, garde: 0 };
        return Object.defineProperty(armee, 'places', {
          get() {
            if (++vues > limite) throw new Error('Too much work');
            return places;
          },
        });
      }),
    ),
  );
  return armees.sort(parNote);
}

const rosters = (dragons: number) =>
  Object.entries({
    'one strong dragon': (i: number) => (i < 1 ? 50 : 1),
    'two strong ones': (i: number) => (i < 2 ? 50 : 1),
    'three strong ones': (i: number) => (i < 3 ? 50 : 1),
    'six strong ones': (i: number) => (i < 6 ? 50 : 1),
    // Falls by 12 every two dragons: 60, 60, 48, 48, down to 12 from the ninth on.
    steps: (i: number) => 60 - 12 * Math.min(4, i >> 1),
    'a long tail': (i: number) => 60 * 0.7 ** i,
    'equal ones': () => 1,
  }).map(([forme, force]) => [forme, Array.from({ length: dragons }, (_, i) => force(i))] as const);

test.each(rosters(30))('a choice among 30 dragons looks at few armies: %s', (_, forces) => {
  const choix = [
    ...(['brasier', 'cascade', 'arbitre'] as const).map(
      (modele) => (armees: ArmeeNotee[]) => choisir(modele, armees, 5),
    ),
    (armees: ArmeeNotee[]) => meilleurLot(armees, 3),
    (armees: ArmeeNotee[]) => suivreRegle(armees, ['cavalerie', 'bouclier', null]),
  ];
  // Fresh armies for each choice, so that the count restarts at zero. Thirty dragons make 4060
  // armies: a million looks is some 246 passes over them.
  for (const choisirParmi of choix) expect(() => choisirParmi(armeesDe(forces, 1e6))).not.toThrow();
});

test.each(rosters(9))('three armies are the best of all that go together: %s', (_, forces) => {
  const armees = armeesDe(forces);
  const total = (lot: readonly ArmeeNotee[] | null) => lot?.reduce((somme, { note }) => somme + note, 0) ?? 0;
  const regle = ['cavalerie', null, null] as const;
  let [meilleur, selonRegle] = [0, 0];
  for (const a of armees)
    for (const b of armees.filter(({ places }) => !places.some((place) => a.places.includes(place)))) {
      const pris = [...a.places, ...b.places];
      // Two armies take six of the nine dragons, so exactly one trio is left to find.
      const c = armees.find(({ places }) => !places.some((place) => pris.includes(place)))!;
      meilleur = Math.max(meilleur, total([a, b, c]));
      // The rule binds one troop only, and a runs through every army, so testing a is enough.
      if (a.troupe === regle[0]) selonRegle = Math.max(selonRegle, total([a, b, c]));
    }
  // Sums added in another order may differ in their last digits.
  expect(total(meilleurLot(armees, 3))).toBeCloseTo(meilleur, 9);
  expect(total(suivreRegle(armees, regle))).toBeCloseTo(selonRegle, 9);
});
