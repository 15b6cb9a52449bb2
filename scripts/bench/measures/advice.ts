import { demandeExemple } from '../../../services/essais/exemple';
import { conseiller } from '../../../services/moteur/manuel/conseiller';
import type { Measure } from '../measure';

const LIMIT = 2;

/** The manual composer's advice to a player who owns 38 dragons. */
export const measure: Measure = async () => {
  const player = demandeExemple(38, { troupe: 'Cavalry' });
  const ids = Object.keys(player.data);
  return [1, 2, 3].map((placed) => {
    const [vanguard, left, right] = ids.slice(0, placed);
    // The services start in this process, with threads of their own
    const before = process.threadCpuUsage();
    conseiller({
      ...player,
      action: right ? 'ajuster' : 'assister',
      armee: { left, vanguard, right },
      suivis: [vanguard],
    });
    const seconds = process.threadCpuUsage(before).user / 1e6;
    return {
      line: `advice: ${placed} of 3 placed, 38 dragons: ${seconds.toFixed(2)} s of processor time`,
      fault: seconds > LIMIT && `over ${LIMIT} s`,
    };
  });
};
