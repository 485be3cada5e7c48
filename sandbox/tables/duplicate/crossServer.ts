import { ring } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'duplicate'> = {
  /** The boss of all servers; `param` is how many attempts can be bought up to which price. */
  42001: {
    ...{ id: 42001, mapId: ring.id, name: '世界BOSS', duplicateType: 42, totalTime: 120, monsterId: 161 },
    ...{ limitTimes: '0#3', param: '2#20&5#50', showRewards: 42001 },
  },
};
