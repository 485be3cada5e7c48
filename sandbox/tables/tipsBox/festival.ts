import type { Rows } from '../../tables.ts';

const buttons = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  191: { zhushi: '是否花费50灵符刷新神秘商店？', buttons },
  209: { zhushi: '当前可享{0}折，是否花费{1}灵符结算购物车？', buttons },
};
