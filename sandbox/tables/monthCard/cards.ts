import type { Rows } from '../../tables.ts';

/** Cards of members, which come with levels of nobility; `txt` tells what each is good for. */
export const rows: Rows<'monthCard'> = {
  5: { id: 5, name: '月度会员', txt: '随身仓库和回收，每日工资', warehouse: 1, recovery: 1, dailyreward: '1#8000&3031#1' },
  12: { id: 12, name: '灵宠会员', txt: '宠物拾取掉落', pet: 1 },
  16: { id: 16, name: '英雄会员', txt: '英雄自动收回', role: 1 },
  18: { id: 18, name: '霸主会员', txt: '装备自动出售，工资更高', role: 1, ronglian: 1, pet: 1, dailyreward: '1#20000&3032#1' },
};
