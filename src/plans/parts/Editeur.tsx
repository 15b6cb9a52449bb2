import { Stack } from 'expo-router';
import { Screen } from '@/ui';
import { type PlanCharge, usePlan } from '../usePlan';
import { EntetePlan } from './EntetePlan';
import { PanneauOrdres } from './PanneauOrdres';
import { PiedPlan } from './PiedPlan';

/** A finger that draws must never leave the screen. */
const OPTIONS = { fullScreenGestureEnabled: false };

/** The page of a plan that has arrived, for its editors and its readers. */
export function Editeur({ id, ouvert }: { id: string; ouvert: PlanCharge }) {
  const ctl = usePlan(id, ouvert);
  return (
    <>
      <Stack.Screen options={OPTIONS} />
      <Screen gap={12}>
        <EntetePlan ctl={ctl} />
        <PanneauOrdres ctl={ctl} />
        <PiedPlan ctl={ctl} />
      </Screen>
    </>
  );
}
