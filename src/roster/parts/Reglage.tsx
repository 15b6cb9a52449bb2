import { memo } from 'react';
import type { DragonJoueur, Modifier } from '@/core/player';
import { Stepper } from '@/ui/Stepper';
import { changerHabitude } from '../saisie';

type Ecrire = (dragon: DragonJoueur, valeur: number) => Partial<DragonJoueur>;

export const NIVEAU: Ecrire = (_, level) => ({ level });
export const ETOILES: Ecrire = (_, stars) => ({ stars });
export const HABITUDES = [0, 1, 2, 3, 4].map(
  (i): Ecrire =>
    (dragon, niveau) =>
      changerHabitude(dragon, i, niveau),
);

type Props = {
  id: string;
  set: Modifier;
  /** One of those above. */
  ecrire: Ecrire;
  value: number;
  min: number;
  max: number;
  label: string;
  size?: 'sm';
  porte?: () => void;
};

/** One value of a dragon. While a button is held, the others are not drawn again at each step. */
export const Reglage = memo(function Reglage({ id, set, ecrire, ...stepper }: Props) {
  return <Stepper {...stepper} onChange={(valeur) => set(id, (dragon) => ecrire(dragon, valeur))} />;
});
