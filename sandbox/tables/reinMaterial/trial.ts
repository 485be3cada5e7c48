import type { Rows } from '../../tables.ts';

export const rows: Rows<'reinMaterial'> = {
  91601: { id: 91601, gives: 5, takes: 10 },
  91602: { id: 91602, gives: 15, takes: 30 },
  91603: { id: 91603, gives: 45, takes: 90 },
};
