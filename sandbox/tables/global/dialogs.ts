import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Who may found a guild, and what it costs. */
  2: { value: '10040' },
  3: { value: '1#100000' },
  /** What helping others brings: kind of play, item, times a day. */
  16803: { value: '1#7#5&2#7#5&8#7#5&10#7#5' },
  /** The experience bank: what fits into it, and the scroll for each rate. */
  38101: { value: '2000000000' },
  38102: { value: '1#3051|2#3052|3#3053' },
  /** At this level the guide of the bag begins. */
  21001: { value: '3' },
  /** The boss of a special activity: where its buttons lead, and what is said. */
  38602: { value: '回翠谷镇#1&前往讨伐#7' },
  38603: { value: "<font color='#f7d187'>远古首领</font>现身荒原！<br>还有<font color='#01f801'>{0}</font>离去，速速前往讨伐。" },
  /** What binding a phone brings. */
  38701: { value: '2#100&3031#2&3032#1&3041#20' },
};
