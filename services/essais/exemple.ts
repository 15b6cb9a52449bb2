import { DRAGONS } from '@/data/dragons';

/**
 * What the app sends of a player who owns the first dragons of the catalogue. `composer` of the engine answers it
 * directly, without services or a job: `composer(demandeExemple(9)).armies`.
 */
export const demandeExemple = (dragons: number, plus: object = {}) => ({
  data: Object.fromEntries(
    DRAGONS.slice(0, dragons).map(({ id }) => [
      id,
      { owned: true, level: 20, stars: 4, habits: [2, 2, 0, 0, 0] },
    ]),
  ),
  research: {},
  heirloom: {},
  objective: 'brasier',
  capitales: [],
  k: 5,
  version: '',
  niveau50: false,
  ...plus,
});
