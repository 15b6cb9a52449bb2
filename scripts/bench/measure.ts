import type { Browser } from '@playwright/test';

/** A browser, and the app with services in test mode that the measure has to itself. */
export type Bench = { browser: Browser; url: string };

/** A line to print. `fault` says which limit it is over, and makes the command fail. */
export type Figure = { line: string; fault?: string | false };

export type Measure = (bench: Bench) => Promise<Figure[]>;

export const median = <K extends string>(costs: Record<K, number>[], of: K) =>
  costs.map((cost) => cost[of]).sort((a, b) => a - b)[Math.floor(costs.length / 2)] as number;
