import { demandeExemple } from '../../../services/essais/exemple';
import { presenter } from '../../../services/moteur/presentoir/rapport';
import type { Measure } from '../measure';

/** A player's cloud copy holds eleven reports, and a browser's store must take them. */
const LIMIT = 60_000;

export const measure: Measure = async () => {
  const before = process.cpuUsage();
  const bytes = JSON.stringify(presenter(demandeExemple(38))).length;
  const seconds = process.cpuUsage(before).user / 1e6;
  return [
    {
      line: `showcase: ${(bytes / 1000).toFixed(1)} kB for 38 dragons, in ${seconds.toFixed(1)} s of processor time`,
      fault: bytes > LIMIT && `a showcase report is over ${LIMIT / 1000} kB`,
    },
  ];
};
