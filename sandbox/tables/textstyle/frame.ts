// Colours of texts by what they say.
import type { Rows } from '../../tables.ts';

const COLOURS: Record<string, number[]> = {
  /** Titles and highlights. */
  f7d187: [28, 33, 54, 57, 70, 105, 174, 187, 193, 200, 210, 243, 252],
  /** Plain text. */
  e1dac0: [9, 29, 32, 43, 46, 65, 68, 69, 74, 101, 106, 108, 175, 183, 184, 207, 230, 244, 249, 259, 260],
  /** Captions. */
  d7a53c: [71, 80, 90, 116, 158, 164, 168, 194, 196, 204],
  /** Enough, met, open. */
  '01f801': [50, 79, 83, 149],
  /** Short, unmet, closed. */
  e70909: [49, 82, 148],
  /** Not there yet. */
  a6a6a6: [48, 176, 208],
  fffefe: [47, 225, 228],
};
export const rows: Rows<'textstyle'> = Object.fromEntries(
  Object.entries(COLOURS).flatMap(([textColor, ids]) => ids.map((id) => [id, { textColor }])),
);
