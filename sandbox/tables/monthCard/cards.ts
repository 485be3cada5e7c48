import type { Rows } from '../../tables.ts';

export const rows: Rows<'monthCard'> = {
  5: { id: 5, name: '月度会员', warehouse: 1, recovery: 1, dailyreward: '1#8000&3031#1' },
  12: { id: 12, name: '灵宠会员', pet: 1 },
  16: { id: 16, name: '英雄会员', role: 1 },
  18: { id: 18, name: '霸主会员', role: 1, ronglian: 1, pet: 1, dailyreward: '1#20000&3032#1' },
};
