import { guardedHall } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** The boss of each guarded hall: "map&boss". */
  19001: { value: `${guardedHall.id}&${guardedHall.haunts[0]?.monsterId}` },
  /** From which day of the server an escort can be completed at once, and for what. */
  16501: { value: '7' },
  16502: { value: '2#50' },
  /** Groups of overlords: their names and their conditions. */
  37101: { value: '1#荒原霸主&2#战场霸主' },
  37102: { value: '1#10001&2#10040' },
  /** To complete a personal boss without a fight. */
  39701: { value: '10040' },
  /** Maps whose leaders come first. */
  40801: { value: '2' },
};
