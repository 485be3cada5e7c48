// Wings; some throw a ring of light on the ground.
import type { Rows } from '../../tables.ts';

export const rows: Rows<'ring'> = {
  1: { id: 1, model: '50001' },
  2: { id: 2, model: '50002', group: 1, effect: 702 },
  3: { id: 3, model: '50003', group: 1, effect: 701 },
  4: { id: 4, model: '50004' },
};
