import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Who may found a guild, and what it costs. */
  2: { value: '10040' },
  3: { value: '1#100000' },
  /** What helping others brings: kind of play, item, times a day. */
  16803: { value: '2#7#5&10#7#5' },
  /** The experience bank: what fits into it, and the scroll for each rate. */
  38101: { value: '2000000000' },
  38102: { value: '1#3051|2#3052|3#3053' },
};
