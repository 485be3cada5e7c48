import type { Rows } from '../../tables.ts';

export const rows: Rows<'yuanshi'> = {
  93421: { 0: { cost: '1#1000' } },
  93422: { 0: { cost: '1#3000' } },
  93423: { 0: { cost: '1#8000' } },
};
