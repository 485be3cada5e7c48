import type { Rows } from '../../tables.ts';

/** Of the crystals' ring: what everybody gets, holders of a card besides, and what two or three equal ones add; the second kind from the third ring on. */
export const rows: Rows<'box'> = {
  38509: { items: '1-50000;3041-10;3042-4' },
  38510: { items: '1-90000;3041-18;3042-8' },
  38506: { items: '3043-5' },
  38504: { items: '3044-1' },
  38505: { items: '3044-3' },
};
