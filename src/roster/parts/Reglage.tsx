/*
 * Connects the stepped values of a dragon's record to a stepper. A `Champ` holds the bounds and
 * the way to read and write one value; `Reglage` reads it from the record and passes just the
 * number to `Pas`, which writes back through `set`.
 */
import { memo } from 'react';
import { nombre } from '@/core/lecture';
import type { DragonJoueur, Modifier } from '@/core/player';
import { ETOILES_MAX, HABITUDE_MAX, NIVEAU_MAX } from '@/data/limites';
import { Stepper } from '@/ui/saisie/Stepper';
import { changerHabitude } from '../saisie';

/** A value of the player's dragon that is stepped. */
type Champ = {
  /**
   * Also shown when the value read comes out as 0: a level of 0 appears as 1.
   */
  min: number;
  max: number;
  lire: (dragon: DragonJoueur) => unknown;
  ecrire: (dragon: DragonJoueur, valeur: number) => Partial<DragonJoueur>;
};

export const NIVEAU: Champ = {
  min: 1,
  max: NIVEAU_MAX,
  lire: ({ level }) => level,
  ecrire: (_, level) => ({ level }),
};
export const ETOILES: Champ = {
  min: 1,
  max: ETOILES_MAX,
  lire: ({ stars }) => stars,
  ecrire: (_, stars) => ({ stars }),
};
export const HABITUDES = [0, 1, 2, 3, 4].map(
  (i): Champ => ({
    min: 0,
    max: HABITUDE_MAX,
    lire: ({ habits }) => habits?.[i],
    ecrire: (dragon, niveau) => changerHabitude(dragon, i, niveau),
  }),
);

type Props = {
  id: string;
  set: Modifier;
  champ: Champ;
  label: string;
  size?: 'sm';
  porte?: () => void;
};

/** One value of a dragon. While a button is held, the others are not drawn again at each step. */
export const Reglage = ({ s, ...props }: Props & { s: DragonJoueur }) => (
  <Pas {...props} value={nombre(props.champ.lire(s)) || props.champ.min} />
);

const Pas = memo(function Pas({ id, set, champ, ...stepper }: Props & { value: number }) {
  // `Pas` never receives the record, which would break its memo at each step, so it writes from
  // the one `set` hands over.
  const changer = (valeur: number) => set(id, (dragon) => champ.ecrire(dragon, valeur));
  return <Stepper {...stepper} min={champ.min} max={champ.max} onChange={changer} />;
});
