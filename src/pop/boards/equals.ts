// Equal crystals of a ring.
import { assign } from '../../engine/assign.ts';
export type Equals = { maxShowTime: number; id: number };

/** Those that there are most of; of several, the first as text. */
export function equalsOf(ids: readonly number[]): Equals {
  const best: Equals = { maxShowTime: 1, id: 0 };
  for (const id of ids.map(String).sort().map(Number)) {
    const count = ids.filter((one) => one === id).length;
    if (count > best.maxShowTime) assign(best, { maxShowTime: count, id });
  }
  return best;
}
