import type { Rows } from '../../tables.ts';

/** Half of them from the beginning, the others with the rebirths. */
export const rows: Rows<'wushuslot'> = {
  5: { condition: '20001' },
  6: { condition: '20002' },
  7: { condition: '20003' },
  8: { condition: '20004' },
};
