import type { Rows } from '../../tables.ts';

export const rows: Rows<'change'> = {
  9001: { id: 9001, reward: '3044#1', costid: '3043#5&3041#10', limit: 20 },
};
