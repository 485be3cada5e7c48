import type { Rows } from '../../tables.ts';

/** Of types 0 cloth, 1 weapon, 2 footprint, 3 title, 4 emblem, 9 mount. */
export const rows: Rows<'title'> = {
  101: { id: 101, type: 0, model: '9341/9342' },
  102: { id: 102, type: 1, model: '8930' },
  109: { id: 109, type: 9, model: '2141/2142' },
};
