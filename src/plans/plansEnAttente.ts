import { clesDe } from '@/core/store';

/**
 * Where the device keeps what isn't saved of a plan: `df_plan_attente:<account>:<plan>:<place>`, in older versions
 * without a place. One that no account is named for goes to the first that may edit the plan.
 */
export const cleAttente = (compte: string, code = '') => `df_plan_attente:${compte}:${code}`;

export const clesAttente = (compte: string, code?: string) =>
  [...new Set([compte, ''])].flatMap((sien) => clesDe(cleAttente(sien, code)));

/** The plans of which this device keeps unsaved changes for the account. */
export const plansEnAttente = (compte: string) => [
  ...new Set(clesAttente(compte).map((cle) => cle.split(':')[2] ?? '')),
];
