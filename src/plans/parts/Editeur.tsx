import { Stack } from 'expo-router';
import { memo, type ReactNode } from 'react';
import { Screen } from '@/ui';
import { PanneauPlan } from '../panneaux/PanneauPlan';
import { PanneauPresence } from '../panneaux/PanneauPresence';
import { ApercuImages } from '../partage/ApercuImages';
import { AtelierImages } from '../partage/AtelierImages';
import { PanneauPartage } from '../partage/PanneauPartage';
import { type PlanCharge, usePlan } from '../usePlan';
import { BlocCarte } from './BlocCarte';
import { EntetePlan } from './EntetePlan';
import { Fenetres } from './Fenetres';
import { PanneauOrdres } from './PanneauOrdres';
import { PiedPlan } from './PiedPlan';

/** A finger that draws must never leave the screen. */
const OPTIONS = { fullScreenGestureEnabled: false };

/** Under the full-screen map the page stays as it is: drawing it again would double the cost of every stroke. */
const Couverte = memo(
  ({ children }: { children: ReactNode; sous: boolean }) => children,
  (_, { sous }) => sous,
);

/** The page of a plan that has arrived, for its editors and its readers. */
export function Editeur({ id, ouvert }: { id: string; ouvert: PlanCharge }) {
  const ctl = usePlan(id, ouvert);
  return (
    <>
      <Stack.Screen options={OPTIONS} />
      <Couverte sous={ctl.plein}>
        <Screen gap={12}>
          <EntetePlan ctl={ctl} />
          <BlocCarte ctl={ctl} />
          <PanneauPlan ctl={ctl} />
          {ctl.edit && <PanneauPartage ctl={ctl} />}
          <PanneauPresence ctl={ctl} />
          <PanneauOrdres ctl={ctl} />
          {!ctl.edit && <PanneauPartage ctl={ctl} />}
          <PiedPlan ctl={ctl} />
        </Screen>
      </Couverte>
      <Fenetres ctl={ctl} />
      <AtelierImages ctl={ctl} />
      <ApercuImages ctl={ctl} />
    </>
  );
}
