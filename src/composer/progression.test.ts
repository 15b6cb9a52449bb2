import { type Repere, reperer, resteEstime } from './progression';

test.each([
  [0, 20, null],
  [10, 7, null],
  [10, 20, 60],
  [10, 10, 30],
])('%i fights of 40 in %i s leave %s s', (done, secondes, reste) => {
  expect(resteEstime({ done, total: 40 }, { debut: 0, fait: 0 }, secondes * 1000)).toBe(reste);
});

test.each([
  ['from the start that the service tells', [[30, { done: 10, total: 40, step: 1, since: 10_000 }]], 60],
  [
    'from its first figures without one',
    [
      [0, { done: 0, total: 0 }],
      [10, { done: 5, total: 40 }],
      [30, { done: 10, total: 40 }],
    ],
    120,
  ],
  [
    'anew for each step',
    [
      [30, { done: 40, total: 40, step: 1, since: 0 }],
      [600, { done: 0, total: 40, step: 2, since: 0 }],
      [620, { done: 10, total: 40, step: 2, since: 0 }],
    ],
    60,
  ],
  [
    'anew after the request was sent again',
    [
      [100, { done: 30, total: 40, step: 1 }],
      [110, { done: 0, total: 0, step: 1, since: 110_000 }],
      [130, { done: 10, total: 40, step: 1, since: 110_000 }],
    ],
    60,
  ],
] as const)('the estimate counts %s', (_, suite, reste) => {
  let repere: Repere | null = null;
  for (const [secondes, avance] of suite) repere = reperer(repere, avance, secondes * 1000);
  const [fin, avance] = suite[suite.length - 1] as (typeof suite)[number];
  expect(repere && resteEstime(avance, repere, fin * 1000)).toBe(reste);
});
