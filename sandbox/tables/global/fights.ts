import type { Rows } from '../../tables.ts';

/** The robe that covers hat and weapon, a man's and a woman's. */
const ROBE = '9251#9252';
const CRYSTAL = 213;

export const rows: Rows<'global'> = {
  /** Up to this level beasts go easy on newcomers. */
  20001: { value: '20' },
  /** The monster that all look like when the player wants simple models. */
  39401: { value: '101' },
  /** On these platforms one is told of the borders of safe places. */
  39801: { value: '1' },
  40001: { value: ROBE },
  /** What can be learned from the hero: the combined skill. */
  40301: { value: '40301' },
  /** It shines by itself and needs no mark to be seen. */
  50008: { value: String(CRYSTAL) },
  /** From when on the later skills of each career can be cast by themselves: always. */
  18801: { value: '10001' },
};
