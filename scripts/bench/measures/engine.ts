import { correlation, jouerLaTable, notesDe, rangMedian } from '../../../services/moteur/etalonnage/accord';
import { FACTEURS } from '../../../services/moteur/etalonnage/facteurs';
import type { Measure } from '../measure';

/** How far the engine agrees with the measured table. None of these figures is a limit. */
export const measure: Measure = async () => {
  const before = process.cpuUsage();
  const calibrated = jouerLaTable(FACTEURS);
  const seconds = process.cpuUsage(before).user / 1e6;
  const [fitted, bare] = [calibrated, jouerLaTable({})].map((trios) =>
    correlation(notesDe(trios)).toFixed(3),
  );
  const { trios, rang } = rangMedian(calibrated);
  return [
    { line: `engine: ${calibrated.length} trios played in ${seconds.toFixed(1)} s of processor time` },
    {
      line: `engine: rank correlation with the table's notes ${fitted} as fitted to them, ${bare} without calibration`,
    },
    { line: `engine: median rank of the table's ${trios} best trios, to which nothing is fitted: ${rang}` },
  ];
};
